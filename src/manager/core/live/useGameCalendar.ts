import { useState } from 'react';
import { useGetNextMatches } from '@/api/main/hooks';
import appConfig from '@/config';
import { useAppSelector } from '@/store/hooks';
import type { NextMatch } from '@/store/records/seasons';

/**
 * The Serie A matches of the game's day; nothing until they are known. The Serie A goes on to the next day a little
 * earlier, and what is still corrected until the game follows counts for it.
 */
export function useGameCalendar(): readonly NextMatch[] | undefined {
  const day = useAppSelector(({ matches }) => matches.currentDay?.day);
  const [next] = useGetNextMatches({ season: appConfig.season });
  const [known, setKnown] = useState(next);
  if (next && next !== known && next.day === day) setKnown(next);
  return known?.day === day ? known?.nextMatches : undefined;
}
