/*
 * Draws the six app screens seen inside the phones, in units of 220 by 440, from texts in Italian
 * or English. Every screen function takes the whole set of texts, unpacks its own list by position
 * and returns markup. Player and team names, prices and marks are fixed here because they are the
 * same in both languages. Small helpers for titles, panels and role marks give the screens a
 * common look, and the role colours come from the app's own theme.
 */
import { domainColors } from '../../../src/components/MD/theme/domainColors';
import { arena } from './buildings';
import { across, at, box, down, faded, glow, oval, slant, stroke, words } from './canvas';
import { football, fromStand, standardField } from './field';
import { bust, people, portrait } from './people';
import { crest, figure, medal, metals, solidIcon } from './props';

/** What the phones of the first slides show, 220 by 440 px. */

export const screenTexts = {
  it: {
    titles: [
      ['PREPARA', 'LA TUA ASTA'],
      ['RILANCIA', 'IN DIRETTA'],
      ['SCHIERA', 'I MIGLIORI'],
      ['CHIEDI AGLI', 'ESPERTI'],
      ['I NUMERI', 'CHE CONTANO'],
      ['DIVENTA', 'MANAGER'],
    ],
    strategy: ['La mia strategia', 'Budget per ruolo', '1ª fascia', '2ª fascia', '500 crediti'],
    auction: ['IN ASTA', 'guida Real Sottosuolo', '6 secondi', 'Offri 42', 'Passo', '213 crediti'],
    lineup: ['La formazione', 'Schierabilità', 'Ottimizza'],
    advice: ['Chi schiero?', 'Borravini, senza dubbi!', 'In casa segna sempre', 'Tescaro riposa', 'voti'],
    statistics: ['MEDIA', 'FANTAMEDIA', 'GOL', 'Ultime 5 partite', 'Titolarità'],
    game: ['Giornata 12', 'Girone A', 'VITTORIA', 'Classifica', 'pt'],
  },
  en: {
    titles: [
      ['PREPARE', 'YOUR AUCTION'],
      ['BID LIVE', 'WITH FRIENDS'],
      ['FIELD YOUR', 'BEST ELEVEN'],
      ['ASK THE', 'EXPERTS'],
      ['NUMBERS', 'THAT COUNT'],
      ['BECOME', 'A MANAGER'],
    ],
    strategy: ['My strategy', 'Budget by role', 'Tier 1', 'Tier 2', '500 credits'],
    auction: ['ON AUCTION', 'Real Sottosuolo leads', '6 seconds', 'Bid 42', 'Pass', '213 credits'],
    lineup: ['My line-up', 'Playability', 'Optimise'],
    advice: ['Who should I play?', 'Borravini, no doubt!', 'He scores at home', 'Tescaro rests', 'votes'],
    statistics: ['RATING', 'FANTASY', 'GOALS', 'Last 5 matches', 'Starts'],
    game: ['Matchday 12', 'Group A', 'VICTORY', 'Ranking', 'pts'],
  },
} as const;

/**
 * Either language will do. The screens unpack the lists by position, so a new text has to go to
 * the same place in both.
 */
export type ScreenTexts = (typeof screenTexts)['it' | 'en'];

const { roles } = domainColors;
/**
 * For secondary text; `lime` marks what matters most on a screen.
 */
const soft = '#BDB6EE';
const lime = '#C8F542';
const middle = { anchor: 'middle' } as const;
const end = { anchor: 'end' } as const;

const title = (text: string) => words(text, 14, 46, 21, { weight: 700 });
/**
 * Full width with a margin of 10 on both sides; only the vertical place and the height vary.
 */
const panel = (y: number, height: number) => box(10, y, 200, height, '#251A86', 12);

/**
 * `x` and `y` are the middle of the disc. The letter's size and its drop below the middle follow
 * the radius, so it stays centred at any size.
 */
const roleMark = (x: number, y: number, role: 'P' | 'D' | 'C' | 'A', radius = 10) =>
  `${oval(x, y, radius, radius, roles[role] ?? '')}${words(role, x, y + radius * 0.48, radius * 1.35, middle)}`;

/**
 * `strategyScreen` shows the first three in the upper tier and the rest in the lower one, so the
 * order decides who belongs where.
 */
