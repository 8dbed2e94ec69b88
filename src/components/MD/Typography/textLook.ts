/*
 * Turns the look props of a text into one platform style. Fragments for variant, colour, size and
 * decoration are laid over each other, then `style` and `sx` go on top, and the result is scaled
 * once at the end. The palette is a parameter and not an import, so the same props can give other
 * colours under another palette.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { layFragments } from '../styles/buildStyle';
import type { KitStyle } from '../styles/KitStyle';
import { mergeObjects } from '../styles/mergeObjects';
import { scaleStyle } from '../styles/processStyle';
import { remember } from '../styles/remember';
import { type ColorName, mainColor, type Palette } from '../theme/palette';
import { theme } from '../theme/theme';
import { type FontSizeName, type TextVariant, textVariants } from '../theme/typography';

/** What the look of a text depends on. */
export interface TextLookProps {
  /** "inherit" leaves size, weight and colour to the surrounding text. */
  variant?: TextVariant | 'inherit';
  color?: keyof typeof textColors | ColorName | null;
  /** A text colour for light surfaces, used without `color`. */
  oppositeColor?: boolean | keyof Palette['text']['opposite'];
  weight?: TextStyle['fontWeight'];
  fontSize?: FontSizeName | number;
  align?: 'left' | 'center' | 'right';
  underline?: boolean;
  fullWidth?: boolean;
  italic?: boolean;
  uppercase?: boolean;
  lowercase?: boolean;
  capitalize?: boolean;
  style?: KitStyle<TextStyle>;
  sx?: KitStyle<TextStyle>;
}

/**
 * The record type demands an entry for each look prop. `Typography` also builds its list of own
 * names from this one.
 */
export const textLookNames: Readonly<Record<keyof TextLookProps, true>> = {
  variant: true,
  color: true,
  oppositeColor: true,
  weight: true,
  fontSize: true,
  align: true,
  underline: true,
  fullWidth: true,
  italic: true,
  uppercase: true,
  lowercase: true,
  capitalize: true,
  style: true,
  sx: true,
};

/**
 * Functions rather than values, because the palette is known only when a text is drawn.
 */
const textColors = {
  textPrimary: ({ text }: Palette) => text.primary,
  textSecondary: ({ text }: Palette) => text.secondary,
  textStrong: ({ text }: Palette) => text.strong,
  textAlpha: ({ text }: Palette) => text.alpha,
  textLight: ({ text }: Palette) => text.light.primary,
};

/**
 * `color` wins over `oppositeColor`. A name from `textColors` is looked up there; others, such as
 * "error" or "#C1FF72", go to `mainColor`. With neither prop the result is undefined and the
 * variant's colour stands.
 */
function textColor(palette: Palette, { color, oppositeColor }: TextLookProps): string | undefined {
  if (color) {
    const named = Object.hasOwn(textColors, color) ? textColors[color as keyof typeof textColors] : undefined;
    return named ? named(palette) : mainColor(palette, color);
  }
  if (!oppositeColor) return undefined;
  return palette.text.opposite[oppositeColor === true ? 'primary' : oppositeColor];
}

/**
 * The style may depend on nothing but the palette and the props in `textLookNames`, which is what
 * `remember` is given to go by.
 */
export const textLook = remember(
  textLookNames,
  (palette: Palette, props: TextLookProps): TextStyle => {
    const { variant = 'body1', fontSize, align: textAlign, weight: fontWeight } = props;
    const color = textColor(palette, props);

    // Later fragments win, so `capitalize` beats `uppercase`. An undefined `fontWeight` leaves the
    // variant's own, which is 400 for "body1".
    const built = layFragments([
      variant !== 'inherit' && textVariants[variant],
      color && { color },
      fontSize && { fontSize: typeof fontSize === 'string' ? theme.typography.size[fontSize] : fontSize },
      { textAlign, fontWeight },
      props.underline && { textDecorationLine: 'underline' },
      props.fullWidth && { width: '100%' },
      props.italic && { fontStyle: 'italic' },
      props.uppercase && { textTransform: 'uppercase' },
      props.lowercase && { textTransform: 'lowercase' },
      props.capitalize && { textTransform: 'capitalize' },
    ]);
    // Texts keep the platform's own line height, whatever a variant or a caller sets.
    const { lineHeight: _, ...merged } = mergeObjects(
      built,
      StyleSheet.flatten(props.style),
      StyleSheet.flatten(props.sx),
    );
    // Scaling comes after the merge, so steps given in `style` and `sx` are counted too: a
    // `marginLeft` of 1 becomes 8.
    return scaleStyle(merged);
  },
  (style) => [style],
);
