import { serverTimestamp } from '@/api/realtime';
import { auctionFindTurn } from '../../turns/auctionFindTurn';
import type { Raise } from '../Line';
import type { Guard, Writer } from './Guard';

export const guardRaise =
  ({ player_id, price, fantateam_id, order, anyTurn }: Raise, writer: Writer): Guard =>
  (present) => {
    if (present.asta_state === 'closed' || present.player_id !== player_id) return null;
    if (!Number.isInteger(price) || price <= present.price) return null;
    const isOnTurn = () => auctionFindTurn(present.raise_state, present.fantateam_id) === fantateam_id;
    if (order && !anyTurn && !isOnTurn()) return null;
    return {
      ...writer,
      player_id,
      price,
      fantateam_id,
      is_first: false,
      ...(order && { raise_state: order(present) }),
      last_bid_time: serverTimestamp(),
      update_type: 'raise',
    };
  };
