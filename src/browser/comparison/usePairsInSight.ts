import { startTransition, useRef, useState } from 'react';
import type { ScrollViewProps } from 'react-native';

/** In px. */
const nowhere = { offset: 0, window: 0, content: 0 };

/**
 * How many pairs to draw, from the top, and what the scroller around them has to tell. Another one comes when its
 * place is less than a window away, and stays: a person may have chosen seasons in it.
 */
export function usePairsInSight(total: number) {
  const [drawn, setDrawn] = useState(1);
  const place = useRef(nowhere);

  function look(change: Partial<typeof nowhere>) {
    place.current = { ...place.current, ...change };
    const { offset, window, content } = place.current;
    const isNearEnd = content > 0 && content - offset < 2 * window;
    if (isNearEnd && drawn < total) startTransition(() => setDrawn(drawn + 1));
  }
  const scroller = {
    scrollEventThrottle: 16,
    onLayout: ({ nativeEvent }) => look({ window: nativeEvent.layout.height }),
    onScroll: ({ nativeEvent }) => look({ offset: nativeEvent.contentOffset.y }),
    onContentSizeChange: (_, content) => look({ content }),
  } satisfies ScrollViewProps;
  return { drawn, scroller };
}
