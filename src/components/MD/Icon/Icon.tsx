import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { StyleProp, TextProps, TextStyle } from 'react-native';
import { Image, type ImageProps } from '../Image/Image';
import { type ColorName, mainColor } from '../theme/palette';
import { theme } from '../theme/theme';
import type { OldSemantics } from '../View/semantics';

type Underscored<Name> = Name extends `${infer Head}-${infer Tail}` ? `${Head}_${Underscored<Tail>}` : Name;
/** The glyphs of the Material Icons font. */
export type GlyphName = Underscored<keyof typeof MaterialIcons.glyphMap>;

const sizes = { small: 16, medium: 22, default: 28, large: 36 };

export interface IconProps extends Omit<TextProps, 'children' | 'style' | OldSemantics> {
  /** A property and no child: the compiler takes a text between tags for any text. */
  name?: GlyphName;
  /** A picture in place of the glyph. */
  src?: ImageProps['src'];
  fontSize?: keyof typeof sizes | number;
  color?: ColorName;
  round?: boolean;
  /** Of a picture. */
  opacity?: number;
  /** Draws a picture without `opacity` half transparent. */
  hoverIcon?: boolean;
  resizeMode?: ImageProps['resizeMode'];
  /** Pixels throughout. */
  sx?: StyleProp<TextStyle>;
}

export function Icon({
  name,
  src,
  fontSize = 'default',
  color = 'white',
  round = false,
  opacity,
  hoverIcon = false,
  resizeMode,
  sx,
  ...glyphProps
}: IconProps) {
  const size = typeof fontSize === 'number' ? fontSize : sizes[fontSize];
  const borderRadius = round ? 1000 : undefined;

  if (src) {
    const ownStyle = {
      opacity: opacity ?? (hoverIcon ? 0.5 : undefined),
      borderRadius,
      overflow: 'hidden',
    } as const;
    const style = [ownStyle, sx as ImageProps['style']];
    return <Image src={src} width={size} height={size} resizeMode={resizeMode} style={style} />;
  }
  const glyph = name?.replaceAll('_', '-') as keyof typeof MaterialIcons.glyphMap | undefined;
  if (!glyph) return null;
  const ownStyle = { fontSize: size, color: mainColor(theme.palette, color), borderRadius };
  return <MaterialIcons {...glyphProps} name={glyph} style={[ownStyle, sx]} />;
}
