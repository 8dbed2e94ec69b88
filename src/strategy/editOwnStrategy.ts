import { generalApi } from '@/api/main/generalApi';
import type { Strategy } from '@/store/records/strategies';
import { type RootState, store } from '@/store/store';
import { offerCopy } from './requests';

const selectOwnStrategies = generalApi.endpoints.getStrategies.select();

/** Whether a strategy is in the person's own list; until that is loaded, whether its record names him. */
export function isOwnStrategy(state: RootState, strategy: Strategy | null | undefined): boolean {
  if (!strategy) return false;
  const own = selectOwnStrategies(state).data;
  if (own) return own.some(({ strategy_id }) => strategy_id === strategy.strategy_id);
  return Boolean(strategy.user_id) && strategy.user_id === state.auth.user?.uid;
}

export const isOwnStrategyOpen = (state: RootState) => isOwnStrategy(state, state.strategy.strategy);

/** Starts an edit of the open strategy. Somebody else's cannot be changed: the person is offered a copy. */
export function editOwnStrategy(edit: () => void) {
  const state = store.getState();
  const { strategy } = state.strategy;
  if (!strategy) return;
  if (isOwnStrategyOpen(state)) edit();
  else offerCopy(strategy.strategy_id);
}
