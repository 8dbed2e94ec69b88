import { type ReactNode, useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PlatformView, TIME_TO_SEE } from '@/components/MD';
import { useLasting } from './useLasting';

/** In ms: a finger that has rested for so long is not tapping any more. */
const REST = 1500;

/** When somebody last tapped on what takes many taps; 0 once he has pressed something else. */
let tappedOnAt = 0;

/** The final controls that take no press yet. A browser gives a tap between two controls to either. */
const waiting = new Set<() => void>();

export interface NewControlProps {
  /** What a press does, where that changes in place. */
  meaning?: string;
  /** In ms; more than usual where people are known to go on tapping. */
  timeToSee?: number;
  /** People tap here again and again, also when something else has come up in this place. */
  isTappedOn?: boolean;
  /** A press cannot be taken back: none counts from a finger that has been tapping ever since the control came. */
  isFinal?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Stands around whatever may come up under a finger that meant another control. Until people have had the time to see
 * it, it takes no press. What is final waits for the finger to rest, too, and looks faint until it can be pressed; all
 * else takes the next tap, since in a bidding that may be the last one in time.
 */
export function NewControl({
  meaning,
  timeToSee = TIME_TO_SEE,
  isTappedOn = false,
  isFinal = false,
  style,
  children,
}: NewControlProps) {
  const [stray, setStray] = useState(() => ({
    meaning,
    taps: isFinal && Date.now() - tappedOnAt < REST ? 1 : 0,
  }));
  if (stray.meaning !== meaning) setStray({ meaning, taps: 0 });
  const { taps } = stray;
  const isOpen = useLasting(`${taps} ${meaning}`, taps > 0 ? REST : timeToSee);

  useEffect(() => {
    if (isOpen || !isFinal) return;
    const wait = () => setStray({ meaning, taps: taps + 1 });
    waiting.add(wait);
    return () => void waiting.delete(wait);
  }, [isFinal, isOpen, meaning, taps]);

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
      style={[style, isFinal && !isOpen && styles.faint]}
    >
      {children}
    </PlatformView>
  );
}

const styles = { faint: { opacity: 0.4 } };
