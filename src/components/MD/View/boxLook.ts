/*
 * Computes the style of a box from its look props. Fragments are laid in a fixed order and merged
 * with `style` and `sx`; then the raw border texts are dropped and the numbers scaled. A scrolling
 * box gets two more styles, cut from that finished one. The colour pair is worked out first,
 * because a plain fill takes its first colour while a gradient needs both.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { alpha } from '../colors/shades';
import {
  type BorderTextName,
  type BorderTraitName,
  borderTextNames,
  borderTraitNames,
  parseBorderRadius,
  parseBorders,
} from '../styles/borders';
import { layFragments } from '../styles/buildStyle';
import { mergeObjects } from '../styles/mergeObjects';
import { scaleStyle } from '../styles/processStyle';
import { remember } from '../styles/remember';
import { mainColor, type Palette, shadeOf } from '../theme/palette';
import { theme } from '../theme/theme';
import type { LookProps } from './ViewProps';

export interface BoxLook {
  /** Given to every layer of the box: one of two layers has its padding twice. */
  style: ViewStyle;
  /** For the content of a scrolling box, which must be free to outgrow the box. */
  scrolledStyle?: ViewStyle;
  /** For the scrolling box itself: what limits it. Phones scroll no further than their content's own frame. */
  scrollerStyle?: ViewStyle;
  /**
   * Start and end. Filled in for a box without a gradient too.
   */
  gradientColors: [string, string];
}

/**
 * The cast is needed because Object.fromEntries types its keys as plain strings.
 */
const borderNames = Object.fromEntries(
  [...borderTextNames, ...borderTraitNames].map((name) => [name, true]),
) as Record<BorderTextName | BorderTraitName, true>;

/**
 * Used twice: handed to `remember` together with the computation, and spread into the names that
 * View handles itself. The Record type demands an entry for each look prop.
 */
export const lookNames: Readonly<Record<keyof LookProps, true>> = {
  ...borderNames,
  direction: true,
  forceMobileVertical: true,
  spacing: true,
  gridWrapper: true,
  p: true,
  px: true,
  py: true,
  pt: true,
  pb: true,
  pl: true,
  pr: true,
  m: true,
  mx: true,
  my: true,
  mt: true,
  mb: true,
  ml: true,
  mr: true,
  flex: true,
  flex1: true,
  flexGrow: true,
  flexShrink: true,
  centerCenter: true,
  justify: true,
  alignItems: true,
  wrap: true,
  fullWidth: true,
  fullHeight: true,
  minHeight: true,
  minWidth: true,
  maxWidth: true,
  maxHeight: true,
  position: true,
  opacity: true,
  overflowHidden: true,
  overflow: true,
  borderRadius: true,
  backgroundColor: true,
  backgroundColor2: true,
  gradient: true,
  paper: true,
  scrollable: true,
  style: true,
  sx: true,
};

export const boxLook = remember(
  lookNames,
  (palette: Palette, props: LookProps): BoxLook => {
    const gradientColors = getColorBackground(palette, props);
    const style = mergeObjects(
      layFragments(ownFragments(palette, props, gradientColors[0])),
      StyleSheet.flatten(props.style),
      StyleSheet.flatten(props.sx),
    );
    // bordersFragment has already read the border texts of `style` and turned them into single
    // traits, so the texts themselves must not reach the platform.
    for (const name of borderTextNames) delete style[name];
    // Changes the style in place. It has to run before scrollingLook, whose two results copy
    // numbers from this style and are not scaled again.
    scaleStyle(style);

    const scrolls = props.scrollable || props.overflow === 'auto';
    return { style, ...(scrolls && scrollingLook(style)), gradientColors };
  },
  ({ style, scrolledStyle, scrollerStyle }) => [style, scrolledStyle, scrollerStyle],
);

/**
 * Taking `flex` out also makes a new object of the rest, so the deletions below leave the box's
 * own style whole.
 */
