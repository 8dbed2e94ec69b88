/*
 * Wraps drawn content into an SVG with its size set, and derives a pair of colours from an id.
 */
import { svg } from '../../../scripts/artwork/paint';
import { defined } from '../../../scripts/artwork/scenes/canvas';
import { seededRandom } from '../random';

const hues = ['#7C66FF', '#EB4CA1', '#1396AA', '#469D34', '#D0740B', '#258CF4', '#EC555F', '#A669F7'];

/** Twice as dense as the board that it is drawn on. */
export const draw = (width: number, height: number, content: string) =>
  svg(width, height, defined(content)).replace('<svg', `<svg width="${2 * width}" height="${2 * height}"`);

export function colours(id: string): [string, string] {
  const random = seededRandom(`colours/${id}`);
  const first = Math.floor(random() * hues.length);
  // A step of 1 to 7 through eight hues never lands on the first again: from 6, a step of 3 gives
  // 9 % 8 = 1.
  const second = (first + 1 + Math.floor(random() * (hues.length - 1))) % hues.length;
  return [hues[first] ?? '', hues[second] ?? ''];
}
