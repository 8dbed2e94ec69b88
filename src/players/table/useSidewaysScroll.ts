import { startTransition, useState } from 'react';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/**
 * Follows how far a table is scrolled sideways. Until it has been, its rows may do without the cells that are out of
 * sight: more than half of what they draw.
 */
export function useSidewaysScroll() {
  const [isScrolled, setIsScrolled] = useState(false);
  const drawAll = () => startTransition(() => setIsScrolled(true));
  const xOffset = useSharedValue(0);
  const followScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    if (xOffset.get() === 0 && contentOffset.x > 0) scheduleOnRN(drawAll);
    xOffset.set(contentOffset.x);
  });
  return { xOffset, followScroll, isScrolled };
}
