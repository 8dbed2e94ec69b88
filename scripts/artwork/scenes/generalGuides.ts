/*
 * Builds the illustrations of the guides as constants, composed once when the module loads. Small
 * helpers return SVG markup in their own coordinates, which is then moved, scaled and stacked into
 * a scene; what comes later in a string lies on top. Most pictures go through one helper that sets
 * the size and a coloured light behind the content. Because the constants call the helpers at
 * once, a helper has to be defined above the first picture that uses it.
 */
import type { Drawings } from '../drawing';
import { arena, block } from './buildings';
import { at, box, down, faded, glow, oval, shape, slant, stroke, words } from './canvas';
import { football, fromStand, standardField } from './field';
import { bust, people, portrait } from './people';
import { lights } from './places';
import {
  ball,
  coin,
  contract,
  crest,
  figure,
  medal,
  metals,
  pile,
  shadow,
  shirt,
  solidIcon,
  trophy,
} from './props';
import { scene } from './scene';
import { beam, floodlight, haze } from './stadium';

/** Pictures of the game's guides, without words: the page writes title and text above them. */

const scape = (light: string, content: string, height = 380) =>
  scene(
    360,
    height,
    `${oval(180, height / 2, 180, height / 2, glow(`${light}77`, `${light}2A`, `${light}00`))}${content}`,
  );

/** A slab of grass in the air, 320 wide. */
function island(y: number, grass: readonly [string, string], depth = 96): string {
  // The same view places both the soil and the grass. The corners at 39 and 57.5 metres are half
  // the standard field, 34 and 52.5, plus the margin of 5 passed to the grass below, so these have
  // to change together. With y 206 and depth 84 the near goal line lies at 290 and the front edge
  // at about 296.
  const view = fromStand({ x: 180, near: { y: y + depth, width: 296 }, far: { y, width: 190 } });
  const [left, front] = view([-39, 57.5]);
  const [right] = view([39, 57.5]);
  return `${faded(oval(180, front + 34, 150, 14, glow('#05022A', '#05022A00')), 0.8)}
    ${shape(`M${left} ${front}H${right}L${right - 12} ${front + 20}H${left + 12}z`, down('#7A4B2A', '#3B2016'))}
    ${football(view, { grass, lines: '#FFFFFFCC', thickness: 0.55, bands: 10 }, { ...standardField, goal: 0 }, 5)}`;
}

/**
 * The houses come first, so that the fence and the grass cover their feet, and the beam follows
 * the grass so that its light falls on it.
 */
const suburb = scape(
  '#7C66FF',
  `${[52, 92, 272, 312].map((x, index) => at(block([40, 34, 36, 44][index] ?? 40, [92, 66, 78, 104][index] ?? 80, ['#5C4BD0', '#4A3BC4', '#4A3BC4', '#5C4BD0'][index] ?? '', '#2B1F8F'), x, 190)).join('')}
   ${floodlight(58, 92, 34, -8, 120)}${stroke('M70 206V176H290V206M70 186H290M70 196H290', '#BDB6EE88', 1.4)}
   ${island(206, ['#5FA04A', '#569243'], 84)}${beam(58, 92, 190, 280, 170, 0.5)}
   ${at(ball, 180, 262, 0.62)}${at(pile(6), 268, 286, 0.85)}${at(pile(3), 302, 292, 0.85)}${at(coin(), 238, 306, 0.3, -10)}`,
);

/**
 * The given y is the top of a row 58 high, and everything inside is placed from it. The lower bar,
 * at 60 percent of the width, stands for a second line of text.
 */
const rank = (y: number, place: number, person: (typeof people)[number], width: number, chosen: boolean) => `
  ${box(34, y, 292, 58, chosen ? slant('#7C66FF', '#A24BFF') : '#2E2299', 16)}
  ${at(figure(`${place}`, 26, chosen ? '#C8F542' : '#BDB6EE'), 60, y + 29)}${at(portrait(person, '#1C1172'), 104, y + 29, 0.42)}
  ${box(138, y + 17, width, 10, '#FFFFFFCC', 5)}${box(138, y + 34, width * 0.6, 7, '#FFFFFF55', 3.5)}`;

/**
 * The chosen row is drawn at y 0 and then enlarged by 1.08. Moving it left by 14.4, which is 180
 * times 0.08, keeps its middle at x 180. It is painted after the other rows because it overlaps
 * the space around its own.
 */
