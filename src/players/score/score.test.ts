/*
 * Checks the score functions with small hand-made match days whose results can be worked out on
 * paper. One shared run of seven match days feeds most of the window and counting tests, so a
 * change to any of its rows shifts several expected numbers at once. The remaining tests bring
 * their own rows, calendars, dates or names. The tests on match-day counts also depend on the
 * current season in the settings, which one of them replaces for its duration.
 */
import appConfig from '@/config';
import type { GamestatsRow, MatchDayFigures, PlayerSeasonStats } from '@/store/records/playerFile';
import { calculateAge } from './calculateAge';
import { calculateFantaMedia, getBonusMalusTotal } from './fantasyScore';
import { getAvgGamePerProp } from './getAvgGamePerProp';
import { getLegaSlug } from './getLegaSlug';
import {
  checkIfWasInjured,
  getCleanSheets,
  getMatchOverVote,
  getMatchWithBonus,
  getMatchWithoutCartellini,
  getMinPlayed,
  getNumberOfVoteInLastN,
  getTotGamePerProp,
} from './matchDayCounts';
import { getNumGiornate } from './seasons';
import { calculateAdvancedMv, createMatchLocationMap } from './venueAverages';

/**
 * The figures are spread last, so a test may override any field, while the season has its own
 * parameter.
 */
const day = (number: number, figures: MatchDayFigures = {}, season = 's_24_25'): GamestatsRow => ({
  player_id: 'a',
  season,
  day: number,
  ...figures,
});

// The first case is 6 + 2 × 3 − 0.5 = 11.5. In the third, the goals that win or draw a match add
// nothing, because their default bonus is 0: 7 + 3 + 3 + 1 = 14.
test.each<[MatchDayFigures, number]>([
  [{ vote: 6, gol_fatti: 2, amm: 1 }, 11.5],
  [{ vote: 6, gol_subiti: 2, rigori_parati: 1 }, 7],
  [{ vote: 7, gol_fatti: 1, rigori_fatti: 1, ass: 1, gol_vittoria: 1, gol_pareggio: 1 }, 14],
  [{ vote: 5, rigori_sbagliati: 1, autogol: 1, esp: 1 }, -1],
  [{ vote: null, ass: 1, gol_fatti: null }, 1],
])('the match day %j scores %d', (figures, score) => {
  expect(calculateFantaMedia(figures)).toBe(score);
});

test('a season takes assists and cards from its match days and the rest from its totals', () => {
  // The nines must not reach the result; they would show if assists or cards were read from the
  // totals.
  const totals: PlayerSeasonStats = { gf: 10, r_plus: 2, r_minus: 1, gs: 0, assist: 9, amm: 9, esp: 9 };
  const rows = [day(1, { ass: 3, amm: 1 }), day(2, { ass: 1, amm: 2 }), day(3, { esp: 1, gol_vittoria: 1 })];
  // 30 for goals, 6 for penalties, −3 for the missed one, 4 for assists, −1.5 and −1 for cards
  // make 34.5.
  expect(getBonusMalusTotal(totals, undefined, rows)).toBe(34.5);
  expect(getBonusMalusTotal({ rp: 2, gs: 20, au: 1 }, undefined, [])).toBe(-16);
});

/**
 * Day 17 has a vote and a goal but also the `no_vote` mark, so sums of goals include it while
 * averages do not.
 */
const season = [
  day(14, { state: 'titolare', vote: 10, gol_fatti: 1, amm: 0, esp: 0 }),
  day(15, { state: 'titolare', vote: 6, sub_out: 70, amm: 0, esp: 0 }),
  day(16, { state: 'entrato', vote: 6.5, sub_in: 60, ass: 1, amm: 0, esp: 0 }),
  day(17, { state: 'entrato', no_vote: 1, vote: 6, sub_in: 85, gol_fatti: 1, amm: 0, esp: 0 }),
  day(18, { state: 'squalificato' }),
  day(19, { state: 'infortunato', amm: null }),
  day(20, { state: 'titolare', vote: 5.5, gol_subiti: 1, amm: 1, esp: 0 }),
];

test('figures of the last match days leave out what happened before and after them', () => {
  // Five days back from 19 are days 15 to 19, of which only 15 and 16 are rated: (6 + 6.5) / 2 =
  // 6.25. With the assist of day 16 the fantasy average is (6 + 7.5) / 2 = 6.75.
  expect(getAvgGamePerProp(season, 'vote', 19, 5)).toBe(6.25);
  expect(getAvgGamePerProp(season, 'fmv', 19, 5)).toBe(6.75);
  // Two rated matches are fewer than the minimum of three.
  expect(getAvgGamePerProp(season, 'vote', 19, 5, 3)).toBeUndefined();
  expect(getAvgGamePerProp(season, 'vote')).toBe(7);
  // Day 17 was playable though unrated, so it is available; days 18 and 19 are not.
  expect(getNumberOfVoteInLastN(season, 19, 5)).toEqual({ numberOfVotes: 2, available: 3 });
  expect(getTotGamePerProp(season, 'gol_fatti', null, 19, 5)).toBe(1);
  expect(getTotGamePerProp(season, 'gol_fatti')).toBe(2);
  expect(getTotGamePerProp(season, 'state', 'titolare', 19, 5)).toBe(1);
  // Off at 70, on at 60 and on at 85, against a full time of 90.
  expect(getMinPlayed(season, 19, 5)).toBe(70 + 30 + 5);
  expect(getMinPlayed(season, 20, 1)).toBe(90);
});