const squad: [string, 'P' | 'D' | 'C' | 'A', string][] = [
  ['BORRAVINI', 'A', '62'],
  ['TESCARO', 'C', '41'],
  ['VELTRANI', 'A', '38'],
  ['OLMENGO', 'D', '19'],
  ['CARDUNI', 'P', '14'],
];

/**
 * `y` is the middle of the role mark; the texts sit a little lower because theirs is a baseline.
 */
const row = ([name, role, price]: [string, 'P' | 'D' | 'C' | 'A', string], y: number) =>
  `${roleMark(28, y, role)}${words(name, 46, y + 6, 17)}${words(price, 198, y + 7, 20, { ...end, fill: lime, weight: 700 })}`;

export function strategyScreen({ strategy: [name, budget, first, second, credits] }: ScreenTexts): string {
  // Widths in drawing units, not percentages, in the order of `colours` below.
  const shares = [14, 32, 58, 84] as const;
  // Each part starts where those before it end: 22, 36, 68 and 126.
  const starts = shares.map(
    (_, index) => 22 + shares.slice(0, index).reduce<number>((sum, share) => sum + share, 0),
  );
  const colours = [roles.P, roles.D, roles.C, roles.A];
  // The clip path rounds the ends of the bar and cuts it at x 198, so 72 units of the last part
  // show. Rows lie 36 apart, which puts the dividing lines at 204, 240 and 360, halfway between
  // two of them.
  return `${title(name)}${panel(58, 64)}${words(budget, 22, 80, 15)}${words(credits, 198, 80, 13, { ...end, fill: soft })}
    <clipPath id="budget"><rect x="22" y="92" width="176" height="14" rx="7"/></clipPath>
    <g clip-path="url(#budget)">${shares.map((share, index) => box(starts[index] ?? 0, 92, share, 14, colours[index] ?? '')).join('')}</g>
    ${box(10, 134, 68, 24, lime, 12)}${words(first, 44, 151, 15, { ...middle, fill: '#0F0648' })}
    ${panel(166, 112)}${squad
      .slice(0, 3)
      .map((player, index) => row(player, 186 + index * 36))
      .join('')}
    ${stroke('M22 204H198M22 240H198', '#FFFFFF1F', 1)}
    ${box(10, 290, 68, 24, '#33279C', 12)}${words(second, 44, 307, 15, middle)}
    ${panel(322, 76)}${squad
      .slice(3)
      .map((player, index) => row(player, 342 + index * 36))
      .join('')}${stroke('M22 360H198', '#FFFFFF1F', 1)}`;
}

export function auctionScreen({ auction: [state, leader, left, bid, pass, credits] }: ScreenTexts): string {
  // The bar for the time left is filled to 104 of 176. The outline of the pass button starts on
  // half units so that its stroke, 1 wide, falls on whole ones. The price of 41 belongs with the
  // offer of 42 in the texts.
  return `${box(10, 34, 200, 226, down('#33279C', '#211680'), 14)}
    ${words(state, 110, 56, 14, { ...middle, fill: soft })}${at(portrait(people[0], '#5C2BE8', lime), 110, 96, 0.62)}
    ${words('BORRAVINI', 110, 152, 26, { ...middle, weight: 700 })}
    ${words('41', 110, 207, 51, { ...middle, font: 'Anton', fill: lime })}
    ${words(leader, 110, 228, 14, { ...middle, fill: soft })}
    ${box(22, 238, 176, 8, '#190E66', 4)}${box(22, 238, 104, 8, '#FFB02E', 4)}
    ${words(left, 110, 280, 14, { ...middle, fill: '#FFB02E' })}
    ${box(10, 292, 200, 46, slant('#7C66FF', '#A24BFF'), 12)}${words(bid, 110, 323, 25, { ...middle, weight: 700 })}
    <rect x="10.500" y="346.500" width="199" height="36" rx="11" fill="none" stroke="#FFFFFF55"/>${words(pass, 110, 370, 18, middle)}
    ${words(credits, 110, 408, 15, { ...middle, fill: soft })}`;
}

/**
 * From the attack down to the goalkeeper. The roles add up to the 4-3-3 written at the top of the
 * screen, so a change here needs a new label there.
 */
