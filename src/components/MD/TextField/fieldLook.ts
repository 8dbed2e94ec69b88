/*
 * Works out the styles of a text field from its props, the palette and the focus flag. Fragments
 * are laid over one another: the field's own, then the focus marks, then the caller's style and
 * sx, and a later value beats an earlier one. The text's nested style is then split from the
 * frame's, and scaleStyle turns both from kit units into px. Until that step spacings must stay in
 * units of 8 px and radii in units of 4, while heights and widths are px throughout.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { getContrastText } from '../colors/luminance';
import { rgba } from '../colors/shades';
import { layFragments } from '../styles/buildStyle';
import type { KitBoxStyle, KitStyle, KitTextStyle } from '../styles/KitStyle';
import { mergeObjects } from '../styles/mergeObjects';
import { SPACING_UNIT, scaleStyle } from '../styles/processStyle';
import { type ColorName, mainColor, type Palette } from '../theme/palette';
import { theme } from '../theme/theme';

/** The frame and, nested, the text in it. */
export interface FieldStyle extends KitBoxStyle {
  input?: KitTextStyle;
}

/** What the look of a text field depends on. */
export interface FieldLookProps {
  variant?: 'outlined' | 'standard' | 'filled';
  /**
   * Without it the frame has no fixed height and follows its text and the 16.5 px paddings.
   */
  size?: keyof typeof sizes;
  margin?: keyof typeof margins;
  fontSize?: number;
  /** Of the frame, in px. */
  height?: number;
  /** Of the text, in units of 8 px. */
  paddingVertical?: number;
  /** Fills the frame. */
  color?: ColorName | false;
  borderColor?: string;
  /** In units of 4 px. */
  borderRadius?: number;
  fullWidth?: boolean;
  minWidth?: number;
  width?: number;
  error?: string | null;
  textAlign?: 'left' | 'center' | 'right';
  style?: KitStyle<FieldStyle>;
  sx?: KitStyle<FieldStyle>;
}

/**
 * The type demands each key of the look, so a new prop cannot be forgotten here. TextField spreads
 * this table into its own list of names.
 */
export const fieldLookNames: Readonly<Record<keyof FieldLookProps, true>> = {
  variant: true,
  size: true,
  margin: true,
  fontSize: true,
  height: true,
  paddingVertical: true,
  color: true,
  borderColor: true,
  borderRadius: true,
  fullWidth: true,
  minWidth: true,
  width: true,
  error: true,
  textAlign: true,
  style: true,
  sx: true,
};

/**
 * Turns px into spacing units, which scaleStyle multiplies back: 14 becomes 14 / 8 = 1.75 and ends
 * as 14 px.
 */
const px = (pixels: number) => pixels / SPACING_UNIT;

/** Heights in px; `standard` is that of a frame without sides. */
const sizes = {
  xSmall: { height: 20, standard: 10, padding: 14, font: 'xxs' },
  small: { height: 30, standard: 15, padding: 14, font: 'sm' },
  medium: { height: 40, standard: 20, padding: 14, font: 'sm' },
  large: { height: 58, standard: 25, padding: 14, font: 'md' },
  xLarge: { height: 68, standard: 30, padding: 18, font: 'lg' },
} as const;

/**
 * In spacing units: dense, the default, leaves 8 px above and 4 px below.
 */
const margins = {
  none: { marginTop: 0, marginBottom: 0 },
  dense: { marginTop: 1, marginBottom: 0.5 },
  normal: { marginTop: 2, marginBottom: 1 },
};

/**
 * Names the bottom side too, because the borderBottomColor of the standard and filled variants is
 * more specific and would outlast a plain borderColor.
 */
const borderOf = (color: string) => ({ borderColor: color, borderBottomColor: color });

export function fieldLook(palette: Palette, props: FieldLookProps, focused: boolean) {
  // Nested input styles are merged, not replaced: fontSize 20 with an sx of input color red keeps
  // both. The caller's styles are flattened first, as they may be arrays.
  const { input, ...frame } = mergeObjects(
    layFragments(ownFragments(palette, props)),
    focused && focusFragment(palette, props),
    StyleSheet.flatten(props.style),
    StyleSheet.flatten(props.sx),
  );
  const look: { frame: ViewStyle; input: TextStyle } = {
    frame: scaleStyle(frame),
    input: scaleStyle(mergeObjects(input)),
  };
  return look;
}

