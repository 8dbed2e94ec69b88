/*
 * Draws the parts of a small football ground as SVG markup, in a simple perspective where far
 * things are narrower. The field is laid out in its own coordinates and `spot` turns them into
 * drawing units, so stripes, lines and goals agree with one another. The stand and the banks use
 * fixed slopes made to fit around that field. Club colours are passed in, and crowds come from
 * scattered numbers. The functions return strings and keep no state.
 */
import { across, at, box, down, faded, glow, oval, scattered, shape, slant, stroke } from './canvas';

/** What a small football ground is made of, seen from the height of `buildings.ts`. A thing stands on its 0, 0. */

interface Club {
  light: string;
  full: string;
  dark: string;
}

type Point = readonly [x: number, y: number];

/**
 * One decimal is enough at this size and keeps the markup short.
 */
const numbers = ([x, y]: Point) => `${x.toFixed(1)} ${y.toFixed(1)}`;
/**
 * Leaves the path open. A fill closes it by itself, but a stroke needs a `z` added by the caller,
 * as the outline and the circle in `lines` have.
 */
const path = (...points: readonly Point[]) => `M${points.map(numbers).join('L')}`;

/** How wide the field's far and near lines are from the middle, and how far they lie apart. */
const [far, near, depth] = [52, 64, 30];

/** Along the field from -1 at the left to 1, down it from 0 at the far line to 1; `rise` is the height above it. */
function spot(along: number, downwards: number, rise = 0): Point {
  // Squeezes the distances towards the far line. 0 stays 0 and 1 stays 1, but halfway down gives
  // 26 / 58, about 0.45, so the middle of the field appears above the middle of the drawing. For
  // values from 0 to 1 the divisor stays between 52 and 64.
  const part = (downwards * far) / (near - downwards * (near - far));
  // The half width grows from 52 to 64 with the same `part`, which keeps the side lines straight.
  // At the middle it is about 57.4.
  return [along * (far + (near - far) * part), depth * (part - 0.5) - rise];
}

/**
 * Five darker bands, each 0.2 wide and 0.4 apart, with lighter bands of the same width between
 * them.
 */
const stripes = [-0.8, -0.4, 0, 0.4, 0.8].map((x) =>
  path(spot(x - 0.1, 0), spot(x + 0.1, 0), spot(x + 0.1, 1), spot(x - 0.1, 1)),
);

/**
 * Points every 15 degrees are sent through `spot`, so the circle is flattened like the rest of the
 * field. Its radii differ because along counts in half widths and down in the whole depth.
 */
const circle = Array.from({ length: 24 }, (_, step) => {
  const angle = (step * Math.PI) / 12;
  return spot(0.17 * Math.cos(angle), 0.5 + 0.14 * Math.sin(angle));
});

/**
 * The marked lines keep 0.03 inside the edge of the grass.
 */
const [left, right, top, foot] = [-0.97, 0.97, 0.03, 0.97];

/**
 * Three sides of a box, open at the goal line because the outline already draws that one. A `side`
 * of -1 mirrors it; with 0.3 and 0.3 it reaches from 0.97 in to 0.67 and from 0.2 down to 0.8.
 */
const area = (side: number, reach: number, half: number) =>
  path(
    spot(side * right, 0.5 - half),
    spot(side * (right - reach), 0.5 - half),
    spot(side * (right - reach), 0.5 + half),
    spot(side * right, 0.5 + half),
  );

const lines = [
  `${path(spot(left, top), spot(right, top), spot(right, foot), spot(left, foot))}z`,
  path(spot(0, top), spot(0, foot)),
  `${path(...circle)}z`,
  ...[1, -1].flatMap((side) => [area(side, 0.3, 0.3), area(side, 0.11, 0.15)]),
];

