import { StyleSheet } from 'react-native';
import { rgba } from '../colors/shades';
import type { BorderTexts } from '../styles/borders';
import type { KitBoxStyle, KitStyle, KitTextStyle } from '../styles/KitStyle';
import { mergeObjects } from '../styles/mergeObjects';
import { spacingOf } from '../styles/processStyle';
import type { ColorName } from '../theme/palette';
import { theme } from '../theme/theme';

type BoxPiece = KitBoxStyle & BorderTexts;

export interface TileStyle {
  container?: BoxPiece;
  imageContainer?: BoxPiece;
  image?: BoxPiece;
  bodyContainer?: BoxPiece;
  titleContainer?: BoxPiece;
  title?: KitTextStyle;
  description?: KitTextStyle;
}

export interface TileLookProps {
  type?: 'round' | 'long' | 'squared';
  size?: 'small' | 'medium' | 'large';
  /** Only its presence matters here. */
  image?: unknown;
  /** In px, as `paddingVertical`, `textHeight` and `width`. */
  imageSize?: number;
  roundImage?: boolean;
  /** Of a squared tile, which grows to share its row without it. */
  width?: number;
  /** Of a squared tile, or of a round tile's circle. */
  border?: string;
  backgroundColor?: ColorName;
  paddingVertical?: number;
  textHeight?: number;
  style?: KitStyle<TileStyle>;
  sx?: KitStyle<TileStyle>;
}

const pictureSides = { small: 35, medium: 40, large: 60 };
const longHeights = { small: 85, medium: 92, large: 100 };
const squaredHeights = { small: undefined, medium: 125, large: 135 };

const LIGHT_LINE = `solid 1px ${rgba('white', 0.2)}`;
const textShadow: KitTextStyle = {
  textShadowColor: rgba('black', 0.8),
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 2,
};
const { size: fontSizes } = theme.typography;

/** The style of each piece of a tile, in the kit's units. */
export function tileLook(props: TileLookProps): Required<TileStyle> {
  const own = { round: roundLook, long: longLook, squared: squaredLook }[props.type ?? 'round'](props);
  const pieces = mergeObjects(own, StyleSheet.flatten(props.style), StyleSheet.flatten(props.sx));
  return { ...emptyPieces, ...pieces };
}

const emptyPieces: Required<TileStyle> = {
  container: {},
  imageContainer: {},
  image: {},
  bodyContainer: {},
  titleContainer: {},
  title: {},
  description: {},
};

const square = (side: number) => ({ width: side, height: side });
const circleIf = (round: boolean | undefined): BoxPiece =>
  round ? { borderRadius: 1000, overflow: 'hidden' } : {};

function roundLook({ size = 'medium', imageSize, border }: TileLookProps): TileStyle {
  const side = pictureSides[size];
  return {
    container: { alignItems: 'center' },
    imageContainer: {
      ...square(side),
      ...circleIf(true),
      ...(border ? { border } : { borderWidth: StyleSheet.hairlineWidth, borderColor: 'white' }),
      backgroundColor: rgba('black', 0.5),
      alignItems: 'center',
      justifyContent: 'center',
    },
    image: square(imageSize ?? side - 22),
    title: { ...textShadow, fontWeight: 400, fontSize: size === 'large' ? fontSizes.lg : fontSizes.sm },
  };
}

function longLook({ size = 'medium', image, imageSize, roundImage }: TileLookProps): TileStyle {
  return {
    container: { height: longHeights[size], flexDirection: 'row', overflow: 'hidden' },
    imageContainer: { ...circleIf(roundImage), justifyContent: 'center', padding: 2 },
    image: square(imageSize ?? pictureSides[size]),
    bodyContainer: {
      flex: 1,
      justifyContent: 'center',
      alignItems: 'flex-start',
      padding: image ? 0 : 2,
    },
    titleContainer: { maxWidth: '100%' },
    title: { ...textShadow, fontWeight: 600, fontSize: fontSizes[size === 'large' ? '2xl' : 'xl'] },
    description: {
      ...textShadow,
      textAlign: 'left',
      fontSize: size === 'large' ? fontSizes.md : fontSizes.sm,
    },
  };
}

function squaredLook(props: TileLookProps): TileStyle {
  const { size = 'medium', textHeight, paddingVertical = 15 } = props;
  const aboveAndBelow = spacingOf(paddingVertical);
  return {
    container: {
      border: props.border ?? LIGHT_LINE,
      backgroundColor: props.backgroundColor ?? theme.palette.background.primary,
      borderRadius: 4,
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      height: squaredHeights[size],
      width: props.width,
      paddingTop: aboveAndBelow,
      paddingBottom: aboveAndBelow,
      paddingLeft: spacingOf(10),
      paddingRight: spacingOf(10),
      gap: 1.5,
    },
    imageContainer: circleIf(props.roundImage),
    image: square(props.imageSize ?? pictureSides[size]),
    titleContainer: textHeight ? { height: textHeight, justifyContent: 'center' } : {},
    title: { ...textShadow, fontWeight: 600, fontSize: size === 'large' ? fontSizes.md : fontSizes.sm },
  };
}
