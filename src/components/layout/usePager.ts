import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';
import { useViewport } from '@/components/MD';
import type { ScrollView } from '@/platform/scrollers';

/** How far from its place a page may stand and still count as settled, as a share of the width. */
const AT_REST = 0.01;

/** Pages as wide as the window, side by side in a `ScrollView` that takes `scroller` and `scrollerProps`. */
export function usePager() {
  const scroller = useRef<ScrollView>(null);
  const { width } = useViewport();
  const [page, setPage] = useState(0);
  /** The page that is being scrolled to: it counts as shown, so that quick presses on "next" add up. */
  const target = useRef<number>(undefined);

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const place = nativeEvent.contentOffset.x / width;
    const nearest = Math.round(place);
    if (Math.abs(place - nearest) >= AT_REST) return;
    if (target.current !== undefined && target.current !== nearest) return;
    target.current = undefined;
    setPage(nearest);
  }
  const scrollerProps: ScrollViewProps = {
    horizontal: true,
    pagingEnabled: true,
    showsHorizontalScrollIndicator: false,
    scrollEventThrottle: 16,
    onScroll: follow,
    onMomentumScrollEnd: follow,
    // From now on the finger decides where it goes.
    onTouchStart: () => {
      target.current = undefined;
    },
    contentContainerStyle: { height: '100%' },
  };
  function showPage(wanted: number) {
    target.current = wanted;
    setPage(wanted);
    scroller.current?.scrollTo({ x: wanted * width });
  }
  return { page, showPage, width, scroller, scrollerProps };
}
