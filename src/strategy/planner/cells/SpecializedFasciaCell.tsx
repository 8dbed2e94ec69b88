import { Pressable, StyleSheet } from 'react-native';
import { rgba, theme } from '@/components/MD';
import { capitalizeFirstLetter } from '@/i18n/capitalizeFirstLetter';
import { CELL_HEIGHT } from '@/players/table/cells/Cell';
import { CellCaption, CellValue } from '@/players/table/cells/CellText';
import { useAppSelector } from '@/store/hooks';
import { askForValue } from '../../requests';
import { tierNameSize } from '../../tierNameSize';
import { getFasciaName } from '../../tiers';
import type { CellProps } from '../table/cellTypes';
import { cellWidth } from './cellWidth';
import { tierTint } from './tierFills';

interface SpecializedFasciaCellProps {
  /** A tier, or "-". */
  value: number | string;
  header?: string;
  cellProps?: CellProps;
  handleOnChange?: (tier: number) => void;
  /** For somebody else's strategy: offers a copy, in place of any edit. */
  handleOpenCloneModal?: () => void;
}

/** The tier at the start of a row, as a tab on the tier's colour. */
export function SpecializedFasciaCell({
  value,
  header,
  cellProps,
  handleOnChange,
  handleOpenCloneModal,
}: SpecializedFasciaCellProps) {
  const custom_fasce = useAppSelector(({ strategy }) => strategy.strategy?.custom_fasce);
  const tier = Number(value) || 0;
  const name = getFasciaName(tier, true, undefined, custom_fasce) ?? String(value);

  const edit = () => askForValue({ type: 'fascia', callback: handleOnChange });
  return (
    <Pressable
      role="button"
      disabled={!handleOnChange}
      onPress={handleOpenCloneModal ?? edit}
      style={[styles.plate, cellWidth(cellProps?.width), tierTint(tier)]}
    >
      {header ? <CellCaption>{header}</CellCaption> : null}
      <CellValue lines={2} style={[styles.name, { fontSize: tierNameSize(name, NAME_WIDTH, 10) }]}>
        {capitalizeFirstLetter(name)}
      </CellValue>
    </Pressable>
  );
}

/** How far the plate reaches beyond the other cells, above and below, in px. */
const OVERHANG = 5;

/** What the plate's borders leave, in px. */
const NAME_WIDTH = 45;

const styles = StyleSheet.create({
  plate: {
    width: CELL_HEIGHT,
    height: CELL_HEIGHT + 2 * OVERHANG,
    marginVertical: -OVERHANG,
    padding: 2,
    justifyContent: 'center',
    borderTopRightRadius: 12,
    borderBottomRightRadius: 12,
    borderWidth: 0.5,
    borderColor: rgba('white', 0.3),
    backgroundColor: theme.palette.black.main,
  },
  name: { color: 'white', textAlign: 'center' },
});
