import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { readAgain } from '@/api/cachedReply';
import { gameApi } from '@/api/game/gameApi';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { serve } from '@/api/testing/fakeServer';
import appConfig from '@/config';
import { samplePlayers } from '@/players/list/samplePlayers';
import type { ClassicRole } from '@/store/records/players';
import { setBrvTeam } from '@/store/slices/persisted';
import { setAllPlayers, updatePlayersPrices } from '@/store/slices/player';
import { store } from '@/store/store';
import { useRoster } from './useRoster';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

const [sample] = samplePlayers;
if (!sample) throw new Error('There is no sample player');

/** A whole 4-3-3 by place, and two forwards beside it, of whom one has left the league. */
const roles = 'PDDDDCCCAAAPPDDDDCCCCCAAAAA';
const players = Array.from(roles, (role, place) => ({
  ...sample,
  player_id: `${role}${place}`,
  role: role as ClassicRole,
  roles: undefined,
  fvm: 140,
}));
const ids = players.map(({ player_id }) => player_id);
const team = ids.slice(0, 25);
const prices = ids.slice(0, 26).map((player_id) => ({ player_id, price: 10 }));

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

type SavedTeam = { player_id: string; start_price: number }[];

function answerWith(saved: SavedTeam, used_credits?: number) {
  serve(({ path }) => {
    if (path.endsWith('/get-brv-team')) return [200, saved];
    if (path.endsWith('/get-new-prices')) return [200, prices];
    if (path.endsWith('/get-brv-credits')) return [200, { used_credits }];
    return [200, path.endsWith('/get-brv-info') ? {} : []];
  });
}

async function openRoster(saved: SavedTeam, used_credits?: number) {
  answerWith(saved, used_credits);
  store.dispatch(setAllPlayers({ [appConfig.currentSeason]: players }));
  const { result } = renderHook(useRoster, { wrapper });
  await waitFor(() => expect(result.current.isReady).toBe(true));
  return result;
}

afterEach(async () => {
  await act(async () => resetQueryCaches(store.dispatch));
  jest.restoreAllMocks();
});

test('somebody who has left fills no place, and the game’s own prices count', async () => {
  store.dispatch(setBrvTeam([...ids.slice(0, 24), 'A26']));
  const roster = await openRoster([]);
  expect(roster.current).toMatchObject({ credits: 500 - 24 * 10, isValid: false });
  expect(roster.current.roster[24]).toBeNull();
  act(() => void store.dispatch(setBrvTeam(team)));
  expect(roster.current).toMatchObject({ credits: 500 - 25 * 10, isValid: true });
});

test('what a manager changes survives new figures of the players, and his own cost what he paid', async () => {
  const structures = 24;
  const saved = team.map((player_id) => ({ player_id, start_price: 7 }));
  const roster = await openRoster(saved, 25 * 7 + structures);
  await waitFor(() =>
    expect(roster.current).toMatchObject({ credits: 500 - 25 * 7 - structures, isSaved: true }),
  );

  const changed = [...ids.slice(0, 24), 'A25'];
  act(() => void store.dispatch(setBrvTeam(changed)));
  act(() => void store.dispatch(updatePlayersPrices({ P0: { price: 30 } })));
  expect(roster.current).toMatchObject({
    roster: changed,
    credits: 500 - 24 * 7 - 10 - structures,
    isSaved: false,
  });
});

test('a team that another phone has saved is reckoned with what it has cost', async () => {
  const at = (start_price: number) => team.map((player_id) => ({ player_id, start_price }));
  const roster = await openRoster(at(7), 25 * 7);
  await waitFor(() => expect(roster.current.credits).toBe(500 - 25 * 7));
  answerWith(at(9), 25 * 9);
  await act(async () => {
    await readAgain(gameApi.endpoints.getBrvTeam, undefined);
  });
  await waitFor(() => expect(roster.current.credits).toBe(500 - 25 * 9));
});
