import { useEffect, useState } from 'react';
import { View as PlatformView, StyleSheet } from 'react-native';

/** How quickly the second tap of a pair follows the first, in ms. */
export const DOUBLE_TAP = 300;

const guards = new Set<() => void>();

/** For whatever closes at a tap: the second one would hit what lies below. */
export function guardTaps() {
  for (const raise of guards) raise();
}

/** Lies over the pages for a moment after a dialog has closed. */
export function TapGuard() {
  const [isUp, setIsUp] = useState(false);
  useEffect(() => {
    const raise = () => setIsUp(true);
    guards.add(raise);
    return () => {
      guards.delete(raise);
    };
  }, []);
  useEffect(() => {
    if (!isUp) return;
    const timer = setTimeout(setIsUp, DOUBLE_TAP, false);
    return () => clearTimeout(timer);
  }, [isUp]);
  if (!isUp) return null;
  return (
    <PlatformView onStartShouldSetResponder={() => true} style={StyleSheet.absoluteFill} testID="tap-guard" />
  );
}
