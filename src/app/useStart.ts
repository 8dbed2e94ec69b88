import { useEffect, useState } from 'react';
import { useSignIn, useUpdateUser } from '@/api/main/hooks';
import { getAuthPhase, updateAuthState } from '@/auth/authPhase';
import { restoreSignIn } from '@/auth/restoreSignIn';
import { asyncStorage } from '@/platform/asyncStorage';
import { setLastUpdatePlayers } from '@/store/slices/persisted';
import { store } from '@/store/store';
import { initAttribution } from './attribution';
import { getLastUpdate } from './liveValues';

/** "failed" means that nobody could be asked: the stored sign-in may still be good. */
export type RestoreState = 'running' | 'done' | 'failed';

/** Runs once what every start of the app needs, and tells how the search for a stored sign-in goes. */
export function useStart() {
  const signIn = useSignIn();
  const updateUser = useUpdateUser();
  const [restore, setRestore] = useState<RestoreState>('running');

  async function bootstrapAuth() {
    setRestore('running');
    try {
      const signedIn = await restoreSignIn(signIn, updateUser);
      if (!signedIn && getAuthPhase() === 'ready') updateAuthState('ready_loggedOut');
      setRestore('done');
    } catch (error) {
      console.log('The stored sign-in could not be checked:', error);
      setRestore('failed');
    }
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: a start happens once
  useEffect(() => {
    getLastUpdate(keepNewerPlayersStamp);
    attributeFirstAccess();
    bootstrapAuth();
  }, []);

  return { restore, retry: bootstrapAuth };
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