/** In the order in which they win: a later fragment beats an earlier one. */
function ownFragments(palette: Palette, props: FieldLookProps) {
  const { variant = 'outlined', size, margin = 'dense', color, fontSize, height, minWidth, width } = props;
  // Size follows the defaults, so it clears the 16.5 px paddings; an explicit height or fontSize
  // follows size and wins. The error colour follows borderColor and covers it. Undefined values
  // must not erase earlier ones: a medium field without a height stays 40 px high, and one without
  // a borderRadius keeps its variant's.
  return [
    {
      paddingLeft: px(14),
      paddingRight: px(14),
      paddingTop: px(16.5),
      paddingBottom: px(16.5),
      backgroundColor: 'transparent',
      input: {
        fontSize: theme.typography.size.lg,
        color: palette.text.primary,
        textAlign: props.textAlign,
        flexGrow: 1,
        paddingTop: 0,
        paddingBottom: 0,
        textAlignVertical: 'center',
      },
    },
    variantFragment(palette, variant),
    color && { backgroundColor: mainColor(palette, color), input: { color: getContrastText(color) } },
    color === 'white' && { input: { backgroundColor: 'white' } },
    props.borderColor && borderOf(props.borderColor),
    props.fullWidth && { width: '100%' },
    margins[margin],
    props.paddingVertical && {
      input: { paddingTop: props.paddingVertical, paddingBottom: props.paddingVertical },
    },
    size && sizeFragment(size, variant),
    { height, minWidth, width },
    fontSize && { input: { fontSize } },
    props.error && borderOf(palette.error.main),
    { borderRadius: props.borderRadius },
  ];
}

function variantFragment(palette: Palette, variant: NonNullable<FieldLookProps['variant']>) {
  if (variant === 'outlined')
    return { borderColor: rgba(palette.white.main, 0.4), borderWidth: 1, borderRadius: 3 };
  if (variant === 'standard') {
    // These side paddings hold only while no size is given, as sizeFragment sets them again.
    return {
      borderBottomColor: palette.white.main,
      borderBottomWidth: 1,
      paddingLeft: 1,
      paddingRight: 1,
      paddingBottom: 1,
      marginBottom: 1,
    };
  }
  return {
    borderBottomColor: 'white',
    borderBottomWidth: 2,
    borderTopLeftRadius: 4,
    borderTopRightRadius: 4,
    backgroundColor: rgba('white', 0.09),
  };
}

/**
 * A fixed height takes the place of the vertical paddings. The input leaves room for the border:
 * medium gives 40 - 2 = 38 between two lines, and 20 - 1 = 19 over the single line of standard.
 */
function sizeFragment(size: keyof typeof sizes, variant: FieldLookProps['variant']) {
  const { height, standard, padding, font } = sizes[size];
  const isStandard = variant === 'standard';
  return {
    height: isStandard ? standard : height,
    paddingTop: 0,
    paddingBottom: 0,
    paddingLeft: px(padding),
    paddingRight: px(padding),
    input: {
      height: isStandard ? standard - 1 : height - 2,
      fontSize: theme.typography.size[font],
    },
  };
}

/**
 * Laid over the field's own fragments, so the focus colour also covers an error's border until the
 * field is left. The border thins under the ring, from 1 to 0.5 px when outlined and from 2 to 1
 * when filled; standard keeps its 1 px line.
 */
function focusFragment(palette: Palette, { variant = 'outlined' }: FieldLookProps) {
  const marks = { ...borderOf(palette.info.main), ...focusRing, outlineColor: palette.info.main };
  if (variant === 'outlined') return { ...marks, borderWidth: 0.5 };
  return variant === 'filled' ? { ...marks, borderBottomWidth: 1 } : marks;
}

/** Within the frame, and over its border: nothing moves, and nothing around the field cuts it off. */
const focusRing = { outlineStyle: 'solid', outlineWidth: 2, outlineOffset: -2 } as const;
