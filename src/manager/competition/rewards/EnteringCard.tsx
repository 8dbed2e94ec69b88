import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

interface EnteringCardProps {
  /** The card comes in anew whenever this is another one. */
  of: unknown;
  children: ReactNode;
}

/** In ms. */
const PAUSE = 200;
const GROWING_TIME = 500;
const SMALLEST = 0.4;

/** Lets a card fade and grow into its place. */
export function EnteringCard({ of, children }: EnteringCardProps) {
  const progress = useSharedValue(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is shown starts the movement, which does not read it.
  useEffect(() => {
    progress.set(0);
    const timing = { duration: GROWING_TIME, easing: Easing.inOut(Easing.ease) };
    progress.set(withDelay(PAUSE, withTiming(1, timing)));
  }, [of, progress]);
  const entering = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ scale: SMALLEST + (1 - SMALLEST) * progress.get() }],
  }));
  return <Animated.View style={[styles.fill, entering]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ fill: { flex: 1, alignSelf: 'stretch' } });
