import type { Fantateam } from '@/store/records/auctions';
import { getMaxOffer } from '../../rosters/getMaxOffer';
import type { Scene } from './Scene';

/** The most that a team can pay for this player. A player whom this phone does not know has no role to go by. */
export const maxOfferFor = (
  { league, summaries, players }: Pick<Scene, 'league' | 'summaries' | 'players'>,
  team: Fantateam,
  player_id: string,
) => getMaxOffer(summaries[team.fantateam_id], league.number_of_players_selection, players[player_id]?.role);

export const ownsPlayer = ({ purchases }: Pick<Scene, 'purchases'>, team: Fantateam, player_id: string) =>
  purchases.some(
    (purchase) => purchase.player_id === player_id && purchase.fantateam_id === team.fantateam_id,
  );

/** Whether any team has a place for the player, and this much. */
export const hasBuyer = (
  scene: Pick<Scene, 'league' | 'summaries' | 'players' | 'purchases'>,
  player_id: string,
  price = 1,
): boolean =>
  scene.league.fantateams.some(
    (team) => maxOfferFor(scene, team, player_id) >= price && !ownsPlayer(scene, team, player_id),
  );

/** What the first bid on a player must reach. */
export const lowestBid = (scene: Pick<Scene, 'league' | 'players'>, player_id: string): number =>
  scene.league.call_at_quotaz ? Math.max(1, listedPrice(scene, player_id)) : 1;

/** The player's listed price under the league's rules; 0 for one who is not in the list yet. */
export function listedPrice(
  { league, players }: Pick<Scene, 'league' | 'players'>,
  player_id: string,
): number {
  const player = players[player_id];
  const price = league.asta_type === 'mantra' ? player?.quotazione_mantra : player?.quotazione;
  return Math.round(Number(price)) || 0;
}
