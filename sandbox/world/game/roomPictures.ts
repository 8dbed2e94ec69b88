/*
 * Draws the pictures of prize rooms and of what can be won in them, as SVG text. A room's place in
 * the list of rooms decides both its hall and its cup, while prizes with a name of their own have
 * a fixed drawing. The prize drawings are built once, around the point 0, 0, and are moved into
 * the middle of the picture only at the end.
 */
import {
  across,
  at,
  box,
  down,
  glow,
  oval,
  shape,
  slant,
  stroke,
} from '../../../scripts/artwork/scenes/canvas';
import { ball, metals, shadow, shirt, solidIcon, trophy } from '../../../scripts/artwork/scenes/props';
import { rays } from '../../../scripts/artwork/scenes/stadium';
import { placed } from '../../../scripts/artwork/shapes';
import { ball as flatBall } from '../../../scripts/artwork/things';
import { draw } from './pictures';
import { rooms } from './rooms';

/** Neighbours in a list differ. */
const placeOf = (id: string) =>
  Math.max(
    0,
    rooms.findIndex((room) => room.id === id),
  );

/** From the ceiling down, and the colour of the light. */
const halls = [
  { walls: ['#1A0A5C', '#4A1FC0', '#8A4BF0'], light: '#D9B8FF' },
  { walls: ['#0B0E45', '#123F9E', '#2F8CF0'], light: '#A9DBFF' },
  { walls: ['#2A0748', '#8A1670', '#E8459F'], light: '#FFC2E4' },
  { walls: ['#06243A', '#0C5A55', '#1FA877'], light: '#A8FFD2' },
] as const;
const usualHall = halls[0];

/** Its upper two thirds are seen: the prize stands there, and texts below it. */
export function roomPicture(id: string): string {
  // The room at place 5 gets hall 5 % 4 = 1, the blue one. An id that is not in the list counts as
  // place 0 and gets the first hall.
  const { walls, light } = halls[placeOf(id) % halls.length] ?? usualHall;
  // Painted from back to front: walls, rays and glow, then the floor, which has to cover their
  // lower part, and last its bright edge and the pool of light on it.
  return draw(
    320,
    320,
    `${box(0, 0, 320, 320, down(...walls))}${rays(160, 108, 300, light, 14, 0.45)}
     ${oval(160, 108, 150, 140, glow('#FFFFFFAA', `${light}66`, `${light}00`))}
     ${shape('M0 204Q160 180 320 204V320H0z', down('#2FBF7C', '#0E5A44', '#0B3B33'))}
     ${stroke('M0 204Q160 180 320 204', '#C8F542', 3)}${oval(160, 196, 90, 12, glow('#FFFFFFCC', '#FFFFFF00'))}`,
  );
}

const gold = across('#FFB02E', '#FFE680', '#F7C325', '#C97A12');
const silver = across('#9FA2C0', '#FFFFFF', '#D9D7EE', '#7F7CA8');
/**
 * The foot begins at 27, and the cups reach down to 27 or 28, so no gap shows between them. It is
 * drawn last to cover their lower ends.
 */
const plinth = (fill: string) =>
  `${box(-17, 27, 34, 7, fill, 2)}${box(-23, 33, 46, 13, across('#5C4BD0', '#33279C', '#1C1172'), 3)}`;

/** Tall, with handles like ears. */
const silverCup = `
  ${shadow(47, 30)}${stroke('M-18 -36C-46 -44 -46 -4 -14 4M18 -36C46 -44 46 -4 14 4', '#B5B2D6', 5.5)}
  ${shape('M-22 -46H22C23 -24 17 -6 9 6C6 12 6 18 8 28H-8C-6 18 -6 12 -9 6C-17 -6 -23 -24 -22 -46z', silver)}
  ${shape('M-22 -46H22L21.8 -39H-21.8z', '#FFFFFF')}${shape('M-15 -35C-15 -20 -11 -8 -5 0C-13 -5 -18 -20 -18 -35z', '#FFFFFFCC')}
  ${stroke('M-19 -14C-8 -8 8 -8 19 -14', '#EB4CA1', 4)}${plinth(silver)}`;

