import { useEffect, useEffectEvent } from 'react';
import { useGetNextMatches, useGetPlayedMatches, useGetStandings } from '@/api/main/hooks';
import appConfig from '@/config';
import { waitUntil } from '@/platform/waitUntil';
import { useAppDispatch } from '@/store/hooks';
import { setMatches } from '@/store/slices/season';
import { lastWhistle, matchesByClubs } from './matchDay';

const { season } = appConfig;
/** Phones keep apps alive for days. */
const options = { refetchOnFocus: true };
/** In ms: how long the services may take to notice that a match day is over. */
const READING_PAUSE = 600_000;

/** The next Serie A match day, and what was played before it. Both are read again when its last match has ended. */
export function useMatchDay() {
  const dispatch = useAppDispatch();
  const [next, , rereadNext] = useGetNextMatches({ season }, options);
  const [played, , rereadPlayed] = useGetPlayedMatches({}, options);
  const [standings, , rereadStandings] = useGetStandings({ season }, options);

  const nextMatches = next?.nextMatches;
  useEffect(() => {
    if (nextMatches) dispatch(setMatches(matchesByClubs(nextMatches)));
  }, [nextMatches, dispatch]);

  const reread = useEffectEvent(() => {
    rereadNext();
    rereadPlayed();
    rereadStandings();
  });
  const end = lastWhistle(nextMatches ?? []);
  useEffect(() => {
    if (end === undefined) return;
    let stop = waitUntil(Math.max(end, Date.now() + READING_PAUSE), function readAgain() {
      reread();
      stop = waitUntil(Date.now() + READING_PAUSE, readAgain);
    });
    return () => stop();
  }, [end]);

  return { day: next?.day, nextMatches, played, standings };
}
