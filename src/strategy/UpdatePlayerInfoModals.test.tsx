/*
 * Tests the value dialogs by storing requests and checking what their callbacks receive. The
 * component is rendered once per test and stays mounted while requests follow one another, so
 * anything left over from one dialog would show up in the next. Answers arrive after a short
 * delay, which the fake timers let pass.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { translation } from '@/i18n';
import type { ValueEditorRequest } from '@/store/records/requests';
import type { Strategy } from '@/store/records/strategies';
import { setOpenModal } from '@/store/slices/appGeneral';
import { setStrategy } from '@/store/slices/strategy';
import { store } from '@/store/store';
import { UpdatePlayerInfoModals } from './UpdatePlayerInfoModals';

/**
 * Passing false withdraws the request and closes the dialog.
 */
const ask = (request: ValueEditorRequest | false) => act(() => store.dispatch(setOpenModal(request)));
const confirm = () => fireEvent.press(screen.getByTestId('dialog-action-btn'));
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  render(
    <Provider store={store}>
      <UpdatePlayerInfoModals />
    </Provider>,
  );
});
// The store outlives the test, so an open request would appear in the next one.
afterEach(() => {
  ask(false);
  jest.useRealTimers();
});

test("a player's comment is never offered or stored for another", async () => {
  const first = jest.fn();
  const second = jest.fn();
  ask({ type: 'comment', callback: first, data: { prov: 'Rientra a ottobre' } });
  fireEvent.changeText(screen.getByDisplayValue('Rientra a ottobre'), 'Rientra a novembre');
  confirm();
  await wait(100);
  expect(first.mock.calls).toEqual([['Rientra a novembre']]);

  // No earlier comment is given here. The field must be empty, and confirming it answers with an
  // empty string, not with the first player's text.
  ask({ type: 'comment', callback: second, data: {} });
  expect(screen.queryByDisplayValue(/Rientra/)).toBeNull();
  confirm();
  await wait(100);
  expect(second.mock.calls).toEqual([['']]);
  expect(first).toHaveBeenCalledTimes(1);
});

test('an answer that is dismissed in time reaches nobody, not even the next request', async () => {
  const first = jest.fn();
  const second = jest.fn();
  ask({ type: 'price', callback: first, data: { prov: 20 } });
  confirm();
  // The answer is confirmed but still waiting for its delay when the dialog is closed. Neither the
  // old callback nor the one of the request that follows may get the 20.
  fireEvent.press(screen.getByTestId('dialog-x-close-btn'));
  ask({ type: 'price', callback: second, data: { prov: 7 } });
  await wait(500);
  expect(first).not.toHaveBeenCalled();
  expect(second).not.toHaveBeenCalled();
  confirm();
  await wait(100);
  expect(second.mock.calls).toEqual([[7]]);
});

test('an answer may open the next dialog, which starts from its own value', async () => {
  // The callback stores a new request while the first dialog is finishing. If closing came after
  // the callback, it would wipe out the new request and no 40 would appear.
  const callback = () => store.dispatch(setOpenModal({ type: 'price', data: { prov: 40 } }));
  ask({ type: 'price', callback, data: { prov: 12 } });
  confirm();
  await wait(100);
  expect(screen.getByText('40')).toBeVisible();
  expect(screen.getByTestId('dialog-action-btn')).toBeVisible();
});

test("the tiers are the strategy's own, and only the first pick counts", async () => {
  // The keys are out of order on purpose. Tier 2 replaces a default name, 6 and 7 extend the list,
  // and the tiers 1, 3, 4 and 5 keep their names. With the row for no tier that makes eight.
  const custom_fasce = { 7: { name: 'Giovani' }, 6: { name: 'Ultimi giri' }, 2: { name: 'Quasi top' } };
  act(() => store.dispatch(setStrategy({ strategy_id: 's1', custom_fasce } as unknown as Strategy)));
  const callback = jest.fn();
  ask({ type: 'fascia', callback });
  expect(screen.getAllByRole('radio')).toHaveLength(8);
  const names = ['Top', 'Quasi top', 'Terza', 'Quarta', 'Scomm.', 'Ultimi giri', 'Giovani', 'NESSUNA FASCIA'];
  screen.getAllByRole('radio').forEach((row, place) => {
    expect(row).toHaveTextContent(names[place] ?? '');
  });
  fireEvent.press(screen.getByText('NESSUNA FASCIA'));
  fireEvent.press(screen.getByText('Giovani'));
  await wait(100);
  // No tier is answered as 0, and the second press within the delay is ignored.
  expect(callback.mock.calls).toEqual([[0]]);
});

test('a role is answered with its entry; an empty list says so', async () => {
  const callback = jest.fn();
  const options = ['Dc', 'Dd'].map((value) => ({ value, label: value }));
  // Skips the first option and takes Dd. The callback gets this whole object, not just its value.
  const [, right] = options;
  ask({ type: 'role', callback, data: { options } });
  fireEvent.press(screen.getByText('Dd'));
  await wait(100);
  expect(callback.mock.calls).toEqual([[right]]);
  ask({ type: 'role', data: { options: [] } });
  expect(screen.getByText(translation.t('no_option_label'))).toBeVisible();
});
