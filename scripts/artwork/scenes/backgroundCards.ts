import { across, at, box, down, faded, oval, shape, slant, stroke } from './canvas';
import { fieldLines, fromAbove, lyingAcross, standardField } from './field';
import { bust, people } from './people';
import { corner, lights, tunnel } from './places';
import { clipboard, contract, gavel, pile, trophy } from './props';
import { scene } from './scene';
import { beam, haze, night, rays } from './stadium';

/** Reward cards, player cards and whole dialogs share this one: a crest of lines around an empty middle. */
function engraved(ground: string, line: string, light: string) {
  const [width, height] = [360, 560];
  const frames = [14, 20, 25].map(
    (inset, index) =>
      `<rect x="${inset}" y="${inset}" width="${width - 2 * inset}" height="${height - 2 * inset}" rx="${26 - index * 4}" fill="none" stroke="${line}" stroke-width="${index === 1 ? 2.4 : 1}"/>`,
  );
  return scene(
    width,
    height,
    `${box(0, 0, width, height, ground)}${haze(180, 250, 300, light, 0.55)}${rays(180, 280, 460, '#FFFFFF', 20, 0.035)}
     ${fieldLines(fromAbove(180, 280, 4.1), standardField, line, 0.4)}${frames.join('')}`,
    2,
  );
}

export const nightCard = engraved(slant('#33279C', '#1C1172', '#120750'), '#C7BBFF2E', '#7C66FF');
export const blueCard = engraved(slant('#1F5FD0', '#1A3F9E', '#0F2470'), '#CDE6FF40', '#63BCFF');

/** Black words stand at its right. */
export const strategyCard = scene(
  175,
  80,
  `${box(0, 0, 175, 80, across('#5CBF2A', '#9BE83A', '#C8F542'))}${fieldLines(lyingAcross(60, 40, 1.5), standardField, '#FFFFFF3A', 0.7)}
   ${at(clipboard(`${stroke('M-18 -18H18M-18 -4H18M-18 10H10M-18 24H16', '#7C66FF', 5)}`), 27, 43, 0.62, -8)}`,
  3,
);

/** White words stand on it. */
export const optimiserCard = scene(
  175,
  80,
  `${box(0, 0, 175, 80, across('#B3246B', '#C92F74', '#8E1668'))}${fieldLines(lyingAcross(128, 40, 1.35), standardField, '#FFFFFF40', 0.7)}
   ${[
     [104, 40],
     [122, 20],
     [122, 60],
     [146, 30],
     [146, 52],
   ]
     .map(([x = 0, y = 0]) => oval(x, y, 4, 4, '#FFFFFF88'))
     .join('')}${stroke('M104 40L122 20L146 30M122 60L146 52', '#FFFFFF55', 1.4)}`,
  3,
);

/** Two cards side by side; their texts stand above the picture's subject. */
const square = (content: string) =>
  scene(167, 145, `${content}${box(0, 0, 167, 90, down('#0F0648AA', '#0F064800'))}`, 3);

export const liveAuctions = square(
  `${box(0, 0, 167, 145, down(...lights.auctions.sky))}${haze(84, 118, 110, lights.auctions.lamp, 0.9)}${stroke('M0 118H167M84 118m-46 0a46 15 0 0 0 92 0', '#FFFFFF30', 1.4)}
   ${beam(10, 0, 74, 145, 90, 0.35)}${beam(157, 0, 94, 145, 90, 0.35)}${at(gavel, 80, 108, 0.66)}${at(pile(3), 136, 112, 0.5)}`,
);
export const openLeagues = square(corner(167, 145, lights.auctions, 74, 60));

/** Pictures of an event lie over it, and its title at the top, where no frame of the tunnel may shine through. */
export const eventStage = scene(
  358,
  200,
  `${tunnel(358, 200, lights.game, 118, 0.5)}${box(0, 0, 358, 64, down('#0F0648', '#0F0648E6', '#0F064800'))}`,
  2.2,
);

/** Brushed metal under medals and badges. */
export const sheetMetal = scene(
  390,
  255,
  `${box(0, 0, 390, 255, down('#4D40B8', '#2E2390', '#1D1470'))}
   ${Array.from({ length: 64 }, (_, grain) => box(0, grain * 4, 390, 1, (grain * 7) % 5 < 2 ? '#FFFFFF0B' : '#05022A14')).join('')}
   ${shape('M-20 255L120 0H220L80 255z', '#FFFFFF0D')}${shape('M150 255L290 0H320L180 255z', '#FFFFFF0A')}
   ${box(0, 0, 390, 2.5, across('#9D8CFF', '#FFFFFF', '#9D8CFF'))}${box(0, 252.5, 390, 2.5, across('#5C4BD0', '#9D8CFF', '#5C4BD0'))}
   ${[14, 376].flatMap((x) => [16, 239].map((y) => `${oval(x, y, 4.5, 4.5, slant('#C7BBFF', '#33279C'))}${stroke(`M${x - 2} ${y + 2}L${x + 2} ${y - 2}`, '#120750', 1)}`)).join('')}`,
);

/** Fills the upper half of a page, under a dark gradient. */
export const agreement = scene(
  390,
  422,
  `${tunnel(390, 422, lights.game, 190, 0.5)}${box(0, 0, 390, 210, down('#0F0648F2', '#0F0648C8', '#0F064800'))}
   ${at(bust(people[3]), 88, 330, 2)}${at(bust(people[0]), 302, 330, 2)}
   ${at(contract, 195, 318, 1.3)}${box(0, 300, 390, 122, down('#0F064800', '#0F0648AA'))}`,
  2,
);

/** Behind a player's face and name, with the page's tabs below. */
export const playerGround = scene(
  390,
  280,
  `${night(390, 280, ['#33279C', '#241690', '#15095F'])}${haze(84, 90, 210, '#A24BFF', 0.7)}${fieldLines(lyingAcross(195, 130, 5.2), standardField, '#FFFFFF17', 0.3)}`,
  2,
);

export const standings = scene(
  358,
  170,
  `${night(358, 170, ['#2B1F8F', '#1C1172'])}${haze(300, 80, 170, '#A24BFF', 0.7)}${rays(300, 84, 420, '#C39BFF', 18, 0.08)}${faded(at(trophy, 300, 88, 1.2), 0.22)}`,
  2.4,
);