/** A ball held up by two wings. */
const goldenBall = `
  ${shadow(47, 30)}${shape('M-12 28C-8 8 -30 2 -30 -20C-20 -4 -4 0 -2 28zM12 28C8 8 30 2 30 -20C20 -4 4 0 2 28z', gold)}
  ${placed(flatBall('#FFE08A', '#B8660A'), -27, -47, 54)}${oval(0, -20, 25, 25, glow('#FFF3C400', '#F7C32500', '#8A4B0A88'))}${oval(-8, -30, 10, 7, glow('#FFFFFF', '#FFFFFF00'))}${plinth(gold)}`;

const { light, full, dark } = metals.gold;
/**
 * Three discs, each smaller than the one before: the rim runs from light to dark and the ring
 * inside it starts from dark, which makes the violet middle look sunk.
 */
const plate = `
  ${shadow(47, 30)}${oval(0, -10, 37, 37, slant(light, full, dark))}${oval(0, -10, 30, 30, slant(dark, full))}${oval(0, -10, 28, 28, slant('#B98CFF', '#5C2BE8'))}
  ${at(solidIcon('crown', '#FFFFFF', 36), 0, -11)}${shape('M-22 -25A28 28 0 0 1 8 -37L-14 5A28 28 0 0 1 -22 -25z', '#FFFFFF2B')}${plinth(gold)}`;

/**
 * The order counts, as the place of a room picks from it. With as many cups as halls, a cup meets
 * the same hall each time.
 */
const cups = [trophy, silverCup, goldenBall, plate];

/**
 * Takes its colour from outside, since it has to stand out on the pink shirt in white and on the
 * ball in pink.
 */
const signature = (colour: string) => stroke('M-16 6C-10 -10 -7 -8 -8 2S-1 6 2 -1S8 2 17 -4', colour, 3.5);

const scarf = `
  ${shape('M-40 -30C-20 -14 20 -14 40 -30L44 -12C22 6 -22 6 -44 -12z', across('#7C66FF', '#9D8CFF', '#5C2BE8'))}
  ${shape('M-26 -22L-18 -19L-20 0L-29 -4zM-4 -18H4V1H-4zM26 -22L18 -19L20 0L29 -4z', '#C8F542')}
  ${shape('M14 -6L34 -13L36 36H14z', down('#9D8CFF', '#4A22D0'))}${box(14, 4, 22, 8, '#C8F542')}${box(14, 20, 22, 8, '#C8F542')}${stroke('M16 38v6M21 38v6M26 38v6M31 38v6M35 38v6', '#F4F2FF', 2.4)}`;

/**
 * The knob reaches from -24 to -12 and so overlaps the top of the dome at -14; the tray closes it
 * below at 24.
 */
const dinner = `
  ${shape('M-38 24A38 38 0 0 1 38 24z', slant('#FFFFFF', '#C4C2E0', '#7F7CA8'))}${stroke('M-26 14A28 28 0 0 1 -6 -6', '#FFFFFF', 5)}
  ${oval(0, -18, 6, 6, gold)}${box(-47, 24, 94, 9, gold, 4.5)}`;

/** What the places of a room win. */
const prizes = {
  shirt: shirt(down('#9D8CFF', '#5C2BE8'), '#C8F542'),
  signedShirt: `${shirt(down('#FF8CC8', '#B3126E'), '#FFE680')}${at(signature('#FFFFFF'), -1, 8)}`,
  ball: `${ball}${at(signature('#EB4CA1'), 0, 0, 1.6, -12)}`,
  scarf,
  dinner,
};

/**
 * Taken from the drawings themselves, so a room can only name a prize that has one.
 */
export type Prize = keyof typeof prizes;

/**
 * Tells prize names from room ids, as both reach prizePicture as plain strings.
 */
const isPrize = (name: string): name is Prize => name in prizes;

/** One of those, or the cup of the room with that id. */
export const prizePicture = (id: string) =>
  draw(100, 100, at(isPrize(id) ? prizes[id] : (cups[placeOf(id) % cups.length] ?? trophy), 50, 50, 0.96));
