import { arena, block } from './buildings';
import { across, at, box, down, glow, oval, scene, shape, slant, stroke } from './canvas';
import { fromStand } from './field';
import { contract } from './generalTiles';
import { bust, people } from './people';
import { bench, lights, wetBall } from './places';
import { ball, clipboard, cone, crest, figure, medal, metals, shirt, solidIcon, trophy } from './props';
import { beam, floodlight, haze, night, pitch, rays, stand } from './stadium';

/** Strips across a page's top, under the toolbar: quiet above, their subject in the lower two thirds. */
const strip = (content: string, height = 200) =>
  scene(
    390,
    height,
    `${content}${box(0, 0, 390, 70, down('#0F0648CC', '#0F064800'))}${box(0, height - 40, 390, 40, down('#0F064800', '#0F064899'))}`,
  );

const fieldBelow = (kerb: number, height: number) =>
  fromStand({ x: 195, near: { y: height * 1.25, width: 700 }, far: { y: kerb + 6, width: 330 } });

/** A field in front of a stand, both low, with room for things on the grass. */
function sideline(kerb: number, height = 200): string {
  return `${night(390, height)}${haze(195, kerb, 260, '#7C66FF', 0.6, 0.5)}
    ${floodlight(34, 34, 34, -8)}${floodlight(356, 34, 34, 8)}${stand(390, kerb * 0.5, kerb, 8, 5)}
    <svg y="${kerb}" width="390" height="${height - kerb}" viewBox="0 ${kerb} 390 ${height - kerb}">${pitch(fieldBelow(kerb, height))}</svg>
    ${beam(34, 34, 150, height, 190, 0.4)}${beam(356, 34, 240, height, 190, 0.4)}`;
}

const ridge = `${shape('M0 150C60 128 110 142 170 130S300 140 390 124V200H0z', '#1D1478')}${shape('M0 168C90 152 170 166 250 156S350 160 390 152V200H0z', '#176E4E')}`;

export const structures = strip(`
  ${night(390, 200, ['#0F0648', '#241690', '#5A3FD0'])}${haze(195, 120, 220, '#A24BFF', 0.6, 0.6)}${ridge}
  ${at(block(50, 50, '#9D8CFF', '#4A3BC4', solidIcon('medical-cross', '#F4F2FF', 13)), 56, 132, 1.15)}
  ${at(block(60, 36, '#9D8CFF', '#4A3BC4', solidIcon('bolt', '#F4F2FF', 13)), 334, 136, 1.15)}
  ${at(arena(['#F4F2FF', '#9D8CFF', '#5C4BD0']), 195, 124, 1.75)}
`);

const locker = (x: number, colours: [string, string], number: string) => `
  ${box(x, 34, 58, 126, across('#3A2BB0', '#2B1F8F'), 3)}${box(x + 4, 40, 50, 114, down('#0F0648', '#1C1172'), 2)}
  ${box(x + 4, 58, 50, 3, '#7C66FF')}${stroke(`M${x + 29} 61V68`, '#F4F2FF', 2)}
  ${at(shirt(colours[0], colours[1], number), x + 29, 92, 0.5)}${box(x + 10, 142, 16, 8, '#C8F542', 3)}${box(x + 30, 142, 16, 8, '#C8F542', 3)}
  ${oval(x + 29, 40, 22, 12, glow('#FFFFFF88', '#FFFFFF00'))}`;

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

const screen = (x: number, y: number, width: number, height: number, content: string) => `
  ${box(x - 3, y - 3, width + 6, height + 6, '#0B0433', 6)}${box(x, y, width, height, down('#1C1172', '#33279C'), 4)}
  <svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="0 0 100 60" preserveAspectRatio="none">${content}</svg>`;

export const bars = (values: number[], colour: string) =>
  values
    .map((value, index) =>
      box(8 + (index * 84) / values.length, 54 - value, 60 / values.length, value, colour, 1.5),
    )
    .join('');

const curve = (colour: string, points: string) =>
  `${shape(`M6 60V44L${points}V60z`, down('#7C66FFCC', '#7C66FF00'))}${stroke(`M6 44L${points}`, colour, 2)}`;

export const dataRoom = strip(`
  ${box(0, 0, 390, 200, down('#0F0648', '#1C1172'))}${haze(195, 110, 230, '#2FC3D8', 0.45, 0.6)}
  ${screen(14, 58, 96, 58, bars([14, 22, 18, 32, 26, 40], '#7C66FF'))}
  ${screen(280, 58, 96, 58, bars([36, 30, 42, 20, 28, 16], '#2FC3D8'))}
  ${screen(122, 44, 146, 88, `${curve('#C8F542', '20 36L36 40L52 22L68 28L84 10')}${stroke('M6 34L22 28L38 32L56 30L74 18L94 22', '#EB4CA1', 1.6)}`)}
  ${shape('M0 150H390V200H0z', down('#2B1F8F', '#0F0648'))}${stroke('M0 150H390', '#7C66FF', 1.6)}
  ${[62, 195, 328].map((x) => `${shape(`M${x - 40} 172H${x + 40}L${x + 32} 160H${x - 32}z`, '#4A3BC4')}${stroke(`M${x - 26} 166H${x + 26}`, '#C8F542', 1.4)}`).join('')}`);

