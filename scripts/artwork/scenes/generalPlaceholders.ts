/*
 * Draws the pictures that stand in for something absent or hidden, together with small signs such
 * as coins, an hourglass and metal plates. The shared pieces above are markup drawn around 0, 0 or
 * within 100 by 100, and `placeholders` sets them into scenes of their own size under the names by
 * which they are looked up. Because the pieces are plain strings, one piece can serve several
 * drawings.
 */
import type { Drawings } from '../drawing';
import { arena } from './buildings';
import { across, at, box, down, faded, glow, oval, shape, slant } from './canvas';
import { ball, coin, figure, glass, medal, metals, pile } from './props';
import { scene } from './scene';

/** Head and shoulders; the frame that shows it covers all but the top quarter. */
const somebody = `
  ${shape('M2 140C2 112 20 102 38 98H62C80 102 98 112 98 140z', down('#7C66FF', '#4A3BC4'))}
  ${shape('M39 84H61V99C55 108 45 108 39 99z', '#6C5BD8')}
  ${shape('M27 58C27 32 73 32 73 58V70C73 84 62 94 50 94S27 84 27 70z', down('#AC9EFF', '#8C7BEF'))}
  ${shape('M25 64C21 26 79 26 75 64C72 52 64 48 50 48S28 52 25 64z', '#4A3BC4')}`;

/**
 * The stroke is 3 wide and centred on a square 4 units in, so it covers 2.5 to 5.5 from the edge
 * and lies on the rim of the ground that `slot` paints from 3.
 */
const frame = (colour: string) =>
  `<rect x="4" y="4" width="92" height="92" rx="18" fill="none" stroke="${colour}" stroke-width="3" stroke-dasharray="13 8.500" stroke-linecap="round"/>`;

/**
 * The mark is faded to 0.3 and shrunk to 0.58, so it has to be drawn around 0, 0.
 */
const slot = (colour: string, ground: string, mark: string) =>
  scene(100, 100, `${box(3, 3, 94, 94, ground, 19)}${frame(colour)}${faded(at(mark, 50, 50, 0.58), 0.3)}`);

/**
 * `colour` may also be a gradient, as in `no_logo_team`, where a copy at 0.86 inside a light crest
 * leaves a rim about 5 units wide.
 */
const plainCrest = (colour: string) =>
  shape('M0 -46L38 -34V0C38 24 20 38 0 47C-20 38 -38 24 -38 0V-34z', colour);

/** A metal plate: digits and dark words are read across its middle, names of light letters at its foot. */
function plaque(edge: string, middle: string, foot: string) {
  // Crosses the two distances with themselves, which gives one rivet in each corner.
  const rivets = [11, 89].flatMap((x) =>
    [11, 89].map((y) => oval(x, y, 2.4, 2.4, slant('#FFFFFFAA', '#00000066'))),
  );
  // The middle colour is given twice so that it holds steady between two stops, where text has to
  // stay readable. The plate itself carries no text.
  return scene(
    100,
    100,
    `${box(0, 0, 100, 100, down(edge, middle, middle, foot))}
     ${shape('M0 0H58L0 58z', '#FFFFFF12')}${shape('M100 100H42L100 42z', '#00000012')}
     <rect x="4" y="4" width="92" height="92" rx="13" fill="none" stroke="#FFFFFF" stroke-opacity="0.35" stroke-width="1.600"/>
     ${rivets.join('')}`,
  );
}

const question = figure('?', 50);

/**
 * The keys are the names of the finished drawings, so renaming one changes what callers must ask
 * for. Where a glow or a ground is needed it comes first in the markup, beneath the mark.
 */
export const placeholders: Drawings = {
  coin_small: scene(24, 24, at(coin(), 12, 12, 0.26), 3),
  coins: scene(120, 100, `${at(pile(4), 28, 42, 1)}${at(pile(7), 76, 42, 1)}${at(coin(), 50, 72, 0.5)}`),
  empty_player: scene(100, 140, somebody, 2),
  empty_slot: slot('#9D8CFF', '#33279C99', plainCrest('#C7BBFF')),
  empty_slot_creator: slot('#F7C325', '#F7C3251F', medal(metals.gold)),
  hidden_medal: scene(
    110,
    110,
    at(`${medal({ light: '#F4F2FF', full: '#BDB6EE', dark: '#8F86D0' })}${question}`, 55, 55, 1.1),
  ),
  hidden_stadium: scene(350, 200, at(arena(['#F4F2FF', '#BDB6EE', '#8F86D0'], '#6C62B0'), 175, 104, 2.9), 2),
  hourglass: scene(24, 24, at(glass, 12, 12, 0.24), 4),
  medal_question: scene(
    124,
    124,
    `${oval(62, 66, 60, 56, glow('#9D8CFF66', '#7C66FF00'))}${at(`${medal(metals.violet)}${question}`, 62, 62, 1.18)}`,
    3,
  ),
  no_logo_team: scene(
    100,
    100,
    `${box(0, 0, 100, 100, slant('#4A3BC4', '#1C1172'))}
     ${at(`${plainCrest('#F4F2FF')}${at(plainCrest(down('#9D8CFF', '#5C4BD0')), 0, 0, 0.86)}${at(ball, 0, -1, 0.42)}`, 50, 50, 0.74)}`,
  ),
  plaque: plaque('#7A5518', '#A0721F', '#4A320A'),
  plaque_blue: plaque('#2460A8', '#3F86CF', '#12305F'),
  plaque_light: plaque('#8C88A8', '#A4A1BC', '#3E3B58'),
  triangle: scene(
    65,
    65,
    `${shape('M24 38H41L34.500 47a2.500 2.500 0 0 1 -4 0z', '#5C2BE8')}
     ${box(1, 8, 63, 32, across('#7A4BFF', '#5C2BE8'), 8)}`,
    3,
  ),
};
