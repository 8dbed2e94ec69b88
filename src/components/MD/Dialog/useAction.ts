import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState } from 'react';
import { useIsInWindow } from '@/platform/windowRoom';
import { orTell } from './orTell';

const isPromise = (outcome: unknown): outcome is PromiseLike<unknown> =>
  typeof outcome === 'object' && outcome !== null && 'then' in outcome;

/**
 * Runs actions and follows the promise that one may return. Why one has failed is in `failure` where the person still
 * sees the dialog or page, else in the app-wide snackbar: there always, for a control that has no room for the reason.
 */
export function useAction(place: 'failure' | 'snackbar' = 'failure') {
  const [running, setRunning] = useState(false);
  const [failure, setFailure] = useState<string>();
  const isInSight = useIsInSight();

  function show(reason: string): boolean {
    if (place === 'snackbar' || !isInSight()) return false;
    setFailure(reason);
    return true;
  }

  /** Resolves to whether it was done. */
  async function run(action: () => unknown): Promise<boolean> {
    const outcome = action();
    if (!isPromise(outcome)) return true;
    setRunning(true);
    setFailure(undefined);
    const isDone = await orTell(outcome, show);
    setRunning(false);
    return isDone;
  }
  return { run, running, failure, forgetFailure: () => setFailure(undefined) };
}

/** Whether the component still stands where the person looks: in an open dialog, or on the page in front. */
function useIsInSight(): () => boolean {
  const page = useContext(NavigationContext);
  const inDialog = useIsInWindow();
  const stands = useRef(false);
  useEffect(() => {
    stands.current = true;
    return () => {
      stands.current = false;
    };
  }, []);
  return () => stands.current && (inDialog || !page || page.isFocused());
}