const arrow = (colour: string) => shape('M-30 -6H10V-18L32 0L10 18V6H-30z', colour);

export const market = strip(
  `${bench(390, 150, lights.game)}${box(0, 0, 390, 150, '#0F064844')}
   ${at(shirt('#258CF4', '#F4F2FF', '9'), 104, 92, 0.86)}${at(shirt('#EB4CA1', '#F4F2FF', '5'), 286, 92, 0.86)}
   ${at(arrow('#2FD17A'), 195, 74, 0.9)}${at(arrow('#FF7A83'), 195, 108, 0.9, 180)}`,
  150,
);

export const renewals = strip(`
  ${sideline(104)}${box(0, 0, 390, 200, '#0F064866')}${haze(195, 120, 150, '#C39BFF', 0.7)}
  ${at(shirt('#7C66FF', '#C8F542', '10'), 96, 130, 0.82, -8)}${at(shirt('#7C66FF', '#C8F542', '4'), 294, 130, 0.82, 8)}
  ${at(contract, 195, 118, 1.15)}`);

export const training = strip(`
  ${sideline(96)}
  ${[70, 122, 268, 320].map((x, index) => at(cone, x, index % 3 === 0 ? 160 : 146, index % 3 === 0 ? 0.5 : 0.36)).join('')}
  ${at(clipboard(`${stroke('M-18 -20L-8 -10M-8 -20L-18 -10M6 22L16 32M16 22L6 32', '#EB4CA1', 4)}${stroke('M-10 4C-4 -10 10 -2 12 14', '#5C2BE8', 4)}`), 195, 116, 0.95)}${at(ball, 248, 164, 0.24)}`);

const step = (x: number, width: number, top: number, colour: string) =>
  `${box(x - width / 2, top, width, 200 - top, down(colour, '#1C1172'), 4)}${box(x - width / 2, top, width, 5, '#FFFFFF55', 2)}`;

const podium = (left: string, middle: string, right: string) =>
  `${step(115, 80, 146, '#7F7CC8')}${step(275, 80, 154, '#B5724A')}${step(195, 84, 132, '#D9A21E')}
   ${at(left, 115, 110, 0.74)}${at(right, 275, 118, 0.74)}${at(middle, 195, 88, 0.9)}`;

const hall = (light: string, sky = ['#0F0648', '#1C1172', '#33279C']) =>
  `${night(390, 200, sky)}${rays(195, 110, 320, light, 16, 0.14)}${haze(195, 110, 210, light, 0.65, 0.7)}${floodlight(30, 40, 32, -8)}${floodlight(360, 40, 32, 8)}`;

const level = (colour: string, x: number, y: number, size: number, mark: string) =>
  at(crest(colour, solidIcon(mark, '#FFFFFF', 44)), x, y, size);

export const divisions = strip(`${hall(lights.game.lamp, lights.game.sky)}
  ${shape('M0 200L0 178L390 120V200z', down('#33279C', '#1C1172'))}${stroke('M0 178L390 120', '#C8F542', 2)}
  ${level(slant('#D98A4B', '#8A4B1E'), 60, 136, 0.56, 'shield')}${level(slant('#9FA2C0', '#5D5A88'), 142, 120, 0.66, 'bolt')}
  ${level(slant('#7C66FF', '#4A22D0'), 232, 104, 0.76, 'flame')}${level(slant('#F7C325', '#B66A0C'), 328, 88, 0.88, 'star')}`);

export const overall = strip(
  `${hall('#F7C325', lights.auctions.sky)}${podium(medal(metals.silver, figure('2', 44)), trophy, medal(metals.bronze, figure('3', 44)))}`,
);

/** The first three of a ranking wear their places. */
const placed = (person: (typeof people)[number], number: string, ink: string) =>
  bust(person, { number, ink, headphones: true });

export const gymLeaders = strip(`${hall(lights.creators.lamp, lights.creators.sky)}
  ${at(placed(people[4], '2', '#F4F2FF'), 92, 136, 1.35)}${at(placed(people[3], '3', '#FFBE8A'), 298, 140, 1.35)}
  ${at(placed(people[2], '1', '#FFD95A'), 195, 128, 1.62)}`);

/** Shoulder to shoulder before the lights. */
export const friends = strip(`${hall(lights.season.lamp, lights.season.sky)}
  ${[people[5], people[3], people[0], people[1]].map((person, index) => at(bust(person), 54 + index * 94, index % 2 ? 132 : 140, 1.34)).join('')}`);

/** Before the kick: the dialogs that ask for a decision show it. */
export const decision = scene(350, 146, wetBall(350, 146, lights.game, 175, 74), 3);
