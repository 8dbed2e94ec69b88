import { readAgain } from '@/api/cachedReply';
import { generalApi } from '@/api/main/generalApi';
import type { Strategy } from '@/store/records/strategies';

/** One of the person's own, as the server has it now. */
export async function readStrategy(strategy_id: string): Promise<Strategy | undefined> {
  const strategies = await readAgain(generalApi.endpoints.getStrategies, undefined);
  return strategies.find((strategy) => strategy.strategy_id === strategy_id);
}
