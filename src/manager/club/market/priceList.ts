/*
 * Builds the rows and columns of a price table. priceRows filters the players first and then joins
 * each one with his price by id; priceColumns describes how such rows are shown.
 */
import type { PlayerPrice } from '@/api/game/team';
import { translation } from '@/i18n';
import { selectionTest } from '@/players/list/selectionTest';
import { gameValueColumns } from '@/players/table/gameValueColumns';
import { openPlayerSheet } from '@/players/table/openPlayerSheet';
import type { TableColumn } from '@/players/table/TableColumn';
import type { PlayerWithStats } from '@/store/records/players';
import type { PlayerFilters } from '@/store/records/requests';
import type { MarketPlayer } from './marketPlayers';

/**
 * Here actual_fvm is the plain list price, without the discounts that marketPlayers applies.
 */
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
  // Built once for the whole list, then asked about each player who passes the cheaper checks
  // before it.
  const isSelected = selectionTest(filters, false, undefined);
  const searched = search.toLowerCase();
  return players
    .filter(
      (player) =>
        (player.presenze ?? 0) >= filters.minMatchPlayed &&
        player.name.toLowerCase().includes(searched) &&
        isSelected(player),
    )
    .map((player) => {
      // A player without a price stays in the list with empty values. The change needs a previous
      // price other than 0: 12 after 10 gives 2, 12 after 0 gives undefined.
      const { price, prev } = prices[player.player_id] ?? {};
      return {
        ...player,
        actual_fvm: price,
        prev_fvm: prev,
        dif_fvm: price !== undefined && prev ? price - prev : undefined,
      };
    });
}

export const priceColumns = (nextMatchDay?: number): TableColumn[] => [
  { accessor: 'face', Header: '', cellProps: { align: 'center' } },
  {
    accessor: 'name_with_team',
    id: 'name',
    Header: translation.t('name_cardtable_header'),
    cellProps: { align: 'left', fullWidth: true },
    handleClick: (player) => openPlayerSheet(player, false, { show: 'stats' }),
  },
  ...gameValueColumns(nextMatchDay),
];
