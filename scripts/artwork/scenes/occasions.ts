/*
 * Draws crowds, a training ground and a press room as SVG markup sized by the caller. People and
 * things are small shapes around their own 0, 0, repeated and placed in rows, and scattered
 * numbers vary them. As the functions get their numbers from `scattered` with fixed arguments,
 * poses and places are picked by index alone. Each function paints from the back to the front, so
 * the order of the joined strings decides what hides what.
 */
import { across, at, box, down, faded, oval, scattered, shape, stroke } from './canvas';
import { fromStand } from './field';
import { solidIcon } from './props';
import { beam, haze, pitch } from './stadium';

/** What happens around a match, seen by those who are there. */

const back =
  'M-5.500 -14a5.500 6.500 0 1 1 11 0C5.500 -9 3 -8 3 -5.500C4 -3 15 -3 17 7V46H-17V7C-15 -3 -4 -3 -3 -5.500C-3 -8 -5.500 -9 -5.500 -14z';
const leftArm = 'M-14.500 4C-18 -4 -17 -12 -14 -20L-15 -30';
const rightArm = 'M14.500 4C18 -4 17 -12 14 -20L15 -30';
/**
 * The two empty entries leave some people with their arms down. The last entry, with both arms up,
 * is the one that gets a scarf, so `supporters` depends on its index 4.
 */
const arms = ['', '', leftArm, rightArm, `${leftArm}${rightArm}`];

/**
 * Held above the head: it spans 23 to either side, beyond the hands at 15.
 */
const scarf = (colour: string) => `
  ${shape('M-23 -34C-10 -29 10 -29 23 -34V-26C10 -21 -10 -21 -23 -26z', colour)}
  ${stroke('M-12 -31V-24M0 -30V-23M12 -31V-24', '#FFFFFFAA', 3)}`;

const flag = (colour: string, stripe: string) => `
  ${stroke('M0 0L10 -96', '#120750', 2.4)}
  ${shape('M10 -96C26 -106 40 -86 62 -96L57 -56C38 -46 24 -66 6 -56z', colour)}
  ${shape('M8.400 -83C26 -93 39 -73 60.400 -82.500L59 -70C38 -60 24 -80 7 -70z', stripe)}`;

/** Supporters from behind, row before row, against the light of the pitch. */
export function supporters(width: number, top: number, colours: readonly [string, string, string]): string {
  // Each row reads from its own offset, 60 apart, so neighbouring rows do not repeat each other as
  // long as a row has at most 60 people.
  const chance = scattered(200, 21);
  const rows = colours.map((colour, row) => {
    // Sizes 0.5, 0.78 and 1.06, with feet lower each time: the rows start 0, 16 and 40 below
    // `top`.
    const size = 0.5 + row * 0.28;
    const y = top + 20 * row * (0.6 + row * 0.2);
    // One person more than fits, so the shifts sideways leave no hole at the right edge. A width
    // of 390 gives 27 in the first row.
    const people = Array.from({ length: Math.ceil(width / (31 * size)) + 1 }, (_, place) => {
      const luck = chance[row * 60 + place] ?? 0;
      // One number decides everything about a person. With 0.25 the pose is 24 % 5, which is 4, so
      // a pink scarf is held up; the person moves 1.5 to the left and about 2.5 down.
      const pose = Math.floor(luck * 97) % arms.length;
      const held = pose === 4 ? scarf(luck > 0.5 ? '#C8F542' : '#EB4CA1') : '';
      const rim = stroke(
        'M-4.500 -18.500A5.500 6.500 0 0 1 4.500 -18.500M5 -3.800C11 -3 16 -1 16.800 6M-5 -3.800C-11 -3 -16 -1 -16.800 6',
        '#E9C8FF',
        0.9,
      );
      // The scarf is painted before the arms and the body, so it passes behind the head. The light
      // on the shoulders weakens from row to row, 0.75, 0.6 and 0.45.
      return at(
        `${held}${stroke(arms[pose] ?? '', colour, 5.4)}${shape(back, colour)}${faded(rim, 0.75 - row * 0.15)}`,
        place * 31 * size + (luck - 0.5) * 6,
        y + (luck % 0.1) * 50,
        size,
      );
    });
    return people.join('');
  });
  // The flags come first and stand behind everybody. The last box, in the colour of the nearest
  // row, fills the space below the bodies.
  return `${at(flag('#7C66FF', '#C8F542'), 2, top + 4, 0.62, -4)}${at(flag('#EB4CA1', '#F4F2FF'), width - 48, top + 6, 0.58, 4)}${rows.join('')}${box(0, top + 76, width, 200, colours[2])}`;
}

