/*
 * Draws a number that is edited in a dialog rather than in place. The column's inputType decides
 * between a plain cell with a percentage and a coin with a price, and also which dialog opens. The
 * value typed there goes to handleOnBlur; nothing is kept in the cell. Where handleOpenCloneModal
 * is given, a press calls it instead.
 */
import { Image } from 'expo-image';
import { Pressable, StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { CELL_HEIGHT, Cell, LARGE_CELL_HEIGHT } from '@/players/table/cells/Cell';
import { type CellSize, CellValue } from '@/players/table/cells/CellText';
import { paletteFill } from '@/players/table/cells/fills';
import { askForValue } from '../../requests';
import { type CellProps, INPUT_TYPES } from '../table/cellTypes';
import { cellWidth } from './cellWidth';

interface SpecializedInputCellProps {
  value?: number | string | null;
  header?: string;
  footer?: string;
  cellProps?: CellProps;
  size?: CellSize;
  handleOnBlur?: (typed: number) => void;
  disabled?: boolean;
  /** For somebody else's strategy: offers a copy, in place of any edit. */
  handleOpenCloneModal?: () => void;
}

/** A price, or a share of the budget, that is typed in a dialog. */
export function SpecializedInputCell({
  value,
  header,
  footer,
  cellProps,
  size = 'medium',
  handleOnBlur,
  disabled = false,
  handleOpenCloneModal,
}: SpecializedInputCellProps) {
  const isPercentage = cellProps?.inputType === INPUT_TYPES.PERCENTAGE;
  // A missing share reads '0%', whereas a missing or zero price reads '-'.
  const percentage = `${value || 0}%`;
  // Without handleOnBlur the cell is inert, even when handleOpenCloneModal is given.
  const canPress = Boolean(handleOnBlur) && !disabled;

  function edit() {
    const type = isPercentage ? 'percentage' : 'price';
    // The dialog starts from a number, though the value may be text: '12.5' becomes 12.5, while
    // null or '-' becomes NaN.
    askForValue({ type, callback: handleOnBlur, data: { prov: Number.parseFloat(String(value)) } });
  }

  // Cell takes care of the caption and footer here. The price below draws neither, so its header
  // survives only in the accessible label.
  if (isPercentage) {
    return (
      <Cell
        headerText={header}
        footerText={footer}
        size={size}
        clickable={canPress}
        onClick={handleOpenCloneModal ?? edit}
      >
        <CellValue size={size}>{percentage}</CellValue>
      </Cell>
    );
  }
  // The column's width comes after the size in the style list, so it wins over the square's own
  // width.
  return (
    <Pressable
      role="button"
      aria-label={`${header ?? ''} ${value || '-'}`}
      disabled={!canPress}
      onPress={handleOpenCloneModal ?? edit}
      style={[styles.price, styles[size], cellWidth(cellProps?.width), paletteFill('wisdom')]}
    >
      <Image accessibilityLabel="" source={assets.general.coin_small} style={styles.coin} />
      <CellValue>{value || '-'}</CellValue>
    </Pressable>
  );
}

/**
 * medium and large are looked up by the size prop, so their names must match the values of
 * CellSize.
 */
const styles = StyleSheet.create({
  price: { alignItems: 'center', justifyContent: 'center', gap: 4, borderRadius: 12, overflow: 'hidden' },
  coin: { width: 12, height: 12 },
  medium: { width: CELL_HEIGHT, height: CELL_HEIGHT },
  large: { width: LARGE_CELL_HEIGHT, height: LARGE_CELL_HEIGHT },
});
