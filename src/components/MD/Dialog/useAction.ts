import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState } from 'react';
import { GameRefusal } from '@/api/game/refusal';
import { crashReporter } from '@/platform/crashReporter';
import { store } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';
import { InDialog } from '../Input/usePlayerPicker';
import { failureText } from './failureText';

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

  /** Resolves to whether it was done. */
  async function run(action: () => unknown): Promise<boolean> {
    const outcome = action();
    if (!isPromise(outcome)) return true;
    const person = personNow();
    setRunning(true);
    setFailure(undefined);
    try {
      await outcome;
      return true;
    } catch (reason) {
      const text = failureText(reason);
      if (!(reason instanceof GameRefusal))
        crashReporter.report('What was asked for could not be done', reason);
      if (place === 'failure' && isInSight()) setFailure(text);
      else if (personNow() === person) tellFailure(text);
      return false;
    } finally {
      setRunning(false);
    }
  }
  return { run, running, failure, forgetFailure: () => setFailure(undefined) };
}

const personNow = () => store.getState().auth.user?.uid;

/** Whether the component still stands where the person looks: in an open dialog, or on the page in front. */
function useIsInSight(): () => boolean {
  const page = useContext(NavigationContext);
  const inDialog = useContext(InDialog);
  const stands = useRef(false);
  useEffect(() => {
    stands.current = true;
    return () => {
      stands.current = false;
    };
  }, []);
  return () => stands.current && (inDialog || !page || page.isFocused());
}
