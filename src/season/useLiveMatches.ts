import { useEffect } from 'react';
import appConfig from '@/config';
import { whenIdle } from '@/platform/idle';
import { useAppSelector } from '@/store/hooks';
import type { NextMatch } from '@/store/records/seasons';
import { convertMatchesAgain, listenMatchData, unlistenMatchData } from './serieA/liveMatchData';

interface MatchDay {
  day?: number;
  nextMatches?: readonly NextMatch[];
}

/** The starting year, by which the feed files a season. */
const year = 2000 + Number(appConfig.season.slice(2, 4));

/** Follows the live matches of the match day. */
export function useLiveMatches({ day, nextMatches }: MatchDay) {
  useEffect(() => {
    if (!day || !nextMatches) return;
    const callOff = whenIdle(() => listenMatchData(year, day, nextMatches));
    return () => {
      callOff();
      unlistenMatchData(year, day, nextMatches);
    };
  }, [day, nextMatches]);

  const list = useAppSelector(({ player }) => player.lists);
  // biome-ignore lint/correctness/useExhaustiveDependencies: with every new list of players
  useEffect(convertMatchesAgain, [list]);
}
