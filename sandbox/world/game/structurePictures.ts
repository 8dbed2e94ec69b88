import type { StructureType } from '@/store/records/game';
import { arena, block, bowl, hall, shop } from '../../../scripts/artwork/scenes/buildings';
import { across, at, box, defined, down, glow, oval, shape } from '../../../scripts/artwork/scenes/canvas';
import {
  banks,
  cones,
  dugout,
  field,
  fir,
  flag,
  floodlight,
  grandstand,
  lantern,
  leafyTree,
} from '../../../scripts/artwork/scenes/grounds';
import { ball, metals, solidIcon } from '../../../scripts/artwork/scenes/props';
import { structures, structureTypes } from './catalogue';
import { draw } from './pictures';

/**
 * Buildings at night on an island of grass, on white tiles and dark pages alike: 200 by 130, all seen from the same
 * height. What tells one from another stands in the middle: cards cut off the sides, and badges cover them.
 */

type Club = (typeof metals)[keyof typeof metals];

const { violet, blue, pink } = metals;
const clubs: readonly Club[] = [violet, blue, pink];

const island = `
  ${oval(100, 93, 97, 32, glow('#05022A99', '#05022A99', '#05022A00'))}
  ${oval(100, 90, 94, 29, '#0E4A3A')}${oval(100, 84, 94, 29, '#23915F')}
  ${oval(100, 84, 94, 29, glow('#5BE0A055', '#23915F00', '#0B3A4A99'))}`;

const tonesOf = ({ light, full, dark }: Club) => [light, full, dark] as const;
const house = (width: number, height: number, { light, dark }: Club, sign?: string) =>
  block(width, height, light, dark, sign);

const ballSign = at(ball, 0, 0, 0.1);
const star = (colour = '#F4F2FF') => solidIcon('star', colour, 9);
/** The light that falls out of a door. */
const doorLight = shape('M-7 0H7L13 20H-13z', down('#FFF3D0', '#FFE1A188', '#FFE1A111'));

/** Out of a stadium, up into the night. */
const skyLight = shape(
  'M64 54L22 0H44L78 54zM84 54L72 0H92L98 54zM102 54L108 0H128L116 54zM122 54L156 0H178L136 54z',
  down('#C9BFFF00', '#C9BFFF55', '#C9BFFFAA'),
);

