import { useEffect, useState } from 'react';
import { useSignIn, useUpdateUser } from '@/api/main/hooks';
import { getAuthPhase, updateAuthState, useAuthPhase } from '@/auth/authPhase';
import { restoreSignIn } from '@/auth/restoreSignIn';
import { asyncStorage } from '@/platform/asyncStorage';
import { setLastUpdatePlayers } from '@/store/slices/persisted';
import { store } from '@/store/store';
import { initAttribution } from './attribution';
import { getLastUpdate } from './liveValues';

/** "failed" means that nobody could be asked: the stored sign-in may still be good. */
export type RestoreState = 'running' | 'done' | 'failed';

/** Does what every start of the app needs, and tells how the search for a stored sign-in goes. */
export function useStart() {
  const signIn = useSignIn();
  const updateUser = useUpdateUser();
  const phase = useAuthPhase();
  const [restore, setRestore] = useState<RestoreState>('running');

  async function bootstrapAuth() {
    setRestore('running');
    try {
      const signedIn = await restoreSignIn(signIn, updateUser);
      if (signedIn) setRestore('done');
      else if (getAuthPhase() === 'ready') updateAuthState('ready_loggedOut');
    } catch (error) {
      console.log('The stored sign-in could not be checked:', error);
      setRestore('failed');
    }
  }

  useEffect(() => {
    getLastUpdate(keepNewerPlayersStamp);
    attributeFirstAccess();
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the phase calls for another search
  useEffect(() => {
    if (phase !== 'ready') return;
    bootstrapAuth();
    return () => setRestore('running');
  }, [phase]);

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
