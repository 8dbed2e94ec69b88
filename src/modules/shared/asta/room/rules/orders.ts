import type { Auction, RaiseEntry } from '@/store/records/auctions';
import { createOrderFromAsta } from '../../turns/createOrderFromAsta';
import { getNewOrder } from '../../turns/getNewOrder';
import type { Scene } from './Scene';

/** Folds whoever cannot go above the price; without the player's role that is left to the teams themselves. */
function foldPoorTeams(
  scene: Scene,
  player_id: string,
  price: number,
  teamsToSkip: readonly string[],
  previousOrder: readonly RaiseEntry[],
): RaiseEntry[] {
  const { league, summaries, purchases } = scene;
  const player = scene.players[player_id];
  if (!player) return [...previousOrder];
  return createOrderFromAsta({
    league,
    price,
    player,
    summaries,
    previousOrder,
    skipList: teamsToSkip,
    purchases,
  });
}

/** The bidding order that starts with the team whose call it is: for a new call, and for a bidding that is reopened. */
export function openingOrder(
  scene: Scene,
  player_id: string,
  price: number,
  leader: string | null,
): RaiseEntry[] {
  const { league, auction } = scene;
  if (league.raise_mode !== 'ordered') return [];
  const everybody = league.fantateams.map(({ fantateam_id }) => ({ fantateam_id }));
  const order = foldPoorTeams(scene, player_id, price, auction.teamsToSkip, everybody);
  const marked = leader ? getNewOrder(order, 'raised', leader) : order;
  return auction.next_turn ? getNewOrder(marked, 'reorder', auction.next_turn) : marked;
}

/** The order after a team's bid, from the one that the server holds. */
export const raisedOrder = (
  scene: Scene,
  present: Auction,
  player_id: string,
  price: number,
  bidder: string,
): RaiseEntry[] =>
  foldPoorTeams(
    scene,
    player_id,
    price,
    present.teamsToSkip,
    getNewOrder(present.raise_state, 'raised', bidder),
  );
