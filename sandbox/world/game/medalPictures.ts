import { across, at, faded, stroke } from '../../../scripts/artwork/scenes/canvas';
import { type Metal, metals, ribboned, solidIcon } from '../../../scripts/artwork/scenes/props';
import { pick } from '../players/draws';
import { seededRandom } from '../random';
import { draw } from './pictures';

const INK = '#0F0648';
const { gold, violet, blue, pink, bronze } = metals;

const marks = [
  'star',
  'bolt',
  'flame',
  'crown',
  'microphone',
  'headphones',
  'chess-rook',
  'meteor',
  'clover',
];
const ribbons = [
  ['#5C2BE8', '#A996FF'],
  ['#B3126E', '#FF8CC8'],
  ['#0F6E9C', '#5BDDEB'],
  ['#A81F32', '#FF9A8A'],
  ['#0F7A4A', '#6FE8A8'],
] as const;

/** Disc and ribbon; `figure` stands on it in white, with its own shadow. */
function medal(metal: Metal, [edge, middle]: readonly [string, string], figure: (colour: string) => string) {
  const mark = `${faded(at(figure(INK), 0, 2.5), 0.5)}${figure('#FFFFFF')}`;
  return draw(100, 100, at(ribboned(metal, mark, across(edge, middle, edge)), 50, 58, 0.86));
}

/** A creator's. */
export function medalPicture(id: string): string {
  const random = seededRandom(`medals/${id}`);
  const metal = pick([gold, violet, blue, pink, bronze], random) ?? gold;
  const name = pick(marks, random) ?? 'star';
  return medal(metal, pick(ribbons, random) ?? ribbons[0], (colour) => solidIcon(name, colour, 40));
}

/** Strokes on a board of 20 by 30 around its middle: pictures know no fonts. */
const digits = [
  'M0 -12C-9 -12 -9 12 0 12S9 -12 0 -12z',
  'M-5 -7L2 -12V12',
  'M-7 -6C-6 -14 8 -14 7 -5C6 2 -4 6 -7 12H8',
  'M-6 -12H7L0 -3C9 -4 9 12 0 12C-4 12 -6 11 -7.500 8',
  'M3 12V-12L-8 5H8',
  'M6 -12H-5L-6 -1C-1 -5 8 -3 7 5C6 13 -4 14 -7 8',
  'M4 -12C-3 -9 -8 0 -6 6C-4 14 7 14 7 5C7 -3 -4 -3 -6 5',
  'M-7 -12H7L-2 12',
  'M0 -1C-9 -2 -7 -12 0 -12S9 -2 0 -1C-10 0 -9 12 0 12S10 0 0 -1z',
  'M-4 12C3 9 8 0 6 -6C4 -14 -7 -14 -7 -5C-7 3 4 3 6 -5',
];

/** "medal" and how many. */
export function medalsPicture(name: string): string {
  const places = [...(/\d+$/.exec(name)?.[0] ?? '')];
  const strokes = places.map((digit, place) => {
    const x = (place - (places.length - 1) / 2) * 21;
    return (colour: string) => at(stroke(digits[Number(digit)] ?? '', colour, 6), x, 0);
  });
  return medal(gold, ribbons[0], (colour) => strokes.map((draws) => draws(colour)).join(''));
}
