/*
 * Checks the helpers of the form chart without drawing it: first the days shown, then the height
 * and colour that a day's record leads to by way of its figure.
 */
import { theme } from '@/components/MD';
import type { GamestatsRow } from '@/store/records/playerFile';
import { type FormFigure, figureOf, getBarColor, getBarHeight, lastDays } from './bars';

// NaN fails the comparison with n, so it gives the first days just as undefined does.
test.each<[n: number, last: number | undefined, days: number[]]>([
  [5, 20, [16, 17, 18, 19, 20]],
  [5, 5, [1, 2, 3, 4, 5]],
  [5, 2, [1, 2, 3, 4, 5]],
  [3, undefined, [1, 2, 3]],
  [3, Number.NaN, [1, 2, 3]],
])('%s match days up to the %s.', (n, last, days) => {
  expect(lastDays(n, last)).toEqual(days);
});

const { colors, error, warning } = theme.palette;

// Heights are shares of 16: 0.25 gives 4, the empty 0.125 gives 2, and 0.33 gives 5.28, rounded to
// 5.
test.each<[FormFigure, Partial<GamestatsRow>, height: number, color: string | undefined]>([
  ['mv', { vote: 5 }, 4, '#FB6767'],
  ['mv', { vote: 5.5 }, 8, warning.main],
  ['mv', { vote: 6 }, 12, '#83E058'],
  ['mv', { vote: 6.5 }, 16, '#26D260'],
  ['mv', { vote: null, amm: 1 }, 2, colors.grey[600]],
  ['fmv', { vote: null, amm: 1 }, 4, '#FB6767'],
  ['fmv', { vote: 6.5, amm: 1 }, 4, '#83E058'],
  ['fmv', { vote: 6.5, gol_fatti: 1 }, 16, '#26D260'],
  ['bonus-malus', { vote: 6 }, 2, colors.grey[600]],
  ['bonus-malus', { ass: 1 }, 5, '#00D1FF'],
  ['bonus-malus', { rigori_sbagliati: 1 }, 12, error.main],
])('the %s of %p', (type, day, height, color) => {
  const value = figureOf([{ player_id: '', season: '', day: 7, ...day }], 7, type);
  expect([getBarHeight(type, value, 16), getBarColor(type, value)]).toEqual([height, color]);
});
