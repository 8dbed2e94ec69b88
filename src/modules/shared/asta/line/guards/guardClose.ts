import { deepEqual } from 'fast-equals';
import { serverTimestamp } from '@/api/realtime';
import type { Auction, AuctionLeague } from '@/store/records/auctions';
import { auctionFindTurn } from '../../turns/auctionFindTurn';
import type { Guard } from './Guard';
import { hasTimeRunOut } from './hasTimeRunOut';

const hasNobodyOnTurn = ({ raise_state, fantateam_id }: Auction) =>
  auctionFindTurn(raise_state, fantateam_id) === null;

/** `seen` is the record whose countdown ended. An ordered bidding also ends before that, with nobody left on turn. */
export const guardClose =
  (seen: Auction, nobodyOnTurn: boolean, league: AuctionLeague): Guard =>
  (present, now) => {
    if (!present.player_id || present.player_id !== seen.player_id) return null;
    const mayClose = nobodyOnTurn
      ? hasNobodyOnTurn(present)
      : present.asta_state !== 'closed' && deepEqual(present, seen) && hasTimeRunOut(present, now, league);
    if (!mayClose) return null;
    return {
      asta_state: 'closed',
      closed_time: serverTimestamp(),
      skip_control: nobodyOnTurn,
      player_id: seen.player_id,
      timeToPass: nobodyOnTurn ? null : league.timeToPass,
      update_type: 'close_auction',
    };
  };
