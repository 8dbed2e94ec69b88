/** For browsers that do not tell when they are idle. In ms. */
const GUESSED_PAUSE = 1000;

/** Runs `work` once the app has nothing else to do, or after `timeout` ms. Returns what calls it off. */
export function whenIdle(work: () => void, timeout?: number): () => void {
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(work, GUESSED_PAUSE);
    return () => clearTimeout(timer);
  }
  const request = requestIdleCallback(work, { timeout });
  return () => cancelIdleCallback(request);
}

/** Runs the latest work that it was given as soon as the app has a moment. Newer work does not put that off. */
export function createIdleRunner() {
  let latest = () => {};
  let callOff: (() => void) | undefined;
  return {
    run(work: () => void) {
      latest = work;
      callOff ??= whenIdle(() => {
        callOff = undefined;
        latest();
      }, GUESSED_PAUSE);
    },
    stop() {
      callOff?.();
      callOff = undefined;
    },
  };
}
