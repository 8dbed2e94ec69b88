import { useState } from 'react';
import { crashReporter } from '@/platform/crashReporter';

const isPromise = (outcome: unknown): outcome is PromiseLike<unknown> =>
  typeof outcome === 'object' && outcome !== null && 'then' in outcome;

/** Runs an action and follows the promise that it may return. */
export function useAction(action: (() => unknown) | undefined) {
  const [state, setState] = useState<'idle' | 'running' | 'failed'>('idle');

  function run() {
    const outcome = action?.();
    if (!isPromise(outcome)) return;
    setState('running');
    outcome.then(
      () => setState('idle'),
      (reason) => {
        crashReporter.report('What a dialog asked for could not be done', reason);
        setState('failed');
      },
    );
  }
  return { run, running: state === 'running', failed: state === 'failed' };
}
