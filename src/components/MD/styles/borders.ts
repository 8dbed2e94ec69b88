import type { StyleRecord } from './mergeObjects';

const sides = ['', 'Top', 'Bottom', 'Left', 'Right'] as const;
type Side = (typeof sides)[number];
const traits = ['Width', 'Style', 'Color'] as const;
type Trait = (typeof traits)[number];

export type BorderTextName = `border${Side}`;
export type BorderTraitName = `border${Side}${Trait}`;

/** Borders as texts ("solid 1px white"), which the platforms' own styles do not know. */
export type BorderTexts = { [Name in BorderTextName]?: string };
export type BorderTraits = {
  [Name in BorderTraitName]?: Name extends `${string}Width`
    ? number
    : Name extends `${string}Style`
      ? 'solid' | 'dotted' | 'dashed'
      : string;
};

interface BorderProps extends BorderTexts, BorderTraits {
  style?: (BorderTexts & { [Name in BorderTraitName]?: unknown }) | null;
}

export const borderTextNames = sides.map((side): BorderTextName => `border${side}`);
export const borderTraitNames = sides.flatMap((side) =>
  traits.map((trait): BorderTraitName => `border${side}${trait}`),
);

/** Reads "solid 1px white" and "1px solid white". A colour counts from the third word on. */
function parseBorderText(text: string | undefined): { [Name in Trait]?: string | number } {
  if (!text) return {};
  const [first, second, ...rest] = text.split(' ');
  const Color = rest.join(' ');
  if (!Color) return {};
  const word = first === 'solid' ? second : second === 'solid' ? first : undefined;
  const Width = widthInPixels(word);
  return Width === undefined ? { Color } : { Width, Style: 'solid', Color };
}

function widthInPixels(word = ''): number | undefined {
  if (word.includes('px')) return Number.parseInt(word, 10);
  if (word.includes('rem')) return Number.parseFloat(word) * 16;
  return undefined;
}

/**
 * The borders of a control's properties as a flat style: a single key beats a text, and `style` beats the
 * properties. A width of 0 counts as none.
 */
export function parseBorders(props: BorderProps): BorderTraits | { border: 'none' } {
  const { style } = props;
  if (props.border === 'none' || style?.border === 'none') return { border: 'none' };
  const borders: StyleRecord = {};
  for (const side of sides) {
    const ownText = parseBorderText(props[`border${side}`]);
    const styleText = parseBorderText(style?.[`border${side}`]);
    for (const trait of traits) {
      const name = `border${side}${trait}` as const;
      borders[name] = style?.[name] || props[name] || styleText[trait] || ownText[trait] || undefined;
    }
  }
  return borders;
}

/** [top left, top right, bottom right, bottom left] of a corner text such as "10px 5px". */
export function parseBorderRadius(text: string): [number, number, number, number] {
  const corners = text.split(' ').map((word) => Number.parseInt(word, 10));
  const [a = 0, b = a, c = a, d = b] = corners;
  return corners.length === 3 || corners.length > 4 ? [0, 0, 0, 0] : [a, b, c, d];
}
