/*
 * Shows the standings below a titled header, in one of two shapes chosen by the window's width.
 * From 375 px on, the table is passed through as it came; below that, `inShort` derives a version
 * with club codes and tighter figures. The choice is made anew on each render, so turning the
 * phone switches between them.
 */
import { useWindowDimensions } from 'react-native';
import { assets } from '@/assets';
import { rgba, View, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import { CardTable } from '@/players/table/CardTable';
import { mapTeamsLongToShort } from '@/store/records/teams';
import { bold, type StandingsTable } from './createStandings';

/** In px. On narrower phones the clubs' names leave their place to the figures. */
const ROOM_FOR_NAMES = 375;

/** The Serie A table. */
export function StandingView({ standings }: { standings: StandingsTable }) {
  const isNarrow = useWindowDimensions().width < ROOM_FOR_NAMES;
  const { rows, columns } = isNarrow ? inShort(standings) : standings;
  return (
    <View fullWidth minWidth={300}>
      <ViewHeader
        icon={assets.icons.light.serie_a}
        title={translation.t('ranking_title')}
        align="center"
        divider={false}
      />
      <View backgroundColor={rgba('black', 0.5)} borderRadius={5} pb={1} overflowHidden>
        <CardTable
          rows={rows}
          columns={columns}
          mainId="standing_id"
          minCellHeight={55}
          virtual={false}
          clickableRow={false}
          skipOrder
          fullWidth
          highlightRows
        />
      </View>
    </View>
  );
}

/**
 * Builds new rows and columns and leaves the given ones alone, because the wide shape needs them
 * again after a turn. A club without a known code keeps its full name.
 */
function inShort({ rows, columns }: StandingsTable) {
  return {
    rows: rows.map((row) => ({ ...row, code: mapTeamsLongToShort[row.name] ?? row.name })),
    columns: columns.map((column) => {
      // This test has to come first: the name column has no `Header` and would otherwise pass
      // unchanged. Of the rest, those with a `Header` are the figures, which shrink from 28 to 26;
      // position and logo stay as they are.
      if (column.accessor === 'name') return { accessor: 'code', cellProps: { width: 44, classes: bold } };
      return column.Header ? { ...column, cellProps: { ...column.cellProps, width: 26 } } : column;
    }),
  };
}
