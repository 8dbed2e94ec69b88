import type { PrizeRoom } from '@/api/game/challenges';
import type { CalendarMatch } from '@/store/records/matches';
import { hasBegun, isFree, positionsOf, prizeAt, startOf } from './roomRules';

const prize = (position_min: number, position_max?: number) => ({
  position_min,
  position_max,
  name: '',
  image_url: '',
});
const room = (type: PrizeRoom['type'], is_joined = false): PrizeRoom => ({
  id: type,
  type,
  is_joined,
  name: '',
  image_url: '',
  image_prize_url: '',
  start_day: 30,
  end_day: 38,
  prizes: [prize(1), prize(4, 10)],
});

test('a prize goes to all its positions and to no other', () => {
  const won = [1, 2, 3, 4, 10, 11].map((position) => prizeAt(room('general'), position)?.position_min);
  expect(won).toEqual([1, undefined, undefined, 4, 4, undefined]);
  expect(room('general').prizes.map(positionsOf)).toEqual(['1°', '4°-10°']);
});

test('whoever is in a special room can still join a standard one, and another special one after its end', () => {
  const rooms = [room('creator', true), room('creator'), room('general')];
  const free = (day?: number) => rooms.map((one) => isFree(rooms, one, day ? { day } : undefined));
  expect([free(), free(38)]).toEqual(Array(2).fill([false, false, true]));
  expect(free(39)).toEqual([true, true, true]);
});

test('a room starts with the first match of its first day, or as soon as the game closes that day', () => {
  const match = (day: number, match_date: string) => ({ day, match_date }) as CalendarMatch;
  const calendar = [
    match(29, '2025-03-20T18:00:00Z'),
    match(30, '2025-03-29T18:00:00Z'),
    match(30, '2025-03-28T19:45:00Z'),
  ];
  expect(startOf(room('general'), { day: 28 }, calendar)).toBe(Date.parse('2025-03-28T19:45:00Z'));
  const today = { day: 30, end_current_transfer_market: '2025-03-28T19:30:00' };
  expect(startOf(room('general'), today, calendar)).toBe('2025-03-28T19:30:00');
  expect(startOf(room('general'), { day: 28 })).toBeUndefined();
});

test('a room begins with its first day’s deadline', () => {
  const end_current_transfer_market = '2025-03-28T19:30:00';
  const deadline = Date.parse(end_current_transfer_market);
  const begun = (day: number, now: number) =>
    hasBegun(room('general'), { day, end_current_transfer_market }, now);
  expect([begun(29, deadline + 1), begun(30, deadline - 1)]).toEqual([false, false]);
  expect([begun(30, deadline), begun(31, deadline - 1)]).toEqual([true, true]);
  expect(hasBegun(room('general'), undefined, deadline)).toBe(false);
});
