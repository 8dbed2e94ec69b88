import { serverTimestamp } from '@/api/realtime';
import type { Call } from '../Line';
import type { Guard, Writer } from './Guard';

/** The first of two calls stays. */
export const guardFirstCall =
  ({ turnOf, ...call }: Call, writer: Writer): Guard =>
  (present) => {
    const lowestPrice = call.fantateam_id ? 1 : 0;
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
