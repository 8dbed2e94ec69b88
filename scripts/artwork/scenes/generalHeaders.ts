/*
 * Builds header pictures as SVG markup in a coordinate space 390 wide, and 200 high unless a strip
 * asks for less. Every exported picture but `decision` goes through `strip`, which lays one shade
 * over the top 70 units and another over the last 40, so whatever should stay bright belongs
 * between them. Helpers take plain coordinates and return markup; the pictures join these pieces
 * in painting order, where later ones cover earlier ones. Everything is worked out once, when the
 * module loads.
 */
import { arena, block } from './buildings';
import { across, at, blurred, box, down, faded, glow, oval, shape, slant, stroke } from './canvas';
import { fieldLines, lyingAcross, standardField } from './field';
import { microphone, pressRoom, trainingGround, wallOfFour } from './occasions';
import { bust, people } from './people';
import { bench, lights, wetBall } from './places';
import {
  ball,
  clipboard,
  cone,
  contract,
  crest,
  figure,
  medal,
  metals,
  shirt,
  solidIcon,
  trophy,
} from './props';
import { scene } from './scene';
import { floodlight, haze, night, rays } from './stadium';

/** Strips across a page's top, under the toolbar: quiet above, their subject in the lower two thirds. */
const strip = (content: string, height = 200) =>
  scene(
    390,
    height,
    `${content}${box(0, 0, 390, 70, down('#0F0648CC', '#0F064800'))}${box(0, height - 40, 390, 40, down('#0F064800', '#0F064899'))}`,
  );

/**
 * Both ranges close at y 200, so they fit a strip of the default height. The green one is painted
 * second and hides the foot of the violet one.
 */
const ridge = `${shape('M0 150C60 128 110 142 170 130S300 140 390 124V200H0z', '#1D1478')}${shape('M0 168C90 152 170 166 250 156S350 160 390 152V200H0z', '#176E4E')}`;

export const structures = strip(`
  ${night(390, 200, ['#0F0648', '#241690', '#5A3FD0'])}${haze(195, 120, 220, '#A24BFF', 0.6, 0.6)}${ridge}
  ${at(block(50, 50, '#9D8CFF', '#4A3BC4', solidIcon('medical-cross', '#F4F2FF', 13)), 56, 132, 1.15)}
  ${at(block(60, 36, '#9D8CFF', '#4A3BC4', solidIcon('bolt', '#F4F2FF', 13)), 334, 136, 1.15)}
  ${at(arena(['#F4F2FF', '#9D8CFF', '#5C4BD0']), 195, 124, 1.75)}
`);

/**
 * `x` is the left edge of a locker 58 wide, so `x + 29` is its middle. The glow comes last because
 * it has to fall over the shirt and the rail.
 */
const locker = (x: number, colours: [string, string], number: string) => `
  ${box(x, 34, 58, 126, across('#3A2BB0', '#2B1F8F'), 3)}${box(x + 4, 40, 50, 114, down('#0F0648', '#1C1172'), 2)}
  ${box(x + 4, 58, 50, 3, '#7C66FF')}${stroke(`M${x + 29} 61V68`, '#F4F2FF', 2)}
  ${at(shirt(colours[0], colours[1], number), x + 29, 92, 0.5)}${box(x + 10, 142, 16, 8, '#C8F542', 3)}${box(x + 30, 142, 16, 8, '#C8F542', 3)}
  ${oval(x + 29, 40, 22, 12, glow('#FFFFFF88', '#FFFFFF00'))}`;

/**
 * Six lockers start at 6 + index * 64, from 6 to 326, and the last ends at 384, which leaves 6
 * units free on both sides. The empty defaults are there for the type, since the rows are inferred
 * as plain string arrays. The floor begins at y 160, exactly where the lockers end.
 */
export const changingRoom = strip(`
  ${box(0, 0, 390, 200, down('#1C1172', '#33279C'))}
  ${[
    ['#7C66FF', '#C8F542', '4'],
    ['#7C66FF', '#C8F542', '8'],
    ['#7C66FF', '#C8F542', '10'],
    ['#7C66FF', '#C8F542', '9'],
    ['#7C66FF', '#C8F542', '7'],
    ['#FFB02E', '#F4F2FF', '1'],
  ]
    .map(([colour = '', sleeve = '', number = ''], index) => locker(6 + index * 64, [colour, sleeve], number))
    .join('')}
  ${shape('M0 160H390V200H0z', down('#241690', '#120750'))}${box(14, 164, 362, 9, across('#C9A2FF', '#7C66FF', '#C9A2FF'), 4)}
  ${stroke('M40 173V190M350 173V190M195 173V190', '#9D8CFF', 4)}${at(ball, 300, 184, 0.2)}`);

/**
 * `content` is neither moved nor clipped: it must already be drawn at `x`, `y` and in that size.
 * The thin outline follows it and so covers its edges.
 */