const climb = scape(
  '#A24BFF',
  `${rank(70, 1, people[1], 92, false)}${rank(210, 3, people[2], 74, false)}${rank(280, 4, people[3], 84, false)}
   ${faded(box(22, 152, 316, 64, '#05022A', 18), 0.5)}${at(rank(0, 2, people[0], 88, true), -14.4, 138, 1.08)}
   ${at(shape('M0 -26L24 2H10V26H-10V2H-24z', down('#DDFF6B', '#8FD32B')), 298, 170, 0.72)}
   ${at(trophy, 290, 92, 0.62)}`,
);

/**
 * Nine places in rows of three, counted from the left: index 5 lands in column 2 of row 1, at 266,
 * 195. An entry without a metal becomes a dashed, empty ring, so the order of the list decides
 * where the gaps are.
 */
const board = scape(
  '#7C66FF',
  `${box(40, 60, 280, 270, slant('#3F2FBE', '#241690'), 26)}<rect x="48" y="68" width="264" height="254" rx="20" fill="none" stroke="#FFFFFF2E" stroke-width="2"/>
   ${(
     [
       [metals.gold, 'star'],
       [metals.violet, 'bolt'],
       [metals.pink, 'flame'],
       [metals.blue, 'shield'],
       [undefined, ''],
       [metals.lime, 'heart'],
       [undefined, ''],
       [undefined, ''],
       [undefined, ''],
     ] as const
   )
     .map(([metal, mark], index) => {
       const [x, y] = [94 + (index % 3) * 86, 112 + Math.floor(index / 3) * 83];
       if (metal) return at(`${shadow(50, 34)}${medal(metal, solidIcon(mark, '#FFFFFF', 36))}`, x, y, 0.76);
       return `<circle cx="${x}" cy="${y}" r="30" fill="#1C1172" stroke="#9D8CFF" stroke-width="2" stroke-dasharray="6 6"/>`;
     })
     .join('')}
   ${at(bust(people[4]), 180, 316, 1.1)}${at(medal(metals.gold, solidIcon('star', '#FFFFFF', 40)), 238, 326, 0.5, 10)}`,
);

/** Fills a page's width, 500 px high, and melts into the page above and below. */
const complex = scene(
  390,
  500,
  `${oval(195, 250, 240, 240, glow('#A24BFF99', '#7C66FF33', '#7C66FF00'))}
   ${floodlight(40, 96, 42, -8, 260)}${floodlight(350, 96, 42, 8, 260)}
   ${shape('M0 226C80 196 300 196 390 226V450C300 484 90 484 0 450z', down('#1F8A60', '#14604300'))}
   ${at(arena(['#F4F2FF', '#9D8CFF', '#5C4BD0']), 195, 214, 3)}
   ${at(block(54, 62, '#9D8CFF', '#4A3BC4', solidIcon('medical-cross', '#F4F2FF', 14)), 66, 340, 1.4)}
   ${at(block(60, 46, '#9D8CFF', '#4A3BC4', solidIcon('bolt', '#F4F2FF', 16)), 324, 346, 1.4)}
   ${football(fromStand({ x: 192, near: { y: 442, width: 128 }, far: { y: 356, width: 84 } }), { grass: ['#35A874', '#2C9666'], lines: '#FFFFFFCC', thickness: 0.8, bands: 8 }, { ...standardField, goal: 0 }, 4)}
   ${at(ball, 192, 396, 0.2)}${at(pile(5), 56, 420, 0.8)}${at(pile(3), 90, 426, 0.8)}${at(coin(), 330, 436, 0.3, 10)}`,
);

/**
 * The contract is painted after the two shirts, which lean away from each other, so it covers
 * their inner edges.
 */
const renewal = scape(
  '#C39BFF',
  `${at(shirt('#7C66FF', '#C8F542', '10'), 92, 176, 1.25, -9)}${at(shirt('#EB4CA1', '#F4F2FF', '4'), 272, 176, 1.25, 9)}
   ${at(contract, 180, 200, 2.3)}${at(coin(), 66, 300, 0.56, -10)}${at(medal(metals.lime, solidIcon('check', '#120750', 44)), 290, 296, 0.66)}`,
);

/**
 * From the top step down; the position sets a step's width, height on the page and number of
 * rivals. A fifth entry would be 378 wide and end at y 412, beyond the 360 by 380 picture.
 */
const steps: [string, string][] = [
  [slant('#F7C325', '#B66A0C'), 'star'],
  [slant('#C4C2E0', '#7F7CA8'), 'flame'],
  [slant('#7C66FF', '#4A22D0'), 'bolt'],
  [slant('#D98A4B', '#8A4B1E'), 'shield'],
];

