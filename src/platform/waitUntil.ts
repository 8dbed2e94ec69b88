/** A timer set for longer fires at once. In ms, some 24.8 days. */
const LONGEST_TIMER = 2 ** 31 - 1;

/** Calls `act` when the device's clock has reached `time`, however far that is. Returns what calls it off. */
export function waitUntil(time: number, act: () => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  function wait() {
    const left = Math.max(0, time - Date.now());
    timer = setTimeout(() => (Date.now() < time ? wait() : act()), Math.min(left, LONGEST_TIMER));
  }
  wait();
  return () => clearTimeout(timer);
}
