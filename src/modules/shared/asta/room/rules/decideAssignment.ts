import type { Fantateam, NoTeam, Purchase } from '@/store/records/auctions';
import { NO_ONE } from '../../records/constants';
import { isSoldOut } from './isSoldOut';
import { listedPrice, maxOfferFor, ownsPlayer } from './offers';
import { type Refusal, refuse, silently, tooDear } from './Refusal';
import type { Scene } from './Scene';
import { assignedPlayer } from './sales';

/** At what price an assignment begins. */
export const assignmentPrice = (scene: Scene, player_id: string, wanted = 1): number =>
  Math.max(1, scene.league.call_at_quotaz ? listedPrice(scene, player_id) : wanted);

/** Whether the administrator may begin to assign this player: a call goes before any assignment. */
export function mayAssign(scene: Scene, player_id: string): Refusal | null {
  const { auction, assignment, isAdministrator, state } = scene;
  if (!isAdministrator || auction.player_id || assignment || state !== 'paused') return silently;
  return isSoldOut(scene, player_id) ? refuse('player_already_taken_text') : null;
}

/** The purchase that an assignment ends with, at exactly the price that the person entered. */
export function decideAssignment(
  scene: Scene,
  player_id: string,
  choice: Fantateam | NoTeam | null | undefined,
  price: number,
): Purchase | Refusal {
  if (!scene.isAdministrator || scene.auction.player_id) return silently;
  if (!choice) return refuse('select_team_to_assign_text');
  // The league may have changed since the team was chosen.
  const team =
    scene.league.fantateams.find(({ fantateam_id }) => fantateam_id === choice.fantateam_id) ?? null;
  if (!team && choice.fantateam_id !== NO_ONE) return refuse('select_team_to_assign_text');

  const purchase = assignedPlayer(scene, player_id, team, price);
  if (isSoldOut(scene, player_id) || (team && ownsPlayer(scene, team, player_id)))
    return refuse('player_already_taken_text');
  if (!team) return purchase;
  const maximum = maxOfferFor(scene, team, player_id);
  return Number.isInteger(price) && price >= 1 && price <= maximum ? purchase : tooDear(team, maximum);
}
