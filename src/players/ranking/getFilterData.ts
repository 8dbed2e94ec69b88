/*
 * Turns one season's players into a table ranked by a chosen statistic. The filters and the rule
 * set decide who becomes a row, and the auction averages of the strategy are merged into each row.
 * The rows are then split in two: whoever has a value to rank is sorted by it, the others are
 * handed over apart. Both parts come from the same filtered rows, so a player who passes the
 * filters is in exactly one of them.
 */
import { translation } from '@/i18n';
import { startCase } from '@/i18n/startCase';
import type { PlayersBySeason, PlayerWithStats, SeasonCode } from '@/store/records/players';
import type { PlayerFilters, StatisticChoice } from '@/store/records/requests';
import type { SeasonTeam } from '@/store/records/seasons';
import type { Strategy } from '@/store/records/strategies';
import { rankedValue } from '../bounds/rankedValue';
import type { StatisticId } from '../catalogue/advancedStats';
import { auctionAverages } from '../list/auctionAverages';
import { selectionTest } from '../list/selectionTest';
import { openPlayerSheet } from '../table/openPlayerSheet';
import type { PlayerTableRow } from '../table/PlayerTableRow';
import { roleAccessor, statisticField } from '../table/ruleSetFields';
import type { PlayerTable, TableColumn } from '../table/TableColumn';

export interface Ranking extends PlayerTable {
  /** Those who pass the filters and have none of the statistic. */
  unranked: PlayerTableRow[];
}

/** A season's players by one statistic, the highest first. */
export function getFilterData(
  selectedStat: StatisticChoice,
  allPlayers: PlayersBySeason,
  isMantra: boolean,
  selectedFilters: PlayerFilters,
  seasonSelected: SeasonCode,
  seasonTeams: readonly SeasonTeam[] | null | undefined,
  strategy: Strategy | null | undefined,
): Ranking {
  const field = statisticField(selectedStat.id as StatisticId, isMantra);
  const isSelected = selectionTest(selectedFilters, isMantra, seasonTeams);
  const averagesOf = auctionAverages(strategy);
  // A season that is not loaded gives an empty table. Missing appearances count as 0 here, so such
  // a player still passes a minimum of 0 and ends up among the unranked.
  const rows = (allPlayers[seasonSelected] ?? [])
    .filter((player) => !player.extra && isSelected(player))
    .filter(({ presenze }) => (presenze ?? 0) >= selectedFilters.minMatchPlayed)
    .map((player): PlayerTableRow => ({ ...player, ...averagesOf(player) }));
  // A negative value is ranked like any other; 0 is not, unless it is a level balance. Without a
  // number of appearances nobody is ranked.
  const isRanked = (row: PlayerTableRow) =>
    row.presenze != null && (Boolean(rankedValue(row, field)) || isLevelBalance(row, field));
  // Sorting works on the new array that `filter` returns, so `rows` keeps the season's order for
  // `unranked`. Players with equal values also stay in that order.
  return {
    columns: rankingColumns(selectedStat, field, isMantra),
    rows: rows
      .filter(isRanked)
      .sort((one, other) => (rankedValue(other, field) ?? 0) - (rankedValue(one, field) ?? 0)),
    unranked: rows.filter((row) => !isRanked(row)),
  };
}

/** Any other statistic that is 0 is one that the player has nothing of. */
function isLevelBalance({ bonus_malus, presenze }: PlayerWithStats, field: StatisticId): boolean {
  // A balance of 0 after 5 appearances is a result and is ranked between 3 and -2; after 0
  // appearances it says nothing.
  return field === 'bonus_malus' && bonus_malus === 0 && Boolean(presenze);
}

function rankingColumns(
  { name, title, append }: StatisticChoice,
  field: StatisticId,
  isMantra: boolean,
): TableColumn[] {
  return [
    {
      id: 'number',
      accessor: 'number',
      cellProps: { align: 'left', classes: 'table-text-light table-text' },
    },
    { id: 'roles', accessor: roleAccessor(isMantra), Header: 'RUOLO', cellProps: { align: 'left' } },
    {
      id: 'name',
      accessor: 'name_with_team',
      Header: startCase(translation.t('name_cardtable_header')),
      cellProps: { align: 'left', fullWidth: true, classes: 'table-text-bold' },
      handleClick: (row) => openPlayerSheet(row, isMantra),
    },
    {
      accessor: field,
      Header: name ?? title,
      // Most statistics are called by several words.
      cellProps: { classes: 'table-text-bold', append, width: 90, headerLines: 2 },
    },
  ];
}
