/*
 * Shows a player's price after a dollar picture, inside the same ValueBox as the plain figures.
 * Where there is a minimum price, a caption says so and the minimum stands struck out before the
 * price.
 */
import { StyleSheet } from 'react-native';
import { theme } from '@/components/MD';
import { translation } from '@/i18n';
import type { ColumnLook } from '../TableColumn';
import { CellCaption, CellValue } from './CellText';
import { Dollar } from './Dollar';
import { ValueBox } from './ValueBox';
import { isBold, standsOut, valueText } from './valueText';

interface RenewalCellProps {
  value: string | number;
  /** The least that the player may cost, struck out beside the price. */
  renew?: number;
  cellProps?: ColumnLook;
}

/**
 * A `renew` of 0 counts as none, so caption and struck figure come and go together. With `renew`
 * 12 and `value` 15 the line reads dollar, struck 12, 15.
 */
export function RenewalCell({ value, renew, cellProps = {} }: RenewalCellProps) {
  // The caption goes in as an element, not a string, so ValueBox draws it as it is and the
  // column's `headerLines` doesn't touch it.
  return (
    <ValueBox
      caption={
        renew ? (
          <CellCaption style={styles.caption}>{translation.t('minimum_price_label')}</CellCaption>
        ) : null
      }
      look={cellProps}
    >
      <Dollar />
      {renew ? <CellValue style={styles.struck}>{renew}</CellValue> : null}
      <CellValue style={[!isBold(cellProps) && styles.price, standsOut(cellProps) && valueText.standingOut]}>
        {value}
      </CellValue>
    </ValueBox>
  );
}

const styles = StyleSheet.create({
  caption: { fontWeight: 600, color: theme.palette.warning.focus },
  struck: { fontWeight: 700, opacity: 0.5, textDecorationLine: 'line-through' },
  price: { fontWeight: 700 },
});
