import { type RootState, store } from '@/store/store';
import { offerCopy } from './requests';

export const isOwnStrategyOpen = ({ auth, strategy }: RootState): boolean =>
  Boolean(strategy.strategy) && strategy.strategy?.user_id === auth.user?.uid;

/** Starts an edit of the open strategy. Somebody else's cannot be changed: the person is offered a copy. */
export function editOwnStrategy(edit: () => void) {
  const state = store.getState();
  const { strategy } = state.strategy;
  if (!strategy) return;
  if (isOwnStrategyOpen(state)) edit();
  else offerCopy(strategy.strategy_id);
}
