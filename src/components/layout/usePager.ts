import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView, ScrollViewProps } from 'react-native';
import { useViewport } from '@/components/MD';

/** How far from its place a page may stand and still count as settled, as a share of the width. */
const AT_REST = 0.01;

/** Pages as wide as the window, side by side in a `ScrollView` that takes `scroller` and `scrollerProps`. */
export function usePager() {
  const scroller = useRef<ScrollView>(null);
  const { width } = useViewport();
  const [page, setPage] = useState(0);

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const place = nativeEvent.contentOffset.x / width;
    const nearest = Math.round(place);
    if (Math.abs(place - nearest) < AT_REST) setPage(nearest);
  }
  const scrollerProps: ScrollViewProps = {
    horizontal: true,
    pagingEnabled: true,
    showsHorizontalScrollIndicator: false,
    scrollEventThrottle: 16,
    onScroll: follow,
    onMomentumScrollEnd: follow,
    contentContainerStyle: { height: '100%' },
  };
  const showPage = (wanted: number) => scroller.current?.scrollTo({ x: wanted * width });
  return { page, showPage, width, scroller, scrollerProps };
}