const frame = (x: number, y: number, width: number, height: number, content: string) => `
  ${box(x - 3, y - 3, width + 6, height + 6, '#07202E', 6)}${content}
  <rect x="${x}" y="${y}" width="${width}" height="${height}" rx="3" fill="none" stroke="#7FE9F5" stroke-opacity=".7" stroke-width="1.300"/>`;

/**
 * The inner svg stretches a 100 by 60 drawing onto 92 by 64 without keeping its proportions, so
 * charts can be written in round numbers wherever the screen hangs.
 */
const screen = (x: number, content: string) =>
  frame(
    x,
    52,
    92,
    64,
    `${box(x, 52, 92, 64, down('#0B3550', '#0E5568'))}<svg x="${x}" y="52" width="92" height="64" viewBox="0 0 100 60" preserveAspectRatio="none">${content}</svg>`,
  );

/**
 * Columns stand on y 54 and share 84 units. With six values the step is 14 and the width 10, so
 * they run from x 8 to 88. A value above 54 would leave the top of the screen.
 */
const bars = (values: number[], colour: string) =>
  values
    .map((value, index) =>
      box(8 + (index * 84) / values.length, 54 - value, 60 / values.length, value, colour, 1.5),
    )
    .join('');

/** Where a player was, from now and then to most often. */
const spells = [
  [120, 40, 16, '#C8F542'],
  [36, 44, 16, '#C8F542'],
  [58, 76, 20, '#FFB02E'],
  [98, 66, 22, '#FFB02E'],
  [70, 52, 26, '#FF7A83'],
] as const;

/**
 * Drawn from its own 0, 0, but its place and size repeat the numbers that `dataRoom` gives to
 * `frame`; change both together. The lines are painted after the blurred spots, so they stay
 * sharp.
 */
const heatmap = `
  <svg x="116" y="36" width="158" height="98" viewBox="0 0 158 98">${box(0, 0, 158, 98, down('#0F5F4A', '#147A58'))}
    ${blurred(spells.map(([x, y, reach, colour]) => faded(oval(x, y, reach, reach * 0.8, colour), 0.75)).join(''), 7)}
    ${fieldLines(lyingAcross(79, 49, 1.4), standardField, '#FFFFFFCC', 0.8)}</svg>`;

const desk = (x: number) => `
  ${shape(`M${x - 42} 176H${x + 42}L${x + 32} 162H${x - 32}z`, '#14586A')}${stroke(`M${x - 30} 168H${x + 30}M${x - 34} 172H${x + 34}`, '#7FE9F5', 1)}`;

/**
 * The three screens cover 12 to 104, 116 to 274 and 286 to 378, with 12 units between them and at
 * both sides. The filled area and the green line on the right share their points and must change
 * together.
 */
export const dataRoom = strip(`
  ${box(0, 0, 390, 200, down('#062033', '#0A3F55', '#0E6A7C'))}${haze(195, 100, 260, '#2FC3D8', 0.8, 0.6)}
  ${screen(12, bars([14, 22, 18, 32, 26, 40], '#C8F542'))}${frame(116, 36, 158, 98, heatmap)}
  ${screen(286, `${shape('M6 60V44L20 36L36 40L52 22L68 28L84 10V60z', down('#2FC3D8CC', '#2FC3D800'))}${stroke('M6 44L20 36L36 40L52 22L68 28L84 10', '#C8F542', 2)}${stroke('M6 34L22 28L38 32L56 30L74 18L94 22', '#FFB02E', 1.6)}`)}
  ${shape('M0 152H390V200H0z', down('#0A3040', '#04141F'))}${stroke('M0 152H390', '#2FC3D8', 1.6)}${[62, 195, 328].map(desk).join('')}`);

/**
 * Drawn around 0, 0 so that `market` can turn a second copy without moving it off its spot.
 */
const arrow = (colour: string) => shape('M-30 -6H10V-18L32 0L10 18V6H-30z', colour);

/**
 * At a height of 150 the lower shade of `strip` begins at y 110. The veil over the bench is
 * painted before the shirts, which therefore keep their full colours.
 */
export const market = strip(
  `${bench(390, 150, lights.game)}${box(0, 0, 390, 150, '#0F064844')}
   ${at(shirt('#258CF4', '#F4F2FF', '9'), 104, 92, 0.86)}${at(shirt('#EB4CA1', '#F4F2FF', '5'), 286, 92, 0.86)}
   ${at(arrow('#2FD17A'), 195, 74, 0.9)}${at(arrow('#FF7A83'), 195, 108, 0.9, 180)}`,
  150,
);

/**
 * The microphones stand at y 160, below the desk's edge at 150, 61 units either side of the
 * middle, and lean towards the contract between them.
 */
