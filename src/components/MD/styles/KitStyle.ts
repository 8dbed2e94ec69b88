import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

/** Spacing that the kit would leave in pixels, while that of single sides counts in units. */
type UnscaledSpacing =
  | `${'margin' | 'padding'}${'Vertical' | 'Horizontal' | 'Start' | 'End' | 'Block' | 'Inline'}`
  | 'rowGap'
  | 'columnGap';

type Scaled<Style> = Omit<Style, UnscaledSpacing> & { [Name in UnscaledSpacing]?: undefined };

/** Spacing counts in units of 8 px, radii in units of 4 px. */
export type KitBoxStyle = Scaled<ViewStyle>;
export type KitTextStyle = Scaled<TextStyle>;

export type KitStyle<Style> = StyleProp<Scaled<Style>>;
