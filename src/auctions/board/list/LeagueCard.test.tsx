/*
 * Checks that a member's card drops the countdown by itself when the start passes, without new
 * props.
 */
import { act, render, screen } from '@testing-library/react-native';
import { translation } from '@/i18n';
import type { BoardLeague } from './boardLeague';
import { LeagueCard } from './LeagueCard';

beforeAll(() => translation.changeLanguage('it'));
// Months count from zero, so this is 1 September at 21:00, one minute before the auction.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 8, 1, 21) }));
afterEach(() => jest.useRealTimers());

test('the time to the auction is gone as soon as it has begun', async () => {
  const start_date = new Date(2026, 8, 1, 21, 1).toISOString();
  const league = { find_fanta_league_id: 'a', start_date, isIscritto: true } as unknown as BoardLeague;
  render(<LeagueCard league={league} isSelected={false} onPress={() => {}} />);
  // At 21:00:59 the countdown still stands; two seconds later, at 21:01:01, it must be gone.
  await act(() => jest.advanceTimersByTimeAsync(59_000));
  expect(screen.getByText(/Inizia in/)).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(screen.queryByText(/Inizia in/)).toBeNull();
});
