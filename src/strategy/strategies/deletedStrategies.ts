import { isShut } from '@/api/isShut';
import { lookForGone, readStrategy } from './readStrategy';

const ids = new Set<string>();

/** The strategies that the person has deleted on this phone, also while the server is still being told. */
export const deletedStrategies = {
  add: (strategy_id: string) => ids.add(strategy_id),
  remove: (strategy_id: string) => ids.delete(strategy_id),
  has: ({ strategy_id }: { strategy_id: string }) => ids.has(strategy_id),
};

/** Whether an edit was refused for want of its strategy, which the person has deleted on this phone or another one. */
export async function isStrategyGone(edit: { strategy_id: string }, reason: unknown): Promise<boolean> {
  if (deletedStrategies.has(edit)) return true;
  if (!isShut(reason) || (await readStrategy(edit.strategy_id))) return false;
  // The open strategy follows the list once nothing of it is to be saved any more.
  setTimeout(lookForGone);
  return true;
}
