import { useRef } from 'react';

/** In ms. */
const PAUSE = 500;

/** Runs no second action right after another: by then the next entry has come up under the finger. */
export function useUnhurried() {
  const last = useRef(0);
  return (action: () => void) => {
    if (Date.now() - last.current < PAUSE) return;
    last.current = Date.now();
    action();
  };
}
