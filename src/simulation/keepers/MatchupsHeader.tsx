/*
 * Draws the row of clubs above the pairs and keeps it in step with them. It has no scroller of its
 * own: it is moved by the offset that the pairs' table reports through the shared value.
 */
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { PlatformView, theme } from '@/components/MD';
import { ClubCell } from './ClubCell';
import type { MatchupColumn } from './getGoalkeeperMatchups';
import { matchupStyles } from './matchupStyles';

interface MatchupsHeaderProps {
  /**
   * Includes the first column, whose empty label holds the place above the rows' clubs.
   */
  columns: readonly MatchupColumn[];
  /** How far the pairs below are scrolled sideways, in px. */
  xOffset: SharedValue<number>;
}

/** The clubs above the pairs. */
export function MatchupsHeader({ columns, xOffset }: MatchupsHeaderProps) {
  // Moves against the offset: pairs scrolled by 100 px put the clubs 100 px to the left.
  const following = useAnimatedStyle(() => ({ transform: [{ translateX: -xOffset.get() }] }));
  return (
    <PlatformView style={styles.strip} testID="keeper-partners">
      <Animated.View style={[matchupStyles.row, styles.clubs, following]}>
        {columns.map(({ id, label }) => (
          <ClubCell key={id} club={label} />
        ))}
      </Animated.View>
      <PlatformView pointerEvents="none" style={styles.corner} />
    </PlatformView>
  );
}

/**
 * The corner needs the strip's own colour to pass for a part of it while it covers the clubs.
 */
const { general_color } = theme.palette.background;

const styles = StyleSheet.create({
  strip: { overflow: 'hidden', paddingVertical: 4, backgroundColor: general_color },
  clubs: { paddingHorizontal: 16 },
  /** Hides the clubs that pass above the rows' own. */
  corner: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 64, backgroundColor: general_color },
});
