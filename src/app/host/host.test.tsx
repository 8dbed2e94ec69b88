/*
 * Runs the remote configuration hook and the snackbar against the app's real store, with served
 * answers in place of the network. The store outlives each test, so what one test dispatches is
 * still there for the next unless it is cleared or overwritten. Changes of the app's state are
 * played by calling the listeners that were registered while the imports loaded.
 */
import { act, render, screen, waitFor, within } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AppState, type AppStateStatus, Modal, Platform } from 'react-native';
import { Provider } from 'react-redux';
import { type Answer, serve } from '@/api/testing/fakeServer';
import { Dialog } from '@/components/MD';
import { settings } from '@/settings';
import {
  setGoalkeeperRelease,
  setNextYearDate,
  setRenewalsDate,
  setShowSnackbar,
} from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { AppSnackbar } from './AppSnackbar';
import { useRemoteConfig } from './useRemoteConfig';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

/** What the store asks to be told when the app comes to the front or leaves it. */
const listeners = jest.mocked(AppState.addEventListener).mock.calls.map(([, listener]) => listener);
/**
 * Wrapped in act so that the store's change and the effects that follow from it are done before
 * the test goes on.
 */
const changeTo = (state: AppStateStatus) =>
  act(() => {
    for (const listener of listeners) listener(state);
  });

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

function RemoteConfig() {
  useRemoteConfig();
  return null;
}

const dates = () => {
  const { renewalsDate, nextYearDate, goalkeeperRelease } = store.getState().appGeneral;
  return [renewalsDate, nextYearDate, goalkeeperRelease];
};

// Each row has a name, the answer, and the three dates in the order of dates(). In the first,
// next_year_date is null and is filtered out, so its default stays.
test.each<[string, () => Answer | Promise<Answer>, string[]]>([
  [
    'what is published counts, and the defaults for the rest',
    () => [200, { renewals_date: '2026-07-01 10:00:00', next_year_date: null }],
    ['2026-07-01T10:00:00', settings.managerNextSeason, '2025-07-07T00:00:00'],
  ],
  [
    'without an answer the defaults count',
    () => Promise.reject(new TypeError('Network request failed')),
    [settings.managerRenewalsEnd, settings.managerNextSeason, '2025-07-07T00:00:00'],
  ],
])('remote configuration: %s', async (_, answer, expected) => {
  jest.spyOn(console, 'log').mockImplementation();
  // A failed load keeps the defaults only while renewalsDate is empty. Without this, the second
  // row would still find 2026-07-01 from the first.
  for (const clear of [setRenewalsDate, setNextYearDate, setGoalkeeperRelease]) store.dispatch(clear(''));
  serve(answer);
  render(<RemoteConfig />, { wrapper });
  await waitFor(() => expect(dates()).toEqual(expected));
});

test('the dates that were published while the app slept count once it is back', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const publish = (renewals_date: string) => serve(() => [200, { renewals_date }]);
  publish('2026-07-01 10:00:00');
  render(<RemoteConfig />, { wrapper });
  await waitFor(() => expect(dates()[0]).toBe('2026-07-01T10:00:00'));
  publish('2026-08-01 10:00:00');
  // The hook loads when the focus changes to true. Going straight to 'active' would change
  // nothing, and the second answer would never be asked for.
  changeTo('background');
  changeTo('active');
  await waitFor(() => expect(dates()[0]).toBe('2026-08-01T10:00:00'));
});

test('on Android a message stands in the window that would hide it, and stays when that closes', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const page = (open: boolean) => (
    <>
      <Dialog open={open} />
      <AppSnackbar />
    </>
  );
  const { rerender } = render(page(true), { wrapper });
  await act(async () => void store.dispatch(setShowSnackbar({ message: 'Non salvata' })));
  // Searching inside the Modal proves where the message stands; a search of the whole screen would
  // also find it behind the window.
  within(screen.UNSAFE_getByType(Modal)).getByText('Non salvata');
  rerender(page(false));
  screen.getByText('Non salvata');
  // Also puts Platform.OS back, which the next test would otherwise see as 'android'.
  jest.restoreAllMocks();
});

test('a message goes after three seconds, and a newer one has its own three', () => {
  jest.useFakeTimers();
  const show = (message: string) => act(() => void store.dispatch(setShowSnackbar({ message })));
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  render(<AppSnackbar />, { wrapper });
  show('Prima');
  wait(2000);
  show('Seconda');
  // This is 4000 ms after 'Prima' and 2000 after 'Seconda'. Had the first timer lived on, it would
  // have hidden the newer message at 3000; its own three seconds end at 5000.
  wait(2000);
  screen.getByText('Seconda');
  wait(1000);
  expect(screen.queryByText('Seconda')).toBeNull();
  expect(store.getState().appGeneral.showSnackbar).toBe(false);
});
