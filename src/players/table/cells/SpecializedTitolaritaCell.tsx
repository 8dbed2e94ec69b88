/*
 * Shows how likely a player is to start as a bar, with an optional caption above. TitolaritPerc
 * draws the bar from the row's two values; this cell only gives it its place and measures.
 */
import { StyleSheet } from 'react-native';
import { PlatformView, rgba, TitolaritPerc } from '@/components/MD';
import type { PlayerTableRow } from '../PlayerTableRow';
import { CELL_HEIGHT } from './Cell';
import { CellCaption } from './CellText';

interface SpecializedTitolaritaCellProps {
  row: PlayerTableRow;
  header?: string;
  width: number;
}

export function SpecializedTitolaritaCell({ row, header, width }: SpecializedTitolaritaCellProps) {
  // `|| undefined` turns a null into a missing prop before it reaches the bar.
  return (
    <PlatformView style={[styles.cell, { width }]}>
      {header ? <CellCaption>{header}</CellCaption> : null}
      <PlatformView style={styles.bar}>
        <TitolaritPerc
          titolarita={row.titolarita || undefined}
          titolaritaPercentage={row.titolaritaPercentage}
          height={15}
          borderRadius={1}
          barBackgroundColor={rgba('white', 0.2)}
        />
      </PlatformView>
    </PlatformView>
  );
}

/**
 * The cell centres its children, which would shrink the bar's view, so that view asks for the full
 * width. It takes the height left under the caption and centres the 15 px bar in it.
 */
const styles = StyleSheet.create({
  cell: { height: CELL_HEIGHT, alignItems: 'center' },
  bar: { flex: 1, width: '100%', justifyContent: 'center' },
});
