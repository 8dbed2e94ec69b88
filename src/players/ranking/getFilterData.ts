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
import { roleAccessor, statisticField } from '../table/ruleSetFields';
import type { PlayerTable, TableColumn } from '../table/TableColumn';

/** A season's players by one statistic, the highest first; who has none of it is not ranked. */
export function getFilterData(
  selectedStat: StatisticChoice,
  allPlayers: PlayersBySeason,
  isMantra: boolean,
  selectedFilters: PlayerFilters,
  seasonSelected: SeasonCode,
  seasonTeams: readonly SeasonTeam[] | null | undefined,
  strategy: Strategy | null | undefined,
): PlayerTable {
  const field = statisticField(selectedStat.id as StatisticId, isMantra);
  const isSelected = selectionTest(selectedFilters, isMantra, seasonTeams);
  const averagesOf = auctionAverages(strategy);
  const ranking = (allPlayers[seasonSelected] ?? [])
    .filter((player) => !player.extra && isSelected(player))
    .filter(({ presenze }) => presenze != null && presenze >= selectedFilters.minMatchPlayed)
    .flatMap((player) => {
      const row = { ...player, ...averagesOf(player) };
      const value = rankedValue(row, field) ?? 0;
      return value !== 0 || isLevelBalance(row, field) ? { row, value } : [];
    })
    .sort((one, other) => other.value - one.value);
  return { columns: rankingColumns(selectedStat, field, isMantra), rows: ranking.map(({ row }) => row) };
}

/** Any other statistic that is 0 is one that the player has nothing of. */
function isLevelBalance({ bonus_malus, presenze }: PlayerWithStats, field: StatisticId): boolean {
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
