import { clamp } from '../colors/shades';
import type { Palette } from '../theme/palette';

/** Values by position; null where there is none. */
export type Series = readonly (number | null | undefined)[];

export type BarColorScheme = 'mv' | 'fmv' | 'bonus' | 'cartellini';

/** What is drawn for a 0 that stands alone, so that the day does not look like one without a value. */
const STUB = 0.2;

export interface Bar {
  /** Held within the chart's bounds. */
  height: number;
  /** The true figure, also where the bar is cut. Nothing for 0 and where there is no value. */
  label: string;
}

/** One for each position of the last series. */
export function barsOf(data: readonly Series[], min = -Infinity, max = Infinity): Bar[] {
  return (data.at(-1) ?? []).map((value) => {
    if (!value) return { height: value === 0 && data.length === 1 ? STUB : 0, label: '' };
    return { height: clamp(value, min, max), label: String(Number(value.toFixed(2))) };
  });
}

export function barColor(palette: Palette, scheme: string | undefined, value: number): string | undefined {
  const { general, darkMv, fmv, mv } = palette.elements.barChart;
  switch (scheme) {
    case 'fmv':
    case 'mv':
      if (value === 0) return undefined;
      if (scheme === 'fmv' && value >= 9) return general.blue;
      if (value >= 6.5) return darkMv[0];
      if (value >= 6) return darkMv[1];
      return value >= 5.5 ? darkMv[2] : darkMv[3];
    case 'bonus':
      if (value >= 0.5) return fmv[0];
      if (value === 0 || value === STUB) return general.grey;
      return value > -0.5 ? fmv[1] : fmv[2];
    case 'cartellini':
      if (value <= -1) return general.red;
      return value <= -0.5 ? general.yellow : general.grey;
    default:
      return mv[0];
  }
}