const pyramid = scape(
  '#A24BFF',
  steps
    .map(([colour, mark], index) => {
      // The top step is 130 wide at y 62, the fourth 316 wide at y 278. Steps are 62 high and 72
      // apart, which leaves gaps of 10.
      const [width, y] = [130 + index * 62, 62 + index * 72];
      // The count equals the index, so the top step has no rivals.
      const rivals = Array.from({ length: index }, (_, rival) => {
        // The distance from the middle: 45, 74 and 103 on the lowest step. The first leaves room
        // for the crest, and the last stays well inside the half width of 158.
        const x = (rival + 1) * 29 + 16;
        // Drawn in mirrored pairs, so the lowest step shows six dots.
        return `${oval(180 - x, y + 32, 8, 8, '#FFFFFF2E')}${oval(180 + x, y + 32, 8, 8, '#FFFFFF2E')}`;
      });
      return `${box(180 - width / 2, y, width, 62, down('#4636C8', '#2B1F8F'), 14)}${box(180 - width / 2 + 10, y, width - 20, 3, '#FFFFFF44', 1.5)}
        ${rivals.join('')}${at(crest(colour, solidIcon(mark, '#FFFFFF', 46)), 180, y + 30, 0.62)}`;
    })
    .join(''),
);

/**
 * Ten rows, 30.5 apart, end at y 342.5, inside the panel that ends at 360. The first three get a
 * green arrow upwards, the last three the same arrow in red turned by 180 degrees, and the four
 * between them a dash. The remainder varies the bars without chance, so each run gives the same
 * picture: row index 3 has 62 + 111 % 50, or 73.
 */
const group = scape(
  '#2FD17A',
  `${box(50, 24, 260, 336, '#251A86', 22)}<rect x="50.500" y="24.500" width="259" height="335" rx="21.500" fill="none" stroke="#FFFFFF2E"/>
   ${Array.from({ length: 10 }, (_, index) => {
     const y = 42 + index * 30.5;
     const [colour, turn] = index < 3 ? ['#2FD17A', 0] : index > 6 ? ['#FF7A83', 180] : ['', 0];
     const person = people[(index * 5) % people.length] ?? people[0];
     return `${box(60, y, 240, 26, colour ? `${colour}2E` : '#FFFFFF0F', 8)}${at(figure(`${index + 1}`, 14, colour || '#BDB6EE'), 76, y + 13)}
       ${at(portrait(person, '#33279C'), 104, y + 13, 0.21)}${box(124, y + 9, 62 + ((index * 37) % 50), 8, '#FFFFFFB0', 4)}
       ${colour ? at(shape('M0 -9L9 1H4V9H-4V1H-9z', colour), 282, y + 13, 1, turn) : stroke(`M276 ${y + 13}H288`, '#BDB6EE', 3)}`;
   }).join('')}`,
);

/**
 * A circle of radius 44 is about 276 round, so a share of 0.7 gives a dash of 193. The gap of 300
 * is longer than the whole circle, which keeps a second dash from appearing, and the turn by -90
 * degrees starts the arc at the top instead of the right.
 */
const dial = (x: number, y: number, colour: string, share: number, mark: string) => `
  ${oval(x, y, 44, 44, '#251A86')}<circle cx="${x}" cy="${y}" r="44" fill="none" stroke="#33279C" stroke-width="9"/>
  <circle cx="${x}" cy="${y}" r="44" fill="none" stroke="${colour}" stroke-width="9" stroke-linecap="round" stroke-dasharray="${(276 * share).toFixed(0)} 300" transform="rotate(-90 ${x} ${y})"/>
  ${mark}`;

/**
 * The connecting lines are painted first, so the large disc hides their upper ends and the outer
 * dials hide the lower ends of the slanting ones.
 */
const totals = scape(
  '#2FC3D8',
  `${stroke('M180 186V232M180 210L84 248M180 210L276 248', '#9D8CFF', 4)}
   ${oval(180, 122, 78, 78, slant('#7C66FF', '#A24BFF'))}${at(trophy, 180, 122, 1.12)}
   ${dial(76, 280, '#2FC3D8', 0.7, at(portrait(people[1], '#14687E'), 76, 280, 0.6))}
   ${dial(180, 292, '#C8F542', 0.85, at(solidIcon('star', '#C8F542', 44), 180, 292))}
   ${dial(284, 280, '#EB4CA1', 0.5, at(medal(metals.pink, solidIcon('flame', '#FFFFFF', 40)), 284, 280, 0.62))}`,
);

