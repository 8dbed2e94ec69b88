/** In s: how long what is let go would keep its speed. */
const REACH = 0.2;

/** The point nearest to where something comes to rest that is let go at `offset`. In px, and px per second. */
export function snapPoint(offset: number, velocity: number, points: readonly number[]): number {
  'worklet';
  const end = offset + REACH * velocity;
  return points.reduce((nearest, point) =>
    Math.abs(point - end) < Math.abs(nearest - end) ? point : nearest,
  );
}
