import { useRef } from 'react';
import { TIME_TO_SEE } from '@/components/MD';

/** Runs no second action right after another: by then the next entry has come up under the finger. */
export function useUnhurried() {
  const last = useRef(0);
  return (action: () => void) => {
    if (Date.now() - last.current < TIME_TO_SEE) return;
    last.current = Date.now();
    action();
  };
}
