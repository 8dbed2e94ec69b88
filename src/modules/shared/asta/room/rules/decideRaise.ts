import { isMine } from '../../selectors';
import { auctionFindTurn } from '../../turns/auctionFindTurn';
import { maxOfferFor, ownsPlayer } from './offers';
import { type Refusal, refuse, silently, tooDear } from './Refusal';
import type { Scene } from './Scene';

interface Bid {
  player_id: string;
  price: number;
  fantateam_id: string;
}

/** A bid by the own team: in ordered bidding on its turn only, from which the administrator is exempt. */
export function decideRaise(scene: Scene, increment: number): Bid | Refusal {
  const { league, auction, team, isAdministrator } = scene;
  const { player_id, price: present, raise_state, fantateam_id: leader } = auction;
  const price = present + increment;
  if (!team || !player_id || auction.asta_state === 'closed') return silently;
  if (!Number.isInteger(price) || price <= present) return silently;
  const isOnTurn =
    league.raise_mode !== 'ordered' || isMine(auctionFindTurn(raise_state, leader), team.fantateam_id);
  if (!isOnTurn && !isAdministrator) return silently;
  if (ownsPlayer(scene, team, player_id)) return refuse('player_already_taken_text');
  const maximum = maxOfferFor(scene, team, player_id);
  return price > maximum ? tooDear(team, maximum) : { player_id, price, fantateam_id: team.fantateam_id };
}
