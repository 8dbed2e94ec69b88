/*
 * Pins down the colour helpers: a table of exact results, then the round trip through the parts,
 * the legibility of fills, texts that are no colour, and the contrast figures. Expected texts must
 * match to the character, spaces included.
 */
import { palette } from '../theme/palette';
import { decomposeColor, getColorFromString, hexToRgb, hslToRgb, recomposeColor } from './decompose';
import { getContrastRatio, getContrastText, getLuminance } from './luminance';
import { alpha, darken, emphasize, fillUnder, lighten, rgba } from './shades';

// The helpers run while the table is being built, so one that throws stops the whole file rather
// than failing a single row.
test.each([
  [hexToRgb('#eee'), 'rgb(238, 238, 238)'],
  [hexToRgb('#ffff'), 'rgba(255, 255, 255, 1)'],
  [hexToRgb('#1A73E880'), 'rgba(26, 115, 232, 0.502)'],
  [hexToRgb('#'), ''],
  [hslToRgb('hsl(120, 50%, 50%)'), 'rgb(64, 191, 64)'],
  [hslToRgb('hsla(0, 100%, 50%, 0.3)'), 'rgba(255, 0, 0, 0.3)'],
  [getColorFromString('contrast'), palette.contrast.main],
  [getColorFromString('DarkGrey'), '#a9a9a9'],
  [getColorFromString('RebeccaPurple'), '#663399'],
  [getColorFromString('#fff'), null],
  [getColorFromString('constructor'), null],
  [rgba('#eee', 0.2), 'rgba(238, 238, 238, 0.2)'],
  [rgba('FF7557', 0.5), 'rgba(255, 117, 87, 0.5)'],
  [rgba('white', 0.1), 'rgba(255, 255, 255, 0.1)'],
  [rgba('green', 1), 'rgba(0, 128, 0, 1)'],
  [rgba(palette.transparent.main, 1), 'rgba(0, 0, 0, 1)'],
  [darken('#ffffff', 0.3), 'rgb(178, 178, 178)'],
  [darken('#ffffff', -1), 'rgb(255, 255, 255)'],
  [darken('hsl(120, 50%, 50%)', 0.5), 'hsl(120, 50%, 25%)'],
  [lighten('rgba(0, 0, 0, 0.5)', 0.2), 'rgba(51, 51, 51, 0.5)'],
  [lighten('color(srgb 0 0.5 1)', 0.5), 'color(srgb 0.5 0.75 1)'],
  [alpha('#18A75C', 0.2), 'rgba(24, 167, 92, 0.2)'],
  [alpha('rgba(0, 0, 0, 0.5)', 1.7), 'rgba(0, 0, 0, 1)'],
  [alpha('color(display-p3 1 0 0 / 0.9)', 0.5), 'color(display-p3 1 0 0 /0.5)'],
  [emphasize('#ffffff'), darken('#ffffff', 0.15)],
  [emphasize('#000000'), lighten('#000000', 0.15)],
])('%s is %s', (result, expected) => {
  expect(result).toBe(expected);
});

test('a colour survives being taken apart and put together', () => {
  // These are written just as recomposeColor writes them, with no space after the slash; another
  // spelling of the same colour would fail.
  for (const color of ['rgba(1, 2, 3, 0.4)', 'hsl(120, 50%, 50%)', 'color(rec-2020 0.1 0.2 0.3 /0.4)'])
    expect(recomposeColor(decomposeColor(color))).toBe(color);
});

test('a fill is darkened until its label can be read, and orange stays orange', () => {
  const fill = decomposeColor(fillUnder('#F4F2FF', '#D0740B'));
  const [red = 0, green = 0, blue = 0] = fill.values;
  // The hue in degrees, valid while red is the largest channel and blue the smallest. The fill
  // starts at 208, 116, 11, a hue of about 32, so staying below 25 proves that it turned towards
  // red.
  expect((60 * (green - blue)) / (red - blue)).toBeLessThan(25);
  // Keeps the darkening within bounds: red starts at 208.
  expect(red).toBeGreaterThan(180);
  expect(getContrastRatio('#F4F2FF', recomposeColor(fill))).toBeGreaterThanOrEqual(4.5);
});

test('what is no colour raises when taken apart, and stays as it is when a screen shades it', () => {
  // Each text fails at its own point: no bracket, an unknown type, an unknown colour space, digits
  // that are not hexadecimal, two channels instead of three, or nothing inside the bracket. The
  // message about a colour space also contains the expected words.
  for (const text of ['', 'boh', 'lab(1, 2, 3)', 'color(mine 1 1 1)', '#ggg', '#12', 'rgb(']) {
    expect(() => decomposeColor(text)).toThrow('Unsupported color');
    expect([darken(text, 0.5), lighten(text, 0.5), alpha(text, 0.5), emphasize(text), rgba(text, 1)]).toEqual(
      Array(5).fill(text),
    );
    expect(getContrastText(text)).toBe(palette.text.light.primary);
  }
});

test('luminance and contrast follow the standard', () => {
  expect([getLuminance('#ffffff'), getLuminance('#000000'), getLuminance('hsl(0, 0%, 100%)')]).toEqual([
    1, 0, 1,
  ]);
  // Compared loosely because 1.05 divided by 0.05 need not come out as exactly 21 in floating
  // point.
  expect(getContrastRatio('#000', '#fff')).toBeCloseTo(21);
  expect(getContrastText('white')).toBe(palette.text.dark.primary);
  expect(getContrastText('primary')).toBe(palette.text.light.primary);
});
