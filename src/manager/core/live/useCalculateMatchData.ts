/*
 * Recounts the live points whenever the matches, the players, the calendar or the day's feed
 * change. The first three must be there before anything is counted. The count runs through an idle
 * runner and goes from `playingTeams` to `livePoints`, then into the store. Apart from that, the
 * matches are read again when the market closes.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import {
  useGetBRVMatches,
  useGetBrvConfirmationsQuery,
  useGetEvent,
  useGetUserEvents,
} from '@/api/game/hooks';
import { crashReporter } from '@/platform/crashReporter';
import { createIdleRunner } from '@/platform/idle';
import { useNow } from '@/platform/useNow';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setPointsData, setTeamsPlayers } from '@/store/slices/matches';
import { isMarketOpen } from '../home/homeState';
import { useGamePlayers } from '../useGamePlayers';
import { livePoints } from './livePoints';
import { playingTeams } from './playingTeams';
import { useGameCalendar } from './useGameCalendar';

/** Keeps in the store who scores in the manager's matches of the running day, and what. */
export function useCalculateMatchData() {
  const dispatch = useAppDispatch();
  useGetEvent(undefined);
  useGetUserEvents(undefined);
  useGetBrvConfirmationsQuery();
  const [known, , reread] = useGetBRVMatches();
  const calendar = useGameCalendar();
  const players = useGamePlayers();
  const { currentDay, dayMatches, dayLineups, daySubstitutions, dayEvents } = useAppSelector(
    (state) => state.matches,
  );
  // While the list still holds another day's matches it counts as unknown, so old lineups are not
  // scored with the new day's votes. An empty list passes and gives empty results.
  const matches = known?.every(({ day }) => day === currentDay?.day) ? known : undefined;

  // Opponents change their lineups up to the first match.
  const now = useNow(currentDay?.end_current_transfer_market);
  const hasBegun = currentDay !== undefined && !isMarketOpen(currentDay, now);
  // As an effect event it can call the latest `reread` without being a dependency; the effect then
  // runs when `hasBegun` changes and not on every render.
  const readLineups = useEffectEvent(() => void reread());
  useEffect(() => {
    if (hasBegun) readLineups();
  }, [hasBegun]);

  // On a busy Sunday the next news comes before the app is idle.
  const [runner] = useState(createIdleRunner);
  // Stops the runner on unmount, so that no count still waiting writes to the store afterwards.
  useEffect(() => runner.stop, [runner]);
  useEffect(() => {
    if (!matches || !players || !calendar) return;
    runner.run(() => {
      const live = Object.values(dayMatches ?? {});
      const starters = Object.values(dayLineups ?? {}).flat();
      const substitutes = Object.values(daySubstitutions ?? {}).flat();
      const events = Object.assign({}, ...Object.values(dayEvents ?? {}));
      try {
        // Both results are ready before either is dispatched: if `livePoints` throws, new teams
        // are not stored beside old points.
        const teams = playingTeams(matches, players, { live, calendar, starters, substitutes });
        const points = livePoints(matches, teams, players, { live, calendar, events });
        dispatch(setTeamsPlayers(teams));
        dispatch(setPointsData(points));
      } catch (error) {
        // The points stay as they were last.
        crashReporter.report('The live points could not be counted', error);
        dispatch(setTeamsPlayers(null));
      }
    });
  }, [runner, matches, players, calendar, dayMatches, dayLineups, daySubstitutions, dayEvents, dispatch]);
}
