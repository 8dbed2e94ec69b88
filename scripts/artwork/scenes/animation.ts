import type { Drawing, Drawings } from '../drawing';
import { aura, SIDE } from './animationAura';
import { liveDot } from './animationLive';

const CANVAS = 1080;
/** Few pictures that fade into one another: a phone keeps each in memory at 1.4 MB. */
const TONGUES = 5;
const STEPS = 4 * TONGUES;

const fixed = (value: number | number[]) => ({ a: 0, k: value });

/** A function of one turn as keyframes; what it gives for 0 it must give for 1. */
function overTime(frames: number, value: (turn: number) => number[]) {
  const pace = { i: { x: [0.833], y: [0.833] }, o: { x: [0.167], y: [0.167] } };
  const keyframes = Array.from({ length: STEPS + 1 }, (_, step) => ({
    t: Number(((frames * step) / STEPS).toFixed(2)),
    s: value(step / STEPS).map(Math.round),
    ...pace,
  }));
  return { a: 1, k: keyframes };
}

/** A picture that swells while it appears and fades, once in each turn. */
function tongue(index: number, frames: number) {
  const life = (turn: number) => (turn + index / TONGUES) % 1;
  const pulse = (turn: number) => 0.86 + 0.14 * Math.cos(4 * Math.PI * turn);
  const opacity = (turn: number) => [100 * pulse(turn) * Math.sin(Math.PI * life(turn)) ** 2];
  const size = (turn: number) => {
    const scale = ((94 + 8 * life(turn)) * CANVAS) / SIDE;
    return [scale, scale, 100];
  };
  const transform = {
    p: fixed([CANVAS / 2, CANVAS / 2, 0]),
    a: fixed([SIDE / 2, SIDE / 2, 0]),
    r: fixed(0),
    s: overTime(frames, size),
    o: overTime(frames, opacity),
  };
  const timing = { ip: 0, op: frames, st: 0, sr: 1, bm: 0, ao: 0 };
  return {
    ty: 2,
    ind: index + 1,
    nm: `tongue ${index + 1}`,
    refId: `image_${index}`,
    ...timing,
    ks: transform,
  };
}

/** The light round a badge; the player shows only its middle, 55 % of the width and 65 % of the height. */
function badgeAura(name: string, frames: number, colours: [deep: string, pale: string]): Drawing {
  const indexes = Array.from({ length: TONGUES }, (_, index) => index);
  const asset = async (index: number) => ({
    id: `image_${index}`,
    w: SIDE,
    h: SIDE,
    u: '',
    p: `data:image/png;base64,${(await aura(colours, index)).toString('base64')}`,
    e: 1,
  });
  const content = async () =>
    JSON.stringify({
      v: '5.9.0',
      nm: name,
      fr: 12,
      ip: 0,
      op: frames,
      w: CANVAS,
      h: CANVAS,
      ddd: 0,
      assets: await Promise.all(indexes.map(asset)),
      layers: indexes.map((index) => tongue(index, frames)),
    });
  return { format: 'json', content };
}

export const animation: Drawings = {
  blue: badgeAura('Light blue00', 41, ['#1f7bff', '#c4f4ff']),
  green: badgeAura('Green00', 41, ['#12c24a', '#dcffc4']),
  live: liveDot,
  red: badgeAura('red00', 42, ['#ff1f45', '#ffc0a0']),
  yellow: badgeAura('yellow00', 42, ['#ffae00', '#fffbc0']),
};
