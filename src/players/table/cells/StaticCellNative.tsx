/*
 * Draws a figure or text in a ValueBox, with the column's icons around it. A column with
 * `highlight` shows its value as a change: an arrow gives the direction and the figure loses its
 * sign. Colour comes from the sign in that case, or with `highlightValue`, and otherwise from the
 * column.
 */
import { StyleSheet } from 'react-native';
import { Icon, PlatformView } from '@/components/MD';
import type { ColumnLook } from '../TableColumn';
import { CellValue } from './CellText';
import { ValueBox } from './ValueBox';
import { changeColor, isBold, standsOut, valueText } from './valueText';

interface StaticCellNativeProps {
  value?: string | number;
  /** Above the value. */
  header?: string;
  cellProps?: ColumnLook;
  /** Colours the value by its sign, which it keeps. */
  highlightValue?: boolean;
}

/**
 * One shared object, so that cells without a look don't make a new one at each drawing.
 */
const NO_LOOK: ColumnLook = {};

/** A figure or a text to read. */
export function StaticCellNative({
  value,
  header,
  cellProps = NO_LOOK,
  highlightValue = false,
}: StaticCellNativeProps) {
  const { highlight, append = '', textColor, preAppendIcon, appendIcon } = cellProps;
  // Text that is no number gives NaN, which `|| 0` turns into 0, so it gets no arrow.
  const change = (highlight && Number(value)) || 0;
  // With `highlight`, -3 gives a down arrow and "3", while 0 gives "-"; `append` isn't used.
  // Without it, 7 and an `append` of "%" give "7%", but a lone "-" stays bare.
  const text = highlight ? Math.abs(change) || '-' : value === '-' ? value : `${value}${append}`;
  const color = highlight || highlightValue ? changeColor(value) : textColor;
  // An undefined value leaves out the text but keeps the caption and the icons. The standing-out
  // style comes last, so its colour beats the one chosen above.
  return (
    <ValueBox caption={header} look={cellProps}>
      {preAppendIcon}
      {change ? (
        <PlatformView style={styles.arrow}>
          <Icon
            name={change > 0 ? 'arrow_drop_up' : 'arrow_drop_down'}
            fontSize={26}
            color={change > 0 ? 'contrast' : 'error'}
          />
        </PlatformView>
      ) : null}
      {value === undefined ? null : (
        <CellValue
          style={[
            isBold(cellProps) ? valueText.bold : valueText.plain,
            color ? { color } : undefined,
            standsOut(cellProps) && valueText.standingOut,
          ]}
        >
          {text}
        </CellValue>
      )}
      {appendIcon}
    </ValueBox>
  );
}

const styles = StyleSheet.create({
  arrow: { width: 20, alignItems: 'center' },
});
