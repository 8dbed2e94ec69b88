import { NavigationContext } from '@react-navigation/native';
import { act as actIn, renderHook } from '@testing-library/react-native';
import { type ComponentProps, createElement, type ReactNode } from 'react';
import { AppState } from 'react-native';
import { serverNow, setClockLead } from './clock';
import { useNow, useTicking } from './useNow';
import { waitUntil } from './waitUntil';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

const wakers = jest.mocked(AppState.addEventListener).mock.calls.map(([, listener]) => listener);

/** Timers stand still meanwhile. */
function sleep(time: number) {
  jest.setSystemTime(Date.now() + time);
  for (const wake of wakers) wake('active');
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  setClockLead(0);
  jest.useRealTimers();
});

test.each([1, 20, 25, 100])('a wait of %i days ends on time, once', (days) => {
  const act = jest.fn();
  waitUntil(Date.now() + days * DAY, act);
  expect(act).not.toHaveBeenCalled();
  jest.advanceTimersByTime(days * DAY - 1);
  expect(act).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(act).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(100 * DAY);
  expect(act).toHaveBeenCalledTimes(1);
});

test('a wait can be called off after any number of its timers', () => {
  const act = jest.fn();
  const callOff = waitUntil(Date.now() + 100 * DAY, act);
  jest.advanceTimersByTime(60 * DAY);
  callOff();
  sleep(60 * DAY);
  expect(jest.getTimerCount()).toBe(0);
});

test('whoever sleeps over the moment wakes up after it', () => {
  const act = jest.fn();
  const deadline = Date.now() + 8 * HOUR;
  waitUntil(deadline, act);
  const { result } = renderHook(() => useNow(deadline) >= deadline);
  actIn(() => sleep(7 * HOUR));
  jest.advanceTimersByTime(0);
  expect([act.mock.calls.length, result.current]).toEqual([0, false]);
  actIn(() => sleep(2 * HOUR));
  jest.advanceTimersByTime(0);
  expect([act.mock.calls.length, result.current]).toEqual([1, true]);
});

test('a clock that runs three hours fast ends nothing too early once it is known to', () => {
  const act = jest.fn();
  const deadline = Date.now() + 2 * HOUR;
  jest.setSystemTime(Date.now() + 3 * HOUR);
  const isOver = () => useNow(deadline) >= deadline;
  const isCounting = (now: number) => now < deadline;
  const { result } = renderHook(() => [isOver(), useTicking(1000, isCounting) < deadline]);
  expect(result.current).toEqual([true, false]);

  actIn(() => setClockLead(3 * HOUR));
  expect(result.current).toEqual([false, true]);
  waitUntil(deadline, act);
  actIn(() => jest.advanceTimersByTime(2 * HOUR - 1000));
  expect([act.mock.calls.length, ...result.current]).toEqual([0, false, true]);
  actIn(() => jest.advanceTimersByTime(1000));
  expect([act.mock.calls.length, ...result.current]).toEqual([1, true, false]);
  expect(serverNow()).toBe(deadline);
});

test('a clock that is drawn rests while its page is covered, and shows the time again after that', () => {
  let isFocused = true;
  const listeners = new Set<() => void>();
  const addListener = (_event: string, listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  };
  const page = { isFocused: () => isFocused, addListener } as unknown as ComponentProps<
    typeof NavigationContext.Provider
  >['value'];
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(NavigationContext.Provider, { value: page }, children);
  const cover = (isCovered: boolean) =>
    actIn(() => {
      isFocused = !isCovered;
      for (const listener of listeners) listener();
    });

  const { result } = renderHook(() => useTicking(1000), { wrapper });
  const start = result.current;
  actIn(() => jest.advanceTimersByTime(1000));
  expect(result.current).toBe(start + 1000);
  cover(true);
  expect(jest.getTimerCount()).toBe(0);
  actIn(() => jest.advanceTimersByTime(HOUR));
  cover(false);
  expect(result.current).toBe(start + 1000 + HOUR);
});
