/*
 * Lays out the selection as a grid: a heading row with the match days, then a row for each chosen
 * club. Headings and rows follow the same columns and use the same cell sizes, which keeps a day's
 * matches under its label. They also share one sideways scroller and so move together.
 */
import { Typography, View } from '@/components/MD';
import { ScrollView } from '@/platform/scrollers';
import {
  CELL_HEIGHT,
  generalCellStyles,
  INPUT_CELL_WIDTH,
  SMALL_CELL_WIDTH,
  SPACING_CELLS_ROWS,
} from './cells';
import { GoalkeeperTableRow } from './GoalkeeperTableRow';
import type { SelectionColumn, SelectionRow } from './getGoalkeeperStrategyData';

interface GoalkeeperSelectionTableProps {
  rows: readonly SelectionRow[];
  columns: readonly SelectionColumn[];
}

/** The chosen clubs' matches, a column for each match day. */
export function GoalkeeperSelectionTable({ rows, columns }: GoalkeeperSelectionTableProps) {
  // The rowIndex given to each row reaches chooseClub in the end. Sorting or filtering the rows
  // here would make a tap change another row's club.
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      <View spacing={SPACING_CELLS_ROWS} px={2}>
        <View direction="row" spacing={SPACING_CELLS_ROWS}>
          {columns.map(({ id, label }) =>
            id === 'selectedTeam' ? (
              <View key={id} {...generalCellStyles} justify="center" style={styles.heading}>
                <Typography variant="h7">{label}</Typography>
              </View>
            ) : (
              <View
                key={id}
                {...generalCellStyles}
                centerCenter
                backgroundColor="secondary"
                style={styles.day}
              >
                <Typography variant="h7" color="textSecondary">
                  {label}
                </Typography>
              </View>
            ),
          )}
        </View>
        {rows.map((row, rowIndex) => (
          <GoalkeeperTableRow key={row.id} row={row} columns={columns} rowIndex={rowIndex} />
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * These sizes must match those of ClubChooser and DayCell, 169 px for the club and 32 px for a
 * day, or the headings drift away from their columns.
 */
const styles = {
  heading: { width: INPUT_CELL_WIDTH, height: CELL_HEIGHT },
  day: { width: SMALL_CELL_WIDTH, height: CELL_HEIGHT },
};
