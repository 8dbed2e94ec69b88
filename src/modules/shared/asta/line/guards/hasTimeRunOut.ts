import type { Auction, AuctionLeague } from '@/store/records/auctions';
import { secondsToBid } from '../../turns/secondsToBid';

/** A bid this young may not have been seen by everybody, whatever the league's timers say. */
const YOUNG_BID_MS = 3000;
/** How far apart the phones' measured clocks may be. */
const CLOCK_TOLERANCE_MS = 1000;

/** Whether the bidding has ended by the record itself: the phone that asks may have just woken up with an old one. */
export function hasTimeRunOut(present: Auction, now: number, league: AuctionLeague): boolean {
  if (!present.last_bid_time) return true;
  const elapsed = now - present.last_bid_time;
  return elapsed > YOUNG_BID_MS && elapsed >= secondsToBid(present, league) * 1000 - CLOCK_TOLERANCE_MS;
}
