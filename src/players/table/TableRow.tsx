import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { PlatformView, pressedState, rgba, theme } from '@/components/MD';
import { PlayerNameLabel } from './PlayerNameLabel';
import type { PlayerTableRow } from './PlayerTableRow';
import { TableCell, type TableCellProps } from './TableCell';
import type { TableColumn } from './TableColumn';

export interface RowSettings
  extends Pick<TableCellProps, 'onRowUpdate' | 'testID'>,
    Partial<Pick<TableCellProps, 'isMantra' | 'showHeader' | 'deleteXIcon'>> {
  /** From left to right. */
  columns?: readonly TableColumn[];
  /** A press on a row chooses it instead of doing what the name's column does. */
  selectableRows?: boolean;
  onRowClicked?(row: PlayerTableRow): void;
  clickableRow?: boolean;
  /** Shades every second row. */
  highlightRows?: boolean;
  /** A fine line under each row. */
  divider?: boolean;
  /** Of a row, in px. */
  minCellHeight?: number;
  /** At both ends of a row, in units of 8 px. */
  pxContent?: number;
  /** In units of 8 px. */
  rowMarginTop?: number;
  rowBackgroundColor?: string;
}

interface TableRowProps extends RowSettings {
  row: PlayerTableRow;
  /** In the order shown. */
  index: number;
  isSelected: boolean;
  /** All without a number. */
  columnsToDraw?: number;
  /** Between two rows, in px. */
  gap?: number;
  /** How far the table is scrolled sideways, in px, for rows that then repeat the name. */
  xOffset?: SharedValue<number>;
}

const DEFAULT_ROW_HEIGHT = 70;

const NAME_COLUMNS = ['name', 'name_with_last_match', 'name_next_match', 'name_with_team'];
/** Whose cells answer a press or a screen reader by themselves. */
const ACTIVE_COLUMNS = [
  ...['name_next_match', 'name_with_last_match', 'last_5', 'deployability'],
  ...['open', 'delete', 'advise', 'selection'],
];
const noColumns: readonly TableColumn[] = [];

/** Rows keep their identity as long as nothing in them changes, so a look at that is enough to skip one. */
export const TableRow = memo(function TableRow({
  row,
  index,
  isSelected,
  gap = 0,
  xOffset,
  columns = noColumns,
  columnsToDraw,
  selectableRows = false,
  onRowClicked,
  clickableRow = true,
  highlightRows = false,
  divider = false,
  minCellHeight = DEFAULT_ROW_HEIGHT,
  pxContent = 0,
  rowMarginTop = 0,
  rowBackgroundColor,
  isMantra = false,
  showHeader = true,
  deleteXIcon = false,
  onRowUpdate,
  testID,
}: TableRowProps) {
  function press() {
    if (selectableRows) onRowClicked?.(row);
    else columns.find(({ accessor }) => NAME_COLUMNS.includes(accessor))?.handleClick?.(row);
  }
  const isStriped = highlightRows && index % 2 === 1;
  const box = {
    testID: `row-${row.player_id ?? index}`,
    style: [
      styles.row,
      {
        height: minCellHeight,
        marginTop: rowMarginTop * 8,
        paddingHorizontal: pxContent * 8,
        backgroundColor: isSelected ? CHOSEN : isStriped ? undefined : rowBackgroundColor,
      },
      divider && styles.divided,
      row.used && styles.used,
    ],
  };
  const content = (
    <>
      {isStriped && !isSelected ? (
        <PlatformView style={[styles.stripe, { top: -gap / 2, bottom: -gap / 2 }]} />
      ) : null}
      {xOffset ? <PlayerNameLabel name={row.name} xOffset={xOffset} /> : null}
      {columns.slice(0, columnsToDraw).map((column) => (
        <TableCell
          key={column.id ?? column.accessor}
          {...{ column, row, index, isSelected, isMantra, showHeader, deleteXIcon, onRowUpdate, testID }}
        />
      ))}
    </>
  );
  // A disabled pressable would disable its buttons with it.
  if (!clickableRow || row.used) return <PlatformView {...box}>{content}</PlatformView>;
  // Screen readers take an accessible row for one element, with all that is in it.
  const isButton = selectableRows && !columns.some(({ accessor }) => ACTIVE_COLUMNS.includes(accessor));
  return (
    <Pressable
      {...box}
      accessible={isButton}
      role={isButton ? 'button' : undefined}
      {...(isButton && isSelected && pressedState(true))}
      tabIndex={selectableRows ? 0 : -1}
      style={({ pressed }) => [box.style, pressed && styles.pressed]}
      onPress={press}
    >
      {content}
    </Pressable>
  );
});

const CHOSEN = rgba('#72D5FF', 0.2);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  /** As high as the space that the rows without one take up. */
  stripe: { position: 'absolute', left: 0, right: 0, backgroundColor: rgba('white', 0.05) },
  divided: {
    borderBottomWidth: 1,
    borderBottomColor: rgba(theme.palette.background.opposite.strong, 0.1),
  },
  used: { opacity: 0.5 },
  pressed: { opacity: 0.7 },
});
