/*
 * Checks the five chart series made from a player's match days: ratings, fantasy scores, bonuses,
 * cards and prices. The rows and matches below are shared, and the series helper builds from them
 * for the club PIS with mantra prices.
 */
import appConfig from '@/config';
import type { GamestatsRow } from '@/store/records/playerFile';
import { createPlayerSeries } from './createPlayerSeries';

const season = appConfig.currentSeason;
const row = (day: number, figures: Partial<GamestatsRow>): GamestatsRow => ({
  player_id: 'a',
  season,
  day,
  ...figures,
});

/**
 * Day 2 has a vote but is marked no_vote, so it counts as unrated while its price stays. Day 3 has
 * both cards and a quotazione of 0, which hides its mantra price of 14.
 */
const rows = [
  row(1, { vote: 6, gol_fatti: 1, esp: 1, quotazione: 10, quotazione_mantra: 11 }),
  row(2, { vote: 6, no_vote: 1, amm: 1, quotazione: 12, quotazione_mantra: 13 }),
  row(3, { vote: 5, amm: 1, esp: 1, quotazione: 0, quotazione_mantra: 14 }),
];
/**
 * Out of order on purpose of matching by day, and the match of day 2 is between other clubs, so
 * its title is empty.
 */
const matches = [
  { day: 3, home_team: 'Pisa', away_team: 'Como', home_result: 0, away_result: 0 },
  { day: 1, home_team: 'Lecce', away_team: 'Pisa', home_result: 2, away_result: 1 },
  { day: 2, home_team: 'Lecce', away_team: 'Como', home_result: 3, away_result: 1 },
];

function series(code = season) {
  const built = createPlayerSeries(rows, matches, code, 'PIS', true);
  if (!built) throw new Error('No series.');
  return built;
}

const firstDays = (index: number) => series()[index]?.data[0].slice(0, 4);

test('each series has its value of every match day', () => {
  expect(series().map(({ data }) => data[0].length)).toEqual([38, 38, 38, 38, 38]);
  // Day 1 scores 8, the vote of 6 plus a bonus of 2. On day 3 both cards cost 1.5 in the score,
  // yet the card series shows only the yellow one's -0.5.
  expect([0, 1, 2, 3, 4].map(firstDays)).toEqual([
    [6, null, 5, null],
    [8, null, 3.5, null],
    [2, null, -1.5, null],
    [-1, null, -0.5, null],
    [11, 13, null, null],
  ]);
});

test('values are labelled with the match of their day, prices with the one that led to them', () => {
  const [votes, , , , prices] = series();
  expect(votes?.matches?.slice(0, 4)).toEqual(['LEC 2 - 1 PIS', '', 'PIS 0 - 0 COM', '']);
  // Shifted by one against the votes: the second price carries the title of day 1.
  expect(prices?.matches_quotazione?.slice(0, 4)).toEqual([
    'quotazione iniziale',
    'LEC 2 - 1 PIS',
    '',
    'PIS 0 - 0 COM',
  ]);
});

test('an earlier season has neither matches nor prices', () => {
  const [votes, , , , prices] = series('s_20_21');
  // Not empty, because rows are found by day alone and still hold ratings.
  expect(votes).toMatchObject({ matches: [], empty: false });
  expect(prices?.data[0].every((price) => price === null)).toBe(true);
});

test('a player without a rating is told from one whose matches are still unknown', () => {
  expect(createPlayerSeries([], [], season, 'PIS', false)?.[0]?.empty).toBe(true);
  expect(createPlayerSeries(rows, undefined, season, 'PIS', false)).toBeUndefined();
});
