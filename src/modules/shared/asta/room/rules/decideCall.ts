import { isMine } from '../../selectors';
import { isSoldOut } from './isSoldOut';
import { hasBuyer, listedPrice, lowestBid, maxOfferFor, ownsPlayer } from './offers';
import { type Refusal, refuse, silently, tooDear } from './Refusal';
import type { Scene } from './Scene';

export interface FirstCall {
  price: number;
  /** Null for a call for the table: nobody leads. */
  fantateam_id: string | null;
}

/** Whether anybody may put this player up now. */
function findObstacle(scene: Scene, player_id: string): Refusal | null {
  const { league, auction, assignment, state } = scene;
  if (state !== 'paused' || auction.player_id || assignment) return silently;
  if (!league.auction_running) return refuse('auction_paused_text');
  if (isSoldOut(scene, player_id)) return refuse('player_already_taken_text');
  return hasBuyer(scene, player_id) ? null : refuse('no_buyers_text');
}

/** The administrator puts a player up whom nobody leads yet; at listed price the first bid reaches that price. */
export function decideTableCall(scene: Scene, player_id: string): FirstCall | Refusal {
  const price = lowestBid(scene, player_id) - 1;
  return findObstacle(scene, player_id) ?? { price, fantateam_id: null };
}

/**
 * A team calls on its own turn only and leads at the price that it called. What the administrator's own team cannot
 * call becomes a call for the table.
 */
export function decideCall(scene: Scene, player_id: string, chosen: number): FirstCall | Refusal {
  const { league, auction, team, isAdministrator } = scene;
  const obstacle = findObstacle(scene, player_id);
  if (obstacle) return obstacle;
  if (team && isMine(auction.next_turn, team.fantateam_id) && (chosen > 0 || !isAdministrator)) {
    const listed = league.call_at_quotaz ? listedPrice(scene, player_id) : 0;
    const price = listed || Math.max(1, Math.trunc(chosen) || 0);
    const maximum = maxOfferFor(scene, team, player_id);
    const isAffordable = price <= maximum;
    if (isAffordable && !ownsPlayer(scene, team, player_id))
      return { price, fantateam_id: team.fantateam_id };
    if (!isAdministrator) return isAffordable ? refuse('player_already_taken_text') : tooDear(team, maximum);
  }
  return isAdministrator ? decideTableCall(scene, player_id) : refuse('not_turn_to_call_player_text');
}