const places: [number, number, 'P' | 'D' | 'C' | 'A'][] = [
  [110, 112, 'A'],
  [58, 126, 'A'],
  [162, 126, 'A'],
  [110, 194, 'C'],
  [52, 202, 'C'],
  [168, 202, 'C'],
  [34, 272, 'D'],
  [84, 280, 'D'],
  [136, 280, 'D'],
  [186, 272, 'D'],
  [110, 340, 'P'],
];

export function lineupScreen({ lineup: [name, index, action] }: ScreenTexts): string {
  // The near line at y 362 ends above the bar that starts at 378, which keeps the goalkeeper at
  // 340 clear of it.
  const view = fromStand({ x: 110, near: { y: 362, width: 214 }, far: { y: 82, width: 150 } });
  const players = places.map(([x, y, role], place) => {
    // Starts again from the first person when there are more places than people.
    const person = people[place % people.length] ?? people[0];
    return at(portrait(person, roles[role], '#F4F2FF'), x, y, 0.36);
  });
  // The players come after the pitch and before the bar at the foot. `goal: 0` replaces one value
  // of the standard field in a copy and leaves the shared object as it is.
  return `${title(name)}${box(156, 30, 54, 22, '#33279C', 11)}${words('4-3-3', 183, 46, 15, { ...middle, fill: lime })}
    ${football(view, { grass: ['#1F8A60', '#1A7A54'], lines: '#FFFFFF99', thickness: 0.5 }, { ...standardField, goal: 0 }, 6)}
    ${players.join('')}
    ${box(0, 378, 220, 62, '#0F0648')}${words(index, 14, 401, 14, { fill: soft })}${words('92', 14, 424, 24, { fill: lime, weight: 700 })}
    ${box(104, 388, 104, 34, slant('#7C66FF', '#A24BFF'), 10)}${words(action, 156, 411, 18, middle)}`;
}

/**
 * The text is not measured, so the caller has to choose a width that holds it in both languages.
 */
const bubble = (x: number, y: number, width: number, text: string, fill: string, ink = '#F4F2FF') =>
  `${box(x, y, width, 32, fill, 12)}${words(text, x + 12, y + 21.5, 15.5, { fill: ink })}`;

export function adviceScreen({ advice: [question, first, second, third, votes] }: ScreenTexts): string {
  // Cards 94 wide at 10 and 116 leave a gap of 12. `chosen` turns border, portrait ring and share
  // lime together.
  const choice = (
    x: number,
    person: (typeof people)[number],
    name: string,
    share: string,
    chosen: boolean,
  ) => `
    <rect x="${x}" y="60" width="94" height="118" rx="12" fill="#251A86" stroke="${chosen ? lime : '#33279C'}" stroke-width="2"/>
    ${at(portrait(person, '#4A3BC4', chosen ? lime : '#BDB6EE'), x + 47, 94, 0.5)}${words(name, x + 47, 140, 16, middle)}
    ${words(share, x + 47, 167, 25, { ...middle, font: 'Anton', fill: chosen ? lime : soft })}`;
  // The portrait is centred 16 below `y`, half the height of the bubble beside it.
  const answer = (y: number, person: (typeof people)[number], width: number, text: string) =>
    `${at(portrait(person, '#33279C'), 24, y + 16, 0.27)}${bubble(44, y, width, text, '#33279C')}`;
  // The two shares are written by hand and add up to 100. The answers follow 48 apart, and the
  // field for writing at the foot is only drawn.
  return `${title(question)}${choice(10, people[0], 'BORRAVINI', '74%', true)}${choice(116, people[5], 'TESCARO', '26%', false)}
    ${words(`128 ${votes}`, 110, 200, 14, { ...middle, fill: soft })}
    ${answer(218, people[4], 162, first)}${answer(266, people[3], 150, second)}${answer(314, people[2], 120, third)}
    ${box(10, 378, 200, 40, '#120750', 20)}${box(24, 394, 92, 8, '#33279C', 4)}${oval(190, 398, 15, 15, '#7C66FF')}${at(solidIcon('player-play', '#FFFFFF', 15), 190.5, 398)}`;
}

