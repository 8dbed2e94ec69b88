/*
 * Draws the row of column headers, each a pressable that hands its column's accessor to `onSort`.
 * Widths come from `columnWidth`, as they do for the cells, which keeps headers and cells in line.
 * The order is only read, to put an arrow at the sorted column; changing it is up to the owner.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { Icon, PlatformView, theme } from '@/components/MD';
import { translation } from '@/i18n';
import { touchRoom } from '@/platform/touchRoom';
import { columnWidth } from './columnWidth';
import { isRoleColumn, isSortedBy, type TableOrder } from './sortRows';
import type { TableColumn } from './TableColumn';

interface TableHeaderProps {
  columns: readonly TableColumn[];
  order: TableOrder;
  onSort: (accessor: string) => void;
  /** At both ends, in units of 8 px. */
  pxContent?: number;
  backgroundColor?: string;
  /** Pictures stand for the headers of the columns that have one. */
  withIcons: boolean;
}

export function TableHeader({
  columns,
  order,
  onSort,
  pxContent = 0,
  backgroundColor,
  withIcons,
}: TableHeaderProps) {
  return (
    <PlatformView style={[styles.row, { paddingHorizontal: pxContent * 8, backgroundColor }]}>
      {columns.map((column) => {
        // `id` is the React key and falls back to the accessor, so columns that share an accessor
        // need ids of their own.
        const { accessor, id = accessor, Header, headerIcon, cellProps = {} } = column;
        // The exact width of a normal column, but only the least width of a `fullWidth` one, which
        // grows into the room that is left.
        const width = columnWidth(column);
        // A role column without header text still gets a spoken name. Where there is neither, the
        // pressable is hidden from screen readers and left out of the tab order, though a touch on
        // it still calls `onSort`.
        const label = Header || (isRoleColumn(accessor) ? translation.t('role_label') : undefined);
        return (
          <Pressable
            key={id}
            accessible={Boolean(label)}
            role={label ? 'button' : undefined}
            aria-label={label}
            tabIndex={label ? 0 : -1}
            onPress={() => onSort(accessor)}
            {...touchRoom(32)}
            style={[
              styles.cell,
              cellProps.fullWidth ? { flex: 1, minWidth: width } : { width },
              {
                justifyContent:
                  cellProps.justifyContent ?? (cellProps.align === 'left' ? 'flex-start' : 'center'),
              },
            ]}
          >
            {withIcons && headerIcon ? (
              <Icon src={headerIcon} fontSize={14} resizeMode="contain" />
            ) : (
              <Text
                allowFontScaling={false}
                numberOfLines={2}
                style={[styles.text, { textAlign: cellProps.align ?? 'center' }]}
              >
                {Header}
              </Text>
            )}
            {Header && isSortedBy(order, accessor) ? (
              <Icon
                name={order.direction === 'desc' ? 'expand_more' : 'expand_less'}
                fontSize={15}
                color={theme.palette.text.secondary}
              />
            ) : null}
          </Pressable>
        );
      })}
    </PlatformView>
  );
}

/**
 * `flexShrink` lets a long header wrap or be cut within its column, so that the arrow beside it
 * keeps its place.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingTop: 12 },
  cell: { flexDirection: 'row', alignItems: 'center', minHeight: 32 },
  text: {
    flexShrink: 1,
    fontSize: theme.typography.size.sm,
    fontWeight: 600,
    color: theme.palette.text.secondary,
  },
});