/** A flat figure in the wall before a free kick; it stands at y 0, 60 high. */
const dummy = (colour: string) => `
  ${faded(oval(0, 0, 13, 2.6, '#05022A'), 0.6)}${stroke('M-6 0V-12M6 0V-12', '#BDB6EE', 2)}
  ${shape('M-4 -52a5 6 0 1 1 8 0V-47C12 -47 14 -43 14 -36V-10H-14V-36C-14 -43 -12 -47 -4 -47z', colour)}
  ${stroke('M-8 -36V-14M0 -40V-14M8 -36V-14', '#0F064855', 2.4)}${stroke('M4 -47C12 -47 14 -43 14 -36V-12', '#FFFFFF99', 1)}`;

/** The ground where a team trains, at sunset; its grass begins at `horizon`. */
export function trainingGround(width: number, height: number, horizon: number): string {
  const chance = scattered(60, 8);
  // A treetop every 12 units; their sizes repeat after 60 trees.
  const trees = Array.from({ length: Math.ceil(width / 12) }, (_, tree) => {
    const luck = chance[tree % 60] ?? 0;
    return oval(tree * 12, horizon - 2, 11 + luck * 5, 9 + luck * 13, '#1D0F5E');
  });
  // The near line lies below the picture and is wider than it, so the grass runs out of view. For
  // 390 by 200 it is 663 wide at y 230.
  const view = fromStand({
    x: width / 2,
    near: { y: height * 1.15, width: width * 1.7 },
    far: { y: horizon + 5, width: width * 0.8 },
  });
  // The inner svg keeps the same units and serves to cut the pitch off at the horizon. It is
  // painted after trees and fence and hides their lower ends; a warm shade over the grass then
  // ties it to the sky.
  return `${box(0, 0, width, horizon + 2, down('#170A5C', '#4B1FA6', '#C24FA8', '#FFB46B'))}
    ${haze(width * 0.72, horizon, width * 0.5, '#FFB46B', 0.8, 0.6)}${trees.join('')}
    ${stroke(Array.from({ length: Math.ceil(width / 26) + 1 }, (_, post) => `M${post * 26} ${horizon + 3}V${horizon - 15}`).join(''), '#BDB6EE77', 1)}
    ${stroke(`M0 ${horizon - 15}H${width}M0 ${horizon - 8}H${width}`, '#BDB6EE55', 0.7)}
    <svg y="${horizon}" width="${width}" height="${height - horizon}" viewBox="0 ${horizon} ${width} ${height - horizon}">${pitch(view, ['#2A8F62', '#238257'])}</svg>
    ${box(0, horizon, width, height - horizon, down('#FFB46B33', '#0F064800', '#0F064855'))}`;
}

/**
 * `x` is the first figure, not the middle of the wall. The figures are 28 wide at a distance of
 * 30, so a narrow gap remains at every size.
 */
export const wallOfFour = (x: number, y: number, size: number) =>
  [0, 1, 2, 3]
    .map((place) => at(dummy(place % 2 ? '#7C66FF' : '#C8F542'), x + place * 30 * size, y, size))
    .join('');

/** Where contracts are signed: a wall of marks, a desk and its microphones at y `desk`. */
export function pressRoom(width: number, height: number, desk: number): string {
  // Eight columns and five rows, with every other row shifted by half a step like bricks. Marks
  // centred below the desk are left out: with a desk at 150 the last row, at 154, disappears.
  const marks = Array.from({ length: 40 }, (_, mark) => {
    const [column, row] = [mark % 8, Math.floor(mark / 8)];
    const [x, y] = [column * 58 + (row % 2 ? 0 : 29), row * 34 + 18];
    return y > desk ? '' : at(solidIcon('bolt', (column + row) % 3 ? '#FFFFFF' : '#C8F542', 17), x, y);
  });
  // The desk is painted after the beams, so their lower ends do not show on it.
  return `${box(0, 0, width, height, across('#3F1FA8', '#6A35D8', '#3F1FA8'))}${faded(marks.join(''), 0.26)}
    ${haze(width * 0.5, desk * 0.6, width * 0.5, '#E0C4FF', 0.6, 0.8)}${beam(width * 0.16, -10, width * 0.3, desk, width * 0.3, 0.4)}${beam(width * 0.84, -10, width * 0.7, desk, width * 0.3, 0.4)}
    ${box(0, desk, width, height - desk, down('#1C1172', '#0F0648'))}${box(0, desk - 3, width, 7, across('#9D8CFF', '#F4F2FF', '#9D8CFF'), 2)}`;
}

/** It stands at y 0 and leans to the right, or with -1 to the left. */
export const microphone = (side: 1 | -1) => `
  ${oval(0, 0, 10, 3, '#05022A')}${stroke(`M0 0C0 -14 ${4 * side} -20 ${10 * side} -28`, '#120750', 2.4)}
  ${at(`${box(-4.5, -10, 9, 20, '#1C1172', 4.5)}${box(-4.5, -2, 9, 4, '#C8F542')}${stroke('M-2 -8V-4', '#FFFFFF88', 1.4)}`, 13 * side, -34, 1, 28 * side)}`;
