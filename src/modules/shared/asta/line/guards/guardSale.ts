import { serverTimestamp } from '@/api/realtime';
import type { Auction } from '@/store/records/auctions';
import type { Guard } from './Guard';

/** In ms: by then the purchase is written, or the administrator's phone has given up. */
const HOLD_MS = 10_000;

/**
 * Keeps the bidding closed, or the record without a call, while a purchase is written elsewhere. `seen` is the record
 * that the administrator went by: a phone that has just woken up may show one that another device has moved on from.
 * While one purchase is on its way no other begins.
 */
export const guardSale =
  (seen: Auction, purchase_id: string): Guard =>
  (present, now) => {
    const isSeen =
      present.player_id === seen.player_id &&
      present.last_bid_time === seen.last_bid_time &&
      present.price === seen.price &&
      present.fantateam_id === seen.fantateam_id &&
      // Between two calls, the turn is all that tells whether another device has assigned somebody since.
      present.next_turn === seen.next_turn &&
      present.asta_state === seen.asta_state;
    if (!isSeen) return null;
    if (present.sale_id !== purchase_id && isBeingSold(present, now)) return null;
    const sale = { sale_time: serverTimestamp(), sale_id: purchase_id };
    return present.player_id
      ? { ...sale, asta_state: 'closed', update_type: 'close_auction' }
      : { ...sale, update_type: 'update_turn' };
  };

export const isBeingSold = ({ sale_time }: Auction, now: number): boolean =>
  sale_time !== null && Math.abs(now - sale_time) < HOLD_MS;
