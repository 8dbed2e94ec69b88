/*
 * Runs the hook against the real store and a fake server: players are loaded, a user signs in, and
 * the averages that the hook writes back are read from the store. The order matters, as the first
 * load must cause no request while nobody is signed in.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { serve } from '@/api/testing/fakeServer';
import appConfig from '@/config';
import { samplePlayers } from '@/players/list/samplePlayers';
import type { GamestatsRow } from '@/store/records/playerFile';
import { setUser } from '@/store/slices/auth';
import { updateAllPlayers } from '@/store/slices/player';
import { store } from '@/store/store';
import { useEnhancePlayers } from './useEnhancePlayers';

const season = appConfig.currentSeason;
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

afterEach(async () => {
  await act(async () => resetQueryCaches(store.dispatch));
  jest.restoreAllMocks();
});

test('a signed-in person sees averages by venue, and new ones with each new list', async () => {
  const calls = serve(() => [
    200,
    [
      { day: 1, home_team: 'Atalanta', away_team: 'Roma' },
      { day: 2, home_team: 'Inter', away_team: 'Atalanta' },
    ],
  ]);
  const match = (day: number, vote: number, state: string) => ({ day, vote, state }) as GamestatsRow;
  // Atalanta plays day 1 at home and day 2 away, so the 7 counts for home, and the 6 both for away
  // and for coming on.
  const gamestats = [match(1, 7, 'titolare'), match(2, 6, 'entrato')];
  // Each call replaces the season's list by one player with these matches, which makes the hook
  // calculate again.
  const load = (...matches: GamestatsRow[]) => {
    const players = samplePlayers.slice(1, 2).map((player) => ({ ...player, gamestats: matches }));
    store.dispatch(updateAllPlayers({ season, players: { [season]: players } }));
  };
  const shown = () => store.getState().player.allPlayers[season]?.[0];

  const { rerender } = renderHook(useEnhancePlayers, { wrapper });
  act(() => load(...gamestats));
  expect(calls).toEqual([]);

  const user = {
    uid: 'u',
    email: 'u@brivolo.example',
    role: 'user',
    image: null,
    username: null,
    creator_id: null,
  };
  act(() => void store.dispatch(setUser({ user })));
  rerender({});
  const averages = { fmv_home: 7, fmv_away: 6, fmv_subin: 6 };
  await waitFor(() => expect(shown()).toMatchObject(averages));
  // A second vote for day 1 makes the home average (7 + 9) / 2 = 8. The played matches are already
  // there, so nothing has to be awaited.
  act(() => load(...gamestats, match(1, 9, 'titolare')));
  expect(shown()).toMatchObject({ ...averages, fmv_home: 8 });
});
