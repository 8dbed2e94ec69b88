import type { Clock } from './clock';

/** By instance: what a fresh realtime database holds. */
export function firstRealtimeValues(clock: Clock) {
  return { brivolo: { general: { lastUpdateTest: clock.now() } } };
}
