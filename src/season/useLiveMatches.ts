import { useEffect, useState } from 'react';
import appConfig from '@/config';
import { whenIdle } from '@/platform/idle';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { NextMatch } from '@/store/records/seasons';
import { updateDayMatchData } from '@/store/slices/matches';
import { convertMatchesAgain, listenMatchData, unlistenMatchData } from './serieA/liveMatchData';

interface MatchDay {
  day?: number;
  nextMatches?: readonly NextMatch[];
}

/** The starting year, by which the feed files a season. */
const year = 2000 + Number(appConfig.season.slice(2, 4));

const nothingHeard = { events: {}, lineups: {}, matches: {}, substitution: {}, matchTimeline: {} };

/**
 * The match day to follow. The manager game may go on to the next one a little later, and what is still corrected
 * until then counts for it.
 */
function useFollowedDay({ day, nextMatches }: MatchDay): MatchDay {
  const gameDay = useAppSelector(({ matches }) => matches.currentDay?.day);
  const [followed, setFollowed] = useState<MatchDay>({});
  const isGameBehind = gameDay !== undefined && gameDay === followed.day && gameDay !== day;
  const isNew = nextMatches && followed.nextMatches !== nextMatches;
  if (isNew && !isGameBehind) setFollowed({ day, nextMatches });
  return followed;
}

/** Follows the live matches of the match day. */
export function useLiveMatches(matchDay: MatchDay) {
  const dispatch = useAppDispatch();
  const { day, nextMatches } = useFollowedDay(matchDay);
  // biome-ignore lint/correctness/useExhaustiveDependencies: last day's ratings are no use on the next one
  useEffect(() => () => void dispatch(updateDayMatchData(nothingHeard)), [day, dispatch]);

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
