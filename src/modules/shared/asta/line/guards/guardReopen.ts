import { serverTimestamp } from '@/api/realtime';
import type { RaiseEntry } from '@/store/records/auctions';
import type { Guard } from './Guard';

/** `order` is the new one of an ordered bidding. */
export const guardReopen =
  (order: readonly RaiseEntry[] | null): Guard =>
  ({ player_id, asta_state }) => {
    if (!player_id || asta_state !== 'closed') return null;
    return {
      last_bid_time: serverTimestamp(),
      asta_state: null,
      ...(order && { raise_state: order }),
      update_type: 'reopen',
    };
  };
