import type { BRVLeaderboard, DivisionRankingRow } from '@/api/game/rankings';
import type { BRVMatch } from '@/store/records/game';
import { gainsOn, nearestRows, outcomeOf, zoneOf } from './divisionRules';

const rows = Array.from(
  { length: 10 },
  (_, place) => ({ team_id: `t${place + 1}`, position: String(place + 1) }) as DivisionRankingRow,
);

test.each([
  [1, '1 2 3 4 5'],
  [2, '1 2 3 4 5'],
  [5, '3 4 5 6 7'],
  [9, '6 7 8 9 10'],
  [10, '6 7 8 9 10'],
])('around place %i', (place, expected) => {
  const shown = nearestRows(rows, `t${place}`).map(({ position }) => position);
  expect(shown.join(' ')).toBe(expected);
});

test('a small group, and one without the user, are shown whole', () => {
  expect(nearestRows(rows.slice(0, 3), 't3')).toHaveLength(3);
  expect(nearestRows(rows, 'somebody')).toHaveLength(10);
});

test('what the first and the last places lead to', () => {
  const zones = (leaderboard: Partial<BRVLeaderboard>) =>
    rows.map((_, place) => zoneOf(place + 1, leaderboard)?.charAt(0) ?? '-').join('');
  const between = { promotion: 'su', relegation: 'giù', participants: '10' };
  expect(zones(between)).toBe('ppp----rrr');
  expect(zones({ ...between, relegation: undefined })).toBe('ppp----lll');
  expect(zones({ ...between, participants: undefined })).toBe('ppp-------');
  expect([2, 3].map((place) => zoneOf(place, { relegation: 'giù' }))).toEqual(['prize', undefined]);
});

test('a day’s points count for both sides, and unscored matches for nobody', () => {
  const match = (day: number, team_home: string, team_away: string, home?: number, away?: number) =>
    ({ day, team_home, team_away, ranking_points_home: home, ranking_points_away: away }) as BRVMatch;
  const matches = [match(21, 'a', 'b', 12, -5), match(21, 'b', 'a', 4, 4), match(22, 'a', 'b', 20, -5)];
  expect(gainsOn(21, matches)).toEqual({ a: 16, b: -1 });
  expect(gainsOn(22, [match(22, 'a', 'b')])).toEqual({ a: 0, b: 0 });
});

const leaderboard = {
  brv_league_id: 5,
  name: 'propria',
  promotion: 'sopra',
  regation: 'sotto',
  start_day: 24,
} as BRVLeaderboard;

test.each<[string, Partial<BRVLeaderboard>, string | undefined]>([
  ['a first stage', {}, undefined],
  ['up', { prev_leaderboard: 6 }, 'promoted_in_label propria'],
  ['up as a fourth', { prev_leaderboard: 6, lucky_loser: true }, 'reinstated_in_label propria'],
  ['down', { prev_leaderboard: 4 }, 'relegated_in_label propria'],
  ['stayed', { prev_leaderboard: 5, prev_position: 1 }, 'confirmed_text propria'],
  ['won', { brv_league_id: 1, prev_leaderboard: 1, prev_position: 1 }, 'you_won_text propria'],
  ['the season, 3rd', { end_season: true, position: 3 }, 'promoted_in_label sopra'],
  ['the season, 7th', { end_season: true, position: 7 }, 'confirmed_text propria'],
  ['the season, 8th', { end_season: true, position: 8 }, 'relegated_in_label sotto'],
  ['the lowest, 9th', { end_season: true, position: 9, regation: undefined }, 'confirmed_text propria'],
  ['the top, 1st', { end_season: true, position: 1, brv_league_id: 1 }, 'you_won_text propria'],
  ['the top, 2nd', { end_season: true, position: 2, brv_league_id: 1 }, 'confirmed_text propria'],
])('news: %s', (_, known, expected) => {
  const outcome = outcomeOf({ ...leaderboard, ...known }, 24);
  expect(outcome && `${outcome.label} ${outcome.name}`).toBe(expected);
});

test('a stage’s outcome is news on its first day alone', () => {
  expect(outcomeOf({ ...leaderboard, prev_leaderboard: 6 }, 25)).toBeUndefined();
});
