/*
 * Takes the current day from the store and a time from `useNow`, keyed to that day's transfer
 * market end, and lets `hasBegun` judge the room by both.
 */
import type { PrizeRoom } from '@/api/game/challenges';
import { useNow } from '@/platform/useNow';
import { useAppSelector } from '@/store/hooks';
import { hasBegun } from './roomRules';

/** Nobody can join the room any more. */
export function useHasBegun(room: PrizeRoom): boolean {
  const today = useAppSelector(({ matches }) => matches.currentDay);
  return hasBegun(room, today, useNow(today?.end_current_transfer_market));
}
