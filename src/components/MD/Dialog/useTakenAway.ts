import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * For an app-wide dialog, which a notification closes for good: `keep` puts away what the person has made by then.
 * Returns what to call once he has decided about that himself.
 */
export function useTakenAway(keep: () => void): () => void {
  const isDecided = useRef(false);
  const leave = useEffectEvent(() => {
    if (!isDecided.current) keep();
  });
  useEffect(() => () => leave(), []);
  return () => {
    isDecided.current = true;
  };
}
