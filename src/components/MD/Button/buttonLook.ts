/*
 * Works out the styles and fill colours of a button from the palette and its props. `ownFragments`
 * lists partial styles, which are merged with the caller's; the merged style is then split into
 * container, text and the rest, which is the inside. `fillColors` works apart from that merge and
 * asks `labelColor` for the text it has to suit, so a label colour set through `style` or `sx`
 * doesn't change the fill.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { getContrastText } from '../colors/luminance';
import { darken, fillUnder, rgba } from '../colors/shades';
import type { KitBoxStyle, KitStyle, KitTextStyle } from '../styles/KitStyle';
import { mergeObjects } from '../styles/mergeObjects';
import { scaleStyle } from '../styles/processStyle';
import { remember } from '../styles/remember';
import { type ColorName, mainColor, type Palette, shadeOf } from '../theme/palette';
import { theme } from '../theme/theme';
import { buttonSizes, defaultSize } from './buttonSizes';

/** The pressable box, the label and, at the top level, the inside of a filled button. */
export interface ButtonStyle extends KitBoxStyle {
  container?: KitBoxStyle;
  text?: KitTextStyle;
}

/** What the look of a button depends on. */
export interface ButtonLookProps {
  variant?: 'contained' | 'text' | 'outlined';
  color?: ColorName;
  /** A whole number keeps the default box and is the label's font size. */
  size?: keyof typeof buttonSizes | number;
  /** In px, in place of the size's own. */
  height?: number;
  fullWidth?: boolean;
  flex1?: boolean;
  minWidth?: number;
  /** In units of 4 px. */
  borderRadius?: number;
  /** Runs the fill of a contained button between two colours. */
  gradient?: boolean;
  /** Of a contained button's label. */
  textColor?: string;
  oppositeColor?: boolean;
  /** False capitalises each word instead. */
  uppercase?: boolean;
  loading?: boolean;
  disabled?: boolean;
  disabledOpacity?: number;
  style?: KitStyle<ButtonStyle>;
  sx?: KitStyle<ButtonStyle>;
}

interface ButtonState {
  locked: boolean;
  iconOnly: boolean;
}

export interface ButtonLook {
  container: ViewStyle;
  inside: ViewStyle;
  /** Still in the kit's units: `Typography` takes it from here. */
  text: KitTextStyle;
  fill: [string, string];
}

/**
 * The `Record` type makes a missing or extra name a compile error, so the list handed to
 * `remember` keeps up with both interfaces.
 */
const lookNames: Readonly<Record<keyof ButtonLookProps | keyof ButtonState, true>> = {
  variant: true,
  color: true,
  size: true,
  height: true,
  fullWidth: true,
  flex1: true,
  minWidth: true,
  borderRadius: true,
  gradient: true,
  textColor: true,
  oppositeColor: true,
  uppercase: true,
  loading: true,
  disabled: true,
  disabledOpacity: true,
  style: true,
  sx: true,
  locked: true,
  iconOnly: true,
};

export const buttonLook = remember(
  lookNames,
  (palette: Palette, props: ButtonLookProps & ButtonState): ButtonLook => {
    // Flattening turns an array of styles into one object before the merge. `sx` comes last and so
    // beats `style`, and both beat the button's own fragments.
    const { container, text, ...inside } = mergeObjects(
      ...ownFragments(palette, props),
      StyleSheet.flatten(props.style),
      StyleSheet.flatten(props.sx),
    );
    // The container's corners are spread before the inside, so a radius that the caller sets at
    // the top level still wins there.
    return {
      container: scaleStyle(mergeObjects(container)),
      inside: scaleStyle({ ...cornersOf(container), ...inside }),
      text: mergeObjects(text),
      fill: fillColors(palette, props),
    };
  },
  ({ container, inside }) => [container, inside],
);

/** The fill follows them itself: a box that cut it off would cut off the room for fingers too. */
const cornersOf = (container: unknown) =>
  Object.fromEntries(Object.entries(mergeObjects(container)).filter(([name]) => name.endsWith('Radius')));

