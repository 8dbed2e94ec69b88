import { createSelector } from '@reduxjs/toolkit';
import { rolesMapFlat } from '@/players/roles/roles';
import { getMaxOffer } from '../../rosters/getMaxOffer';
import { type AuctionRootState, selectPlayersById } from '../../selectors';
import { hasBuyer } from './offers';
import type { Scene } from './Scene';

/** Why nobody can be called any more: every player is sold or was discarded, or no team can buy one of the rest. */
export type EndOfCalls = 'no_players_left_text' | 'no_buyers_text';

export function endOfCalls(
  scene: Pick<Scene, 'league' | 'summaries' | 'purchases' | 'players'>,
): EndOfCalls | null {
  const { league, summaries, purchases, players } = scene;
  const sales = new Map<string, number>();
  for (const { player_id } of purchases) sales.set(player_id, (sales.get(player_id) ?? 0) + 1);
  const left = Object.values(players).filter(
    ({ player_id }) => (sales.get(player_id) ?? 0) < league.max_purchases_per_player,
  );
  if (left.length === 0) return 'no_players_left_text';

  const wanted = rolesMapFlat.filter((role) =>
    Object.values(summaries).some(
      (summary) => getMaxOffer(summary, league.number_of_players_selection, role) > 0,
    ),
  );
  const isOpen = left.some(({ player_id, role }) => wanted.includes(role) && hasBuyer(scene, player_id));
  return isOpen ? null : 'no_buyers_text';
}

/** Null also before the room has its rosters and players. */
export const selectEndOfCalls: (state: AuctionRootState) => EndOfCalls | null = createSelector(
  [
    ({ asta }: AuctionRootState) => asta.asta,
    ({ asta }: AuctionRootState) => asta.teamPurchasesInfo,
    ({ purchases }: AuctionRootState) => purchases.purchases,
    selectPlayersById,
  ],
  (league, summaries, purchases, players) =>
    league && summaries && purchases && Object.keys(players).length > 0
      ? endOfCalls({ league, summaries, purchases, players })
      : null,
);
