import { normalize } from '@/plain/numbers';

/** A player's place on the pitch in percent of its width and height, measured from the lower left. */
export interface PitchPoint {
  x: number;
  y: number;
}

/** Spots that look alike. */
export interface HeatGroup {
  /** From 0, where he was least often, to 1. */
  heat: number;
  /** In px from the surface's upper left. */
  centres: PixelPoint[];
}

type PixelPoint = readonly [x: number, y: number];

/** Points no further apart than this on both axes heat each other, in px. */
const REACH = 3;
const reaches = Array.from({ length: 2 * REACH + 1 }, (_, index) => index - REACH);

/** One spot for each point on a surface of that size, the coolest first. */
export function heatSpots(points: readonly PitchPoint[], width: number, height: number): HeatGroup[] {
  const centres = points.map(
    ({ x, y }): PixelPoint => [Math.round((x / 100) * width), Math.round(((100 - y) / 100) * height)],
  );
  const crowds = neighbours(centres);
  const least = crowds.reduce((a, b) => Math.min(a, b), Infinity);
  const most = crowds.reduce((a, b) => Math.max(a, b), 0);

  const groups = new Map<number, PixelPoint[]>();
  centres.forEach((centre, index) => {
    const heat = normalize(crowds[index], least, most, 2) ?? 0;
    const group = groups.get(heat);
    if (group) group.push(centre);
    else groups.set(heat, [centre]);
  });
  return [...groups].map(([heat, group]) => ({ heat, centres: group })).sort((a, b) => a.heat - b.heat);
}

/** How many points each point has within reach, itself included. */
function neighbours(centres: readonly PixelPoint[]): number[] {
  // Numbers are several times faster than texts here; no surface is as high as a column is long.
  const pixel = (x: number, y: number) => x * 100_000 + y;
  // Each point is entered at every height that it reaches, so that a look along one row finds all.
  const rows = new Map<number, number>();
  for (const [x, y] of centres) {
    for (const away of reaches) {
      const key = pixel(x, y + away);
      rows.set(key, (rows.get(key) ?? 0) + 1);
    }
  }
  return centres.map(([x, y]) => reaches.reduce((sum, away) => sum + (rows.get(pixel(x + away, y)) ?? 0), 0));
}