export const renewals = strip(`
  ${pressRoom(390, 200, 150)}${at(shirt('#7C66FF', '#C8F542', '10'), 78, 104, 0.95, -6)}${at(shirt('#7C66FF', '#C8F542', '4'), 312, 104, 0.95, 6)}
  ${at(microphone(1), 134, 160)}${at(microphone(-1), 256, 160)}${at(contract, 195, 110, 1.1)}`);

/**
 * The cones go down and grow together, from y 122 at size 0.17 to y 166 at 0.37, which makes the
 * row come nearer.
 */
export const training = strip(`
  ${trainingGround(390, 200, 92)}${wallOfFour(40, 138, 1.1)}
  ${[236, 268, 300, 332, 364].map((x, place) => at(cone, x, 122 + place * 11, 0.17 + place * 0.05)).join('')}
  ${at(clipboard(`${stroke('M-18 -20L-8 -10M-8 -20L-18 -10M6 22L16 32M16 22L6 32', '#EB4CA1', 4)}${stroke('M-10 4C-4 -10 10 -2 12 14', '#5C2BE8', 4)}`), 215, 118, 0.95)}${at(ball, 158, 176, 0.34)}`);

/**
 * `x` is the middle of the step and `top` its upper edge; the block always reaches down to y 200.
 */
const step = (x: number, width: number, top: number, colour: string) =>
  `${box(x - width / 2, top, width, 200 - top, down(colour, '#1C1172'), 4)}${box(x - width / 2, top, width, 5, '#FFFFFF55', 2)}`;

/**
 * The middle step spans 153 to 237 and overlaps both neighbours by 2 units, so it is painted after
 * them. What stands on a side step is centred 36 units above its top, in the middle 44; moving a
 * step means moving its prize too.
 */
const podium = (left: string, middle: string, right: string) =>
  `${step(115, 80, 146, '#7F7CC8')}${step(275, 80, 154, '#B5724A')}${step(195, 84, 132, '#D9A21E')}
   ${at(left, 115, 110, 0.74)}${at(right, 275, 118, 0.74)}${at(middle, 195, 88, 0.9)}`;

const hall = (light: string, sky = ['#0F0648', '#1C1172', '#33279C']) =>
  `${night(390, 200, sky)}${rays(195, 110, 320, light, 16, 0.14)}${haze(195, 110, 210, light, 0.65, 0.7)}${floodlight(30, 40, 32, -8)}${floodlight(360, 40, 32, 8)}`;

const level = (colour: string, x: number, y: number, size: number, mark: string) =>
  at(crest(colour, solidIcon(mark, '#FFFFFF', 44)), x, y, size);

/**
 * The crests climb with the ramp. At x 60 its edge is near y 169 and the crest's centre at 136; at
 * x 328 they are near 129 and 88, a wider gap because the crest is larger.
 */
export const divisions = strip(`${hall(lights.game.lamp, lights.game.sky)}
  ${shape('M0 200L0 178L390 120V200z', down('#33279C', '#1C1172'))}${stroke('M0 178L390 120', '#C8F542', 2)}
  ${level(slant('#D98A4B', '#8A4B1E'), 60, 136, 0.56, 'shield')}${level(slant('#9FA2C0', '#5D5A88'), 142, 120, 0.66, 'bolt')}
  ${level(slant('#7C66FF', '#4A22D0'), 232, 104, 0.76, 'flame')}${level(slant('#F7C325', '#B66A0C'), 328, 88, 0.88, 'star')}`);

/**
 * The arguments go from left to right, not by rank: second, first, third.
 */
export const overall = strip(
  `${hall('#F7C325', lights.auctions.sky)}${podium(medal(metals.silver, figure('2', 44)), trophy, medal(metals.bronze, figure('3', 44)))}`,
);

/** The first three of a ranking wear their places. */
const placed = (person: (typeof people)[number], number: string, ink: string) =>
  bust(person, { number, ink, headphones: true });

/**
 * The first of the ranking is the largest and painted last, in front of the other two.
 */
export const gymLeaders = strip(`${hall(lights.creators.lamp, lights.creators.sky)}
  ${at(placed(people[4], '2', '#F4F2FF'), 92, 136, 1.35)}${at(placed(people[3], '3', '#FFBE8A'), 298, 140, 1.35)}
  ${at(placed(people[2], '1', '#FFD95A'), 195, 128, 1.62)}`);

/** Shoulder to shoulder before the lights. */
export const friends = strip(`${hall(lights.season.lamp, lights.season.sky)}
  ${[people[5], people[3], people[0], people[1]].map((person, index) => at(bust(person), 54 + index * 94, index % 2 ? 132 : 140, 1.34)).join('')}`);

/** Before the kick: the dialogs that ask for a decision show it. */
export const decision = scene(350, 146, wetBall(350, 146, lights.game, 175, 74), 3);
