/*
 * Fixes the thresholds of the scoring rules: points to goals, the mean vote of a defence to its
 * bonus, and a badge's level to the away bonus. The values sit on both sides of each limit, so a
 * changed comparison shows at once.
 */
import type { BRVMatch } from '@/store/records/game';
import { getAwayBonus, getRarity } from './awayBonus';
import { calcolaBonus, getDefenseBonus, getScore } from './scoring';

test('a total is worth a goal at 66 and one more for every six points', () => {
  const cases = { 0: 0, 65.5: 0, 66: 1, 71.5: 1, 72: 2, 78: 3, 84: 4 };
  // Object keys come back as strings, hence `Number`. The points stand in both arrays so that a
  // failure names the case.
  for (const [points, goals] of Object.entries(cases))
    expect([points, getScore(Number(points))]).toEqual([points, goals]);
  expect(getScore(Number.NaN)).toBe(0);
});

test('a defence is worth more from a mean of 6, 6.5 and 7', () => {
  expect([5.99, 6, 6.49, 6.5, 6.99, 7, 10, Number.NaN].map(calcolaBonus)).toEqual([0, 1, 1, 3, 3, 6, 6, 0]);
});

describe('the defence modifier', () => {
  // The role is the first letter of the id. "riserva" is left out on purpose of the cases below:
  // it has no record here, so it counts neither as goalkeeper nor as defender.
  const players = Object.fromEntries(
    ['P1', 'D1', 'D2', 'D3', 'D4', 'C1'].map((id) => [id, { role: id[0] as 'P' | 'D' | 'C' }]),
  );
  const votes = { P1: { vote: 6 }, D1: { vote: 6 }, D2: { vote: 6.5 }, D3: { vote: 7 }, D4: { vote: null } };
  const four = ['P1', 'D1', 'D2', 'D3', 'D4', 'C1'];

  // The goalkeeper is part of the mean. In the first row 6, 7, 6.5 and 6 make 25.5, a mean of
  // 6.375 and so 1 point; without him 6.5 would give 3. With D3 unrated the mean is 24.5 / 4 =
  // 6.125, still 1.
  test.each([
    ['takes the three best of four', four, votes, 1, 0.5],
    ['counts a defender without a rating as 6', four, { ...votes, D3: { vote: 'SV' as const } }, 1, 0.5],
    ['needs four defenders', ['P1', 'D1', 'D2', 'D3', 'riserva'], votes, 0, 0.5],
    ['needs a goalkeeper', ['riserva', 'D1', 'D2', 'D3', 'D4'], votes, 0, 0],
    ['adds nothing for an unrated goalkeeper', four, { ...votes, P1: { vote: 'SV' as const } }, 0, 0.5],
    [
      'loses the clean sheet with a goal',
      four,
      { ...votes, P1: { vote: 6, bonusList: ['gol_subito'] } },
      1,
      0,
    ],
    ['gives no clean sheet for a postponed match', four, { ...votes, P1: { vote: 6, politico: true } }, 1, 0],
    ['is nothing without a lineup', [], votes, 0, 0],
  ])('%s', (_, eleven, infos, defenseBonus, goalkeeperBonus) => {
    expect(getDefenseBonus(eleven, infos, players)).toEqual({ defenseBonus, goalkeeperBonus });
  });
});

test('a badge counts against a creator, by its level', () => {
  const match = (type: BRVMatch['type'], level: number, away_bonus?: number) =>
    ({
      type,
      away_bonus,
      team_away_info: {
        user_id: 'u',
        userItems: [{ item_id: 'b', level, item: { item_id: 'b', item_type: 'badge' } }],
      },
    }) as BRVMatch;
  // Level 5 lies beyond the table and '3' is not a number, so both give 0.
  expect([1, 2, 3, 4, 5, '3', undefined].map(getRarity)).toEqual([0.5, 1, 1.5, 2, 0, 0, 0]);
  expect(getAwayBonus(match('creator', 3))).toBe('+1.5');
  expect(getAwayBonus(match('friendly', 3))).toBe('0');
  expect(getAwayBonus(match('creator', 0))).toBe('0');
  // A day that is over shows the stored bonus of 1 as a number, and not the "+1.5" that the badge
  // would give now.
  expect(getAwayBonus(match('creator', 3, 1), 'prev')).toBe(1);
});
