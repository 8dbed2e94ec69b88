import { useEffect, useState } from 'react';
import { View as PlatformView, StyleSheet } from 'react-native';

/** How quickly the second tap of a pair follows the first, in ms. */
export const DOUBLE_TAP = 300;

/** In ms: sooner, a press means what stood there before. */
export const TIME_TO_SEE = 500;

const guards = new Set<(time: number) => void>();

/**
 * For whatever closes at a tap: the second one would hit what lies below. And for what changes by itself, with the
 * `time` in ms that a person takes to see it.
 */
export function guardTaps(time = DOUBLE_TAP) {
  for (const raise of guards) raise(time);
}

/** Lies over the pages for the moment in which nobody can mean what has just come up there. */
export function TapGuard() {
  const [time, setTime] = useState(0);
  useEffect(() => {
    guards.add(setTime);
    return () => {
      guards.delete(setTime);
    };
  }, []);
  useEffect(() => {
    if (!time) return;
    const timer = setTimeout(setTime, time, 0);
    return () => clearTimeout(timer);
  }, [time]);
  if (!time) return null;
  return (
    <PlatformView onStartShouldSetResponder={() => true} style={StyleSheet.absoluteFill} testID="tap-guard" />
  );
}
