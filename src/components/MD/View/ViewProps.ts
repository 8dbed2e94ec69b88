import type { ReactNode } from 'react';
import type {
  GestureResponderEvent,
  ImageResizeMode,
  ImageStyle,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ViewProps as PlatformViewProps,
  StyleProp,
  ViewStyle,
} from 'react-native';
import type { PictureSource } from '../Image/pictureSource';
import type { BorderTexts, BorderTraits } from '../styles/borders';
import type { KitStyle } from '../styles/KitStyle';
import type { BackgroundName, ColorName } from '../theme/palette';
import type { BreakpointName } from '../theme/theme';
import type { OldSemantics } from './semantics';

type Length = number | `${number}%`;
export type BoxStyle = KitStyle<ViewStyle & BorderTexts>;

/** What the look of a box depends on. Spacing counts in units of 8 px, corner radii in units of 4 px. */
export interface LookProps extends BorderTexts, BorderTraits {
  direction?: 'row' | 'column';
  forceMobileVertical?: boolean;
  spacing?: number;
  /** Suppresses the gap of `spacing`. */
  gridWrapper?: boolean;
  p?: number;
  px?: number;
  py?: number;
  pt?: number;
  pb?: number;
  pl?: number;
  pr?: number;
  m?: number;
  mx?: number;
  my?: number;
  mt?: number;
  mb?: number;
  ml?: number;
  mr?: number;
  /** Only a number makes the box grow. */
  flex?: boolean | number;
  flex1?: boolean;
  flexGrow?: boolean;
  flexShrink?: boolean;
  centerCenter?: boolean;
  justify?:
    | 'flex-start'
    | 'center'
    | 'flex-end'
    | 'space-between'
    | 'space-around'
    | 'space-evenly'
    | 'baseline';
  alignItems?: 'flex-start' | 'center' | 'flex-end' | 'stretch' | 'baseline' | 'end';
  wrap?: boolean | ViewStyle['flexWrap'];
  fullWidth?: boolean;
  fullHeight?: boolean;
  minHeight?: number | false;
  minWidth?: number | false;
  /** The name of a breakpoint sets no maximum. */
  maxWidth?: Length | BreakpointName;
  maxHeight?: Length;
  position?: 'absolute' | 'relative';
  /** 0 counts as not given. */
  opacity?: number;
  overflowHidden?: boolean;
  /** "auto" makes the box scroll. */
  overflow?: 'hidden' | 'visible' | 'auto';
  /** A text gives the corners one by one: "10px 5px". */
  borderRadius?: number | string;
  /** "primary" and "secondary" are the surfaces of those names, not the colours. */
  backgroundColor?: true | ColorName | null;
  backgroundColor2?: ColorName | null;
  gradient?: boolean | ColorName;
  paper?: boolean | BackgroundName;
  scrollable?: boolean;
  style?: BoxStyle;
  sx?: BoxStyle;
}

export interface BehaviourProps {
  children?: ReactNode;
  /** Where the gradient runs to ("bottom right"), or its two ends ("top left bottom right"). */
  gradientDirection?: string;
  divider?: true | ColorName | false;
  dividerMargin?: number;
  clickable?: boolean | 'highlight' | 'selected';
  /** Called only when the box is `clickable`. */
  onClick?: (event: GestureResponderEvent) => void;
  activeOpacity?: number;
  handleScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  blockScroll?: boolean;
  /** The box is the content of a bottom sheet. */
  bottomModal?: boolean;
  /** The height runs to `endHeight` while `animationStarter` is truthy, else to `startHeight`. */
  animated?: boolean;
  animationStarter?: unknown;
  startHeight?: number;
  endHeight?: number;
  /** In ms. */
  animationSpeed?: number;
  blur?: boolean;
  blurAmount?: number;
  backgroundImage?: PictureSource;
  imageStyle?: StyleProp<ImageStyle>;
  resizeMode?: Extract<ImageResizeMode, 'cover' | 'contain' | 'stretch'>;
  avoidKeyboard?: boolean;
}

export type PassedOnProps = Omit<PlatformViewProps, keyof LookProps | keyof BehaviourProps | OldSemantics>;
export type ViewProps = LookProps & BehaviourProps & PassedOnProps;
