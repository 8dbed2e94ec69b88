/*
 * Draws the pairing indexes as a grid that scrolls sideways, with the rows' clubs in a strip of
 * their own before it. Scrolling is reported through onScroll, and the position comes back in the
 * shared value xOffset, from which the strip works out its place and its frames. Strip and grid go
 * through the same rows in the same order, and that is what keeps a club beside its figures. Each
 * figure is coloured by the band that its index falls into.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, Text } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { PlatformView, rgba, theme } from '@/components/MD';
import { AnimatedScrollView } from '@/platform/scrollers';
import { ClubCell } from './ClubCell';
import { CELL_HEIGHT } from './cells';
import type { MatchupColumn, MatchupRow } from './getGoalkeeperMatchups';
import { matchupStyles } from './matchupStyles';
import { bestIndex, goodIndex } from './pairingIndex';

interface AllGoalkeeperMatchupsTableProps {
  rows: readonly MatchupRow[];
  columns: readonly MatchupColumn[];
  /** How far it is scrolled sideways, in px, as `onScroll` finds out. */
  xOffset: SharedValue<number>;
  onScroll: ComponentProps<typeof AnimatedScrollView>['onScroll'];
}

/** How well every two clubs go together. */
export function AllGoalkeeperMatchupsTable({
  rows,
  columns,
  xOffset,
  onScroll,
}: AllGoalkeeperMatchupsTableProps) {
  // The first column heads the rows' names. RowClubs draws those, so only the columns after it
  // hold pairs.
  const partners = columns.slice(1);
  return (
    <AnimatedScrollView
      horizontal
      bounces={false}
      scrollEventThrottle={16}
      onScroll={onScroll}
      contentContainerStyle={styles.table}
      testID="keeper-pairs"
    >
      <RowClubs rows={rows} xOffset={xOffset} />
      <PlatformView style={matchupStyles.column}>
        {rows.map((row) => (
          <PlatformView key={row.id} style={matchupStyles.row}>
            {partners.map(({ id }) => (
              <PairCell key={id} index={row[id] ?? ''} />
            ))}
          </PlatformView>
        ))}
      </PlatformView>
    </AnimatedScrollView>
  );
}

/** How far the clubs before the rows move out of sight before they stay, in px. */
const HIDDEN_PART = 27;

/** The clubs before the rows: they stay at the edge, framed, while the pairs are scrolled under them. */
function RowClubs({ rows, xOffset }: Pick<AllGoalkeeperMatchupsTableProps, 'rows' | 'xOffset'>) {
  // The strip lies inside the scrolled content, so moving it by the offset holds it still on the
  // screen. Up to 27 px it scrolls along with the rest; at an offset of 127 it is moved 100 px to
  // the right and so stays 27 px from where it began.
  const following = useAnimatedStyle(() => ({
    transform: [{ translateX: Math.max(0, xOffset.get() - HIDDEN_PART) }],
  }));
  // The frames are invisible up to an offset of 50 px, half visible at 75 and full from 100 on.
  // Without the clamp the opacity would run on below 0 and above 1.
  const framed = useAnimatedStyle(() => ({
    opacity: interpolate(xOffset.get(), [50, 100], [0, 1], 'clamp'),
  }));
  // The frames are a layer of their own over the clubs, so that fading them leaves the logos as
  // they are. The layer takes no touches, because the tooltips beneath it must still react to a
  // press.
  return (
    <Animated.View style={[matchupStyles.column, styles.clubs, following]}>
      {rows.map(({ id, team }) => (
        <ClubCell key={id} club={team} />
      ))}
      <Animated.View pointerEvents="none" style={[matchupStyles.column, StyleSheet.absoluteFill, framed]}>
        {rows.map(({ id }) => (
          <PlatformView key={id} style={styles.frame} />
        ))}
      </Animated.View>
    </Animated.View>
  );
}

/**
 * The index comes as text, is shown as it stands and is made a number only to choose its look.
 */
function PairCell({ index }: { index: string }) {
  const look = lookOf(Number(index));
  return (
    <PlatformView style={[matchupStyles.cell, look.cell]}>
      <Text allowFontScaling={false} style={[styles.index, look.text]}>
        {index}
      </Text>
    </PlatformView>
  );
}

/**
 * Both limits belong to the better band: an index equal to bestIndex is already best, and one
 * equal to goodIndex is good.
 */
function lookOf(index: number) {
  if (index >= bestIndex) return looks.best;
  return index >= goodIndex ? looks.good : looks.weak;
}

const { contrast, green, text } = theme.palette;
const looks = {
  best: { cell: { backgroundColor: contrast.main }, text: { color: '#000' } },
  good: { cell: undefined, text: { color: green.focus } },
  weak: { cell: undefined, text: { color: text.secondary } },
};

const styles = StyleSheet.create({
  table: { gap: 4, paddingHorizontal: 16, paddingBottom: 24 },
  clubs: { zIndex: 1 },
  frame: { height: CELL_HEIGHT, borderWidth: 1, borderColor: rgba('white', 0.4), borderRadius: 4 },
  index: { fontSize: theme.typography.size.sm, fontWeight: 600 },
});