function goal(side: number): string {
  const line = side * right;
  // The nearer end of the bar is a little higher, 8.6 against 8, to follow the perspective.
  const bar = [spot(line, 0.4, 8), spot(line, 0.62, 8.6)] as const;
  // The net falls from the bar to the ground behind the line, at 1.06, just off the grass.
  const net = `${path(...bar, spot(side * 1.06, 0.62), spot(side * 1.06, 0.4))}z`;
  const frame = path(spot(line, 0.4), ...bar, spot(line, 0.62));
  return `${faded(shape(net, '#FFFFFF'), 0.3)}${stroke(frame, '#FFFFFF', 1.1)}`;
}

/** 128 wide in front and 30 deep, around its middle. */
export const field = `
  ${shape(path(spot(-1, 0), spot(1, 0), spot(1, 1), spot(-1, 1)), '#35C47E')}${shape(stripes.join(''), '#2AB070')}
  ${stroke(lines.join(''), '#F4FFF9', 0.7)}${goal(1)}${goal(-1)}`;

/** A grid of lamps on a mast. */
export function floodlight(height: number): string {
  // Four columns and three rows make twelve lamps.
  const lamps = [-6, -2, 2, 6].flatMap((x) =>
    [-3.8, 0, 3.8].map((y) => `<circle cx="${x}" cy="${y}" r="1.7"/>`),
  );
  const light = oval(0, 0, 20, 20, glow('#FFFFFFCC', '#D6CCFF66', '#9D8CFF22', '#9D8CFF00'));
  // The same light lies beneath the panel and, at half strength, over it, so that the lamps seem
  // to spill past its edge.
  const panel = `${light}${box(-8.5, -6.2, 17, 12.4, '#241690', 2)}<g fill="#FFFFFF">${lamps.join('')}</g>${faded(light, 0.5)}`;
  // The minus sign is written into the path, so `height` must be positive. The mast stands on 0, 0
  // and carries the panel centred at its top.
  return `${stroke(`M-.8 0V-${height}M.8 0V-${height}`, '#8C7CF0', 0.9)}${at(panel, 0, -height)}`;
}

export const lantern = `
  ${stroke('M0 0V-16', '#8C7CF0', 1.2)}${oval(0, -18, 9, 9, glow('#FFE1A1CC', '#FFC86B44', '#FFC86B00'))}
  ${oval(0, -18, 2.4, 2.4, '#FFF3D0')}`;

export const leafyTree = `
  ${oval(1, 0, 8, 2.2, '#0B3A2E')}${stroke('M0 0V-8', '#6B4326', 2)}
  ${oval(0, -13, 8, 8.5, slant('#5BDB96', '#1F8A5E', '#0D4A44'))}${oval(-5, -9, 5, 5, slant('#4CCB88', '#1A7A54'))}`;

export const fir = `
  ${oval(1, 0, 7, 2, '#0B3A2E')}
  ${shape('M0 -28L8 -10H4L9 -1H-9L-4 -10H-8z', across('#4CCB88', '#1A7A54', '#0D4A44'))}`;

export const cones = [-8, 0, 8]
  .map((x) => shape(`M${x - 2.5} 0L${x} -6L${x + 2.5} 0z`, across('#FFB02E', '#F07C12')))
  .join('');

export const flag = ({ light, full }: Club) =>
  `${stroke('M0 0V-20', '#D9D2FF', 1)}${shape('M.5 -20C5 -23 8 -17 14 -20V-11C8 -8 5 -14 .5 -11z', across(light, full))}`;

/** Where coach and substitutes sit. */
export const dugout = ({ light, full, dark }: Club) => `
  ${shape('M-11 0V-5C-11 -9 -8 -9 -6 -9H6C8 -9 11 -9 11 -5V0z', down('#1C1172', '#33279C'))}${stroke('M-8 -2.500H8', '#F4F2FF', 1.6)}
  ${shape('M-12 -5C-12 -11 -8 -11 -6 -11H6C8 -11 12 -11 12 -5z', across(light, full, dark))}`;