test('nothing known differs from nothing done', () => {
  // Day 19 has a row with a state, which gives 0 minutes; days 26 to 30 have no row, which gives
  // undefined.
  expect(getMinPlayed(season, 19, 1)).toBe(0);
  expect(getMinPlayed(season, 30, 5)).toBeUndefined();
  expect(getNumberOfVoteInLastN([], 20, 5)).toBeUndefined();
  expect(getTotGamePerProp([], 'ass', null, 20, 5)).toBeUndefined();
  expect(getTotGamePerProp([], 'ass')).toBe(0);
  // A vote of 1 less one goal conceded sums to 0, which is treated as no average.
  expect(getAvgGamePerProp([day(1, { vote: 1, gol_subiti: 1 })], 'fmv')).toBeUndefined();
});

test('matches with a mark of their own are counted up to the last day', () => {
  // Days 14, 15 and 16 count, the 6 of day 15 included, since the threshold itself is enough.
  expect(getMatchOverVote(season, 6, 20)).toBe(3);
  expect(getMatchOverVote(season, 6.5, 14)).toBe(1);
  expect(getMatchWithBonus(season, 20)).toBe(2);
  // Days 18 and 19 drop out because their cards are undefined or null, not 0.
  expect(getMatchWithoutCartellini(season, 20)).toBe(3);
  expect(getMatchWithBonus(season)).toBe(0);
  expect(getCleanSheets(season)).toBe(3);
});

test('only three injured match days in a row are an injury', () => {
  const rows = [8, 9, 10].map((number) => day(number, { state: 'infortunato' }));
  // The window must hold three injured rows: the one ending on 9 holds days 8 and 9, the one
  // ending on 11 holds 9 and 10.
  expect([9, 10, 11].map((last) => checkIfWasInjured(rows, last))).toEqual([false, true, false]);
});

test.each([
  [[1, 10], 's_24_25', 10],
  [[1], 's_24_25', 2],
  [[], 's_23_24', 38],
  [[38], 's_25_26', undefined],
])('rows of the days %j in %s make %s match days', (days, code, count) => {
  const rows = days.map((number) => day(number, {}, code));
  expect(getNumGiornate([...rows, day(30, {}, 'other')], code)).toBe(count);
});

test('once the settings name the next season, that one counts its match days and the last one is complete', () => {
  // The season is read from the settings on every call, so replacing the property takes effect
  // without loading the module again.
  const setting = jest.replaceProperty(appConfig, 'currentSeason', 's_25_26');
  expect(getNumGiornate([day(7, {}, 's_25_26')], 's_25_26')).toBe(7);
  expect(getNumGiornate([day(20)], 's_24_25')).toBe(38);
  setting.restore();
});

test('home, away and substitute averages', () => {
  const locations = createMatchLocationMap([
    { day: 1, home_team: 'Lecce', away_team: 'Pisa' },
    { day: 2, home_team: 'Pisa', away_team: 'Milan' },
    { day: 3, home_team: 'Pisa', away_team: 'Lecce' },
    { day: 4, home_team: 'Pisa', away_team: 'Como' },
  ]);
  const rows = [
    day(1, { state: 'titolare', vote: 5, no_vote: 1 }),
    day(2, { state: 'titolare', vote: 6 }),
    day(3, { state: 'titolare', vote: 7 }),
    day(4, { state: 'entrato', vote: 5.5, gol_fatti: 1 }),
  ];
  // Pisa is at home on days 2, 3 and 4: (6 + 7 + 8.5) / 3 rounds to 7.2. Its one away match, day
  // 1, is unrated and leaves null. Day 4 also counts for the substitute's average.
  expect(calculateAdvancedMv(rows, 'PIS', locations)).toEqual({
    fmv_home: 7.2,
    fmv_away: null,
    fmv_subin: 8.5,
  });
});

// The last two dates make sure that the month is compared before the day of the month.
test.each([
  ['2000-08-18', 23],
  ['2000-08-17', 24],
  ['2000-09-01', 23],
  ['2000-07-31', 24],
])('born on %s is %i years old', (birthDate, age) => {
  expect(calculateAge(birthDate, '2024-08-17')).toBe(age);
});

test('a league name becomes its address', () => {
  // The space before the hyphen goes first, then the one after it becomes a hyphen, hence the
  // double one; the apostrophe and its space make the other.
  expect(getLegaSlug("Lega - Amici dell' Arco")).toBe('lega--amici-dell--arco');
  expect(getLegaSlug(undefined)).toBe('');
});
