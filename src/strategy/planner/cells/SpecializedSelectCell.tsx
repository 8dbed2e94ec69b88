import { Pressable, StyleSheet } from 'react-native';
import { rgba } from '@/components/MD';
import { CELL_HEIGHT } from '@/players/table/cells/Cell';
import { CaptionedValue, CellCaption, CellValue } from '@/players/table/cells/CellText';
import { useAppSelector } from '@/store/hooks';
import type { ValueEditorCallback, ValueEditorRequest } from '@/store/records/requests';
import { setOpenModal } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { getFasciaName } from '../../strategies/tiers';
import { type CellProps, INPUT_TYPES } from '../table/cellTypes';
import { indexTint, tierTint } from './fills';

interface SpecializedSelectCellProps {
  /** A tier, an index or, with the input type "role", a mantra role. */
  value?: number | string | null;
  header?: string;
  cellProps?: CellProps;
  index?: number;
  handleOnChange?: ValueEditorCallback;
  disabled?: boolean;
  /** For somebody else's strategy: offers a copy, in place of any edit. */
  handleOpenCloneModal?: () => void;
}

/** A value that is chosen from a list, on the value's own colour. */
export function SpecializedSelectCell({
  value,
  header,
  cellProps,
  index,
  handleOnChange,
  disabled = false,
  handleOpenCloneModal,
}: SpecializedSelectCellProps) {
  const custom_fasce = useAppSelector(({ strategy }) => strategy.strategy?.custom_fasce);
  const isIndex = cellProps?.inputType === INPUT_TYPES.INDICE;
  const isRole = cellProps?.inputType === 'role';
  const level = Number(value) || 0;

  function edit() {
    const type = isIndex ? 'indice' : isRole ? 'role' : 'fascia';
    const data = { index, options: cellProps?.options };
    store.dispatch(setOpenModal({ type, callback: handleOnChange, data } as ValueEditorRequest));
  }
  return (
    <Pressable
      role="button"
      disabled={disabled || !handleOnChange}
      onPress={handleOpenCloneModal ?? edit}
      style={[
        styles.box,
        cellProps?.width !== undefined && { width: cellProps.width },
        isIndex ? indexTint(level) : tierTint(isRole ? 0 : level),
      ]}
    >
      {isIndex ? (
        <CaptionedValue caption={header} value={level ? String(level) : '-'} starred={level > 0} />
      ) : (
        <>
          {header ? <CellCaption>{header}</CellCaption> : null}
          <CellValue lines={2} style={styles.name}>
            {(!isRole && getFasciaName(level, true, undefined, custom_fasce)) || value}
          </CellValue>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    width: CELL_HEIGHT,
    height: CELL_HEIGHT,
    padding: 3,
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 12,
    borderWidth: 0.5,
    borderColor: rgba('white', 0.34),
    backgroundColor: 'black',
  },
  name: { fontSize: 10, color: 'white', textAlign: 'center', textTransform: 'capitalize' },
});
