/*
 * Draws the tiles of the game's menu, where `tile` supplies the ground, the light and two beams
 * and the caller supplies the subject. Subjects are composed from props and from the calendar,
 * rule book and cards built here, all drawn around 0, 0 and then placed and scaled. `gameTiles`
 * collects the tiles under their names, while `squadTile` is exported on its own.
 */
import type { Drawings } from '../drawing';
import { arena } from './buildings';
import { at, box, down, faded, glow, oval, shape, slant, stroke } from './canvas';
import { bust, people } from './people';
import {
  clipboard,
  coin,
  cone,
  contract,
  metals,
  pile,
  ribboned,
  shadow,
  shirt,
  solidIcon,
  whistle,
} from './props';
import { scene } from './scene';
import { beam, haze } from './stadium';

/** The game's nine tiles, 85 px high; their titles stand on a shade over the lower fifth. */
function tile(light: string, subject: string) {
  // The subject is placed in units of 128 by 96 and painted last, over the beams. The thin lines
  // behind it are a halfway line and the lower half of a centre circle.
  return scene(
    128,
    96,
    `${box(0, 0, 128, 96, slant('#3F2FBE', '#241690', '#120750'))}${haze(64, 44, 74, light, 0.75)}
     ${stroke('M-4 62H132M64 62V100M36 62A28 12 0 0 0 92 62', '#FFFFFF30', 1.4)}
     ${beam(6, -6, 62, 84, 70, 0.4)}${beam(122, -6, 66, 84, 70, 0.4)}${subject}`,
    3,
  );
}

/**
 * The third friend is painted last, and `friend_button` puts that one in the middle, slightly
 * larger and in front of the other two.
 */
const friends = [people[1], people[0], people[2]] as const;

/**
 * Steps of 16 and 15 around a field of 13 by 12 leave gaps of 3. Four columns run from -31 to 30
 * and so fit the sheet, which reaches from -40 to 40.
 */
const day = (column: number, row: number, colour: string) =>
  box(-31 + column * 16, -14 + row * 15, 13, 12, colour, 2.5);
/**
 * Eight colours for two rows of four. The pink one has index 5, which gives column 1 and row 1,
 * counted from 0.
 */
const month = ['#7C66FF', '#D9D4FA', '#C8F542', '#D9D4FA', '#D9D4FA', '#EB4CA1', '#D9D4FA', '#7C66FF'];

/**
 * The red head ends at y -20 and the first row of days begins at -14. A third row of three days is
 * added apart from `month`, so the last place stays free.
 */
export const calendar = `
  ${shadow(46, 44)}${box(-40, -38, 80, 84, '#F4F2FF', 9)}
  ${shape('M-40 -29a9 9 0 0 1 9 -9H31a9 9 0 0 1 9 9V-20H-40z', slant('#FF7A83', '#B3233A'))}
  ${stroke('M-20 -46V-32M20 -46V-32', '#F4F2FF', 6)}
  ${month.map((colour, index) => day(index % 4, Math.floor(index / 4), colour)).join('')}
  ${[0, 1, 2].map((column) => day(column, 2, '#D9D4FA')).join('')}`;

/**
 * The pages lie 4 units to the right of the cover and reach 4 below it, so a strip of paper shows
 * on both sides. The darker band on the left is the spine.
 */
export const ruleBook = `
  ${shadow(46, 40)}${box(-32, -44, 68, 90, '#D9D4FA', 6)}
  ${box(-36, -46, 68, 88, slant('#7C66FF', '#4A22D0'), 6)}${box(-36, -46, 12, 88, '#05022A33', 6)}
  ${oval(4, 2, 25, 25, '#F4F2FF')}${at(whistle, 4, 3, 0.42)}${stroke('M-14 -32H22', '#F4F2FF', 4)}`;

const card = (colour: string) =>
  `${box(-15, -21, 30, 42, colour, 5)}${shape('M-15 -16a5 5 0 0 1 5 -5H8L-15 8z', '#FFFFFF3A')}`;

/**
 * The fallback 0 in `friend_button` serves the type checker, since three places match three
 * friends. In `rules` the red card is painted over the yellow one and turned further, so both can
 * be seen.
 */
export const gameTiles: Drawings = {
  calendar_image: tile('#FF7A83', at(calendar, 64, 38, 0.62)),
  cash: tile(
    '#2FD17A',
    `${at(pile(3), 32, 34, 0.75)}${at(pile(6), 60, 36, 0.75)}${at(coin(), 92, 42, 0.42)}${at(coin(), 82, 17, 0.2)}`,
  ),
  friend_button: tile(
    '#63BCFF',
    friends
      .map((friend, index) =>
        at(bust(friend), [27, 101, 64][index] ?? 0, index === 2 ? 40 : 39, index === 2 ? 0.82 : 0.78),
      )
      .join(''),
  ),
  medals: tile(
    '#F7C325',
    `${at(ribboned(metals.silver, solidIcon('bolt', '#6C62B0', 36), '#7C66FF'), 31, 45, 0.42)}
     ${at(ribboned(metals.bronze, solidIcon('flame', '#FFFFFF', 36), '#EB4CA1'), 97, 45, 0.42)}
     ${at(ribboned(metals.gold, solidIcon('star', '#FFFFFF', 38), '#258CF4'), 64, 44, 0.58)}`,
  ),
  renewals_button: tile('#C39BFF', at(contract, 62, 39, 0.64)),
  rules: tile(
    '#9D8CFF',
    `${at(ruleBook, 56, 39, 0.62)}${at(card('#FFD02E'), 88, 46, 0.75, 8)}${at(card('#F0475A'), 99, 51, 0.75, 20)}`,
  ),
  track: tile('#2FC3D8', at(arena(['#E4DEFF', '#9D8CFF', '#5C4BD0']), 64, 45, 1.02)),
  training_image: tile(
    '#FFB02E',
    `${at(cone, 34, 44, 0.5)}${at(cone, 96, 44, 0.5)}${at(clipboard(`${stroke('M-18 -20L-8 -10M-8 -20L-18 -10M6 22L16 32M16 22L6 32', '#EB4CA1', 4)}${stroke('M-10 4C-4 -10 10 -2 12 14M4 10L12 15L17 7', '#5C2BE8', 4)}${oval(14, -16, 6, 6, '#7C66FF')}`), 65, 36, 0.62)}`,
  ),
};

/** The tile of the squad, which lies among the backgrounds. */
export const squadTile = tile(
  '#C8F542',
  `${faded(oval(64, 66, 52, 5, glow('#05022A', '#05022A00')), 0.6)}
   ${at(shirt('#258CF4', '#F4F2FF', '7'), 29, 39, 0.52)}${at(shirt('#EB4CA1', '#F4F2FF', '9'), 99, 39, 0.52)}
   ${at(shirt(down('#9D8CFF', '#5C2BE8'), '#C8F542', '10'), 64, 37, 0.7)}`,
);
