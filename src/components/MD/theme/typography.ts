/*
 * Builds the table of text variants from four small factories and adds the font sizes and a lookup
 * from weight to font family. Colours are read from the palette once, when the module loads.
 */
import { getLineHeight } from '../styles/getLineHeight';
import { palette } from './palette';

const regular = 'Lato-Regular';
const bold = 'Lato-Bold';
const black = 'Lato-Black';
const light = 'Lato-Light';

const { strong, primary } = palette.text;

/**
 * Titles and headings share the weight 600 and differ only in family: `h3` gets Lato-Black at 30,
 * `h4` Lato-Bold at 24.
 */
const title = (fontSize: number) => ({ fontSize, fontWeight: 600, fontFamily: black, color: strong });
const heading = (fontSize: number) => ({ fontSize, fontWeight: 600, fontFamily: bold, color: strong });
const subtitle = (fontSize: number) => ({ fontSize, fontWeight: 300, fontFamily: light, color: primary });
const body = (fontSize: number) => ({ fontSize, fontWeight: 400, fontFamily: regular, color: primary });

/** Kit text ignores the families: they serve text that is drawn without the kit. */
export const textVariants = {
  h1: title(48),
  h2: title(36),
  h3: title(30),
  h4: heading(24),
  h5: heading(20),
  h6: heading(16),
  h7: heading(14),
  h8: heading(12),
  h9: heading(9),
  subtitle1: subtitle(18),
  subtitle2: subtitle(14),
  body1: body(14),
  body2: body(12),
  body3: body(10),
  button: { fontSize: 12, fontWeight: 300, fontFamily: regular, textTransform: 'uppercase' },
  caption: { fontSize: 10, fontWeight: 400, fontFamily: regular, lineHeight: getLineHeight(10, 1.25) },
  overline: { fontFamily: regular },
  d1: subtitle(80),
  d2: subtitle(72),
  d3: subtitle(64),
  d4: subtitle(56),
  d5: subtitle(48),
  d6: subtitle(40),
} as const;

export type TextVariant = keyof typeof textVariants;

/**
 * Names and numbers are separate scales: 'bold' gives Lato-Black, whereas 700 gives Lato-Bold.
 */
const familyOfName: Readonly<Record<string, string>> = {
  bold: black,
  light,
  medium: bold,
  'semi-bold': bold,
};

/**
 * 400 and 500 have no entry, so they end at the regular family through the fallback below.
 */
const familyOfNumber: Readonly<Record<number, string>> = {
  100: light,
  200: light,
  300: light,
  600: bold,
  700: bold,
  800: bold,
  900: black,
};

/**
 * The type of `weight` picks the table, so a number written as a string is treated as a name.
 * Whatever the chosen table lacks, such as 250 or '600', yields Lato-Regular.
 */
function getFontFamilyFromWeight(weight: string | number): string {
  return (typeof weight === 'number' ? familyOfNumber[weight] : familyOfName[weight]) ?? regular;
}

export const typography = {
  ...textVariants,
  size: { xxs: 9, xs: 10, sm: 12, md: 14, lg: 16, xl: 18, '2xl': 20, '3xl': 24 },
  fontFamily: regular,
  getFontFamilyFromWeight,
};

export type FontSizeName = keyof typeof typography.size;