/** In the order in which they win: a later fragment beats an earlier one. */
function ownFragments(palette: Palette, props: ButtonLookProps & ButtonState) {
  const { variant = 'contained', color = 'primary', size = 'medium', height, minWidth, borderRadius } = props;
  const isDisabled = props.disabled || props.locked;
  const box = typeof size === 'string' ? buttonSizes[size] : defaultSize;
  // An icon alone gets 2 units, or 16 px, on either side, whatever the size.
  const paddingHorizontal = props.iconOnly ? 2 : box.px;
  // A disabled fragment comes after the outlined one, so its transparent background replaces the
  // faint white of an outlined white button. A `height` beats the size's own only if it is a whole
  // number: 40.5 is ignored.
  return [
    {
      alignItems: 'center',
      justifyContent: 'center',
      paddingTop: box.py,
      paddingBottom: box.py,
      paddingLeft: paddingHorizontal,
      paddingRight: paddingHorizontal,
      container: {
        height: box.height,
        borderRadius: theme.borders.borderRadius.button,
      },
      text: {
        color: labelColor(palette, props),
        fontSize: labelSize(props),
        fontWeight: typeof size === 'string' ? 600 : 'bold',
        textTransform: props.uppercase === false ? 'capitalize' : 'uppercase',
        textAlign: 'center',
      },
    },
    props.fullWidth && { container: { width: '100%' } },
    props.flex1 && { container: { flex: 1 } },
    variant !== 'contained' && { container: { alignItems: 'center', justifyContent: 'center' } },
    variant === 'outlined' && {
      container: {
        borderWidth: 2,
        borderColor: shadeOf(palette, color, 'main') ?? rgba(palette.white.main, 0.75),
        backgroundColor: color === 'white' ? rgba(palette.white.main, 0.1) : palette.transparent.main,
        paddingLeft: paddingHorizontal,
        paddingRight: paddingHorizontal,
      },
    },
    Number.isInteger(height) && { container: { height } },
    isDisabled && { container: { opacity: props.disabledOpacity ?? 0.5, backgroundColor: 'transparent' } },
    borderRadius !== undefined && { container: { borderRadius } },
    minWidth !== undefined && { container: { minWidth } },
  ];
}

function labelSize({ variant, size = 'medium' }: ButtonLookProps): number {
  // 13 is used as it is, while 13.5 isn't whole and gives the default font size.
  if (typeof size === 'number') return Number.isInteger(size) ? size : defaultSize.fontSize;
  // Only the text variant has a font size of its own; an outlined label is as large as a contained
  // one.
  return variant === 'text' ? buttonSizes[size].bareFontSize : buttonSizes[size].fontSize;
}

/**
 * Compared by name, so a colour given as hex or rgba never matches.
 */
const paleFills: readonly string[] = ['white', 'light', 'contrast'];

/**
 * The order of the checks decides. Disabled or locked comes first, and an outlined label takes its
 * border's colour, so neither looks at `oppositeColor`. That in turn beats the text variant and
 * `textColor`, which counts for contained buttons alone.
 */
function labelColor(palette: Palette, props: ButtonLookProps & ButtonState): string {
  const { variant = 'contained', color = 'primary' } = props;
  if (props.disabled || props.locked) return '#fff';
  if (variant === 'outlined') return shadeOf(palette, color, 'main') ?? palette.white.main;
  // The contrast to the contrast colour is the opposite choice: '#8A8A8A' calls for dark text and
  // so ends up with light.
  if (props.oppositeColor) return getContrastText(getContrastText(mainColor(palette, color)));
  if (variant === 'text') return mainColor(palette, color);
  return props.textColor ?? (paleFills.includes(color) ? palette.text.dark.secondary : palette.text.primary);
}

function fillColors(palette: Palette, props: ButtonLookProps & ButtonState): [string, string] {
  const { color = 'primary' } = props;
  // A lock isn't asked for here: a locked button keeps its coloured fill and is only dimmed by the
  // container's opacity, while a disabled one also turns grey.
  if (props.loading || props.disabled) return ['#aaa', '#aaa'];
  const label = labelColor(palette, props);
  const main = mainColor(palette, color);
  const fill = fillUnder(label, main);
  // The gradient component takes a pair, so a plain fill is the same colour twice.
  if (!props.gradient) return [fill, fill];
  const partner = shadeOf(palette, color, 'gradient');
  // A colour with a `gradient` shade runs from that shade to the main fill. Another one runs from
  // its fill to one a fifth darker: '#ffffff' ends at 255 × 0.8 = 204 in each channel.
  return partner ? [fillUnder(label, partner), fill] : [fill, darken(fill, 0.2)];
}
