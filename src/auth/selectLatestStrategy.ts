import { generalApi } from '@/api/main/generalApi';
import { plannedStrategies } from '@/store/plannedStrategies';
import { selectStrategy } from '@/store/selectStrategy';
import { store } from '@/store/store';
import { isSignedIn } from './session';

/** Opens the plan that the person edited last, unless one is open by the time they have loaded. */
export async function selectLatestStrategy(user_id: string) {
  const { getStrategies } = generalApi.endpoints;
  const strategies = await store.dispatch(getStrategies.initiate(undefined, { subscribe: false })).unwrap();
  if (!isSignedIn(user_id) || store.getState().strategy.strategy) return;
  const [latest] = plannedStrategies(strategies);
  if (latest) selectStrategy(latest);
}
