/*
 * Runs the hook against a fake server and watches which match day ends up in the store. The
 * server's answers are built from variables that a test changes halfway, after which it triggers
 * the event that should make the hook ask again. The store is shared between the tests, so the
 * query caches are emptied after each one.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { gameApi } from '@/api/game/gameApi';
import { useGetBRVDivisionCalendar } from '@/api/game/hooks';
import { generalApi } from '@/api/main/generalApi';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { serve } from '@/api/testing/fakeServer';
import type { GameDay, LiveMatchRecord } from '@/store/records/matches';
import { updateDayMatchData } from '@/store/slices/matches';
import { store } from '@/store/store';
import { usePrepareGameData } from './usePrepareGameData';

const HOUR = 3_600_000;
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const inHours = (hours: number) => new Date(Date.now() + hours * HOUR).toISOString();
const known = () => store.getState().matches.currentDay;

/**
 * Read by the server at each request, so a new value shows only once something asks again.
 */
let today: GameDay;
let nextDay: number;
let hasTeam: boolean;
const match = { home_team: 'Bologna', away_team: 'Roma' };

beforeEach(async () => {
  today = { day: 38, end_current_transfer_market: inHours(2) };
  nextDay = 38;
  hasTeam = false;
  serve(({ path }) => {
    if (path.endsWith('/get-current-day')) return [200, today];
    if (path.endsWith('/next-matches')) return [200, { day: nextDay, nextMatches: nextDay ? [match] : [] }];
    if (path.endsWith('/get-brv-info')) return [200, hasTeam ? { username: 'Rossa', items: [] } : {}];
    if (path.endsWith('/get-division-matches')) {
      return [200, { leaderboard: hasTeam ? { start_day: 36 } : {}, matches: [] }];
    }
    return [200, []];
  });
  renderHook(usePrepareGameData, { wrapper });
  // Each test starts with day 38 already in the store; otherwise its change could be picked up by
  // the very first request.
  await waitFor(() => expect(known()).toEqual(today));
});
afterEach(async () => {
  await act(async () => resetQueryCaches(store.dispatch));
  jest.restoreAllMocks();
});

test('the season’s end is seen as soon as no match day is left', async () => {
  today = { day: 39 };
  // Day 0 is read by the hook as `END_DAY`, 39. That differs from the 38 it knows, so it asks for
  // the current day without waiting for the next poll.
  nextDay = 0;
  act(() => void store.dispatch(generalApi.util.invalidateTags(['NextMatches'])));
  await waitFor(() => expect(known()).toEqual(today));
});

test('a kick-off that was brought forward is seen with the first whistle', async () => {
  const begin = (status: number) => {
    const matches = { Bologna_Roma: { status } as LiveMatchRecord };
    act(() => void store.dispatch(updateDayMatchData({ matches })));
  };
  // Status 0 is not yet in progress. With status 1 a match is being played while the known
  // deadline is still two hours ahead, and this contradiction makes the hook ask again.
  begin(0);
  today = { day: 38, end_current_transfer_market: inHours(-0.1) };
  begin(1);
  await waitFor(() => expect(known()).toEqual(today));
});

test('a new team is in its division, whatever was read before there was one', async () => {
  // This reader has no `skip`, so it stores an answer without a division before there is a team.
  // The hook must replace that answer when the team's info arrives, and not be content with the
  // cached one.
  const { result } = renderHook(() => useGetBRVDivisionCalendar(), { wrapper });
  await waitFor(() => expect(result.current[0]?.leaderboard).toBeNull());
  hasTeam = true;
  act(() => void store.dispatch(gameApi.util.invalidateTags(['BRVInfo'])));
  await waitFor(() => expect(result.current[0]?.leaderboard).toEqual({ start_day: 36 }));
});
