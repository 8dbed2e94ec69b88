import type { Guard } from './Guard';
import { isBeingSold } from './guardSale';

const noCall = {
  price: null,
  player_id: null,
  user_id: null,
  fantateam_id: null,
  is_first: null,
  last_bid_time: null,
  asta_state: null,
  closed_time: null,
  skip_control: null,
  sale_time: null,
  sale_id: null,
  raise_state: null,
};

interface EndOfCall {
  fantaleague_id: string;
  /** Whom the record must still hold; null: nobody. */
  player_id: string | null;
  /** Null leaves the turn with whoever has it. */
  next_turn: string | null;
  /** The purchase that this ends, for which the record is held; null: none may be on its way. */
  purchase_id: string | null;
}

/** "confirm" ends a sale, "reset" a call without one. */
export const guardEndOfCall =
  (
    update_type: 'confirm' | 'reset',
    { fantaleague_id, player_id, next_turn, purchase_id }: EndOfCall,
  ): Guard =>
  (present, now) => {
    const isFree = purchase_id ? present.sale_id === purchase_id : !isBeingSold(present, now);
    return isFree && present.player_id === player_id
      ? { ...noCall, fantaleague_id, ...(next_turn && { next_turn }), update_type }
      : null;
  };
