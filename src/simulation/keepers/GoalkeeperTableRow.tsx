/*
 * Draws one row of the selection: the field that changes its club, then a coloured cell with the
 * rival's logo for each match day.
 */
import { View } from '@/components/MD';
import { ClubChooser } from './ClubChooser';
import { ClubTooltip } from './ClubTooltip';
import { CELL_HEIGHT, generalCellStyles, SMALL_CELL_WIDTH, SPACING_CELLS_ROWS } from './cells';
import { getCellColor } from './difficulty';
import type { PairingDay, SelectionColumn, SelectionRow } from './getGoalkeeperStrategyData';

interface GoalkeeperTableRowProps {
  row: SelectionRow;
  columns: readonly SelectionColumn[];
  rowIndex: number;
}

/**
 * Goes by the columns and not by the row's own keys, so that a day without a match still takes up
 * its place.
 */
export function GoalkeeperTableRow({ row, columns, rowIndex }: GoalkeeperTableRowProps) {
  return (
    <View direction="row" spacing={SPACING_CELLS_ROWS}>
      {columns.map(({ id }) =>
        id === 'selectedTeam' ? (
          <ClubChooser key={id} rowIndex={rowIndex} club={row.selectedTeam} />
        ) : (
          <DayCell key={id} match={row[id]} />
        ),
      )}
    </View>
  );
}

/** Only the match that the day's goalkeeper plays stands out. */
function DayCell({ match: { attack, isEasiestDay, rivalTeam } = {} }: { match?: Partial<PairingDay> }) {
  // With no match, attack is undefined: the cell is plain, at full opacity and without a logo. A
  // match with an attack of 5 that is not the easiest of its day gets the colour for difficult,
  // faded to 0.3.
  return (
    <View
      {...generalCellStyles}
      centerCenter
      backgroundColor={getCellColor(attack)}
      opacity={attack === undefined || isEasiestDay ? 1 : 0.3}
      style={{ width: SMALL_CELL_WIDTH, height: CELL_HEIGHT }}
    >
      <ClubTooltip club={rivalTeam} size={25} />
    </View>
  );
}