export function statisticsScreen({
  statistics: [rating, fantasy, goals, matches, starts],
}: ScreenTexts): string {
  // Three of these, 62 wide, fill 10 to 210 with gaps of 7.
  const tile = (x: number, label: string, value: string, colour: string) =>
    `${box(x, 122, 62, 60, '#251A86', 10)}${words(value, x + 31, 154, 29, { ...middle, weight: 700, fill: colour })}${words(label, x + 31, 173, 12, { ...middle, fill: soft })}`;
  const marks = [6.5, 7, 5.5, 7.5, 8];
  const columns = marks.map((mark, index) => {
    // The columns show what a mark has above 4, at 20 units a point: 5.5 becomes 30 high and 8
    // becomes 80. A mark of 4 or less would leave no column.
    const [x, high] = [26 + index * 36, (mark - 4) * 20];
    // Red below 6; among these marks that is 5.5 alone.
    const colour = mark < 6 ? down('#FF7A83', '#B3233A') : down('#9D8CFF', '#5C2BE8');
    // The column grows upwards from y 316, and its number sits 6 above it. The highest number is
    // at 230, still under the panel's title at 212.
    return `${box(x, 316 - high, 24, high, colour, 5)}${words(mark.toFixed(1), x + 12, 310 - high, 14, middle)}`;
  });
  // The lower bar is filled to 167 of 176 units, which matches the 95% written above it; change
  // both together.
  return `${box(0, 0, 220, 112, down('#4A3BC4', '#251A86'))}${at(bust(people[0]), 54, 64, 0.75)}
    ${words('BORRAVINI', 100, 70, 25, { weight: 700 })}${roleMark(110, 88, 'A', 9)}${words('ATA', 126, 94, 16, { fill: soft })}
    ${tile(10, rating, '6.8', '#F4F2FF')}${tile(79, fantasy, '8.1', lime)}${tile(148, goals, '14', '#2FC3D8')}
    ${panel(192, 134)}${words(matches, 22, 212, 15)}${columns.join('')}
    ${panel(336, 66)}${words(starts, 22, 358, 15)}${words('95%', 198, 360, 20, { ...end, fill: lime, weight: 700 })}
    ${box(22, 374, 176, 12, '#190E66', 6)}${box(22, 374, 167, 12, across('#2FD17A', lime), 6)}`;
}

export function gameScreen({ game: [day, group, result, ranking, points] }: ScreenTexts): string {
  // Hides the list of the same name outside, which holds the positions of the line-up.
  const places: [string, string, string][] = [
    ['1', 'Mister Tornante', '27'],
    ['2', 'Real Sottosuolo', '24'],
    ['3', 'Dinamo Cortile', '21'],
  ];
  // Index 0 counts as false, so the leader's place and points are lime and the others soft. The
  // rows lie at 350, 375 and 400, inside the panel that ends at 414.
  const table = places.map(
    ([place, name, total], index) =>
      `${words(place, 24, 350 + index * 25, 17, { fill: index ? soft : lime })}${words(name, 42, 350 + index * 25, 16)}${words(`${total} ${points}`, 198, 350 + index * 25, 16, { ...end, fill: index ? soft : lime })}`,
  );
  // The shade over the foot of the arena lets it sink into the background before the result card
  // covers its lower edge. The crests stand 68 units either side of the middle, with the score
  // between them.
  return `${box(0, 0, 220, 190, down('#120750', '#4A22D0'))}${oval(110, 128, 120, 70, glow('#C39BFF88', '#C39BFF00'))}
    ${at(arena(['#F4F2FF', '#9D8CFF', '#5C4BD0']), 110, 126, 1.7)}
    ${words(day, 14, 46, 19)}${words(group, 206, 46, 16, { ...end, fill: soft })}
    ${faded(box(0, 150, 220, 40, down('#19106600', '#190E66')), 1)}
    ${box(10, 184, 200, 104, slant('#A11D7A', '#5C2BE8'), 14)}
    ${at(crest('#7C66FF', solidIcon('bolt', lime, 44)), 42, 234, 0.58)}${at(crest('#D08617', solidIcon('flame', '#FFFFFF', 44)), 178, 234, 0.58)}
    ${at(figure('3 - 1', 34), 110, 232)}${box(76, 256, 68, 21, lime, 10.5)}${words(result, 110, 271.5, 15, { ...middle, fill: '#0F0648', weight: 700 })}
    ${panel(298, 116)}${words(ranking, 22, 320, 15, { fill: soft })}${table.join('')}${at(medal(metals.gold), 186, 316, 0.18)}`;
}
