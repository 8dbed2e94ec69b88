import type { Strategy } from '@/store/records/strategies';
import { selectStrategy } from '@/store/selectStrategy';
import { store } from '@/store/store';

/** Opens the copy that was made of a strategy. Whoever has opened another one meanwhile stays there. */
export function followCopy(copy: Strategy, { strategy_id }: Strategy) {
  if (store.getState().strategy.strategy?.strategy_id === strategy_id) selectStrategy(copy);
}
