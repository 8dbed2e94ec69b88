/*
 * Runs the picker against the real store: a request is dispatched, the sheet is used through its
 * search, filters and rows, and the outcome is read from the screen and from the request's
 * callback. The store is shared by the tests, so query caches, mocks and timers are reset after
 * each.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { serve } from '@/api/testing/fakeServer';
import { translation } from '@/i18n';
import { samplePlayers } from '@/players/list/samplePlayers';
import type { PlayerPickerRequest } from '@/store/records/requests';
import { renewPickerOptions, setInputModal } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { PlayerPicker } from './PlayerPicker';

// The list is replaced by React Native's own. `require` stands inside the factory because Jest
// lifts this call above the imports.
jest.mock('@shopify/flash-list', () => ({
  FlashList: require('react-native').FlatList,
  useFlashListContext: () => undefined,
}));

const insets = { top: 0, right: 0, bottom: 0, left: 0 };
const wrapper = ({ children }: PropsWithChildren) => (
  <SafeAreaInsetsContext value={insets}>
    <Provider store={store}>{children}</Provider>
  </SafeAreaInsetsContext>
);

// The expected message "Nessun giocatore" depends on the language.
beforeAll(() => translation.changeLanguage('it'));
beforeEach(() => {
  jest.useFakeTimers();
  serve(() => [200, { day: 3, nextMatches: [] }]);
});
afterEach(async () => {
  await act(async () => resetQueryCaches(store.dispatch));
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/**
 * Members of `request` win over the defaults, even where they are undefined, which the last test
 * relies on. The clock then moves on 400 ms, so timers due by then have run before a test goes on.
 */
async function ask(request: Partial<PlayerPickerRequest>) {
  const handleRowClick = jest.fn();
  const whole = {
    options: samplePlayers,
    showColumns: ['role', 'name'],
    showFilterModal: true,
    handleRowClick,
  };
  await act(async () => store.dispatch(setInputModal({ ...whole, ...request })));
  await act(async () => jest.advanceTimersByTime(400));
  return handleRowClick;
}

test('a request is answered with the very record that was picked, and keeps the search when players are added', async () => {
  render(<PlayerPicker />, { wrapper });
  const handleRowClick = await ask({});
  fireEvent.press(screen.getByTestId('toggle-btn-ATA'));
  fireEvent.changeText(screen.getByTestId('search-player-CTM'), 'zz');
  expect(screen.queryByText(/groppar/i)).toBeNull();

  // The new options must carry the number of the open request. `|| {}` is there for the type, as
  // `inputModal` can be `false`.
  const { number = 0 } = store.getState().appGeneral.inputModal || {};
  // A new array in another order, but with the same records: the text "zz" must still hide ADUNTI,
  // who passes the club filter.
  act(() => void store.dispatch(renewPickerOptions({ number, options: [...samplePlayers].reverse() })));
  expect(screen.queryByText(/adunti/i)).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: /merlazzo/i }));
  expect(handleRowClick.mock.calls).toEqual([[samplePlayers[2]]]);
  // `toEqual` would accept a copy; `toBe` asks for the same object.
  expect(handleRowClick.mock.calls[0][0]).toBe(samplePlayers[2]);

  fireEvent.changeText(screen.getByTestId('search-player-CTM'), 'nobody');
  screen.getByText('Nessun giocatore: Atalanta');
  act(() => void store.dispatch(setInputModal(false)));
  expect(screen.queryByTestId('search-player-CTM')).toBeNull();
});

// The default club filter stands in for `undefined` alone, so an empty list stays empty.
test('only a request that wants none has no filters', async () => {
  render(<PlayerPicker />, { wrapper });
  await ask({ filterOptions: [] });
  expect(screen.queryByTestId('toggle-btn-all')).toBeNull();
  await ask({ filterOptions: undefined });
  screen.getByTestId('toggle-btn-ATA');
});
