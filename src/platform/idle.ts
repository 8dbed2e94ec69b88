/** For browsers that do not tell when they are idle. In ms. */
const GUESSED_PAUSE = 1000;

/** Runs `work` once the app has nothing else to do. Returns what calls it off. */
export function whenIdle(work: () => void): () => void {
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(work, GUESSED_PAUSE);
    return () => clearTimeout(timer);
  }
  const request = requestIdleCallback(work);
  return () => cancelIdleCallback(request);
}
