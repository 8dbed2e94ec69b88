/*
 * Runs buildColor and getRandomGradient over tables of arguments and expected results. Expected
 * colours come partly from the live palette, so a change of theme does not break those rows, and
 * partly from literal tier colours.
 */
import { darken } from '../colors/shades';
import { palette } from '../theme/palette';
import { buildColor } from './buildColor';
import { getRandomGradient } from './getRandomGradient';

const { success, error } = palette;

// The tuple type lets a row stop early, leaving the remaining arguments to their defaults. Since
// toBe compares strictly, a row also fixes which of false and null comes back: 0.7 without a type
// falls in the middle tier and gives null, while -1 gives false.
test.each<[Parameters<typeof buildColor>, ReturnType<typeof buildColor>]>([
  [[0.8, false, 'allStats', false, 4, 8, false, 'both'], success.main],
  [[0.8, false, 'allStats', false, 4, 8, false, 'negative'], false],
  [[0.8, false, 'allStats', false, 5, 5, false, 'both'], false],
  [[0.7, false, 'ranking', false, 0, 1, false, 'positive'], success.main],
  [[0.35, false, 'ranking', false, 0, 1, false, 'both'], false],
  [[0.2, true, 'ranking', false, 0, 10, false, 'negative'], darken(error.gradient, 0)],
  [[0.2, false, 'ranking', false, 0, 10], false],
  [[0.7, false, 'stats'], '#C3E2C6'],
  [[0.35, false, 'stats'], '#DFDBB8'],
  [[0, false, 'textStats'], '#7C3D3D'],
  [[Number.NaN, false, 'textStats'], false],
  [[5.9, false, 'isText'], '#7C3D3D'],
  [[6.5, false, 'isText'], '#7C573D'],
  [[7, false, 'isText'], '#36574E'],
  [[0.95], success.main],
  [[0.7], null],
  [[0.3, false, undefined, false, 0, 1, true], darken(error.main, 0.3)],
  [[-1], false],
  [[0.95, false, undefined, true], false],
  [[null, false, 'stats'], false],
])('%j gives %s', (args, color) => {
  expect(buildColor(...args)).toBe(color);
});

// "M" lies 12 places after "A", and 12 % 6 + 1 picks index 1. "4" lies 13 before it, and -13 % 6 +
// 1 is 0, the first entry; "9" ends at -1, outside the list.
test.each([
  ['Marta', 'secondary'],
  ['luca', 'warning'],
  ['4ever', 'primary'],
  ['9', undefined],
  ['', undefined],
  [undefined, undefined],
])('the initial of "%s" is drawn on %s', (name, color) => {
  expect(getRandomGradient(name)).toBe(color);
});
