/*
 * Checks two pieces of the home page against the app's real store. The first test presses the
 * search tile, reads the request this leaves in the store and answers it as a picker would, once
 * for each rule set. The second mounts the default-league hook beside the season query, so that
 * the test holds a `refetch` and can change the server's answer in between. Both use the one
 * shared store, hence the cache reset after each test.
 */
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { useGetSeasons } from '@/api/main/hooks';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { serve } from '@/api/testing/fakeServer';
import appConfig from '@/config';
import { samplePlayers } from '@/players/list/samplePlayers';
import { mantraRolesMapFlat } from '@/players/roles/roles';
import type { RuleSet } from '@/store/records/players';
import type { PlayerPickerRequest } from '@/store/records/requests';
import { activeTeams } from '@/store/records/teams';
import { setSeason } from '@/store/slices/persisted';
import { setAllPlayers } from '@/store/slices/player';
import { setStrategyType } from '@/store/slices/strategy';
import { store } from '@/store/store';
import { PlayerSearch } from './PlayerSearch';
import { useDefaultLeague } from './useDefaultLeague';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

afterEach(async () => {
  await act(async () => resetQueryCaches(store.dispatch));
  jest.restoreAllMocks();
});

test.each<[RuleSet, string, readonly string[]]>([
  ['classic', 'role', ['P', 'D', 'C', 'A']],
  ['mantra', 'mantra_roles', mantraRolesMapFlat],
])(
  'the search offers the players of the season by %s roles, and stays under their sheet',
  (rules, roleField, roles) => {
    jest.useFakeTimers();
    store.dispatch(setAllPlayers({ [appConfig.currentSeason]: [...samplePlayers] }));
    store.dispatch(setStrategyType(rules));
    render(<PlayerSearch />, { wrapper });
    fireEvent.press(screen.getByTestId('home-search'));

    // Nothing here draws the picker. The press only leaves a request in the store, and the test
    // plays the picker's part with it.
    const request = store.getState().appGeneral.inputModal as PlayerPickerRequest;
    expect(request.options).toEqual(samplePlayers);
    expect(request.isMantra).toBe(rules === 'mantra');
    // On an array `toMatchObject` also demands the same length and order: exactly two filters, the
    // team first.
    expect(request.filterOptions).toMatchObject([
      { filterId: 'team_name_short', selectionParams: activeTeams },
      { filterId: roleField, selectionParams: roles },
    ]);

    const picked = request.options?.[0];
    act(() => {
      // The click may put work off with a timer, so the pending ones run before the store is read.
      request.handleRowClick(picked);
      jest.runOnlyPendingTimers();
    });
    expect(store.getState().appGeneral).toMatchObject({
      playerModal: { player: picked, isMantra: rules === 'mantra' },
      inputModal: request,
    });
    jest.useRealTimers();
  },
);

test('the league touched last is selected, and never in place of a chosen one', async () => {
  const league = (season_id: string, updated_at: string) => ({
    ...{ season_id, updated_at, name: season_id },
    season_type: 'classic' as const,
  });
  const old = league('old', '2025-09-30T10:00:00.000Z');
  const latest = league('latest', '2025-10-02T10:00:00.000Z');
  const selected = () => store.getState().persisted.season;
  // The newest stands second here, so a hook that took the first row as it comes would select
  // `old` and fail.
  serve(() => [200, [old, latest, league('older', '2024-12-31T10:00:00.000Z')]]);

  const { result } = renderHook(
    () => {
      useDefaultLeague();
      return useGetSeasons();
    },
    { wrapper },
  );
  await waitFor(() => expect(selected()).toEqual(latest));

  // From here on a season is chosen. The refetch brings new leagues and runs the hook's effect
  // again, which has to stop at the chosen season although the server no longer lists it.
  act(() => void store.dispatch(setSeason(old)));
  serve(() => [200, [latest]]);
  const [, , refetch] = result.current;
  await act(async () => refetch());
  // Proves that the second answer has arrived; otherwise the next line could pass with nothing
  // refetched.
  expect(Object.keys(result.current[0] ?? {})).toEqual(['latest']);
  expect(selected()).toEqual(old);
});
