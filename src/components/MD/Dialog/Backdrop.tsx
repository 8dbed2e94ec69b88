import { type ReactNode, useState } from 'react';
import { type GestureResponderEvent, View as PlatformView, StyleSheet } from 'react-native';
import { DOUBLE_TAP } from './TapGuard';

interface BackdropProps {
  color?: string;
  onPress?: () => void;
  children?: ReactNode;
}

/** Lies behind a window's content. Something pressable would get the window's first focus. */
export function Backdrop({ color, onPress, children }: BackdropProps) {
  const [openedAt] = useState(() => Date.now());
  function release(event: GestureResponderEvent) {
    if (!onPress) return;
    // A browser follows a touch with a click, which would hit what the closed window uncovers.
    event.preventDefault();
    // The second tap of a quick pair would close what the first has opened.
    if (Date.now() - openedAt > DOUBLE_TAP) onPress();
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