function scrollingLook({ flex, ...style }: ViewStyle): Pick<BoxLook, 'scrolledStyle' | 'scrollerStyle'> {
  // The limits lie along the scrolling direction: a row is limited in width, anything else in
  // height. A column with height 200 and flex 1 gives the scroller the height 200, and the content
  // a flexGrow of 1 with no height.
  const limits =
    style.flexDirection === 'row' ? (['width', 'maxWidth'] as const) : (['height', 'maxHeight'] as const);
  // Growth alone lets short content fill the box. `flex` would also let long content shrink to
  // fit, and then there would be nothing to scroll.
  const scrolledStyle = flex ? { ...style, flexGrow: flex } : style;
  const scrollerStyle: ViewStyle = {};
  for (const name of limits) {
    if (style[name] === undefined) continue;
    scrollerStyle[name] = style[name];
    delete scrolledStyle[name];
  }
  return { scrolledStyle, scrollerStyle };
}

/** The first colour fills a plain box, both fill a gradient. */
function getColorBackground(
  palette: Palette,
  { backgroundColor, backgroundColor2, gradient }: LookProps,
): [string, string] {
  const { primary, secondary, tertiary } = palette.background;
  const partner = shadeOf(palette, gradient, 'gradient');
  // A gradient given by name beats the background props. `gradient: true`, or a name without a
  // partner shade, falls through to them.
  if (typeof gradient === 'string' && partner) return [mainColor(palette, gradient), partner];
  if (backgroundColor === true || backgroundColor === 'primary') return [primary, secondary];
  // With no background colour named, a gradient runs from the secondary surface to the tertiary
  // one.
  if (!backgroundColor || backgroundColor === 'secondary') return [secondary, tertiary];
  // The second colour is tried as a name with a gradient shade, then taken as it was given, and is
  // the tertiary surface when absent.
  const second = shadeOf(palette, backgroundColor2, 'gradient') || backgroundColor2 || tertiary;
  return [mainColor(palette, backgroundColor), second];
}

/** In the order in which they win: a later fragment beats an earlier one. */
function ownFragments(palette: Palette, props: LookProps, backgroundColor: string) {
  const { flex, overflow, wrap, direction, maxWidth, maxHeight, minHeight, minWidth, opacity } = props;
  // An explicit `justify` beats `centerCenter`, which is a mere default for both axes; alignItems
  // treats it the same way.
  const justify = props.justify ?? (props.centerCenter && 'center');
  // A gradient or a second colour keeps the flat fill out of the style; the colours then leave
  // through `gradientColors` instead.
  const isPlain = !props.gradient && !props.backgroundColor2;
  // A falsy entry stands for no fragment, so 0 as `minHeight` or `opacity` sets nothing. Paper
  // comes before corners, fill and spacing so that explicit props can override its defaults, but
  // after `overflow`, so a paper box clips even when "visible" is asked for.
  return [
    typeof flex === 'number' && flex && { flex },
    props.flex1 && theme.layout.flex1,
    props.flexGrow && theme.layout.flexGrow,
    props.flexShrink && theme.layout.flexShrink,
    props.overflowHidden && theme.layout.overflowHidden,
    overflow !== 'auto' && { overflow },
    wrap && { flexWrap: wrap === true ? 'wrap' : wrap },
    // No platform places content by its baseline along the main axis.
    justify && { justifyContent: justify === 'baseline' ? 'flex-start' : justify },
    { display: 'flex', alignItems: alignItems(props) },
    direction && { flexDirection: props.forceMobileVertical ? 'column' : direction },
    props.paper && paperFragment(palette, props),
    props.borderRadius && cornersFragment(props.borderRadius),
    minHeight && { minHeight },
    minWidth && { minWidth },
    props.backgroundColor && isPlain && { backgroundColor },
    props.fullWidth && { width: '100%' },
    props.fullHeight && { height: '100%' },
    opacity && { opacity },
    maxWidth && !Object.hasOwn(theme.breakpoints.values, maxWidth) && { maxWidth },
    maxHeight && { maxHeight },
    props.position && { position: props.position },
    !props.gridWrapper && props.spacing && { gap: props.spacing },
    bordersFragment(props),
    ...spacingFragments(props),
  ];
}

