/*
 * Keeps a time in state, derives the market's window from it and waits for the next change to set
 * the time anew.
 */
import { useEffect, useState } from 'react';
import { waitUntil } from '@/platform/waitUntil';
import type { GameDay } from '@/store/records/matches';
import { marketWindow } from './marketWindow';

/** Draws the page again whenever the market opens or closes. */
export function useMarketWindow(day: GameDay) {
  const [now, setNow] = useState(Date.now);
  const market = marketWindow(day, now);
  const { nextChange } = market;
  // What waitUntil returns serves React as the cleanup, run before the next wait and on unmount.
  useEffect(() => {
    if (nextChange !== undefined) return waitUntil(nextChange, () => setNow(Date.now()));
  }, [nextChange]);
  return market;
}
