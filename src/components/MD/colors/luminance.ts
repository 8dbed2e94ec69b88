import { palette } from '../theme/palette';
import { decomposeColor, getColorFromString, hslToRgb } from './decompose';

/** Relative luminance from 0 (black) to 1 (white), to three decimals. */
export function getLuminance(color: string): number {
  const parts = decomposeColor(color);
  const { type, values } = parts.type.startsWith('hsl') ? decomposeColor(hslToRgb(parts)) : parts;
  const [red = 0, green = 0, blue = 0] = values.map((value) => {
    const channel = type === 'color' ? value : value / 255;
    return channel <= 0.03928 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4;
  });
  return Number((0.2126 * red + 0.7152 * green + 0.0722 * blue).toFixed(3));
}

export function getContrastRatio(one: string, other: string): number {
  const luminances = [getLuminance(one), getLuminance(other)];
  return (Math.max(...luminances) + 0.05) / (Math.min(...luminances) + 0.05);
}

/** Dark text where it stands out enough on the colour, light text elsewhere and on what is no colour. */
export function getContrastText(
  color: string,
  type: keyof typeof palette.text.dark = 'primary',
  threshold = 6,
): string {
  const dark = palette.text.dark[type];
  const light = palette.text.light[type];
  try {
    return getContrastRatio(getColorFromString(color) ?? color, dark) >= threshold ? dark : light;
  } catch {
    return light;
  }
}
