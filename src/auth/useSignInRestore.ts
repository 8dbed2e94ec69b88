import { useEffect, useState } from 'react';
import { getAuthPhase, updateAuthState, useAuthPhase } from './authPhase';
import { restoreSignIn } from './restoreSignIn';

/** "failed" means that nobody could be asked: the stored sign-in may still be good. */
export type RestoreState = 'running' | 'done' | 'failed';

const REPEAT_AFTER_MS = 5000;

/** Looks for a stored sign-in whenever the app is "ready", and goes on until somebody answers. */
export function useSignInRestore() {
  const phase = useAuthPhase();
  const [restore, setRestore] = useState<RestoreState>('running');
  const [failures, setFailures] = useState(0);

  async function search() {
    try {
      const signedIn = await restoreSignIn();
      if (signedIn) setRestore('done');
      else if (getAuthPhase() === 'ready') updateAuthState('ready_loggedOut');
    } catch (error) {
      console.log('The stored sign-in could not be checked:', error);
      setRestore('failed');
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
    if (restore !== 'failed') return;
    const timer = setTimeout(search, REPEAT_AFTER_MS);
    return () => clearTimeout(timer);
  }, [restore, failures]);

  function retry() {
    setRestore('running');
    search();
  }

  return { restore, retry };
}
