import { serverTimestamp } from '@/api/realtime';
import type { Call } from '../Line';
import type { Guard, Writer } from './Guard';
import { isBeingSold } from './guardSale';

/** The first of two calls stays, and none begins while an assigned player is being written down. */
export const guardFirstCall =
  ({ turnOf, ...call }: Call, writer: Writer): Guard =>
  (present, now) => {
    const lowestPrice = call.fantateam_id ? 1 : 0;
    if (isBeingSold(present, now)) return null;
    if (present.player_id || !Number.isInteger(call.price) || call.price < lowestPrice) return null;
    if (turnOf && present.next_turn !== turnOf) return null;
    return {
      ...writer,
      ...call,
      is_first: true,
      last_bid_time: serverTimestamp(),
      asta_state: null,
      closed_time: null,
      update_type: 'first_call',
    };
  };
