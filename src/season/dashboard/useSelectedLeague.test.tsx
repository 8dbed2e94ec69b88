/*
 * Runs useSelectedLeague against the real store and a fake server, and reads the outcome from the
 * store's selection and the mocked navigation. Both are shared by the tests, so the mock calls are
 * cleared before each one, and the selection and cached replies after it.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { generalApi } from '@/api/main/generalApi';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { serve } from '@/api/testing/fakeServer';
import type { AppScreenProps } from '@/navigation';
import { setSeason } from '@/store/slices/persisted';
import { store } from '@/store/store';
import { useSelectedLeague } from './useSelectedLeague';

const { getSeasons } = generalApi.endpoints;

const league = (season_id: string) => ({ season_id, name: season_id, season_type: 'classic' as const });
const monday = league('lunedì');
const cousins = league('cugini');

const navigation = { navigate: jest.fn(), setParams: jest.fn(), isFocused: () => true };
/**
 * The route's parameters stay as given, since the mocked setParams changes nothing.
 */
const open = (lega?: string) =>
  renderHook(
    () =>
      useSelectedLeague({
        navigation,
        route: { name: 'Stagione', params: { lega } },
      } as unknown as AppScreenProps<'Stagione'>),
    { wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider> },
  );
const selected = () => store.getState().persisted.season?.season_id;

beforeEach(() => jest.clearAllMocks());
afterEach(() => {
  act(() => {
    store.dispatch(setSeason(null));
    resetQueryCaches(store.dispatch);
  });
  jest.restoreAllMocks();
});

// Columns: the league selected before, the id in the route, the id selected after, and the
// arguments of the first setParams call. In the first row 'lunedì' gives way to 'cugini' and the
// parameter is dropped; 'sparita' matches no league, so the selection stays.
test.each([
  ['the one that it is opened for, once', monday, 'cugini', 'cugini', [{ lega: undefined }]],
  ['the one that was, if there is no such league', cousins, 'sparita', 'cugini', undefined],
  ['the first, if none was', null, undefined, 'lunedì', undefined],
])('the dashboard follows %s', async (_, before, wanted, after, dropped) => {
  serve(() => [200, [monday, cousins]]);
  store.dispatch(setSeason(before));
  open(wanted);
  await waitFor(() => expect(getSeasons.select()(store.getState()).isSuccess).toBe(true));
  await waitFor(() => expect(selected()).toBe(after));
  // Where undefined is expected, setParams must not have been called at all: calls[0] is missing
  // then.
  expect(navigation.setParams.mock.calls[0]).toEqual(dropped);
  expect(navigation.navigate).not.toHaveBeenCalled();
});

test('a league stays selected that was made after the list was read', async () => {
  let replies = 0;
  // The first reply lacks the selected league and the second has it, so a length of 2 shows that
  // the list was read again.
  serve(() => [200, replies++ === 0 ? [monday] : [cousins, monday]]);
  store.dispatch(setSeason(cousins));
  open();
  await waitFor(() => expect(getSeasons.select()(store.getState()).data).toHaveLength(2));
  expect(selected()).toBe('cugini');
});

test('who follows no league is led to where leagues are made', async () => {
  serve(() => [200, []]);
  open();
  await waitFor(() => expect(navigation.navigate).toHaveBeenCalledWith('Crea Lega', { from: 'Stagione' }));
});
