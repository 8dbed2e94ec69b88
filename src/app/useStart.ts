import { useEffect } from 'react';
import { leaveWithOtherTabs } from '@/auth/signOut';
import { useSignInRestore } from '@/auth/useSignInRestore';
import { asyncStorage } from '@/platform/asyncStorage';
import { setLastUpdatePlayers } from '@/store/slices/persisted';
import { store } from '@/store/store';
import { initAttribution } from './attribution';
import { getLastUpdate } from './liveValues';

/** Does what every start of the app needs, and tells how the search for a stored sign-in goes. */
export function useStart() {
  useEffect(() => {
    getLastUpdate(keepNewerPlayersStamp);
    attributeFirstAccess();
    return leaveWithOtherTabs();
  }, []);
  return useSignInRestore();
}

function keepNewerPlayersStamp(published: number) {
  const known = store.getState().persisted.lastUpdatePlayers;
  if (!known || known < published) store.dispatch(setLastUpdatePlayers(published));
}

/** Asked again at every start until the first pages have been read to their end. */
async function attributeFirstAccess() {
  try {
    if (!(await asyncStorage.getItem('alreadyAccess'))) await initAttribution();
  } catch (error) {
    console.log('Attribution failed:', error);
  }
}
