import { serverTimestamp } from '@/api/realtime';
import type { AuctionLeague } from '@/store/records/auctions';
import { auctionFindTurn } from '../../turns/auctionFindTurn';
import { getNewOrder } from '../../turns/getNewOrder';
import type { Fold } from '../Line';
import type { Guard } from './Guard';
import { hasTimeRunOut } from './hasTimeRunOut';

export const guardFold =
  ({ fantateam_id, isAutomatic }: Fold, league: AuctionLeague): Guard =>
  (present, now) => {
    if (!present.player_id || present.asta_state === 'closed') return null;
    if (present.fantateam_id === fantateam_id) return null;
    if (auctionFindTurn(present.raise_state, present.fantateam_id) !== fantateam_id) return null;
    if (isAutomatic && !hasTimeRunOut(present, now, league)) return null;
    return {
      fantaleague_id: league.fantaleague_id,
      raise_state: getNewOrder(present.raise_state, 'folded', fantateam_id),
      last_bid_time: serverTimestamp(),
      update_type: 'fold',
    };
  };
