/*
 * Draws medals as SVG text, all through the same frame of disc, ribbon and figure. A creator's
 * medal takes metal, mark and ribbon from a random source seeded with the id, so an id keeps its
 * picture; a counted one is gold and shows the digits that end its name.
 */
import { across, at, faded } from '../../../scripts/artwork/scenes/canvas';
import { type Metal, metals, numeral, ribboned, solidIcon } from '../../../scripts/artwork/scenes/props';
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
  // The figure is drawn twice, which is why it comes as a function of its colour: first dark, half
  // faded and 2.5 lower, then white over it.
  const mark = `${faded(at(figure(INK), 0, 2.5), 0.5)}${figure('#FFFFFF')}`;
  return draw(100, 100, at(ribboned(metal, mark, across(edge, middle, edge)), 50, 54, 0.8));
}

/** A creator's. */
export function medalPicture(id: string): string {
  const random = seededRandom(`medals/${id}`);
  const metal = pick([gold, violet, blue, pink, bronze], random) ?? gold;
  const name = pick(marks, random) ?? 'star';
  return medal(metal, pick(ribbons, random) ?? ribbons[0], (colour) => solidIcon(name, colour, 40));
}

/** "medal" and how many. */
export const medalsPicture = (name: string) =>
  medal(gold, ribbons[0], (colour) => numeral(/\d+$/.exec(name)?.[0] ?? '', colour));
