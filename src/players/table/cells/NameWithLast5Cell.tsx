/*
 * Stacks a club's name, in large type, over the icons of its latest results, which
 * SpecializedLast5Cell reads from the same row.
 */
import { StyleSheet } from 'react-native';
import { PlatformView, theme } from '@/components/MD';
import type { PlayerTableRow } from '../PlayerTableRow';
import { CellValue } from './CellText';
import { SpecializedLast5Cell } from './SpecializedLast5Cell';

interface NameWithLast5CellProps {
  row: PlayerTableRow;
  width: number;
  fullWidth?: boolean;
}

/** A club's name over its latest results. */
export function NameWithLast5Cell({ row, width, fullWidth }: NameWithLast5CellProps) {
  // `width` is a minimum even without `fullWidth`, so a long name may widen the cell; `fullWidth`
  // only adds the growing.
  return (
    <PlatformView style={[styles.cell, { minWidth: width }, fullWidth && { flex: 1 }]}>
      <CellValue style={styles.name}>{row.name ?? '-'}</CellValue>
      <SpecializedLast5Cell row={row} />
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  cell: { gap: 4 },
  name: { fontSize: theme.typography.size.lg },
});
