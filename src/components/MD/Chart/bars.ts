import type { Palette } from '../theme/palette';

/** Values by position; null where there is none. */
export type Series = readonly (number | null | undefined)[];

export type BarColorScheme = 'mv' | 'fmv' | 'bonus' | 'cartellini';

/** What is drawn for a 0 that stands alone, so that the day does not look like one without a value. */
const STUB = 0.2;

/** The heights of the bars of the last series, held within the bounds; 0 where there is no value. */
export function drawnValues(data: readonly Series[], min = -Infinity, max = Infinity): number[] {
  return (data.at(-1) ?? []).map((value) => {
    if (value == null) return 0;
    if (value === 0) return data.length === 1 ? STUB : 0;
    return Math.min(max, Math.max(min, value));
  });
}

/** Nothing over a bar without a value of its own. */
export function barLabel(value: number): string {
  return value === 0 || value === STUB ? '' : String(Number(value.toFixed(2)));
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
