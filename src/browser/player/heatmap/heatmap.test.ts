/*
 * Checks the heatmap's calculations without drawing anything: how points are grouped by heat and
 * placed in pixels, how a heat becomes a colour and measures, and how a blurred disc becomes
 * gradient stops.
 */
import { heatSpots, type PitchPoint } from './heatSpots';
import { softEdge } from './softEdge';
import { coreLook, haloLook } from './spotLook';

const at = (...places: [x: number, y: number][]): PitchPoint[] => places.map(([x, y]) => ({ x, y }));

/** On a surface where a percent is a pixel. */
const heats = (points: PitchPoint[]) =>
  heatSpots(points, 100, 100).map(({ heat, centres }) => [heat, centres.length]);

// Each expectation lists pairs of heat and number of places, coolest first. In the row of three,
// the outer places have a crowd of 2, the middle one of 3 and the distant one of 1, itself
// included; between 1 and 3 that makes heats of 0.5, 1 and 0.
test.each<[string, PitchPoint[], number[][]]>([
  ['nobody', [], []],
  ['a lone place', at([50, 50]), [[0, 1]]],
  ['everybody equally crowded', at([50, 50], [50, 50], [10, 10], [10, 10]), [[0, 4]]],
  [
    'neighbours 3 px apart on both axes',
    at([50, 50], [53, 47], [10, 10]),
    [
      [0, 1],
      [1, 2],
    ],
  ],
  ['places 4 px apart on one axis', at([50, 50], [54, 50], [10, 10]), [[0, 3]]],
  [
    'a row in which only the middle one has two neighbours',
    at([47, 50], [50, 50], [53, 50], [10, 10]),
    [
      [0, 1],
      [0.5, 2],
      [1, 1],
    ],
  ],
])('the heat of %s', (_, points, expected) => {
  expect(heats(points)).toEqual(expected);
});

test('places are counted from the lower left and drawn from the upper left, in whole pixels', () => {
  // The three lie too far apart to heat each other, so they share one group and keep their order.
  // The last one is rounded from 139.5 and 138.58.
  const [group] = heatSpots(at([100, 0], [0, 100], [50, 25]), 279, 184.77);
  expect(group?.centres).toEqual([
    [279, 185],
    [0, 0],
    [140, 139],
  ]);
});

test('thousands of places are counted as one by one', () => {
  // The two remainders repeat together only after 101 × 97 = 9797 steps, so the 3000 places all
  // differ, and are the same in each run.
  const points = Array.from({ length: 3000 }, (_, index) => ({
    x: (index * 37) % 101,
    y: (index * 61) % 97,
  }));
  // A plain comparison of all pairs, in which a point is near itself, as a check on the faster
  // count by rows.
  const isNear = (one: PitchPoint, other: PitchPoint) =>
    Math.abs(one.x - other.x) <= 3 && Math.abs(one.y - other.y) <= 3;
  const crowds = points.map((point) => points.filter((other) => isNear(point, other)).length);
  const [least, most] = [Math.min(...crowds), Math.max(...crowds)];
  // Heats are told apart by two decimals, so crowds from 0.995 of the way up belong to the hottest
  // group.
  const hottest = crowds.filter((crowd) => (crowd - least) / (most - least) >= 0.995).length;
  expect(heats(points).at(-1)).toEqual([1, hottest]);
});

// Heat 0.05 lies halfway between the first two stops, hence an opacity between 0.2 and 0.7. Heat 1
// is beyond the last stops: the radius goes on growing, to 12.61, while the opacity is capped at
// 1.
test.each([
  [0, 'rgb(255, 255, 0)', 0.2, 4.7, 4.18],
  [0.05, 'rgb(255, 210, 0)', 0.45, 5.85, 4.645],
  [0.2, 'rgb(255, 165, 0)', 0.8, 9.3, 5.73],
  [1, 'rgb(255, 0, 0)', 1, 8, 12.61],
])('a spot of heat %d on a map of 1000 px', (heat, color, opacity, blur, radius) => {
  const core = coreLook(heat, 1000);
  expect(core.color).toBe(color);
  expect(core.opacity).toBeCloseTo(opacity);
  expect(core.blur).toBeCloseTo(blur);
  expect(core.radius).toBeCloseTo(radius);
  expect(haloLook(heat, 1000).radius).toBeCloseTo(2.5 * radius);
});

test('a soft disc is opaque inside, half as much at its edge, and fades to nothing', () => {
  // With a blur of a third of the radius the reach is 50 + 3 × 50 / 3 = 100, which puts the disc's
  // own edge exactly at the stop 0.5.
  const { reach, stops } = softEdge({ color: 'red', opacity: 0.8, radius: 50, blur: 50 / 3 });
  expect(reach).toBeCloseTo(100);
  const [centre, edge, end] = [0, 0.5, 1].map(
    (place) => stops.find(({ offset }) => offset === place)?.opacity,
  );
  expect(centre).toBeCloseTo(0.8 * (1 - Math.exp(-4.5)));
  expect(edge).toBeGreaterThan(0.3);
  expect(edge).toBeLessThan(0.4);
  expect(end).toBe(0);
});
