import { readAgain } from '@/api/cachedReply';
import { generalApi } from '@/api/main/generalApi';
import type { Strategy } from '@/store/records/strategies';

const readStrategies = () => readAgain(generalApi.endpoints.getStrategies, undefined);

/** One of the person's own, as the server has it now. */
export async function readStrategy(strategy_id: string): Promise<Strategy | undefined> {
  const strategies = await readStrategies();
  return strategies.find((strategy) => strategy.strategy_id === strategy_id);
}

/** Another phone may have deleted the open strategy, which then follows the list. */
export async function lookForGone() {
  await readStrategies().catch(() => undefined);
}
