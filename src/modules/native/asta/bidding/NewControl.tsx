import { type ReactNode, useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PlatformView, TIME_TO_SEE } from '@/components/MD';
import { useLasting } from './useLasting';

/** In ms: a finger that has rested for so long is not tapping any more. */
const REST = 1500;

/** When somebody last tapped on what takes many taps; 0 once he has pressed something else. */
let tappedOnAt = 0;

/** The controls that take no press yet. A browser gives a tap between two of them to either. */
const waiting = new Set<() => void>();

export interface NewControlProps {
  /** What a press does, where that changes in place. */
  meaning?: string;
  /** In ms; more than usual where people are known to go on tapping. */
  timeToSee?: number;
  /** People tap here again and again, also when something else has come up in this place. */
  isTappedOn?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Stands around whatever may come up under a finger that meant another control. Until people have had the time to see
 * it, it takes no press, and none from a finger that has been tapping ever since. It looks the same all along.
 */
export function NewControl({
  meaning,
  timeToSee = TIME_TO_SEE,
  isTappedOn = false,
  style,
  children,
}: NewControlProps) {
  const [stray, setStray] = useState(() => ({ meaning, taps: Date.now() - tappedOnAt < REST ? 1 : 0 }));
  if (stray.meaning !== meaning) setStray({ meaning, taps: 0 });
  const { taps } = stray;
  const isOpen = useLasting(`${taps} ${meaning}`, taps > 0 ? REST : timeToSee);

  useEffect(() => {
    if (isOpen) return;
    const wait = () => setStray({ meaning, taps: taps + 1 });
    waiting.add(wait);
    return () => void waiting.delete(wait);
  }, [isOpen, meaning, taps]);

  function noteTap() {
    if (!isOpen) for (const wait of waiting) wait();
    return false;
  }
  function noteFinger() {
    if (isTappedOn) tappedOnAt = Date.now();
    else if (isOpen) tappedOnAt = 0;
    return false;
  }
  return (
    <PlatformView
      pointerEvents={isOpen ? 'auto' : 'box-only'}
      onStartShouldSetResponderCapture={noteFinger}
      onStartShouldSetResponder={noteTap}
      style={style}
    >
      {children}
    </PlatformView>
  );
}