/** A row of seats; some rows are white. */
const seats = (row: string, isWhite: boolean, { full }: Club) =>
  `<path stroke="${isWhite ? '#F4F2FF' : full}" d="${row}"/>`;

/** Seats that rise behind the far line, under a roof. */
export function grandstand(width: number, rows: number, club: Club): string {
  const { light, full, dark } = club;
  // Five rows make a height of 20.
  const [half, height] = [width / 2, rows * 3.6 + 2];
  // Half the width at a given height; at the top it is 8 percent less than at the foot, so the
  // stand seems to lean back.
  const reach = (rise: number) => half * (1 - (0.08 * rise) / height);
  const all = Array.from({ length: rows }, (_, row) => {
    const y = 2.6 + row * 3.6;
    const x = reach(y) - 1.5;
    return seats(path([-x, -y], [x, -y]), row % 3 === 2, club);
  });
  // Two numbers for each of the twelve people to a row: the first half of the list says where
  // along, the second half in which row. With five rows, 0.5 falls into row 2 and gives y 10.6.
  const luck = scattered(rows * 24, rows);
  const people = luck.slice(0, rows * 12).map((place, person) => {
    const y = 3.4 + Math.floor((luck[rows * 12 + person] ?? 0) * rows) * 3.6;
    return `<circle cx="${((place * 2 - 1) * (reach(y) - 3)).toFixed(1)}" cy="-${y.toFixed(1)}" r="1"/>`;
  });
  // `x` is a share of the half width, so posts near the ends lean inwards with the slope.
  const upright = (x: number) => path([x * half, -1], [x * reach(height), -height]);
  const slope = `M${-half} 0L${-reach(height)} ${-height}H${reach(height)}L${half} 0z`;
  const [roof, back] = [half + 4, half * 0.9];
  // The shade comes after seats and crowd but before the front posts, which stay bright; the roof
  // then covers the upper end of everything.
  return `
    ${shape(slope, down('#1C1172', '#33279C'))}<g stroke-width="2.5" stroke-dasharray="2.4 .7">${all.join('')}</g>
    <g fill="#FFE9D2">${people.join('')}</g>${stroke([-0.6, -0.2, 0.2, 0.6].map(upright).join(''), '#241690', 1.2)}
    ${shape(slope, down('#0F064899', '#0F064800'))}${stroke([-0.92, -0.4, 0.4, 0.92].map(upright).join(''), '#D9D2FF', 0.7)}
    ${shape(`M${-roof} ${-height}L${-back} ${-height - 11}H${back}L${roof} ${-height}z`, slant(light, full, dark))}
    ${box(-roof, -height - 0.8, 2 * roof, 2.6, '#F4F2FF', 1.2)}${box(-half, -1, width, 4.4, across(dark, full, dark), 0.8)}
    ${faded(stroke(`M${-half + 2} 1.200H${half - 2}`, '#FFFFFF', 0.8), 0.5)}`;
}

/** Seats behind both goals of the field, around the same middle. */
export function banks(club: Club): string {
  // From the edge beside the field at 0 to the upper edge at 1. Both ends match corners of the
  // slope in `bank`, so those numbers belong together.
  const step = (part: number) => path([57 + 8 * part, -15 - 13 * part], [69 + 12 * part, 14 - 15 * part]);
  const all = [0.12, 0.3, 0.48, 0.66, 0.84].map((part, row) => seats(step(part), row === 2, club));
  const bank = `
    ${shape('M69 14L81 -1V14.500L70 17z', down(club.dark, '#1C1172'))}${shape('M57 -15L69 14L81 -1L65 -28z', '#241690')}
    <g stroke-width="2.8" stroke-dasharray="2.4 .7">${all.join('')}</g>${stroke('M65 -28L81 -1L69 14', club.light, 1.1)}`;
  // The other side is a mirror image around x 0, which is why the field must be centred there.
  return `${bank}<g transform="scale(-1 1)">${bank}</g>`;
}
