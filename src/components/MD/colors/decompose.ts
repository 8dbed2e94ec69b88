/*
 * Takes colour texts apart into numbers and writes them back. decomposeColor is the way in: it
 * resolves names first, sends hexadecimal texts through hexToRgb and reads the result again, and
 * throws on what it cannot read. recomposeColor is the way out, and hslToRgb uses both.
 */
import { namedColors } from '../theme/palette';
import { cssColors } from './cssColors';

const colorTypes = ['rgb', 'rgba', 'hsl', 'hsla', 'color'] as const;
const colorSpaces = ['srgb', 'display-p3', 'a98-rgb', 'prophoto-rgb', 'rec-2020'] as const;

export interface DecomposedColor {
  type: (typeof colorTypes)[number];
  /** Three channels in the type's own ranges, then the alpha from 0 to 1 if there is one. */
  values: number[];
  colorSpace?: (typeof colorSpaces)[number];
}

const oneOf = <Member extends string>(members: readonly Member[], text: string | undefined) =>
  members.find((member) => member === text);

export function hexToRgb(hex: string): string {
  const digits = hex.slice(1);
  // Six digits or more are read in pairs, fewer one by one and doubled: "#eee" gives ee three
  // times, which is 238.
  const groups = digits.match(digits.length >= 6 ? /.{1,2}/g : /./g);
  if (!groups) return '';
  const channels = groups.map((group, index) => {
    const value = Number.parseInt(group.length === 1 ? group + group : group, 16);
    // A fourth group is the opacity, brought to 0 to 1 with three decimals: 80 is 128, and 128 /
    // 255 gives 0.502.
    return index < 3 ? value : Math.round((value / 255) * 1000) / 1000;
  });
  return `rgb${channels.length > 3 ? 'a' : ''}(${channels.join(', ')})`;
}

/** The colour of a palette name or, failing that, of a CSS name. */
export function getColorFromString(name: string): string | null {
  // Palette names match in their exact case and win over CSS names. The own-key check keeps words
  // like "constructor" from finding something inherited.
  if (Object.hasOwn(namedColors, name)) return namedColors[name as keyof typeof namedColors].main;
  const lowerCase = name.toLowerCase();
  return Object.hasOwn(cssColors, lowerCase) ? (cssColors[lowerCase] ?? null) : null;
}

export function decomposeColor(color: string | DecomposedColor): DecomposedColor {
  // The same object comes back, not a copy, so callers must not change its values in place.
  if (typeof color !== 'string') return color;
  const text = getColorFromString(color) ?? color;
  if (text.startsWith('#')) return decomposeColor(hexToRgb(text));

  const opening = text.indexOf('(');
  // Without a bracket the index is -1, and the clamp makes that an empty type, which is refused.
  // Unclamped, the bare word "rgba" would lose its last letter and pass as "rgb".
  const type = oneOf(colorTypes, text.slice(0, Math.max(0, opening)));
  if (!type) throw new Error(`Unsupported color: ${color}`);
  const inner = text.slice(opening + 1, -1);
  if (type !== 'color') return { type, values: readChannels(inner.split(','), color) };

  // With the slash turned into a space, the opacity becomes an ordinary fourth word, however it
  // was spaced.
  const [space, ...words] = inner.replace('/', ' ').trim().split(/\s+/);
  const colorSpace = oneOf(colorSpaces, space);
  if (!colorSpace) throw new Error(`Unsupported color space: ${color}`);
  return { type, values: readChannels(words, color), colorSpace };
}

function readChannels(words: string[], color: string): number[] {
  // parseFloat stops at the percent sign, so "50%" is read as 50; recomposeColor puts the sign
  // back.
  const values = words.map(Number.parseFloat);
  if (values.length < 3 || values.some(Number.isNaN)) throw new Error(`Unsupported color: ${color}`);
  return values;
}

export function recomposeColor({ type, values, colorSpace }: DecomposedColor): string {
  if (type === 'color') {
    const [alpha] = values.slice(3);
    const channels = values.slice(0, 3).join(' ');
    return `color(${colorSpace} ${channels}${alpha === undefined ? '' : ` /${alpha}`})`;
  }
  const written = values.map((value, index) => {
    // Channels are cut, not rounded: 178.5 is written as 178. The opacity keeps its decimals.
    if (type.startsWith('rgb')) return index < 3 ? Math.trunc(value) : value;
    return index === 1 || index === 2 ? `${value}%` : value;
  });
  return `${type}(${written.join(', ')})`;
}

export function hslToRgb(color: string | DecomposedColor): string {
  const { type, values } = decomposeColor(color);
  const [hue = 0, saturation = 0, lightness = 0, alpha] = values;
  const l = lightness / 100;
  // How far a channel can lie from the lightness. For hsl(120, 50%, 50%) it is 0.25, so red and
  // blue fall to 0.25, written 64, and green rises to 0.75, written 191.
  const reach = (saturation / 100) * Math.min(l, 1 - l);
  const channel = (offset: number) => {
    const k = (offset + hue / 30) % 12;
    return Math.round((l - reach * Math.max(Math.min(k - 3, 9 - k, 1), -1)) * 255);
  };
  const channels = [channel(0), channel(8), channel(4)];
  return type === 'hsla' && alpha !== undefined
    ? recomposeColor({ type: 'rgba', values: [...channels, alpha] })
    : recomposeColor({ type: 'rgb', values: channels });
}
