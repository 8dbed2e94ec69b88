import type { Disc } from './spotLook';

/** Further out than this many deviations of the blur, nothing is left of a disc. */
const DEVIATIONS = 3;
const STOPS = 8;
const DIRECTIONS = 16;

/** A radial gradient that looks like the blurred disc, and costs much less to draw. */
export function softEdge({ radius, blur, opacity }: Disc) {
  const reach = radius + DEVIATIONS * blur;
  const stops = Array.from({ length: STOPS + 1 }, (_, index) => {
    const offset = index / STOPS;
    return { offset, opacity: offset < 1 ? opacity * coverage(offset * reach, radius, blur) : 0 };
  });
  return { reach, stops };
}

/**
 * How much a blur leaves at a distance from the disc's centre: the share of a normal distribution around that
 * place which falls on the disc, summed up along the disc's edge.
 */
function coverage(distance: number, radius: number, blur: number): number {
  let sum = 0;
  for (let index = 0; index < DIRECTIONS; index += 1) {
    const across = distance * radius * Math.cos((Math.PI * (index + 0.5)) / DIRECTIONS);
    const squared = distance ** 2 + radius ** 2 - 2 * across;
    sum += ((radius ** 2 - across) / squared) * (1 - Math.exp(-squared / (2 * blur ** 2)));
  }
  return sum / DIRECTIONS;
}
