/*
 * Shows a row's name with an optional caption above it, and a star after the name of a target. It
 * takes no press itself; the name's case and colour come from PlayerName.
 */
import { StyleSheet } from 'react-native';
import { Icon, PlatformView } from '@/components/MD';
import type { PlayerTableRow } from '../PlayerTableRow';
import { CELL_HEIGHT } from './Cell';
import { CellCaption, TARGET_COLOR } from './CellText';
import { PlayerName } from './PlayerName';

interface NameCellProps {
  row: PlayerTableRow;
  caption?: string;
  width: number;
  /**
   * Lets the cell grow into free room, with `width` as its least instead of its exact measure.
   */
  fullWidth?: boolean;
}

/** A name that leaves presses to the row. */
export function NameCell({ row, caption, width, fullWidth }: NameCellProps) {
  const { name = '-', target, team, team_name_short, type } = row;
  // A row with neither club nor `type` gets a star sign after its name, so "Verdi" becomes "Verdi
  // *". `type` counts because rows that are no player carry one and need no club.
  const hasClub = Boolean(team || team_name_short || type);
  return (
    <PlatformView style={[styles.cell, fullWidth ? { flex: 1, minWidth: width } : { width }]}>
      {caption ? <CellCaption>{caption}</CellCaption> : null}
      <PlatformView style={styles.line}>
        <PlayerName name={hasClub ? name : `${name} *`} isTarget={Boolean(target)} />
        {target ? <Icon name="star" fontSize={19} color={TARGET_COLOR} /> : null}
      </PlatformView>
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  cell: { minHeight: CELL_HEIGHT, justifyContent: 'center', paddingRight: 4 },
  line: { flexDirection: 'row', alignItems: 'center' },
});
