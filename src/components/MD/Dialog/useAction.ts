import { useState } from 'react';
import { crashReporter } from '@/platform/crashReporter';
import { failureText } from './failureText';

const isPromise = (outcome: unknown): outcome is PromiseLike<unknown> =>
  typeof outcome === 'object' && outcome !== null && 'then' in outcome;

/** Runs actions and follows the promise that one may return. */
export function useAction() {
  const [running, setRunning] = useState(false);
  const [failure, setFailure] = useState<string>();

  function run(action: () => unknown) {
    const outcome = action();
    if (!isPromise(outcome)) return;
    setRunning(true);
    setFailure(undefined);
    outcome.then(
      () => setRunning(false),
      (reason) => {
        crashReporter.report('What a dialog asked for could not be done', reason);
        setRunning(false);
        setFailure(failureText(reason));
      },
    );
  }
  return { run, running, failure };
}
