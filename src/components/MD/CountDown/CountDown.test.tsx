/*
 * Checks the boxed and the one-line countdown against a faked clock. Each test renders at a fixed
 * moment, moves time on where needed, and compares the digits on screen.
 */
import { act, render, screen } from '@testing-library/react-native';
import { MatchCountDown } from '../MatchCountDown/MatchCountDown';
import { theme } from '../theme/theme';
import { CountDown } from './CountDown';

/**
 * Noon on 1 August in local time, as months count from 0. The text deadline below names no zone
 * and is read as local too, so the results hold in any zone.
 */
const now = new Date(2026, 7, 1, 12).getTime();
const SECOND = 1000;
const HOUR = 3600 * SECOND;

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

/**
 * Matches texts made of digits alone, which skips the labels. The optional minus lets a negative
 * figure show up and fail the comparison.
 */
const figures = () => screen.getAllByText(/^-?\d+$/).map((text) => String(text.props.children));
/**
 * `act` applies the state updates that the timers cause before the next check.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

test('counts down to zero, stops there, and starts again for a later deadline', () => {
  const { rerender } = render(<CountDown deadline={now + 53 * HOUR + 189 * SECOND} />);
  expect(figures()).toEqual(['2', '5', '3', '9']);

  rerender(<CountDown deadline={now + 2 * SECOND} />);
  pass(SECOND);
  expect(figures()).toEqual(['0', '0', '0', '1']);
  pass(SECOND);
  expect(figures()).toEqual(['0', '0', '0', '0']);
  expect(jest.getTimerCount()).toBe(0);

  // The clock now stands at 13:00:02, which leaves 59 minutes and 58 seconds until 14:00.
  pass(HOUR);
  rerender(<CountDown deadline="2026-08-01 14:00" />);
  expect(figures()).toEqual(['0', '0', '59', '58']);
});

// Days appear for 53 hours but not for 20, and `toShow` picks parts without adding the days to the
// hours: 53 hours read 05, not 53.
test.each([
  [{ date: now + 53 * HOUR }, ['2', '05', '00', '00']],
  [{ date: now + 20 * HOUR }, ['20', '00', '00']],
  [{ date: now + 53 * HOUR, toShow: ['h', 'm'] as const }, ['05', '00']],
  [{ date: now - HOUR }, ['00', '00', '00']],
  [{}, ['00', '00', '00']],
  [{ date: now + 53 * HOUR, empty: true }, ['00', '00', '00', '00']],
])('in one line %j reads %j', (props, expected) => {
  render(<MatchCountDown {...props} />);
  expect(figures()).toEqual(expected);
  if ('empty' in props) expect(jest.getTimerCount()).toBe(0);
});

test.each([
  [2, 'light', theme.palette.error.main],
  [4, 'light', 'blue'],
  [2, 'primary', 'blue'],
])('%i hours before the end on %s the figures are %s', (hours, bgColor, color) => {
  render(<MatchCountDown date={now + hours * HOUR} bgColor={bgColor} textColor="blue" />);
  expect(screen.getByText(`0${hours}`)).toHaveStyle({ color });
});
