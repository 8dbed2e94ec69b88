import type { EditName } from '@/api/keptEdits';
import { areEditsSaved } from '@/api/unsavedEdits';
import { inTime } from '@/platform/inTime';
import type { Strategy } from '@/store/records/strategies';
import { readStrategy } from './readStrategy';

/** In ms. A request may hang for a minute, and nothing is lost by then. */
const LONGEST_READ = 5000;

/** What a strategy consists of. */
const parts: readonly EditName[] = ['player', 'strategy', 'roles'];

/** Whether the services have what this phone has changed in a strategy, after a while at most. */
export const isStrategySaved = (strategy_id: string, names = parts): Promise<boolean> =>
  areEditsSaved((name, edit: { strategy_id?: string; owner_id?: string }) => {
    return names.includes(name) && (edit.strategy_id ?? edit.owner_id) === strategy_id;
  });

/**
 * For what the services do with a whole strategy: new credits move all of its prices, a copy takes over what it has.
 * Resolves to the strategy as they have it, if it is the person's own, once nothing of it is on its way any more.
 * Rejects when that takes too long.
 */
export async function settledStrategy(strategy_id: string): Promise<Strategy | undefined> {
  if (!(await isStrategySaved(strategy_id))) throw new Error('Edits of the strategy are still to be saved');
  return inTime(readStrategy(strategy_id), LONGEST_READ);
}
