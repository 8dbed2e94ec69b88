/*
 * Checks how a dialog's host loads, draws and closes what the store asks for. The real store opens
 * and closes one member, while each test passes its own `load` to play a good, a failing or a
 * breaking dialog.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { setShowSnackbar, setUnarchiveModal } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { HostedDialog } from './HostedDialog';

const Archive = () => <Text>Archivio</Text>;

/**
 * Awaiting the async `act` lets the promise of `load` and the render after it finish, so the tests
 * can look at the screen at once.
 */
const ask = () => act(async () => void store.dispatch(setUnarchiveModal(true)));
const state = () => store.getState().appGeneral;

function host(load: () => Promise<ComponentType>) {
  render(
    <Provider store={store}>
      <HostedDialog member="unarchiveModal" load={load} />
    </Provider>,
  );
}

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
});
afterEach(async () => {
  // The store outlives each test, so a dialog left open would already be wanted in the next one.
  await act(async () => void store.dispatch(setUnarchiveModal(false)));
  jest.restoreAllMocks();
});

test('a dialog is loaded once, when it is first wanted', async () => {
  const load = jest.fn(async () => Archive);
  host(load);
  expect(load).not.toHaveBeenCalled();
  for (let time = 0; time < 2; time++) {
    await ask();
    screen.getByText('Archivio');
    await act(async () => void store.dispatch(setUnarchiveModal(false)));
    expect(screen.queryByText('Archivio')).toBeNull();
  }
  expect(load).toHaveBeenCalledTimes(1);
});

let isBroken = true;
/** Breaks at first. */
function Fragile() {
  if (isBroken) throw new Error('broken');
  return <Archive />;
}

test('a dialog that cannot be loaded, or breaks, is closed with a word, and the next request works', async () => {
  // The first call rejects and later ones give `Fragile`. So the first round fails in loading, and
  // the second loads again and breaks in drawing.
  const load = jest.fn(async () => Fragile).mockRejectedValueOnce(new Error('offline'));
  host(load);
  for (const _ of ['not loaded', 'broken']) {
    // Clears the first round's message, which would otherwise satisfy the second round's check.
    store.dispatch(setShowSnackbar(false));
    await ask();
    expect(state()).toMatchObject({
      unarchiveModal: false,
      showSnackbar: { message: 'dialog_failed_text' },
    });
  }
  isBroken = false;
  await ask();
  screen.getByText('Archivio');
  expect(state().unarchiveModal).toBe(true);
});
