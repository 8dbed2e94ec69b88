import { useEffect } from 'react';
import {
  useGetBRVMatches,
  useGetBrvConfirmationsQuery,
  useGetEvent,
  useGetUserEvents,
} from '@/api/game/hooks';
import { useGetNextMatches } from '@/api/main/hooks';
import appConfig from '@/config';
import { whenIdle } from '@/platform/idle';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setPointsData, setTeamsPlayers } from '@/store/slices/matches';
import { useGamePlayers } from '../useGamePlayers';
import { livePoints } from './livePoints';
import { playingTeams } from './playingTeams';

/** Keeps in the store who scores in the manager's matches of the running day, and what. */
export function useCalculateMatchData() {
  const dispatch = useAppDispatch();
  useGetEvent(undefined);
  useGetUserEvents(undefined);
  useGetBrvConfirmationsQuery();
  const [known] = useGetBRVMatches();
  const [next] = useGetNextMatches({ season: appConfig.season });
  const players = useGamePlayers();
  const { currentDay, dayMatches, dayLineups, daySubstitutions, dayEvents, teamsPlayers } = useAppSelector(
    (state) => state.matches,
  );
  // Either service may be the first to go on to the next day: until both have, the last figures stand.
  const calendar = next && next.day === currentDay?.day ? next.nextMatches : undefined;
  const matches = known?.every(({ day }) => day === currentDay?.day) ? known : undefined;

  useEffect(() => {
    if (!matches || !players || !calendar) return;
    return whenIdle(() => {
      const sheets = {
        live: Object.values(dayMatches ?? {}),
        calendar,
        starters: Object.values(dayLineups ?? {}).flat(),
        substitutes: Object.values(daySubstitutions ?? {}).flat(),
      };
      dispatch(setTeamsPlayers(playingTeams(matches, players, sheets)));
    });
  }, [matches, players, calendar, dayMatches, dayLineups, daySubstitutions, dispatch]);

  useEffect(() => {
    if (!matches || !players || !calendar || !teamsPlayers) return;
    return whenIdle(() => {
      const results = {
        live: Object.values(dayMatches ?? {}),
        calendar,
        events: Object.assign({}, ...Object.values(dayEvents ?? {})),
      };
      dispatch(setPointsData(livePoints(matches, teamsPlayers, players, results)));
    });
  }, [matches, players, calendar, teamsPlayers, dayMatches, dayEvents, dispatch]);
}
