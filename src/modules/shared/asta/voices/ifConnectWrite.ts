import { mixpanel_events, trackEvent } from '@/analytics';
import type { AuctionRootState } from '../selectors';

/** Drops a write that would otherwise wait for the connection and reach the others long after its moment. */
export function ifConnectWrite({ auth }: Pick<AuctionRootState, 'auth'>, write: () => void) {
  if (auth.connected) write();
  else trackEvent(mixpanel_events.asta_tentativo_di_scrittura_mentre_ofline);
}
