import { useEffect } from 'react';
import { generalApi } from '@/api/main/generalApi';
import { useGetNextMatches, useGetPlayedMatches, useGetStandings } from '@/api/main/hooks';
import appConfig from '@/config';
import { serverNow } from '@/platform/clock';
import { waitUntil } from '@/platform/waitUntil';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setMatches } from '@/store/slices/season';
import { lastWhistle, matchesByClubs, uncountedMatches } from './matchDay';

const { season } = appConfig;
/** Phones keep apps alive for days. */
const options = { refetchOnFocus: true };
/** In ms: how long the services may take to notice that a match day is over. */
const READING_PAUSE = 600_000;
/** In ms: how often they are asked for the result of a match that has just ended. */
const RESULT_PAUSE = 60_000;

/** For every page that shows them. */
const readResultsAgain = () => generalApi.util.invalidateTags(['NextMatches', 'PlayedMatches']);

/**
 * The next Serie A match day, and what was played before it. Both are read again whenever a live match has ended, and
 * when the day's last one must be over.
 */
export function useMatchDay() {
  const dispatch = useAppDispatch();
  const [next] = useGetNextMatches({ season }, options);
  const [played] = useGetPlayedMatches({}, options);
  const [standings] = useGetStandings({ season }, options);

  const nextMatches = next?.nextMatches;
  useEffect(() => {
    if (nextMatches) dispatch(setMatches(matchesByClubs(nextMatches)));
  }, [nextMatches, dispatch]);

  const live = useAppSelector(({ matches }) => matches.dayMatches);
  const uncounted = uncountedMatches(live, played);
  useEffect(() => {
    if (!uncounted) return;
    dispatch(readResultsAgain());
    const timer = setInterval(() => dispatch(readResultsAgain()), RESULT_PAUSE);
    return () => clearInterval(timer);
  }, [uncounted, dispatch]);

  const end = lastWhistle(nextMatches ?? []);
  useEffect(() => {
    if (end === undefined) return;
    let stop = waitUntil(Math.max(end, serverNow() + READING_PAUSE), function readAgain() {
      dispatch(readResultsAgain());
      stop = waitUntil(serverNow() + READING_PAUSE, readAgain);
    });
    return () => stop();
  }, [end, dispatch]);

  return { day: next?.day, nextMatches, played, standings };
}
