import { useEffect, useEffectEvent } from 'react';
import { gameApi } from '@/api/game/gameApi';
import {
  useGetBRVDivisionCalendar,
  useGetBRVInfo,
  useGetBRVLeaderboard,
  useGetCurrentDay,
  useGetFriendlyMatchRequests,
  useGetLastLineup,
  useGetRewards,
} from '@/api/game/hooks';
import { useGetNextMatches } from '@/api/main/hooks';
import appConfig from '@/config';
import { whenIdle } from '@/platform/idle';
import { useNow } from '@/platform/useNow';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { LiveMatchRecord } from '@/store/records/matches';
import { setCurrentDay } from '@/store/slices/matches';
import { isMarketOpen } from '../home/homeState';
import { END_DAY } from '../rules/gameConstants';

const MINUTE = 60_000;
const followed = { pollingInterval: 5 * MINUTE, refetchOnFocus: true };
const slowly = { pollingInterval: 30 * MINUTE };

/** From the first whistle to the last, by the feed's statuses. */
const isInProgress = ({ status }: LiveMatchRecord) => status >= 1 && status <= 3;

/** Keeps the game's match day in the store, and what every page of the game shows at hand. */
export function usePrepareGameData() {
  const dispatch = useAppDispatch();
  const [today, , rereadToday] = useGetCurrentDay(followed);
  const [next] = useGetNextMatches({ season: appConfig.season });
  const known = useAppSelector(({ matches }) => matches.currentDay?.day);
  // Another phone may have founded the team.
  const [info] = useGetBRVInfo({ refetchOnFocus: true });
  useGetRewards();
  useGetLastLineup();
  useGetFriendlyMatchRequests();
  // Whatever a page has heard before there was a team speaks of no division.
  const ofTeam = { ...slowly, skip: !info, refetchOnMountOrArgChange: true };
  useGetBRVLeaderboard(ofTeam);
  useGetBRVDivisionCalendar(ofTeam);

  // The match days of Serie A and of the game change together: nobody waits for the next regular question.
  const nextDay = next && (next.day || END_DAY);
  const askAgain = useEffectEvent(() => {
    if (today && nextDay !== today.day) rereadToday();
  });
  useEffect(() => {
    if (nextDay) askAgain();
  }, [nextDay]);

  // A kick-off may be brought forward.
  const isPlayed = useAppSelector(({ matches }) =>
    Object.values(matches.dayMatches ?? {}).some(isInProgress),
  );
  const now = useNow(today?.end_current_transfer_market);
  const isEarly = isPlayed && today !== undefined && isMarketOpen(today, now);
  const askNow = useEffectEvent(() => void rereadToday());
  useEffect(() => {
    if (isEarly) askNow();
  }, [isEarly]);

  useEffect(() => {
    if (!today) return;
    return whenIdle(() => {
      // Prices belong to a day; the player list keeps them and would not ask again.
      if (known !== undefined && known !== today.day) dispatch(gameApi.util.invalidateTags(['Price']));
      dispatch(setCurrentDay(today));
    });
  }, [today, known, dispatch]);
}