/** From the lowest level upwards, in the colours of a club and of another one. */
const drawings: Record<StructureType, ((club: Club, other: Club) => string)[]> = {
  stadium: [
    (club) => `
      ${at(leafyTree, 62, 61, 0.8)}${at(fir, 128, 59, 0.7)}${at(leafyTree, 137, 61, 0.9)}
      ${at(floodlight(40), 46, 68)}${at(floodlight(40), 154, 68)}${at(shop(tonesOf(club), ballSign), 86, 49, 0.75)}
      ${at(leafyTree, 24, 78, 1.1)}${at(fir, 175, 80)}${at(leafyTree, 166, 74, 0.8)}${at(dugout(club), 118, 67)}${at(field, 100, 84)}`,
    (club) => `
      ${at(fir, 28, 74, 0.9)}${at(leafyTree, 173, 76)}${at(floodlight(43), 42, 70)}${at(floodlight(43), 158, 70)}
      ${at(grandstand(92, 5, club), 100, 66)}${at(field, 100, 86)}`,
    (club) => `
      ${at(floodlight(37), 40, 62)}${at(floodlight(37), 160, 62)}
      ${at(grandstand(96, 7, club), 100, 66)}${at(field + banks(club), 100, 86)}`,
    ({ full }) => `
      ${at(floodlight(29), 56, 54)}${at(floodlight(29), 144, 54)}
      ${at(bowl(tonesOf(violet), [full, '#F4F2FF'], at(field, 0, -3, 0.36)), 100, 76, 1.6)}`,
    (club) => skyLight + at(arena(tonesOf(club)), 100, 72, 1.65),
  ],
  youth: [
    (club) => `
      ${at(fir, 20, 82)}${at(leafyTree, 104, 66, 1.1)}${at(leafyTree, 150, 66, 0.9)}
      ${at(house(36, 17, club, ballSign), 62, 44, 1.9)}${at(field, 128, 92, 0.78)}${at(cones, 56, 101, 1.2)}`,
    (club) => `
      ${at(floodlight(46), 166, 74)}${at(fir, 18, 84)}${at(leafyTree, 134, 66)}
      ${at(house(46, 24, club, ballSign), 66, 46, 1.7)}${at(flag(club), 116, 76, 1.2)}
      ${at(field, 130, 94, 0.76)}${at(cones, 54, 103, 1.2)}`,
    (club, other) => `
      ${at(floodlight(46), 172, 74)}${at(house(40, 38, club, star()), 56, 52, 1.3)}${at(hall(tonesOf(other)), 126, 56)}
      ${at(field, 116, 96, 0.62)}${at(cones, 54, 100)}`,
  ],
  hq: [
    (club) => `
      ${at(leafyTree, 36, 82, 1.2)}${at(fir, 168, 80)}${at(shop(tonesOf(club), ballSign), 100, 52, 1.9)}
      ${at(doorLight, 100, 90)}${at(lantern, 62, 100)}${at(lantern, 138, 100)}`,
    (club) => `
      ${at(house(70, 17, club), 100, 56, 1.5)}${at(house(42, 45, club, star()), 100, 60, 1.5)}${at(doorLight, 100, 90)}
      ${at(flag(club), 62, 100)}${at(flag(club), 128, 100)}${at(leafyTree, 30, 86)}${at(leafyTree, 172, 86)}`,
    (club, other) => `
      ${at(house(36, 38, club), 58, 62, 1.25)}${at(house(36, 38, club), 142, 62, 1.25)}
      ${at(house(38, 52, other, star('#FFE680')), 100, 66, 1.3)}${at(doorLight, 100, 90)}
      ${at(flag(club), 70, 102)}${at(flag(club), 120, 102)}`,
  ],
};

/** `place` is that among the structures of a level: every other one is mirrored. */
function scene(type: StructureType, level: number, place: number): string {
  const club = (at: number) => clubs[at % clubs.length] ?? violet;
  const content = island + (drawings[type][level - 1]?.(club(place), club(place + 1)) ?? '');
  return place % 2 ? `<g transform="translate(200 0) scale(-1 1)">${content}</g>` : content;
}

export function structurePicture(id: string): string {
  const item = structures.find(({ item_id }) => item_id.replaceAll('-', '') === id) ?? structures[0];
  if (!item) return draw(200, 130, '');
  const { type, level = 1 } = item.category;
  const alike = structures.filter(({ category }) => category.type === type && category.level === level);
  return draw(200, 130, defined(scene(type, level, alike.indexOf(item))));
}

/** Words stand at the left of the sky. */
const fade = `<mask id="fade">
  ${box(0, 0, 195, 150, across('#FFFFFF00', '#FFFFFF00', '#FFFFFF00', '#FFFFFF', '#FFFFFF'))}
  ${box(0, 66, 195, 84, down('#FFFFFF00', '#FFFFFF', '#FFFFFF', '#FFFFFF', '#FFFFFF'))}</mask>`;

/** What medals open up, as "stadium-2", in the right half of a strip that is as high as two thirds of the picture. */
export function achievementPicture(name: string): string {
  const type = structureTypes.find((one) => name.startsWith(one)) ?? 'stadium';
  const place = type === 'youth' ? 1 : 0;
  const content = at(scene(type, Number(name.at(-1)), place), 82 - 10 * place, 36, 0.58);
  return draw(195, 150, defined(`${fade}<g mask="url(#fade)">${content}</g>`));
}
