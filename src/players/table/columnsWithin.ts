import { columnWidth } from './columnWidth';
import type { TableColumn } from './TableColumn';

/** How many columns a width in px shows: all where one would stretch into the place of those left out. */
export function columnsWithin(columns: readonly TableColumn[], width: number): number {
  if (columns.some(({ cellProps }) => cellProps?.fullWidth)) return columns.length;
  let start = 0;
  const firstBeyond = columns.findIndex((column) => {
    const isBeyond = start > width;
    start += columnWidth(column);
    return isBeyond;
  });
  return firstBeyond < 0 ? columns.length : firstBeyond;
}
