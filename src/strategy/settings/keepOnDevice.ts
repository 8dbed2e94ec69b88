import type { Strategy } from '@/store/records/strategies';
import { selectStrategy } from '@/store/selectStrategy';
import { setCreditsPreference } from '@/store/slices/persisted';
import { store } from '@/store/store';

/** Looks at somebody else's strategy with other credits or rules. The credits are remembered. */
export function keepOnDevice(strategy: Strategy, strategy_type: Strategy['strategy_type'], credits: number) {
  const { strategy_id } = strategy;
  if (credits !== strategy.credits) store.dispatch(setCreditsPreference({ strategy_id, credits }));
  selectStrategy({ ...strategy, strategy_type, credits });
}
