import type { ReactNode } from 'react';
import { type GestureResponderEvent, View as PlatformView, StyleSheet } from 'react-native';

interface BackdropProps {
  color?: string;
  onPress?: () => void;
  children?: ReactNode;
}

/** Lies behind a window's content. Something pressable would get the window's first focus. */
export function Backdrop({ color, onPress, children }: BackdropProps) {
  function release(event: GestureResponderEvent) {
    if (!onPress) return;
    // A browser follows a touch with a click, which would hit what the closed window uncovers.
    event.preventDefault();
    onPress();
  }
  return (
    <PlatformView
      onStartShouldSetResponder={() => true}
      onResponderRelease={release}
      style={[StyleSheet.absoluteFill, { backgroundColor: color }]}
    >
      {children}
    </PlatformView>
  );
}
