/*
 * Checks the order of the ranking, the lists drawn from it and the reckoning of stages. One small
 * ranking, sorted once, serves the first two tests.
 */
import type { RankingRow } from '@/api/game/rankings';
import type { Friendship } from '@/store/records/game';
import { creatorsOf, friendsOf, sortRanking } from './rankingRules';
import { currentStage, hasBegun, stages } from './stageRules';

/**
 * The rules read the id at 0, the points at 1 and the creator at 6; the other places are filler.
 */
const row = (id: string, points: number, creator_id: string | null = null): RankingRow => [
  id,
  points,
  0,
  id,
  null,
  null,
  creator_id,
];
/**
 * Three rows tie at 5 points and the user is received last of them, so only the rule for equals
 * can lift him to second.
 */
const ranking = sortRanking(
  [row('a', 5), row('b', 9, 'c1'), row('c', 5), row('me', 5), row('d', 1, 'c2')],
  'me',
);
const places = (rows: typeof ranking) =>
  rows.map(({ position, row: [id] }) => `${position} ${id}`).join(', ');

test('among equals the user comes first, and the others as received', () => {
  expect(places(ranking)).toBe('1 b, 2 me, 3 a, 4 c, 5 d');
});

test('creators and friends keep their places among all', () => {
  const friendships = [
    { user_one: 'me', user_two: 'c', status: 'accepted' },
    { user_one: 'd', user_two: 'me', status: 'accepted' },
    { user_one: 'me', user_two: 'a', status: 'pending' },
  ] as Friendship[];
  expect(places(creatorsOf(ranking))).toBe('1 b, 5 d');
  expect(places(friendsOf(ranking, friendships, 'me'))).toBe('2 me, 4 c, 5 d');
  expect(places(friendsOf(ranking, [], 'me'))).toBe('2 me');
});

// Day 20 rounds down to 18, which is no stage, so nothing is open.
test.each([
  [{ day: 20, end_day: 20 }, 18, []],
  [{ day: 24, end_day: 26 }, 24, [21, 24]],
  [{ day: 35, end_day: 35 }, 33, [21, 24, 27, 30, 33]],
  [{ day: 39, end_day: 38 }, 36, [...stages]],
])('stages: %j', (today, current, open) => {
  expect(currentStage(today)).toBe(current);
  expect(stages.filter((stage) => hasBegun(stage, today.day))).toEqual(open);
});
