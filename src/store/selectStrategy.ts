import type { Strategy } from './records/strategies';
import { setModAndParticipants } from './slices/appGeneral';
import { setStrategy, setStrategyType } from './slices/strategy';
import { store } from './store';

/** Opens a strategy everywhere: the record, its rule set and the average prices that go with it. */
export function selectStrategy(strategy: Strategy) {
  const { strategy_type, mod, participants } = strategy;
  store.dispatch(setStrategy(strategy));
  store.dispatch(setStrategyType(strategy_type));
  store.dispatch(setModAndParticipants({ mod: mod || 'no_mod', participants: participants || '10' }));
}

/** Outside an auction its rules count: an auction puts its own in their place, and a restart forgets the prices. */
export function followOpenStrategy() {
  const { strategy } = store.getState().strategy;
  if (strategy) selectStrategy(strategy);
}
