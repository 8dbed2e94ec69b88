import { generalApi } from '@/api/main/generalApi';
import { getComparator } from '@/api/rows';
import type { Strategy } from '@/store/records/strategies';
import { setModAndParticipants } from '@/store/slices/appGeneral';
import { setStrategy, setStrategyType } from '@/store/slices/strategy';
import { store } from '@/store/store';
import { isSignedIn } from './session';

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

const byLastUpdate = getComparator('desc', 'last_update');
const byCreation = getComparator('desc', 'created_at');

/** Opens the strategy that the person edited last, unless one is open by the time they have loaded. */
export async function selectLatestStrategy(user_id: string) {
  const { getStrategies } = generalApi.endpoints;
  const strategies = await store.dispatch(getStrategies.initiate(undefined, { subscribe: false })).unwrap();
  if (!isSignedIn(user_id) || store.getState().strategy.strategy) return;
  const [latest] = [...strategies].sort((one, other) => byLastUpdate(one, other) || byCreation(one, other));
  if (latest) selectStrategy(latest);
}
