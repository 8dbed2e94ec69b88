/*
 * Checks `finalStanding` by the name it returns, on both sides of the places where the outcome
 * changes.
 */
import type { BRVLeaderboard } from '@/api/game/rankings';
import { finalStanding } from './finalStanding';

// Without `regation` place 8, past the limit of 7, gets the leaderboard itself back.
test('nobody goes down from the last division', () => {
  const leaderboard = { brv_league_id: 9, position: 8, name: 'own', promotion: 'above' };
  expect(finalStanding(leaderboard as BRVLeaderboard).name).toBe('own');
});

test.each([
  [1, 1, 'own'],
  [1, 7, 'own'],
  [1, 8, 'below'],
  [4, 3, 'above'],
  [4, 4, 'own'],
  [4, 8, 'below'],
])('division %i, place %i: %s', (brv_league_id, position, name) => {
  const leaderboard = { brv_league_id, position, name: 'own', promotion: 'above', regation: 'below' };
  expect(finalStanding(leaderboard as BRVLeaderboard).name).toBe(name);
});
