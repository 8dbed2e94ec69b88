import { StyleSheet, type ViewStyle } from 'react-native';
import { darken, type NamedColor, rgba, theme } from '@/components/MD';
import { verticalGradient } from './verticalGradient';

const { palette, specific } = theme;

/** How strongly a value's colour shows on a cell's black ground. */
const TINT = 0.34;

/** Makes one style for each key, however many cells are drawn with it. */
export function once<Key>(build: (key: Key) => ViewStyle) {
  const known = new Map<Key, ViewStyle>();
  return (key: Key): ViewStyle => {
    const style = known.get(key) ?? StyleSheet.create({ fill: build(key) }).fill;
    known.set(key, style);
    return style;
  };
}

export const paletteFill = once((name: NamedColor) =>
  verticalGradient(palette[name].main, palette[name].gradient),
);

export const paletteTint = once((name: NamedColor) =>
  verticalGradient(rgba(palette[name].main, TINT), rgba(palette[name].gradient, TINT)),
);

/** Of any colour. */
export const plainTint = once((color: string) => ({ backgroundColor: darken(color, 1 - TINT) }));

export const indexTint = once((level: number) => {
  const { color1, color2 } = specific.indici[level] ?? specific.indici[0];
  return verticalGradient(rgba(color1, TINT), rgba(color2, TINT));
});
