import type { State } from '../state/state';
import { auctionRealtimeValues } from './auctions';
import type { Clock } from './clock';
import { firstPlayCounts } from './sounds';

/** Stands above the manager game's lineup. Spacing counts in 8 px. */
const infoFormazione = {
  visible: true,
  text: 'Schiera la squadra prima della prima partita della giornata.',
  textColor: 'light',
  textWeight: '500',
  textAlign: 'center',
  backgroundColor: '#1F5FD0',
  px: 2,
  py: 1,
  mt: 1,
};

/** By instance: what a fresh realtime database holds. */
export function firstRealtimeValues(state: State, clock: Clock) {
  const general = { lastUpdateTest: clock.now() };
  const banner = { text: 'Il mercato è aperto' };
  return {
    brivolo: { general, banner, infoFormazione },
    'brivolo-audio': { audio: firstPlayCounts },
    ...auctionRealtimeValues(state),
  };
}
