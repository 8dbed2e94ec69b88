import type { State } from '../state/state';
import { auctionRealtimeValues } from './auctions';
import type { Clock } from './clock';

/** By instance: what a fresh realtime database holds. */
export function firstRealtimeValues(state: State, clock: Clock) {
  return { brivolo: { general: { lastUpdateTest: clock.now() } }, ...auctionRealtimeValues(state) };
}
