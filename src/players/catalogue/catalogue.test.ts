/*
 * Checks the width of comparison bars, the catalogue of statistics and the sign before a value.
 * The bar cases share one set of seasons and a maximum width of 100, so an expected width reads as
 * a percentage of the scale. The catalogue cases depend on the language being set before the first
 * call of advancedStats.
 */
import { translation } from '@/i18n';
import type { PlayersBySeason, PlayerWithStats } from '@/store/records/players';
import { defaultMatchViewStats, defaultPlayerListStats } from '../list/defaultStatistics';
import { advancedStats, type StatisticId } from './advancedStats';
import { getBarSize } from './getBarSize';
import { getPreappendForStat } from './units';

const player = (figures: Partial<PlayerWithStats>): PlayerWithStats => ({
  player_id: 'a',
  name: 'a',
  role: 'D',
  mantra_roles: ['Dc'],
  team_name_short: 'PIS',
  ...figures,
});

/**
 * For amm the first season spans 0 to 10, as the null is left out. The 30 in the other season must
 * not widen that range: 4 gives 40, not 13.
 */
const seasons: PlayersBySeason = {
  now: [
    player({ amm: 0, esp: 1, penalties: '9/9', price: 4, mv_5_text: 5 }),
    player({ amm: 10, esp: 1, penalties: '10/12', price: 9, mv_5_text: 7 }),
    player({ amm: null }),
  ],
  before: [player({ amm: 30, esp: 4, penalties: '1/2', price: 1, mv_5_text: 6 })],
  early: [player({})],
};

const goalkeeper = player({ role: 'P', fmv: 5.2 });
const forward = player({ role: 'A', fmv: 7.4 });

// With both roles the fmv scale runs from the goalkeeper's 3.5 to the forward's 9, so 5.2 gives
// 1.7 / 5.5, rounded to 0.31. Alone, the forward has 6.75 to 9, and 7.4 gives 0.29. The figure
// mv_5_text takes no role scale but the season's 5 to 7, hence 25 for 5.5.
test.each<[string, StatisticId, PlayerWithStats, Partial<PlayerWithStats> | undefined, number]>([
  ['a goalkeeper on the scale of both roles', 'fmv', goalkeeper, forward, 31],
  ['a forward on the scale of both roles', 'fmv', forward, goalkeeper, 71],
  ['a forward alone', 'fmv', forward, undefined, 29],
  ['an average above the scale', 'mv', player({ mv: 6.9 }), player({}), 100],
  ['an average of the last five as the season has it', 'mv_5_text', player({ mv_5_text: 5.5 }), forward, 25],
  ['a value among those of the first season', 'amm', player({ amm: 4 }), forward, 40],
  ['a value that everybody has', 'esp', player({ esp: 1 }), forward, 0],
  ['an absent value', 'amm', player({}), forward, 0],
  ['a text', 'penalties', player({ penalties: '10/12' }), forward, 0],
  ['a price', 'price', player({ price: 9 }), forward, 0],
])('the bar of %s', (_, id, own, other, width) => {
  expect(getBarSize(id, own, other, seasons, ['now', 'before'], 100)).toBeCloseTo(width);
});

test('a statistic that one of the seasons lacks has no bars', () => {
  // The season exists, but its only player has no amm, so there is no scale.
  expect(getBarSize('amm', player({ amm: 4 }), forward, seasons, ['now', 'early'])).toBe(0);
  expect(getBarSize('amm', player({ amm: 4 }), forward, seasons, ['missing', 'now'])).toBe(0);
});

test('the catalogue names each statistic once, in words of the language at its first use', async () => {
  // Must come before advancedStats, which keeps the names of its first call.
  await translation.changeLanguage('it');
  const entries = Object.values(advancedStats()).flat();
  expect(new Set(entries.map(({ id }) => id)).size).toBe(entries.length);
  expect(new Set(entries.map(({ name }) => name)).size).toBe(entries.length);
  // The space after the sign is a non-breaking one; an ordinary space would fail the comparison.
  expect(entries.find(({ id }) => id === 'perc_match_over_6_half')?.name).toBe('% Partite Voto ≥\u00a06,5');
  expect(entries.find(({ id }) => id === 'accurate_from_inside_the_box')?.name).toBe(
    'Precisione Dentro Larea',
  );
});

test('whatever column a list begins with can be taken off it', () => {
  // Typed as plain strings so that includes accepts whatever ids the default lists hold.
  const tiles: string[] = Object.values(advancedStats()).flatMap((entries) => entries.map(({ id }) => id));
  const first = [defaultPlayerListStats, defaultMatchViewStats].flatMap((lists) =>
    Object.values(lists).flat(),
  );
  // Comparing with an empty list makes a failure print the ids that the catalogue lacks.
  expect(first.filter((id) => !tiles.includes(id))).toEqual([]);
});

test.each([
  [4.5, '+'],
  [0, ''],
  [-2, ''],
  [null, ''],
])('a bonus of %d starts with "%s"', (value, sign) => {
  expect(getPreappendForStat('bonus_malus', value)).toBe(sign);
});
