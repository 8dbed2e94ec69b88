/*
 * Checks the order and timing of clearing and choosing, with fake timers in place of real waits.
 */
import { chooseInTwoSteps } from './chooseInTwoSteps';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the last of several quick taps ends up chosen, and nothing is chosen before it was cleared', () => {
  const steps: string[] = [];
  const tap = (name: string, row: 'strategy' | 'league' = 'strategy') =>
    chooseInTwoSteps(row, {
      clear: () => steps.push(`no ${row}`),
      choose: () => steps.push(name),
    });

  tap('first');
  jest.advanceTimersByTime(150);
  tap('second');
  tap('Amici', 'league');
  jest.advanceTimersByTime(99);
  // The first tap cleared at 100 ms and would have chosen at 200, but the second at 150 replaced
  // it. Now, at 249, the new clears are 1 ms away.
  expect(steps).toEqual(['no strategy']);
  jest.runAllTimers();
  expect(steps).toEqual(['no strategy', 'no strategy', 'no league', 'second', 'Amici']);
});

test('a page that fails when it is cleared still gets its choice', () => {
  const choose = jest.fn();
  const clear = () => {
    throw new Error('broken');
  };
  chooseInTwoSteps('index', { clear, choose });
  // The choice is already scheduled when clear throws, so it still runs.
  expect(() => jest.advanceTimersByTime(100)).toThrow('broken');
  jest.runAllTimers();
  expect(choose).toHaveBeenCalledTimes(1);
});
