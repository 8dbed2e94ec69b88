import { generalApi } from '@/api/main/generalApi';
import { getComparator } from '@/plain/rows';
import { plannedStrategies } from '@/store/plannedStrategies';
import { selectStrategy } from '@/store/selectStrategy';
import { store } from '@/store/store';
import { isSignedIn } from './session';

const byLastUpdate = getComparator('desc', 'last_update');
const byCreation = getComparator('desc', 'created_at');

/** Opens the plan for the coming season that the person edited last, unless one is open by the time they have loaded. */
export async function selectLatestStrategy(user_id: string) {
  const { getStrategies } = generalApi.endpoints;
  const strategies = await store.dispatch(getStrategies.initiate(undefined, { subscribe: false })).unwrap();
  if (!isSignedIn(user_id) || store.getState().strategy.strategy) return;
  const [latest] = plannedStrategies(strategies).sort(
    (one, other) => byLastUpdate(one, other) || byCreation(one, other),
  );
  if (latest) selectStrategy(latest);
}
