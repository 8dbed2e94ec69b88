/*
 * Draws a row's `titolarita` and its percentage as a bar, in a cell as high as the planner's. The
 * bar is centred in the height that an optional caption leaves.
 */
import { StyleSheet, View } from 'react-native';
import { rgba, TitolaritPerc } from '@/components/MD';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import { CELL_HEIGHT } from '@/strategy/planner/cells/Cell';
import { CellCaption } from '@/strategy/planner/cells/CellText';

interface SpecializedTitolaritaCellProps {
  row: PlayerTableRow;
  header?: string;
  width: number;
}

/**
 * An empty string in `titolarita` is passed on as undefined, as null is, while the percentage goes
 * through unchanged.
 */
export function SpecializedTitolaritaCell({ row, header, width }: SpecializedTitolaritaCellProps) {
  return (
    <View style={[styles.cell, { width }]}>
      {header ? <CellCaption>{header}</CellCaption> : null}
      <View style={styles.bar}>
        <TitolaritPerc
          titolarita={row.titolarita || undefined}
          titolaritaPercentage={row.titolaritaPercentage}
          height={15}
          borderRadius={1}
          barBackgroundColor={rgba('white', 0.2)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { height: CELL_HEIGHT, alignItems: 'center' },
  bar: { flex: 1, width: '100%', justifyContent: 'center' },
});
