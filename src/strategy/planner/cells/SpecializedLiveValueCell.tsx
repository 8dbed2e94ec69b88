/*
 * Shows a percentage under a caption with a coin beside it, for reading only. A press opens an
 * explanation through askForValue and takes the place of the row's own press.
 */
import { Image } from 'expo-image';
import { Pressable, StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { CELL_HEIGHT } from '@/players/table/cells/Cell';
import { CaptionedValue } from '@/players/table/cells/CellText';
import { askForValue } from '../../requests';
import type { CellProps } from '../table/cellTypes';
import { cellWidth } from './cellWidth';

interface SpecializedLiveValueCellProps {
  /** In percent of the credits. */
  value?: number | null;
  header?: string;
  cellProps: CellProps;
}

/**
 * Passes no callback, since nothing comes back to be saved; needing no props, it is shared by all
 * cells.
 */
const explain = () => askForValue({ type: 'altre_leghe' });

/** What other auctions paid for a player. */
export function SpecializedLiveValueCell({ value, header, cellProps }: SpecializedLiveValueCellProps) {
  // A value of 12 reads '12%'; zero, null and undefined all read '-'.
  return (
    <Pressable role="button" onPress={explain} style={[styles.box, cellWidth(cellProps.width)]}>
      <Image accessibilityLabel="" source={assets.general.coin_small} style={styles.coin} />
      <CaptionedValue caption={header} value={value ? `${value}%` : '-'} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { width: CELL_HEIGHT, height: CELL_HEIGHT },
  /** Beside the caption. */
  coin: { position: 'absolute', left: 0, top: 4, width: 12, height: 12 },
});
