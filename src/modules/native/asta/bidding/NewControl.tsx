import { type ReactNode, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PlatformView, TIME_TO_SEE } from '@/components/MD';
import { useLasting } from './useLasting';

export interface NewControlProps {
  /** What a press does, where that changes in place. */
  meaning?: string;
  /** In ms; more than usual where people are known to go on tapping. */
  timeToSee?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Stands around whatever may come up under a finger that meant another control. Until people have had the time to see
 * it, it takes no press, and none from a finger that has been tapping ever since. It looks the same all along.
 */
export function NewControl({ meaning, timeToSee = TIME_TO_SEE, style, children }: NewControlProps) {
  const [strayTaps, setStrayTaps] = useState(0);
  const isOpen = useLasting(`${strayTaps} ${meaning}`, timeToSee);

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
