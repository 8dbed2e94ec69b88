/*
 * Tests the dialog alone, with a mock in place of the work and fake timers for the delay before
 * it. Most checks press the confirm button, move the clock and look at what the mock was given and
 * whether the dialog asked to close. The others cover refused credits, closing during the delay
 * and a second try after a failure.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { translation } from '@/i18n';
import type { Strategy } from '@/store/records/strategies';
import { store } from '@/store/store';
import { ActionBarModal } from './ActionBarModal';
import type { ElementAction } from './elementAction';

const strategy: Strategy = {
  strategy_id: 'mine',
  strategy_name: 'Amici',
  season: 's_25_26',
  strategy_type: 'classic',
  credits: 1000,
};

/**
 * The default handler succeeds at once, so any waiting seen in a test is the dialog's own delay.
 */
function open(type: ElementAction, handleActionClick = jest.fn(async () => {})) {
  const onClose = jest.fn();
  const props = { type, handleActionClick, onClose, elementType: 'strategy', element: strategy } as const;
  const dialog = render(
    <Provider store={store}>
      <ActionBarModal {...props} />
    </Provider>,
  );
  // Closing means unmounting here, as a parent would do on onClose.
  return { handleActionClick, onClose, close: () => dialog.unmount() };
}
const type = (field: 'name' | 'credits', text: string) =>
  fireEvent.changeText(screen.getByTestId(`action-bar-${field}`), text);
const confirm = () => fireEvent.press(screen.getByTestId('action-bar-action-btn'));
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * The id for a copy goes along with every action but a deletion; its value is random, so only its
 * type is checked.
 */
const entered = { credits: 1000, oldCredits: 1000, copyId: expect.any(String) };
const common = { elementId: 'mine', elementType: 'strategy' };

test.each<[ElementAction, object]>([
  ['copy', { name: 'Amici copia', ...entered }],
  ['update', { name: 'Amici', ...entered }],
  ['delete', {}],
])('"%s" hands over what it proposes, once', async (action, values) => {
  const { handleActionClick, onClose } = open(action);
  confirm();
  // A deletion leaves its button within reach while it runs. The second press must be ignored, or
  // the handler would get two calls.
  if (action === 'delete') confirm();
  // 499 ms is the last moment before the action, and the one more below completes the 500.
  await wait(499);
  expect(handleActionClick).not.toHaveBeenCalled();
  await wait(1);
  expect(handleActionClick.mock.calls).toEqual([[{ type: action, ...common, ...values }]]);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('credits are a whole number above zero', async () => {
  const { handleActionClick } = open('update_credits');
  // Empty, zero, negative, fractional and not a number: each is refused on the press itself, with
  // no time to wait for.
  for (const wrong of ['', '0', '-5', '1.5', 'mille']) {
    type('credits', wrong);
    confirm();
    expect(screen.getByText(translation.t('whole_number_needed_text'))).toBeVisible();
  }
  type('credits', '800');
  expect(screen.queryByText(translation.t('whole_number_needed_text'))).toBeNull();
  confirm();
  await wait(500);
  expect(handleActionClick).toHaveBeenCalledWith(expect.objectContaining({ credits: 800, oldCredits: 1000 }));
});

test('closing takes a confirmed action back', async () => {
  const { handleActionClick, close } = open('delete');
  confirm();
  await wait(400);
  // Unmounting at 400 ms clears the timer, so even a second later nothing has been handed over.
  close();
  await wait(1000);
  expect(handleActionClick).not.toHaveBeenCalled();
});

test('a failure keeps the dialog with what was typed, ready for another try', async () => {
  // Only the first call fails; the second falls back to the handler that succeeds.
  const handler = jest.fn(async () => {}).mockRejectedValueOnce(new Error('offline'));
  const { onClose } = open('copy', handler);
  type('name', 'Seconda');
  confirm();
  await wait(500);
  expect(onClose).not.toHaveBeenCalled();
  expect(screen.getByRole('alert')).toHaveTextContent(translation.t('action_failed_text'));
  expect(screen.getByTestId('action-bar-name').props.value).toBe('Seconda');
  confirm();
  await wait(500);
  expect(onClose).toHaveBeenCalled();
});
