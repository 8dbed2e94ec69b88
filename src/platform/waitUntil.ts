import { onTimeLeap, serverNow } from './clock';

/** A timer set for longer fires at once. In ms, some 24.8 days. */
const LONGEST_TIMER = 2 ** 31 - 1;

/**
 * Calls `act` when the services' clock has reached `time`, however far that is, or as soon as the device has woken up
 * after it. Returns what calls it off.
 */
export function waitUntil(time: number, act: () => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  function wait() {
    clearTimeout(timer);
    const left = Math.max(0, time - serverNow());
    timer = setTimeout(() => (serverNow() < time ? wait() : end()), Math.min(left, LONGEST_TIMER));
  }
  function end() {
    callOff();
    act();
  }
  function callOff() {
    clearTimeout(timer);
    stopListening();
  }
  const stopListening = onTimeLeap(wait);
  wait();
  return callOff;
}
