import { StyleSheet } from 'react-native';
import { AnimatedScrollView } from '@/platform/scrollers';
import { columnWidth } from './columnWidth';
import { isChosen, keyOf } from './rowIdentity';
import { TableHeader } from './TableHeader';
import type { TableLayoutProps } from './TableLayoutProps';
import { TableRow } from './TableRow';
import { useSidewaysScroll } from './useSidewaysScroll';

/** Between two rows, in px. */
const GAP = 8;

/** Every row at once, for short tables among other content. */
export function PlainTable({
  rows,
  order,
  onSort,
  mainId,
  selectedRows,
  fullWidth = false,
  isAnimatedTableContent = false,
  ...settings
}: TableLayoutProps) {
  const { columns = [], showHeader = true, pxContent } = settings;
  const { xOffset, followScroll } = useSidewaysScroll();
  // Else a long name would widen the table, not be cut. A phone scrolls no further than the content is wide.
  const isFitted = fullWidth && columns.some(({ cellProps }) => cellProps?.fullWidth);
  const leastWidth = columns.reduce((sum, column) => sum + columnWidth(column), (pxContent ?? 0) * 16);
  return (
    <AnimatedScrollView
      horizontal
      bounces={false}
      scrollEventThrottle={16}
      onScroll={followScroll}
      contentContainerStyle={[
        styles.table,
        fullWidth && styles.wide,
        isFitted && { width: '100%', minWidth: leastWidth },
      ]}
    >
      {showHeader ? <TableHeader {...{ columns, order, onSort, pxContent }} withIcons={false} /> : null}
      {rows.map((row, index) => (
        <TableRow
          key={keyOf(row, index, mainId)}
          {...settings}
          row={row}
          index={index}
          gap={GAP}
          isSelected={isChosen(row, selectedRows, mainId)}
          xOffset={isAnimatedTableContent ? xOffset : undefined}
        />
      ))}
    </AnimatedScrollView>
  );
}

const styles = StyleSheet.create({
  table: { flexDirection: 'column', gap: GAP },
  wide: { minWidth: '100%' },
});
