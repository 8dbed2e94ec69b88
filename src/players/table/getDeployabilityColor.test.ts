/*
 * Checks the colour that a deployability score gets in three forms: plain, darkened and pastel.
 * One table pairs each score with its three colours, most of them taken from the theme that the
 * function itself reads.
 */
import { darken, theme } from '@/components/MD';
import { getDeployabilityColor } from './getDeployabilityColor';

const { error, warning, success, background, text } = theme.palette;

// 5.9 and 6.0, like 6.9 and 7.0, stand on either side of a limit. Whatever parses to no number
// shares the neutral pair.
test.each([
  ['0.0', error.main, darken(error.main, 0.3), '#DFB8B8'],
  ['5.9', error.main, darken(error.main, 0.3), '#DFB8B8'],
  ['6.0', warning.main, darken(warning.main, 0.2), '#DFDBB8'],
  [6.9, warning.main, darken(warning.main, 0.2), '#DFDBB8'],
  ['7.0', success.main, darken(success.main, 0.3), '#C3E2C6'],
  ['10.0', success.main, darken(success.main, 0.3), '#C3E2C6'],
  ['-', background.primary, background.primary, text.light.secondary],
  ['loading', background.primary, background.primary, text.light.secondary],
  ['', background.primary, background.primary, text.light.secondary],
  [undefined, background.primary, background.primary, text.light.secondary],
])('the score %j is drawn in %s', (score, plain, darker, pastel) => {
  expect(getDeployabilityColor(score, false)).toBe(plain);
  // Called with the score alone, since darkening is the default.
  expect(getDeployabilityColor(score)).toBe(darker);
  expect(getDeployabilityColor(score, false, true)).toBe(pastel);
});
