/*
 * Narrows the players by matches played, name and the shared selection test, then copies each one
 * that passes and adds his price, the previous price and the difference. The players keep their
 * order and the given records stay unchanged.
 */
import type { PlayerPrice } from '@/api/game/team';
import { selectionTest } from '@/players/list/selectionTest';
import type { PlayerWithStats } from '@/store/records/players';
import type { PlayerFilters } from '@/store/records/requests';
import type { MarketPlayer } from './marketPlayers';

interface PriceRow extends MarketPlayer {
  prev_fvm?: number;
}

/** The players that pass the filters and the search, with their list prices. */
export function priceRows(
  players: readonly PlayerWithStats[],
  prices: Readonly<Record<string, PlayerPrice | undefined>>,
  filters: PlayerFilters,
  search: string,
): PriceRow[] {
  const isSelected = selectionTest(filters, false, undefined);
  // An empty search is contained in each name, so it lets everybody pass.
  const searched = search.trim().toLowerCase();
  return players
    .filter(
      (player) =>
        (player.presenze ?? 0) >= filters.minMatchPlayed &&
        player.name.toLowerCase().includes(searched) &&
        isSelected(player),
    )
    .map((player) => {
      // A player without an entry keeps his row, with undefined in the three price fields.
      const { price, prev } = prices[player.player_id] ?? {};
      return {
        ...player,
        actual_fvm: price,
        prev_fvm: prev,
        dif_fvm: price !== undefined && prev ? price - prev : undefined,
      };
    });
}
