import type { RaiseEntry } from '@/store/records/auctions';
import { isMine } from '../selectors';
import { auctionFindTurn } from './auctionFindTurn';

/** What the board marks a team with in ordered bidding: it is on turn, or out of the bidding on this player. */
export function findMyStateInAuction(
  order: readonly RaiseEntry[],
  fantateam_id: string | null | undefined,
  leader?: string | null,
): 'TURNO' | 'FOLD' | null {
  if (isMine(fantateam_id, auctionFindTurn(order, leader))) return 'TURNO';
  const hasFolded = order.some((entry) => entry.state === 'folded' && entry.fantateam_id === fantateam_id);
  return hasFolded ? 'FOLD' : null;
}
