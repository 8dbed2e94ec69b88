import sharp from 'sharp';
import type { Drawing } from '../drawing';
import { svg } from '../paint';
import { defined } from './canvas';

/**
 * A picture measured in px of the screen, kept at `scale` times that size. The denser it is, the less `quality` it
 * needs.
 */
export function scene(
  width: number,
  height: number,
  content: string,
  scale = 2.5,
  { quality = 82, alphaQuality = 90 } = {},
): Drawing {
  const drawing = Buffer.from(svg(width, height, defined(content)));
  const picture = () =>
    sharp(drawing, { density: 72 * scale }).webp({
      quality,
      alphaQuality,
      effort: 6,
      smartSubsample: true,
    });
  return { format: 'webp', content: () => picture().toBuffer() };
}
