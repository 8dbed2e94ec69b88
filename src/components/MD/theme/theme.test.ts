/*
 * These tests hold the theme's tables to rules that the types can't express. Colours are measured
 * against the text they carry or the surface they lie on, shadows are compared as whole strings,
 * and lookups are tried with known and unknown keys.
 */
import { getContrastRatio } from '../colors/luminance';
import { boxShadow, pxToRem } from './boxShadow';
import { namedColors } from './palette';
import { theme } from './theme';

const { palette, specific, boxShadows } = theme;
/**
 * What is pulled out here escapes the fill test below; a colour newly added to `namedColors` lands
 * in `fills` and gets a case of its own.
 */
const { transparent, white, black, light, dark, contrast, ...fills } = namedColors;

test.each(Object.entries(fills))('%s can be read as a fill, and its focus as small text', (_, entry) => {
  expect(getContrastRatio(entry.main, palette.text.primary)).toBeGreaterThanOrEqual(3);
  expect(getContrastRatio(entry.focus, palette.background.secondary)).toBeGreaterThanOrEqual(4.5);
});

test('pale fills carry the dark text, and the grey of close buttons asks for it', () => {
  for (const { main } of [white, light, contrast])
    expect(getContrastRatio(main, palette.text.dark.secondary)).toBeGreaterThanOrEqual(4.5);
  expect(getContrastRatio(palette.colors.grey[400], palette.text.dark.primary)).toBeGreaterThanOrEqual(6);
});

test('shadows are CSS texts in rem', () => {
  expect([pxToRem(300), pxToRem(0), pxToRem(-3)]).toEqual(['18.75rem', '0rem', '-0.1875rem']);
  // Lengths are divided by 16, so 3 becomes 0.1875rem. The leading space is where `inset` stands
  // in the next expectation.
  expect(boxShadows.strong).toBe(' 0rem 0.1875rem 0.1875rem 0rem rgba(0, 0, 0, 0.15)');
  expect(boxShadows.inset).toBe('inset 0rem 0rem 0.625rem 0rem rgba(0, 0, 0, 0.4)');
  expect(boxShadows.lg).toContain('0.15),  0rem');
  expect(boxShadow(undefined, undefined, 'white', 1)).toBe(' 0rem 0rem 0rem 0rem rgba(255, 255, 255, 1)');
});

test('the domain tables answer for every role and stay silent for strangers', () => {
  expect([specific.roles.Por, specific.roles.Dd, specific.roles.otherRoles]).toEqual([
    specific.roles.P,
    '#158e4f',
    '#158e4f',
  ]);
  expect([specific.rolesDark.W, specific.gradientRoles.Pc, specific.fasce[6]]).toEqual([
    '#401EA2',
    'error',
    'primary',
  ]);
  expect([specific.roles.X, specific.teams.brescia, specific.indici[6]]).toEqual(Array(3).fill(undefined));
});

test('a weight names its font family', () => {
  const { getFontFamilyFromWeight } = theme.typography;
  // The string '600' is looked up among the names, misses and falls back to regular, while the
  // number 600 finds Lato-Bold.
  expect(['bold', 'medium', '600', 600, 900, 250].map(getFontFamilyFromWeight)).toEqual([
    'Lato-Black',
    'Lato-Bold',
    'Lato-Regular',
    'Lato-Bold',
    'Lato-Black',
    'Lato-Regular',
  ]);
});
