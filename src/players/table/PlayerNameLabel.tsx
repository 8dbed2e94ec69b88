/*
 * Draws a small badge with a name that fades in as the table scrolls sideways and stays at the
 * visible left edge. The offset is a shared value read inside the animated style, so scrolling
 * moves the badge without rendering the component again.
 */
import { StyleSheet, Text, type ViewStyle } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { PlatformView, theme } from '@/components/MD';

interface PlayerNameLabelProps {
  name: string;
  /** The fill of a stripe before the name. */
  stripe?: ViewStyle;
  xOffset: SharedValue<number>;
}

/** Says whose row it is once the name's cell has been scrolled out of view. */
export function PlayerNameLabel({ name, stripe, xOffset }: PlayerNameLabelProps) {
  const following = useAnimatedStyle(() => {
    const offset = xOffset.get();
    // Moving right by the offset cancels the scroll. The opacity is 0 up to 50, 0.5 at 75 and 1
    // from 100 on.
    return {
      opacity: interpolate(offset, [50, 100], [0, 1], 'clamp'),
      transform: [{ translateX: offset }],
    };
  });
  // Presses pass through to the cells beneath, also while the badge is invisible.
  return (
    <Animated.View pointerEvents="none" style={[styles.label, following]}>
      {stripe ? <PlatformView style={[styles.stripe, stripe]} /> : null}
      <PlatformView style={styles.badge}>
        <Text allowFontScaling={false} numberOfLines={1} style={styles.name}>
          {name.toLowerCase()}
        </Text>
      </PlatformView>
    </Animated.View>
  );
}

/**
 * `capitalize` raises only first letters, so the name is lowercased before.
 */
const styles = StyleSheet.create({
  label: { position: 'absolute', left: 0, top: 0, bottom: 0, zIndex: 1, flexDirection: 'row', gap: 8 },
  stripe: { width: 2 },
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: 5,
    borderWidth: 0.5,
    borderColor: theme.palette.elements.divider.primary,
    borderRadius: 32,
    backgroundColor: theme.palette.black.main,
  },
  name: {
    fontSize: theme.typography.size.xs,
    fontWeight: 600,
    color: theme.palette.text.primary,
    textTransform: 'capitalize',
  },
});
