import { rgba } from '../colors/shades';

export function pxToRem(px: number, base = 16): string {
  return `${px / base}rem`;
}

type Pair = readonly [first?: number, second?: number];

/** A CSS shadow text; `offset` is [x, y] and `size` is [blur, spread], in px. */
export function boxShadow(
  offset: Pair | undefined,
  size: Pair | undefined,
  color: string,
  opacity: number,
  inset: '' | 'inset' = '',
): string {
  const [x = 0, y = 0] = offset ?? [];
  const [blur = 0, spread = 0] = size ?? [];
  const lengths = [x, y, blur, spread].map((length) => pxToRem(length)).join(' ');
  return `${inset} ${lengths} ${rgba(color, opacity)}`;
}
