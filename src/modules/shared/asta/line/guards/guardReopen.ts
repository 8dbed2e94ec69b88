import { serverTimestamp } from '@/api/realtime';
import type { RaiseEntry } from '@/store/records/auctions';
import type { Guard } from './Guard';
import { isBeingSold } from './guardSale';

/** `order` is the new one of an ordered bidding. */
export const guardReopen =
  (order: readonly RaiseEntry[] | null): Guard =>
  (present, now) => {
    if (!present.player_id || present.asta_state !== 'closed' || isBeingSold(present, now)) return null;
    return {
      last_bid_time: serverTimestamp(),
      asta_state: null,
      ...(order && { raise_state: order }),
      update_type: 'reopen',
    };
  };
