import { setModAndParticipants } from '@/store/slices/appGeneral';
import { resetPersistedData, setAllPlayersTargets } from '@/store/slices/persisted';
import { clearPersonalSlices, store } from '@/store/store';

/** Clears what the store holds of whoever was here last: his plans, his league, his players and their news. */
export function forgetPerson() {
  store.dispatch(clearPersonalSlices());
  store.dispatch(resetPersistedData());
  store.dispatch(setAllPlayersTargets([]));
  store.dispatch(setModAndParticipants({ mod: 'no_mod', participants: '10' }));
}
