/*
 * Draws a small badge with the player's name over the left end of a row, optionally after a stripe
 * in the tier's colour. One animated style both fades it in and keeps it in place, driven by the
 * table's sideways offset. It takes no presses, so the cells beneath still get theirs.
 */
import { StyleSheet, Text } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { PlatformView, theme } from '@/components/MD';
import { tierFill } from '../cells/fills';

interface PlayerNameLabelProps {
  name: string;
  /** Draws a stripe in the tier's colour before the name. */
  fascia?: number;
  xOffset: SharedValue<number>;
}

/** Says whose row it is once the name's cell has been scrolled out of view. */
export function PlayerNameLabel({ name, fascia, xOffset }: PlayerNameLabelProps) {
  const following = useAnimatedStyle(() => {
    // Read inside the animated style, so scrolling redraws the label without rendering the row. Up
    // to 50 px it is invisible, at 75 half visible, from 100 on fully; the clamp stops the opacity
    // from leaving 0 to 1.
    const offset = xOffset.get();
    return {
      opacity: interpolate(offset, [50, 100], [0, 1], 'clamp'),
      transform: [{ translateX: offset }],
    };
  });
  return (
    <Animated.View pointerEvents="none" style={[styles.label, following]}>
      {fascia === undefined ? null : <PlatformView style={[styles.stripe, tierFill(fascia)]} />}
      <PlatformView style={styles.badge}>
        <Text allowFontScaling={false} numberOfLines={1} style={styles.name}>
          {name.toLowerCase()}
        </Text>
      </PlatformView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  label: { position: 'absolute', left: 0, top: 0, bottom: 0, zIndex: 1, flexDirection: 'row', gap: 8 },
  stripe: { width: 2 },
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: 5,
    borderWidth: 0.5,
    borderColor: theme.palette.elements.divider.primary,
    borderRadius: 32,
    backgroundColor: 'black',
  },
  name: {
    fontSize: theme.typography.size.xs,
    fontWeight: 600,
    color: theme.palette.text.primary,
    textTransform: 'capitalize',
  },
});
