import { useEffect, useState } from 'react';
import { TIME_TO_SEE } from '@/components/MD';

/** In px: less than this the keyboard leaves to the search, the filters and three players. */
const ROOM_FOR_ALL = 500;

/**
 * Where there is little room, the filters make way for the players while somebody types. They come back when the press
 * that took the focus has reached its player, and take no press meant for one who stood there.
 */
export function useFilterPlace(isTyping: boolean, height: number) {
  const isInTheWay = isTyping && height < ROOM_FOR_ALL;
  const wasInTheWay = useLate(isInTheWay);
  const isAway = isInTheWay || wasInTheWay;
  const wasAway = useLate(isAway);
  return { isAway, isNew: wasAway && !isAway };
}

/** The value as it was a moment ago. */
function useLate<Value>(value: Value): Value {
  const [late, setLate] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setLate(value), TIME_TO_SEE);
    return () => clearTimeout(timer);
  }, [value]);
  return late;
}
