import { useState } from 'react';
import { useAppSelector } from '@/store/hooks';
import type { NextMatch } from '@/store/records/seasons';

/**
 * A match as it has been heard of live; nothing before that. Whoever is looking at it keeps it when the next match day
 * begins.
 */
export function useTimeline({ home_team, away_team }: Pick<NextMatch, 'home_team' | 'away_team'>) {
  const heard = useAppSelector(({ matches }) => matches.matchTimeline?.[`${home_team}_${away_team}`]);
  const [last, setLast] = useState(heard);
  if (heard && heard !== last) setLast(heard);
  return heard ?? last;
}
