import { cssColors } from './cssColors';
import { type DecomposedColor, decomposeColor, hslToRgb, recomposeColor } from './decompose';
import { getContrastRatio, getLuminance } from './luminance';

export function clamp(value: number, lower = 0, upper = 1): number {
  return Math.min(Math.max(value, lower), upper);
}

/** Screens draw colours that people and servers chose: one that cannot be read stays as it is. */
function adjust(color: string, change: (parts: DecomposedColor) => DecomposedColor): string {
  let parts: DecomposedColor;
  try {
    parts = decomposeColor(color);
  } catch {
    return color;
  }
  return recomposeColor(change(parts));
}

const isHsl = ({ type }: DecomposedColor) => type.startsWith('hsl');

export function darken(color: string, coefficient: number): string {
  const kept = 1 - clamp(coefficient);
  return adjust(color, (parts) => ({
    ...parts,
    values: parts.values.map((value, index) => {
      const moves = isHsl(parts) ? index === 2 : index < 3;
      return moves ? value * kept : value;
    }),
  }));
}

export function lighten(color: string, coefficient: number): string {
  const share = clamp(coefficient);
  return adjust(color, (parts) => {
    const brightest = { rgb: 255, rgba: 255, hsl: 100, hsla: 100, color: 1 }[parts.type];
    return {
      ...parts,
      values: parts.values.map((value, index) => {
        const moves = isHsl(parts) ? index === 2 : index < 3;
        return moves ? value + (brightest - value) * share : value;
      }),
    };
  });
}

export function alpha(color: string, value: number): string {
  return adjust(color, ({ type, values, colorSpace }) => ({
    type: type === 'rgb' ? 'rgba' : type === 'hsl' ? 'hsla' : type,
    values: [...values.slice(0, 3), clamp(value)],
    colorSpace,
  }));
}

/** Moves a light colour toward black and any other toward white. */
export function emphasize(color: string, coefficient = 0.15): string {
  try {
    return getLuminance(color) > 0.5 ? darken(color, coefficient) : lighten(color, coefficient);
  } catch {
    return color;
  }
}

/** What small text needs against its ground, to one: 4.5, and a little for rounded luminances. */
const LEGIBLE = 4.55;
const DARKENING_STEP = 0.01;

/** In degrees of hue; and how far an orange fill turns towards red while it is darkened by all its light. */
const ORANGE = { from: 20, to: 50, turn: 75 };

/** Darker by that share. Orange that is only darkened turns to mud, so it becomes redder too. */
function deepen(fill: string, share: number): string {
  return adjust(darken(fill, share), (parts) => {
    const [red = 0, green = 0, blue = 0, ...opacity] = parts.values;
    if (isHsl(parts) || red <= green || green <= blue) return parts;
    const hue = (60 * (green - blue)) / (red - blue);
    if (hue < ORANGE.from || hue > ORANGE.to) return parts;
    const turned = Math.max(ORANGE.from, hue - Math.min(15, ORANGE.turn * share));
    return { ...parts, values: [red, blue + ((red - blue) * turned) / 60, blue, ...opacity] };
  });
}

/** The fill, darkened as far as a lighter text on it needs. What is behind a translucent one decides there. */
export function fillUnder(text: string, fill: string): string {
  try {
    const [, , , opacity = 1] = decomposeColor(fill).values;
    if (opacity < 1 || getLuminance(text) <= getLuminance(fill)) return fill;
    let legible = fill;
    for (let share = 0; share < 1 && getContrastRatio(text, legible) < LEGIBLE; ) {
      share += DARKENING_STEP;
      legible = deepen(fill, share);
    }
    return legible;
  } catch {
    return fill;
  }
}

const bareHex = /^[0-9a-f]{3,8}$/i;

/**
 * The colour at that opacity, whatever opacity it had. Hexadecimal digits may come without their "#",
 * and a CSS name means the CSS colour even where the palette has an entry of that name.
 */
export function rgba(color: string, opacity: number): string {
  const text = cssColors[color.toLowerCase()] ?? (bareHex.test(color) ? `#${color}` : color);
  try {
    const parts = decomposeColor(text);
    if (parts.type === 'color') return alpha(text, opacity);
    const { values } = isHsl(parts) ? decomposeColor(hslToRgb(parts)) : parts;
    return `rgba(${values.slice(0, 3).map(Math.trunc).join(', ')}, ${opacity})`;
  } catch {
    return color;
  }
}