/**
 * Shared by both screens so that they agree. The address in the browser is written out separately,
 * and the rings have fixed widths, so a new name needs those adjusted too.
 */
const leagueName = 'Lega del Molo';
/**
 * The fill is only about 15 percent opaque, because the ring is painted over the name and has to
 * leave it readable.
 */
const ring = (x: number, y: number, width: number, height: number) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="8" fill="#C8F54226" stroke="#C8F542" stroke-width="2.500"/>`;

/** The same league in a browser and on a phone, its name ringed in both. */
const whereTheNameStands = scene(
  340,
  250,
  `${box(0, 0, 340, 250, slant(...lights.season.sky), 12)}
   ${box(14, 22, 226, 160, '#F4F2FF', 10)}${shape('M14 32a10 10 0 0 1 10 -10H230a10 10 0 0 1 10 10V48H14z', '#CDEBDD')}
   ${['#FF7A83', '#FFB02E', '#2FD17A'].map((colour, index) => oval(28 + index * 12, 35, 4, 4, colour)).join('')}
   ${box(70, 28, 158, 14, '#FFFFFF', 7)}${words('lega-del-molo', 80, 39.5, 12, { fill: '#12734D' })}
   ${at(crest('#169C59', at(ball, 0, 0, 0.4)), 42, 78, 0.36)}${words(leagueName, 66, 85, 18, { fill: '#0C4038', weight: 700 })}${ring(60, 66, 104, 26)}
   ${[0, 1, 2].map((line) => `${box(28, 106 + line * 23, 126, 15, '#DDF3E8', 4)}${box(162, 106 + line * 23, 62, 15, '#B4E3CB', 4)}`).join('')}
   ${box(206, 52, 116, 186, '#04191F', 18)}${box(211, 57, 106, 176, '#0C4038', 14)}${box(246, 61, 36, 6, '#04191F', 3)}
   ${at(crest('#169C59', at(ball, 0, 0, 0.4)), 264, 96, 0.4)}${words(leagueName, 264, 138, 15, { anchor: 'middle', weight: 700 })}${ring(219, 122, 90, 23)}
   ${[0, 1, 2].map((line) => box(220, 156 + line * 22, 88, 15, '#146B4B', 5)).join('')}`,
  3,
);

/**
 * From left to right in the banner. The banner paints them in the order 1, 3, 0, 4, 2, so the
 * middle one, larger and at x 110 of 220, comes last and stands in front.
 */
const tipsters = [people[3], people[4], people[0], people[2], people[1]];

/** Stands out of a low strip at its upper right. */
const creatorsBanner = scene(
  220,
  100,
  `${oval(120, 60, 104, 56, glow('#63BCFFAA', '#63BCFF00'))}
   ${[1, 3, 0, 4, 2].map((index) => at(bust(tipsters[index] ?? people[0], { headphones: true }), 26 + index * 42, index % 2 ? 62 : index === 2 ? 56 : 66, index === 2 ? 1 : 0.82)).join('')}`,
  3,
);

/**
 * The middles lie at 48, 146, 244 and 342, as far from the left edge as from the right one of 390.
 * The icons are matched to the metals by position, so both lists have to keep the same order.
 */
const medalWall = scene(
  390,
  250,
  `${box(0, 0, 390, 250, down(...lights.creators.sky))}${haze(195, 120, 240, lights.creators.lamp, 0.6, 0.7)}
   ${[metals.bronze, metals.silver, metals.gold, metals.violet]
     .map((metal, index) => {
       const x = 48 + index * 98;
       return `${box(x - 40, 60, 80, 150, down('#4636C8', '#1C1172'), 14)}${beam(x, 40, x, 200, 80, 0.4)}
         ${at(`${shadow(52, 34)}${medal(metal, solidIcon(['shield', 'bolt', 'star', 'flame'][index] ?? 'star', '#FFFFFF', 38))}`, x, 122, 0.76)}${box(x - 24, 180, 48, 6, '#C8F542', 3)}`;
     })
     .join('')}`,
  2,
);

/**
 * The general record spreads this one before the slides, pitches and placeholders, so a key
 * repeated in one of those would replace the picture given here.
 */
export const guides: Drawings = {
  brv_onboarding_1: suburb,
  brv_onboarding_2: climb,
  brv_onboarding_3: board,
  brv_onboarding_4: complex,
  brv_onboarding_5: renewal,
  creators_banner: creatorsBanner,
  creators_medals: medalWall,
  nome_lega: whereTheNameStands,
  tutorial1: pyramid,
  tutorial2: group,
  tutorial3: totals,
};
