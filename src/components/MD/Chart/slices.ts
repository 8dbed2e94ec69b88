import { normalize } from '@/plain/numbers';
import { clamp, rgba } from '../colors/shades';
import type { Palette } from '../theme/palette';
import type { Series } from './bars';

/** Even the worst value keeps a slice that can be seen. */
const SMALLEST = 0.2;

export interface Slice {
  value: number | null | undefined;
  /** The radius, as a share of the chart's. */
  size: number;
}

/** The values of all series in one round, each between the bounds of its own position. */
export function slicesOf(
  data: readonly { data: Series }[],
  min: readonly (number | null | undefined)[] = [],
  max: readonly (number | null | undefined)[] = [],
): Slice[] {
  return data.flatMap((series) =>
    series.data.map((value, index) => {
      const size = normalize(value, min[index], max[index], 2, SMALLEST, 1) ?? SMALLEST;
      return { value, size: clamp(size, SMALLEST, 1) };
    }),
  );
}

export function sliceColor({ success, warning, error }: Palette, size: number): string {
  if (size >= 0.76) return rgba(success.main, 0.75);
  return rgba(size >= 0.48 ? warning.main : error.main, 0.84);
}

/** The slice at a point measured from the centre, counted clockwise from the one at the top. */
export function sliceAt(x: number, y: number, count: number): number {
  const turn = Math.atan2(x, -y) / (2 * Math.PI);
  return (Math.round(turn * count) + count) % count;
}
