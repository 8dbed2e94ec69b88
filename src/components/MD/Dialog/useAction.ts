import { useState } from 'react';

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
        console.error(reason);
        setState('failed');
      },
    );
  }
  return { run, running: state === 'running', failed: state === 'failed' };
}
