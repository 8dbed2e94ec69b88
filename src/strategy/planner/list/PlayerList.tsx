/*
 * Draws one role's table as a vertical list inside a sideways scroller. The rows come grouped by
 * tier; `orderRows` makes one flat list of them, with separators if the tier leads the order, and
 * the sticky headings and the search for an edited player both count places in that list. The
 * sideways offset is handed down to headings and rows, whose names follow it. Until somebody
 * scrolls sideways, the rows get only as many columns as the screen can hold.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { NothingHere } from '@/components/layout/NothingHere';
import { PlatformView, rgba, Typography } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';
import { FlashList } from '@/platform/FlashList';
import { ListCell } from '@/platform/ListCell';
import { AnimatedScrollView } from '@/platform/scrollers';
import { useFollowing } from '@/platform/useFollowing';
import { chosenSeason } from '@/players/loading/chosenSeason';
import { useSidewaysScroll } from '@/players/table/useSidewaysScroll';
import { useAppSelector } from '@/store/hooks';
import { DataTableRow, type DataTableRowProps } from '../row/DataTableRow';
import { rowWidth } from '../row/rowWidth';
import type { StrategyTableData } from '../table/StrategyTableRow';
import { inSeason, isSeparator, type ListItem, orderRows } from './orderRows';
import { TierLine } from './TierLine';

interface PlayerListProps {
  tableData: StrategyTableData;
  /**
   * Chooses the look as well as the words: the text for an empty goalkeeper list gets the larger
   * `NothingHere`, any other a plain line.
   */
  emptyText: TextKey;
  handlePlayerClick: DataTableRowProps['handlePlayerClick'];
}

const keyOf = (item: ListItem) => (isSeparator(item) ? `spazio${item.fascia}` : item.player_id);
/**
 * FlashList reuses a drawn item only for another of the same type, so a heading is never turned
 * into a player's row.
 */
const typeOf = (item: ListItem) => (isSeparator(item) ? 'tier' : 'player');
const ItemLine = () => <PlatformView style={styles.itemLine} />;

/** One role's players in the order that the person chose. It scrolls both ways. */
export function PlayerList({ tableData: { columns, rows }, emptyText, handlePlayerClick }: PlayerListProps) {
  const items = orderRows(rows, useOrder());
  // A player yields an empty array, which `flatMap` drops: heading, player, player, heading,
  // player gives 0 and 3.
  const tierPlaces = items.flatMap((item, index) => (isSeparator(item) ? index : []));
  const list = useScrollToEdited(items);

  const { xOffset, followScroll, isScrolled } = useSidewaysScroll();
  const { width } = useWindowDimensions();
  // No cell is narrower than 40 px, so a screen of 390 px needs ten columns at most. The
  // scroller's width is still reckoned from all columns, which lets it scroll before the others
  // are drawn.
  const shownColumns = isScrolled ? columns : columns.slice(0, Math.ceil(width / NARROWEST_CELL));

  // Stands below the hooks, since React needs them called in the same order on an empty list too.
  if (items.length === 0) {
    const text = translation.t(emptyText);
    // A search may find somebody with the next letter.
    return emptyText === 'no_player_in_goals_text' ? (
      <NothingHere of="people" text={text} top={24} />
    ) : (
      <Typography align="center" color="textSecondary" style={styles.empty}>
        {text}
      </Typography>
    );
  }
  return (
    <AnimatedScrollView
      horizontal
      bounces={false}
      scrollEventThrottle={16}
      onScroll={followScroll}
      contentContainerStyle={[styles.table, { width: Math.max(LEAST_WIDTH, rowWidth(columns)) }]}
    >
      <FlashList
        ref={list}
        data={items}
        CellRendererComponent={ListCell}
        keyExtractor={keyOf}
        getItemType={typeOf}
        stickyHeaderIndices={tierPlaces}
        drawDistance={ROWS_AHEAD}
        maintainVisibleContentPosition={{ disabled: true }}
        showsVerticalScrollIndicator={false}
        ItemSeparatorComponent={ItemLine}
        renderItem={({ item }) =>
          isSeparator(item) ? (
            <TierLine fascia={item.fascia} xOffset={xOffset} />
          ) : (
            <DataTableRow
              row={item}
              columns={shownColumns}
              xOffset={isScrolled ? xOffset : undefined}
              handlePlayerClick={handlePlayerClick}
            />
          )
        }
      />
    </AnimatedScrollView>
  );
}

/** The dialog that changes it closes first. */
function useOrder() {
  const season = useAppSelector(chosenSeason);
  const shownSeason = useFollowing(season);
  const order = useFollowing(useAppSelector(({ persisted }) => persisted.tableFilterOrder));
  const rules = useAppSelector(({ strategy }) => strategy.strategyType);
  // The stored order is left as it is; the season and the market value in its field names are
  // swapped only for this drawing.
  return inSeason(order, shownSeason, rules);
}

/** In px beyond the screen. A row has some fifty elements: with more of them each table opens slower. */
const ROWS_AHEAD = 100;

/** Of the table, in px. */
const LEAST_WIDTH = 1300;

/** In px, without the gap beside it. */
const NARROWEST_CELL = 40;

/** Brings a player back into view whom an edit has moved out of it. */
function useScrollToEdited(items: readonly ListItem[]) {
  const list = useRef<FlashListRef<ListItem>>(null);
  // `Flash` sets it back to null soon after an edit, so a second edit of the same player counts as
  // a change again.
  const edited = useAppSelector(({ appGeneral }) => appGeneral.updatedElement);

  // An effect event sees the latest `items` without being a dependency of the effect. If `items`
  // were one, any new order or reply would scroll the table again while a player is marked.
  const showEdited = useEffectEvent(() => {
    const index = items.findIndex((item) => !isSeparator(item) && item.player_id === edited);
    // The edited player may belong to another role's list, and the ref is null while the empty
    // text is shown.
    if (index < 0 || !list.current) return;
    const { startIndex, endIndex } = list.current.computeVisibleIndices();
    // Both ends count as visible: with 4 to 12 in view, place 12 stays put and place 20 is
    // scrolled to the middle.
    if (index >= startIndex && index <= endIndex) return;
    list.current.scrollToIndex({ index, animated: true, viewPosition: 0.5 });
  });
  useEffect(() => {
    if (edited) showEdited();
  }, [edited]);

  return list;
}

const styles = StyleSheet.create({
  table: { minWidth: '100%', height: '100%' },
  itemLine: { height: 0.5, backgroundColor: rgba('#333', 0.7) },
  empty: { padding: 4 },
});
