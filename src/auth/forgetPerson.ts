import { storage } from '@/platform/storage';
import {
  initialFilters,
  setModAndParticipants,
  setSelectedFilters,
  setSelectedPlayersFilters,
} from '@/store/slices/appGeneral';
import { resetPersistedData, setAllPlayersTargets, setData } from '@/store/slices/persisted';
import { updatePlayersUsed } from '@/store/slices/player';
import { clearPersonalSlices, store } from '@/store/store';

/** Clears what the store holds of whoever was here last: his plans, his league, his players and their news. */
export function forgetPerson() {
  store.dispatch(clearPersonalSlices());
  store.dispatch(resetPersistedData());
  store.dispatch(setAllPlayersTargets([]));
  store.dispatch(updatePlayersUsed({}));
  // Creators' strategies are the same for everybody: his budget for one would become the next person's.
  store.dispatch(setData({ key: 'creditsPreference', data: {} }));
  store.dispatch(setData({ key: 'creatorIs', data: undefined }));
  store.dispatch(setData({ key: 'asta', data: undefined }));
  store.dispatch(setModAndParticipants({ mod: 'no_mod', participants: '10' }));
  store.dispatch(setSelectedFilters(initialFilters));
  store.dispatch(setSelectedPlayersFilters([]));
  storage.remove('new_auction');
}