function alignItems({ alignItems: given, centerCenter }: LookProps): ViewStyle['alignItems'] {
  // The style type has no plain "end", so it is translated.
  if (given === 'end') return 'flex-end';
  return given ?? (centerCenter ? 'center' : 'stretch');
}

function paperFragment(palette: Palette, { paper, borderRadius, ...props }: LookProps) {
  // The default padding of 1 for a side, unless a prop that covers the side is a number. With `px`
  // 2, left and right are left to the spacing fragments while top and bottom get 1. A 0 is a
  // number too, so `p` 0 really removes the padding.
  const inner = (...given: (number | undefined)[]) =>
    given.some((space) => typeof space === 'number') ? undefined : 1;
  return {
    backgroundColor:
      typeof paper === 'string' ? palette.background[paper] : alpha(palette.background.primary, 0.85),
    borderRadius: borderRadius ? undefined : theme.borders.borderRadius.lg,
    paddingTop: inner(props.pt, props.py, props.p),
    paddingBottom: inner(props.pb, props.py, props.p),
    paddingRight: inner(props.pr, props.px, props.p),
    paddingLeft: inner(props.pl, props.px, props.p),
    overflow: 'hidden',
  };
}

function cornersFragment(radius: number | string) {
  // One number serves all four corners: 2 becomes 2, 2, 2, 2. The order runs clockwise from the
  // top left, as in CSS.
  const corners = typeof radius === 'string' ? parseBorderRadius(radius) : Array<number>(4).fill(radius);
  const [borderTopLeftRadius, borderTopRightRadius, borderBottomRightRadius, borderBottomLeftRadius] =
    corners;
  return { borderTopLeftRadius, borderTopRightRadius, borderBottomRightRadius, borderBottomLeftRadius };
}

function bordersFragment(props: LookProps) {
  // `style` may be a nested array, so it is flattened before parseBorders looks into it.
  const borders = parseBorders({ ...props, style: StyleSheet.flatten(props.style) });
  if ('border' in borders) return { boxShadow: 'none' };
  // What the border texts say about a trait beats the prop of the same name.
  const own = borderTraitNames.map((name) => [name, borders[name] ?? props[name]]);
  // Paper keeps its shadow open unless a border colour was parsed; other boxes get an explicit
  // "none".
  const hasShadow = props.paper && !borders.borderColor;
  return { boxShadow: hasShadow ? undefined : 'none', ...Object.fromEntries(own) };
}

/**
 * The order of the keys matters: spacingFragments follows it and later fragments win, so the
 * general names stand before the specific ones. With `p` 2 and `pl` 1, the left padding ends as 1
 * and the other three as 2.
 */
const spacedSides = {
  p: ['paddingTop', 'paddingRight', 'paddingBottom', 'paddingLeft'],
  px: ['paddingRight', 'paddingLeft'],
  py: ['paddingTop', 'paddingBottom'],
  pt: ['paddingTop'],
  pb: ['paddingBottom'],
  pl: ['paddingLeft'],
  pr: ['paddingRight'],
  m: ['marginTop', 'marginRight', 'marginBottom', 'marginLeft'],
  mx: ['marginRight', 'marginLeft'],
  my: ['marginTop', 'marginBottom'],
  mt: ['marginTop'],
  mb: ['marginBottom'],
  ml: ['marginLeft'],
  mr: ['marginRight'],
} as const;

function spacingFragments(props: LookProps) {
  const names = Object.keys(spacedSides) as (keyof typeof spacedSides)[];
  // A null becomes undefined, while 0 is kept as a real distance.
  return names.map((name) =>
    Object.fromEntries(spacedSides[name].map((side) => [side, props[name] ?? undefined])),
  );
}
