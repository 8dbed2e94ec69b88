/*
 * Shows the next match as two club logos around a dash, after turning the codes in the match's
 * text into the names that the logos need.
 */
import { StyleSheet } from 'react-native';
import { PlatformView, Typography } from '@/components/MD';
import { mapTeams } from '@/store/records/teams';
import type { ColumnLook } from '../TableColumn';
import { CELL_HEIGHT } from './Cell';
import { ClubLogoCell } from './ClubLogoCell';

interface NextMatchCellProps {
  /** Both clubs' codes around a dash. */
  match?: string;
  cellProps?: ColumnLook;
  /** In px; the column's own width is that of the logos. */
  width: number;
}

export function NextMatchCell({ match = '', cellProps, width }: NextMatchCellProps) {
  // The separator is an en dash between spaces, so "INT – MIL" splits in two and a plain hyphen
  // would not. A code that is unknown or absent gives undefined, which leaves that logo's place
  // empty.
  const [home, away] = match.split(' – ').map((code) => mapTeams[code]);
  // The column's width sets the size of a logo, not the cell's width; each logo's place is
  // CELL_HEIGHT wide.
  const logo = { size: cellProps?.width ?? 30, style: cellProps?.style, width: CELL_HEIGHT };
  return (
    <PlatformView style={[styles.cell, { width }]}>
      <ClubLogoCell {...logo} club={home} />
      <Typography>-</Typography>
      <ClubLogoCell {...logo} club={away} />
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  cell: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
});
