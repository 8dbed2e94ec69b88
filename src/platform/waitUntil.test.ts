import { waitUntil } from './waitUntil';

const DAY = 86_400_000;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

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
  expect(jest.getTimerCount()).toBe(0);
});
