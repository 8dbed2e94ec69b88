import { useEffect, useState } from 'react';
import { isRefusal } from '@/api/isFinal';
import { tokenService } from '@/api/tokenService';
import { getAuthPhase, updateAuthState, useAuthPhase } from './authPhase';
import { restoreSignIn } from './restoreSignIn';

/** After "failed" and "refused" the stored sign-in may still be good; only the latter says that it was looked at. */
export type RestoreState = 'running' | 'done' | 'failed' | 'refused';

const REPEAT_AFTER_MS = 5000;
const REFUSALS: unknown[] = [401, 403];

/** Looks for a stored sign-in whenever the app is "ready", and goes on until somebody answers. */
export function useSignInRestore() {
  const phase = useAuthPhase();
  const [restore, setRestore] = useState<RestoreState>('running');
  const [failures, setFailures] = useState(0);

  async function search() {
    try {
      const signedIn = await restoreSignIn();
      if (getAuthPhase() !== 'ready') return;
      if (signedIn) setRestore('done');
      else updateAuthState('ready_loggedOut');
    } catch (error) {
      console.log('The stored sign-in could not be checked:', error);
      // He may have signed out while it was looked at.
      if (getAuthPhase() !== 'ready') return;
      const answer = Object(error);
      const isRefused = REFUSALS.includes(answer.status) && isRefusal(answer);
      // While nobody renews a bearer that has run out, its refusal says nothing.
      const isRenewed = !tokenService.isTokenExpired(tokenService.getIdToken());
      setRestore(isRefused && isRenewed ? 'refused' : 'failed');
      setFailures((count) => count + 1);
    }
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the phase calls for another search
  useEffect(() => {
    if (phase !== 'ready') return;
    search();
    return () => setRestore('running');
  }, [phase]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each failure is followed by one wait
  useEffect(() => {
    if (restore !== 'failed' && restore !== 'refused') return;
    const timer = setTimeout(search, REPEAT_AFTER_MS);
    return () => clearTimeout(timer);
  }, [restore, failures]);

  function retry() {
    setRestore('running');
    search();
  }

  return { restore, retry };
}
