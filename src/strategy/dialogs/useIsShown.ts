import { useEffect, useRef } from 'react';

/** Tells code that had to wait whether its component is still there. */
export function useIsShown() {
  const isShown = useRef(true);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  return isShown;
}
