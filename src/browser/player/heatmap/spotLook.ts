import { scaleLinear } from 'd3-scale';

/** A blurred disc; lengths in px. */
export interface Disc {
  color: string;
  opacity: number;
  radius: number;
  /** The standard deviation of the blur. */
  blur: number;
}

// Beyond its last stop each scale goes on as it did before it.
const color = scaleLinear(
  [0, 0.1, 0.14, 0.17, 0.2, 0.3, 0.4],
  ['yellow', 'orange', 'orange', 'red', 'orange', 'red', 'red'],
);
const opacity = scaleLinear([0, 0.1, 0.14, 0.17, 0.2, 0.3], [0.2, 0.7, 1, 0.5, 0.8, 1]);
/** Of the map's width. */
const blur = scaleLinear(
  [0, 0.1, 0.2, 0.3, 0.4, 0.6, 0.7],
  [0.0047, 0.007, 0.0093, 0.007, 0.007, 0.008, 0.008],
);
/** Of the map's width. */
const radius = scaleLinear([0, 0.1, 0.4, 0.5], [0.00418, 0.00511, 0.00697, 0.00791]);

export function coreLook(heat: number, mapWidth: number): Disc {
  return {
    color: color(heat),
    opacity: Math.min(1, opacity(heat)),
    radius: radius(heat) * mapWidth,
    blur: blur(heat) * mapWidth,
  };
}

export function haloLook(heat: number, mapWidth: number): Disc {
  return { color: 'yellow', opacity: 0.8, radius: 2.5 * radius(heat) * mapWidth, blur: 1.8 };
}
