import { startTransition, useState } from 'react';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { TableColumn } from '@/players/table/TableColumn';
import { columnWidth } from './columnWidth';

/**
 * Follows how far a table is scrolled sideways. Until it is, its rows do without the cells that are out of sight,
 * which is most of what they draw.
 */
export function useSidewaysScroll(columns: readonly TableColumn[], shownWidth: number) {
  const [isScrolled, setIsScrolled] = useState(false);
  const drawAll = () => startTransition(() => setIsScrolled(true));
  const xOffset = useSharedValue(0);
  const followScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    if (xOffset.get() === 0 && contentOffset.x > 0) scheduleOnRN(drawAll);
    xOffset.set(contentOffset.x);
  });
  const columnsToDraw = isScrolled ? columns.length : columnsWithin(columns, shownWidth);
  return { xOffset, followScroll, columnsToDraw };
}

/** All of them where one would stretch into the place of those left out. */
function columnsWithin(columns: readonly TableColumn[], width: number): number {
  if (columns.some(({ cellProps }) => cellProps?.fullWidth)) return columns.length;
  let start = 0;
  const firstBeyond = columns.findIndex((column) => {
    const isBeyond = start > width;
    start += columnWidth(column);
    return isBeyond;
  });
  return firstBeyond < 0 ? columns.length : firstBeyond;
}
