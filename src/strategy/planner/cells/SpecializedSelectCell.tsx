/*
 * Draws a cell whose value is picked from a list and asks for a new one when it is pressed. The
 * column's input type and the presence of `roles` tell an index, a role and a tier apart, which
 * settles the tint, the text and the kind of question. The answer goes straight to
 * `handleOnChange`; nothing is kept here, so the cell changes only once its parent passes another
 * `value`.
 */
import { Pressable, StyleSheet } from 'react-native';
import { rgba, theme } from '@/components/MD';
import { capitalizeFirstLetter } from '@/i18n/capitalizeFirstLetter';
import { CELL_HEIGHT } from '@/players/table/cells/Cell';
import { CaptionedValue, CellCaption, CellValue } from '@/players/table/cells/CellText';
import { indexTint } from '@/players/table/cells/fills';
import { useAppSelector } from '@/store/hooks';
import type { RoleOption } from '@/store/records/requests';
import { askForValue } from '../../requests';
import { getFasciaName } from '../../tiers';
import { type CellProps, INPUT_TYPES } from '../table/cellTypes';
import { cellWidth } from './cellWidth';
import { tierTint } from './tierFills';

/**
 * The union ties the callback to the list: with `roles` it receives a role, without them a number.
 * The component keeps both together in `choice`, because a check of `choice.roles` then narrows
 * the callback's type too.
 */
type SpecializedSelectCellProps = {
  /** A tier, an index or, with `roles`, one of these. */
  value?: number | string | null;
  header?: string;
  cellProps?: CellProps;
  /**
   * A cell without `handleOnChange` is disabled as well, even if it offers a copy.
   */
  disabled?: boolean;
  /** For somebody else's strategy: offers a copy, in place of any edit. */
  handleOpenCloneModal?: () => void;
} & (
  | { roles?: undefined; handleOnChange?: (level: number) => void }
  | { roles: readonly RoleOption[]; handleOnChange?: (role: RoleOption) => void }
);

/** A value that is chosen from a list, on the value's own colour. */
export function SpecializedSelectCell({
  value,
  header,
  cellProps,
  disabled = false,
  handleOpenCloneModal,
  ...choice
}: SpecializedSelectCellProps) {
  const custom_fasce = useAppSelector(({ strategy }) => strategy.strategy?.custom_fasce);
  const isIndex = cellProps?.inputType === INPUT_TYPES.INDICE;
  const isRole = choice.roles !== undefined;
  // Null, an empty value and text that is no number all become 0. An index of 0 is drawn as a dash
  // without a star.
  const level = Number(value) || 0;

  function edit() {
    if (choice.roles) {
      askForValue({ type: 'role', callback: choice.handleOnChange, data: { options: choice.roles } });
    } else askForValue({ type: isIndex ? 'indice' : 'fascia', callback: choice.handleOnChange });
  }
  return (
    <Pressable
      role="button"
      disabled={disabled || !choice.handleOnChange}
      onPress={handleOpenCloneModal ?? edit}
      style={[
        styles.box,
        cellWidth(cellProps?.width),
        isIndex ? indexTint(level) : tierTint(isRole ? 0 : level),
      ]}
    >
      {isIndex ? (
        <CaptionedValue caption={header} value={level ? String(level) : '-'} starred={level > 0} />
      ) : (
        <>
          {header ? <CellCaption>{header}</CellCaption> : null}
          <CellValue lines={2} style={styles.name}>
            {capitalizeFirstLetter(
              String((!isRole && getFasciaName(level, true, undefined, custom_fasce)) || value),
            )}
          </CellValue>
        </>
      )}
    </Pressable>
  );
}

/**
 * The square shape is only the default: `cellWidth` comes later in the style list, so a column's
 * own width wins.
 */
const styles = StyleSheet.create({
  box: {
    width: CELL_HEIGHT,
    height: CELL_HEIGHT,
    padding: 3,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 12,
    borderWidth: 0.5,
    borderColor: rgba('white', 0.34),
    backgroundColor: theme.palette.black.main,
  },
  name: { fontSize: 10, color: 'white', textAlign: 'center' },
});
