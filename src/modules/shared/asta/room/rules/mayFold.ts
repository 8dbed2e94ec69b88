import { isMine } from '../../selectors';
import { auctionFindTurn } from '../../turns/auctionFindTurn';
import type { Scene } from './Scene';

/** Whether this team is still the one on turn, and this person folds for it. */
export function mayFold({ league, auction, team, isAdministrator }: Scene, fantateam_id: string): boolean {
  if (league.raise_mode !== 'ordered' || !auction.player_id || auction.asta_state === 'closed') return false;
  const isOnTurn = auctionFindTurn(auction.raise_state, auction.fantateam_id) === fantateam_id;
  return isOnTurn && (isAdministrator || isMine(fantateam_id, team?.fantateam_id));
}
