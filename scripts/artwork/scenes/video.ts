/*
 * Renders the stadium's SVG frames to PNG and joins them into one animated WebP, but only when the
 * drawing's content is asked for.
 */
import sharp from 'sharp';
import type { Drawing, Drawings } from '../drawing';
import { svg } from '../paint';
import { FRAMES, stadiumAtNight } from './videoStadium';

const WIDTH = 520;
const FRAME_TIME = 110;

/** Moving pictures that play once and rest on the last one. */
function film(frames: string[]): Drawing {
  const content = async () => {
    const drawn = frames.map((frame) =>
      sharp(Buffer.from(frame), { density: 150 }).resize({ width: WIDTH }).png().toBuffer(),
    );
    // Promise.all keeps the frames in order, though they are rendered together; 28 of them last
    // about three seconds.
    return sharp(await Promise.all(drawn), { join: { animated: true } })
      .webp({ quality: 78, effort: 6, loop: 1, delay: frames.map(() => FRAME_TIME) })
      .toBuffer();
  };
  return { format: 'webp', content };
}

export const video: Drawings = {
  stadium: film(Array.from({ length: FRAMES }, (_, frame) => svg(390, 326, stadiumAtNight(frame)))),
};
