import { useEffect, useState } from 'react';

/** In ms; long enough for the control that changed a value to be drawn. */
const HEAD_START = 10;

/**
 * Follows a value that a control shows at once and a table more slowly. React's own deferred values would do, but
 * FlashList reads rows that are gone when such a drawing is given up half-way.
 */
export function useFollowing<Value>(value: Value): Value {
  const [followed, setFollowed] = useState(() => value);
  useEffect(() => {
    const timer = setTimeout(() => setFollowed(() => value), HEAD_START);
    return () => clearTimeout(timer);
  }, [value]);
  return followed;
}
