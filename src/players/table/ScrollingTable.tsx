/*
 * Draws a player table as a FlashList inside a horizontal scroll view, with the column headers and
 * any extra content as the list's own header, so they move with the rows. The props go through
 * `useSettled` before the inner table sees them. The sideways scroll state is shared: it decides
 * how many columns the rows draw, holds the extra content in view and can reach the rows. Rows
 * arrive already in order; a press on a header is passed to the owner through `onSort`.
 */
import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import type { FlashListRef } from '@shopify/flash-list';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { PlatformView } from '@/components/MD';
import { FlashList } from '@/platform/FlashList';
import { ListCell } from '@/platform/ListCell';
import { AnimatedScrollView } from '@/platform/scrollers';
import { useSettled } from '@/platform/useSettled';
import { columnsWithin } from './columnsWithin';
import { columnWidth } from './columnWidth';
import type { PlayerTableRow } from './PlayerTableRow';
import { isChosen, keyOf } from './rowIdentity';
import { pressHeader } from './sortRows';
import { TableHeader } from './TableHeader';
import type { TableLayoutProps } from './TableLayoutProps';
import { TableRow } from './TableRow';
import { useSidewaysScroll } from './useSidewaysScroll';

/** Draws the rows in sight alone, and scrolls both ways. */
export function ScrollingTable(table: TableLayoutProps) {
  return <SettledTable {...useSettled(table)} />;
}

function SettledTable({
  rows,
  order,
  onSort,
  mainId,
  selectedRows,
  isAnimatedTableContent = false,
  ListHeaderComponent,
  footRoom = 0,
  query,
  bottomModal = false,
  ...settings
}: TableLayoutProps) {
  // `settings` also goes whole to each row, so these defaults serve only the header and the width
  // here; a row applies its own to what is undefined.
  const { columns = [], showHeader = true, pxContent = 0, rowBackgroundColor } = settings;
  const list = useRef<FlashListRef<PlayerTableRow>>(null);
  const renderInSheet = useBottomSheetScrollableCreator();

  // The window's width stands in until the first layout tells the real one.
  const [shownWidth, setShownWidth] = useState(useWindowDimensions().width);
  const { xOffset, followScroll, isScrolled } = useSidewaysScroll();
  // Undefined makes the rows draw all their columns, which is needed once the table is scrolled
  // sideways; before that the ones past the edge are skipped.
  const columnsToDraw = isScrolled ? undefined : columnsWithin(columns, shownWidth);
  // The room at both ends counts too: columns of 100 and 60 px with a `pxContent` of 2 give 32 +
  // 160 = 192 px.
  const width = columns.reduce((sum, column) => sum + columnWidth(column), 2 * 8 * pxContent);

  const showTop = () => list.current?.scrollToOffset({ offset: 0, animated: false });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the first answers are at the top
  useEffect(() => void showTop(), [query]);

  function sort(accessor: string) {
    onSort(accessor);
    // `order` is still the one from before the press here, so `pressHeader` tells what the press
    // leads to. A press that keeps the direction leaves the list where it is.
    if (pressHeader(order, accessor).direction !== order.direction) showTop();
  }

  return (
    <AnimatedScrollView
      horizontal
      bounces={false}
      scrollEventThrottle={16}
      onScroll={followScroll}
      onLayout={({ nativeEvent }) => setShownWidth(nativeEvent.layout.width)}
      contentContainerStyle={[styles.table, { width }]}
    >
      <FlashList
        ref={list}
        data={rows}
        CellRendererComponent={ListCell}
        bounces={false}
        keyExtractor={(row, index) => keyOf(row, index, mainId)}
        maintainVisibleContentPosition={{ disabled: true }}
        showsVerticalScrollIndicator={false}
        renderScrollComponent={bottomModal ? renderInSheet : undefined}
        ListHeaderComponent={
          <>
            {ListHeaderComponent ? (
              <InSight width={shownWidth} xOffset={xOffset}>
                {ListHeaderComponent}
              </InSight>
            ) : null}
            {showHeader ? (
              <TableHeader
                {...{ columns, order, pxContent }}
                onSort={sort}
                backgroundColor={rowBackgroundColor}
                withIcons
              />
            ) : null}
          </>
        }
        ListFooterComponent={footRoom > 0 ? <PlatformView style={{ height: footRoom }} /> : null}
        renderItem={({ item, index }) => (
          <TableRow
            {...settings}
            columnsToDraw={columnsToDraw}
            row={item}
            index={index}
            isSelected={isChosen(item, selectedRows, mainId)}
            xOffset={isAnimatedTableContent ? xOffset : undefined}
          />
        )}
      />
    </AnimatedScrollView>
  );
}

interface InSightProps {
  /** Of what can be seen of the table, in px. */
  width: number;
  xOffset: SharedValue<number>;
  children: ReactNode;
}

/** Scrolls with the rows, but not sideways. */
function InSight({ width, xOffset, children }: InSightProps) {
  // Moves the content right by as much as the table is scrolled: at an offset of 120 px it shifts
  // by 120 px and so seems to stand still.
  const following = useAnimatedStyle(() => ({ transform: [{ translateX: xOffset.get() }] }));
  return <Animated.View style={[{ width }, following]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  table: { minWidth: '100%', height: '100%' },
});
