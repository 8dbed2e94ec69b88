import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useGetBRVMatches, useGetBRVPreviousMatches } from '@/api/game/hooks';
import { useNow } from '@/platform/useNow';
import type { BRVMatch } from '@/store/records/game';
import type { GameDay } from '@/store/records/matches';
import { isMarketOpen } from './homeState';

/** In ms. */
const MATCHES_PAUSE = 180_000;
/** The same while something is still missing: the day's matches, or the opponent in one that has begun. */
const MISSING_PAUSE = 15_000;

/** The manager's matches of the day and of the one before. They are followed for as long as the page is seen. */
export function useDayMatches(currentDay: GameDay) {
  const { day, end_current_transfer_market } = currentDay;
  const isSeen = useIsFocused();
  const [known, status, reread] = useGetBRVMatches({ pollingInterval: isSeen ? MATCHES_PAUSE : 0 });
  const [knownBefore, statusBefore, rereadBefore] = useGetBRVPreviousMatches({ skip: day <= 1 });
  const matches = matchesOn(day, known);
  const prevMatches = matchesOn(day - 1, knownBefore);

  const isOpen = isMarketOpen(currentDay, useNow(end_current_transfer_market));
  const isUndrawn = !isOpen && matches?.some(({ type, creator_id }) => type === 'creator' && !creator_id);
  useRepeated(reread, isSeen && (isUndrawn || status === 'rejected' || (known && !matches)));
  useRepeated(rereadBefore, isSeen && (statusBefore === 'rejected' || (knownBefore && !prevMatches)));

  // Much may have happened while nobody asked.
  const readNow = useEffectEvent(() => void reread());
  useEffect(() => {
    if (isSeen) readNow();
  }, [isSeen]);

  return { matches, prevMatches };
}

/** Nothing on a new day, whose answers are the old one's until they have been read again. */
function matchesOn(day: number, known?: readonly BRVMatch[]): readonly BRVMatch[] | undefined {
  const matches = known?.filter((match) => match.day === day);
  return matches?.length || known?.length === 0 ? matches : undefined;
}

function useRepeated(read: () => unknown, isDue?: boolean) {
  const repeat = useEffectEvent(() => void read());
  useEffect(() => {
    if (!isDue) return;
    const timer = setInterval(() => repeat(), MISSING_PAUSE);
    return () => clearInterval(timer);
  }, [isDue]);
}
