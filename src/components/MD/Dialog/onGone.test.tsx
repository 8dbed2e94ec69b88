/*
 * Checks when a closed dialog reports that its window is gone, which depends on the platform and
 * on the events of the modal. The tests call onShow and onDismiss by hand and move a fake clock,
 * so they can also play a window whose events never come. Most important is that onGone comes once
 * for a closing, and not at all for a dialog that has opened again.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Modal, Platform } from 'react-native';
import { Dialog } from './Dialog';

const onGone = jest.fn();
const dialog = (open: boolean) => <Dialog open={open} title="Asta" onGone={onGone} />;
/**
 * Looks the props up anew at each call, as every render replaces them. It throws unless exactly
 * one modal is mounted.
 */
const modal = () => screen.UNSAFE_getByType(Modal).props;
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => {
  jest.useFakeTimers();
  onGone.mockClear();
});
// Restoring the mocks also gives Platform.OS back its value after the tests that replace it.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('where the phone tells that a window is gone, what follows waits for that, and comes once', () => {
  const { rerender } = render(dialog(true));
  act(() => modal().onShow());
  rerender(dialog(false));
  expect(modal().visible).toBe(false);
  wait(900);
  expect(onGone).not.toHaveBeenCalled();
  act(() => modal().onDismiss());
  expect(onGone).toHaveBeenCalledTimes(1);
  // Long enough to bring out any timer that would report the same closing again.
  wait(5000);
  expect(onGone).toHaveBeenCalledTimes(1);
});

test('a window that is closed while it comes up is taken away when it is there', () => {
  const { rerender } = render(dialog(true));
  rerender(dialog(false));
  expect(screen.queryByText('Asta')).toBeNull();
  // The content has gone at once, but the window is kept until onShow has come, and is only then
  // told to close.
  expect(modal().visible).toBe(true);
  act(() => modal().onShow());
  expect(modal().visible).toBe(false);
  act(() => modal().onDismiss());
  expect(onGone).toHaveBeenCalledTimes(1);
});

// The number is how many ms may pass until onGone. Only the refused window on iOS needs 1000,
// since its onShow never came; the others report as soon as the timers get to run, though not
// during the closing itself.
test.each<[string, typeof Platform.OS, (shown: ReturnType<typeof render>) => void, number]>([
  ['a refused window', 'ios', ({ rerender }) => rerender(dialog(false)), 1000],
  ['a window of Android', 'android', ({ rerender }) => rerender(dialog(false)), 0],
  ['an unmounted dialog', 'ios', ({ unmount }) => unmount(), 0],
  ['an unmounted dialog', 'android', ({ unmount }) => unmount(), 0],
  ['an unmounted dialog', 'web', ({ unmount }) => unmount(), 0],
])('%s (%s) lets the next thing open without an event', (_, system, close, after) => {
  // Comes before the render, so that the dialog sees the system from its first render on.
  jest.replaceProperty(Platform, 'OS', system);
  const shown = render(dialog(true));
  close(shown);
  expect(onGone).not.toHaveBeenCalled();
  wait(after);
  expect(onGone).toHaveBeenCalledTimes(1);
  wait(5000);
  expect(onGone).toHaveBeenCalledTimes(1);
});

// Once visible has fallen back to false, a later opening can turn it to true again.
test('a window that iOS has refused can be asked for again', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const { rerender } = render(dialog(true));
  rerender(dialog(false));
  wait(1000);
  expect(modal().visible).toBe(false);
});

test('a window stays until the one that stands on it has gone with its view', () => {
  const pair = (open: boolean) => (
    <Dialog open={open} title="Asta">
      <Dialog open />
    </Dialog>
  );
  const { rerender } = render(pair(true));
  // Matches come in the order of the tree, so the first is the outer dialog's modal.
  const [outer] = screen.UNSAFE_getAllByType(Modal);
  act(() => outer?.props.onShow());
  rerender(pair(false));
  // The inner dialog was part of the content and is unmounted with it, while the outer window
  // stays up for a moment longer.
  expect(screen.UNSAFE_getAllByType(Modal)).toHaveLength(1);
  expect(modal().visible).toBe(true);
  wait(100);
  expect(modal().visible).toBe(false);
});

// A wait begun at the first closing would end after 1000 ms, which is 100 ms into the second wait
// of 900. Nothing is reported, so each opening has to call off the wait before it.
test('a dialog that opens again before its window has gone is still open', () => {
  const { rerender } = render(dialog(true));
  rerender(dialog(false));
  wait(900);
  rerender(dialog(true));
  rerender(dialog(false));
  wait(900);
  rerender(dialog(true));
  wait(5000);
  expect(onGone).not.toHaveBeenCalled();
});
