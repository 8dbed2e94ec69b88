import type { EditName } from '@/api/keptEdits';
import { areEditsSaved } from '@/api/unsavedEdits';
import type { PlayerStrategy, Strategy } from '@/store/records/strategies';

/** What a strategy consists of. */
const parts: readonly EditName[] = ['player', 'strategy', 'roles'];

/** Whether the services have what this phone has changed in a strategy, after a while at most. */
export const isStrategySaved = (strategy_id: string): Promise<boolean> =>
  areEditsSaved((name, edit: { strategy_id?: string; owner_id?: string }) => {
    return parts.includes(name) && (edit.strategy_id ?? edit.owner_id) === strategy_id;
  });

/** The same for its prices, and for credits that an earlier version has kept: whatever else waits holds up neither. */
export const arePricesSaved = (
  strategy_id: string,
  names: readonly EditName[] = ['player', 'strategy'],
): Promise<boolean> =>
  areEditsSaved((name, edit: Partial<PlayerStrategy & Strategy>) => {
    const isPrice = [edit.price, edit.perc_price, edit.credits].some((amount) => amount !== undefined);
    return isPrice && names.includes(name) && edit.strategy_id === strategy_id;
  });
