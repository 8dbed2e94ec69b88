export { Button, type ButtonProps } from './Button/Button';
export { CircularProgress } from './CircularProgress/CircularProgress';
export {
  type DecomposedColor,
  decomposeColor,
  getColorFromString,
  hexToRgb,
  hslToRgb,
  recomposeColor,
} from './colors/decompose';
export { getContrastRatio, getContrastText, getLuminance } from './colors/luminance';
export { alpha, clamp, darken, emphasize, lighten, rgba } from './colors/shades';
export { type GlyphName, Icon, type IconProps } from './Icon/Icon';
export { Image, type ImageProps } from './Image/Image';
export type { PictureSource } from './Image/pictureSource';
export { parseBorderRadius, parseBorders } from './styles/borders';
export { buildStyle } from './styles/buildStyle';
export { getLineHeight } from './styles/getLineHeight';
export { transformStringDirectionGradientIntoArray } from './styles/gradientDirection';
export { mergeObjects } from './styles/mergeObjects';
export { processStyle } from './styles/processStyle';
export { Typography, type TypographyProps } from './Typography/Typography';
export { boxShadow, pxToRem } from './theme/boxShadow';
export {
  type ColorMode,
  type ColorName,
  getPalette,
  mainColor,
  type NamedColor,
  type Palette,
  shadeOf,
} from './theme/palette';
export { ResProvider, useRes } from './theme/ResProvider';
export { type BreakpointName, theme } from './theme/theme';
export type { FontSizeName, TextVariant } from './theme/typography';
export { useViewport } from './View/useViewport';
export { View } from './View/View';
export type { ViewProps } from './View/ViewProps';
