import { type ReactNode, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { DOUBLE_TAP, PlatformView, TIME_TO_SEE } from '@/components/MD';
import { useLasting } from './useLasting';

interface NewControlProps {
  /** What a press does, where that changes in place. */
  meaning?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Stands around whatever may come up under a finger that meant another control. Until people have had the time to see
 * it, it takes no press, and none from a finger that has been tapping ever since. It looks the same all along.
 */
export function NewControl({ meaning, style, children }: NewControlProps) {
  const [strayTaps, setStrayTaps] = useState(0);
  const isSeen = useLasting(meaning, TIME_TO_SEE);
  const isFingerAtRest = useLasting(strayTaps, DOUBLE_TAP);
  const isOpen = isSeen && isFingerAtRest;

  function noteTap() {
    if (!isOpen) setStrayTaps((taps) => taps + 1);
    return false;
  }
  return (
    <PlatformView
      pointerEvents={isOpen ? 'auto' : 'box-only'}
      onStartShouldSetResponder={noteTap}
      style={style}
    >
      {children}
    </PlatformView>
  );
}
