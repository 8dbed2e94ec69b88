import type { StructureType } from '@/store/records/game';
import { structures } from './catalogue';
import { colours, draw } from './pictures';

/** Buildings at night, on white tiles and dark pages alike: 200 by 130, all seen from the same height. */

const [WALL, ROOF, LAMP, WINDOW] = ['#4434C0', '#8F7CFF', '#F4F2FF', '#FFC86B'];

const at = (x: number, y: number, scale: number, content: string) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${content}</g>`;

const ground = '<ellipse cx="100" cy="100" rx="98" ry="28" fill="#14624A"/>';

const pitch =
  '<path fill="#23B573" d="M-30-13H30L42 13H-42z"/><path fill="#FFFFFF" opacity=".15" d="M-18-13H-6L-8 13H-25zM6-13H18L25 13H8z"/>' +
  '<path fill="none" stroke="#F4F2FF" d="M-28-11H28L38 11H-38zM0-11V11"/><ellipse rx="7" ry="3" fill="none" stroke="#F4F2FF"/>';

const goal = '<path fill="none" stroke="#F4F2FF" stroke-width="1.5" d="M-9 0V-8H9V0"/>';
const tree = '<path stroke="#5A3018" stroke-width="3" d="M0 0V-8"/><circle cy="-15" r="9" fill="#1A7A54"/>';

const mast = (x: number, foot: number, height: number) =>
  `<path stroke="#5C4BD0" stroke-width="2.5" d="M${x} ${foot}V${foot - height}"/>` +
  `<circle cx="${x}" cy="${foot - height}" r="13" fill="#FFE1A1" opacity=".35"/>` +
  `<path fill="${WALL}" d="M${x - 9} ${foot - height - 7}h18v13h-18z"/>` +
  `<path stroke="${LAMP}" stroke-width="3" stroke-dasharray="3 2" d="M${x - 7} ${foot - height - 3}h14m-14 5h14"/>`;

/** Rows of seats behind the pitch; x 0, y 0 is the middle of their foot. */
function terrace(width: number, rows: number, seats: string): string {
  const row = (_: unknown, step: number) =>
    `<path stroke="${step % 2 ? LAMP : seats}" stroke-width="4" stroke-dasharray="4 1" d="M${-width / 2 + 2} ${-3 - 5 * step}h${width - 4}"/>`;
  const top = -5 * rows - 2;
  return `<path fill="${WALL}" d="M${-width / 2} 0V${top}h${width}V0z"/>${Array.from({ length: rows }, row).join('')}`;
}

const canopy = (width: number, y: number) =>
  `<path fill="${ROOF}" d="M${-width / 2 - 5} ${y}l8-8h${width - 6}l8 8z"/><path stroke="${LAMP}" stroke-width="1.5" d="M${-width / 2 - 5} ${y}h${width + 10}"/>`;

/** Stands at both sides of a pitch of the same scale. */
const sides = (seats: string) =>
  [1, -1]
    .map(
      (side) =>
        `<g transform="scale(${side} 1)"><path fill="${WALL}" d="M32-14L45 14H66L48-27z"/>` +
        `<path fill="none" stroke="${seats}" stroke-width="3" stroke-dasharray="3 1" d="M36-15L49 13M46-22L62 13"/><path stroke="${LAMP}" stroke-width="2.500" stroke-dasharray="3 1" d="M41-18.500L55.500 13"/></g>`,
    )
    .join('');

/** An oval all around the pitch, with crossing steel under its rim. */
function bowl(seats: string): string {
  const steel = Array.from({ length: 15 }, (_, bar) => {
    const x = -84 + 12 * bar;
    const sag = 30 * Math.sqrt(Math.max(0, 1 - (x / 90) ** 2));
    return `M${x} ${sag.toFixed(1)}L${x * 0.9 + 6} ${(sag + 27).toFixed(1)}M${x} ${sag.toFixed(1)}L${x * 0.9 - 6} ${(sag + 27).toFixed(1)}`;
  });
  return (
    `<path fill="${WALL}" d="M-90 0A90 30 0 0 0 90 0L80 28A80 27 0 0 1-80 28z"/>` +
    `<path fill="${WINDOW}" opacity=".7" d="M-83 19A83 28 0 0 0 83 19L80 28A80 27 0 0 1-80 28z"/>` +
    `<path fill="none" stroke="${ROOF}" stroke-width="1.500" d="${steel.join('')}"/>` +
    `<ellipse rx="90" ry="30" fill="${WALL}"/>` +
    [82, 72, 62]
      .map(
        (reach, tier) =>
          `<ellipse rx="${reach}" ry="${reach / 3.1}" fill="none" stroke="${tier === 1 ? LAMP : seats}" stroke-width="6" stroke-dasharray="5 1"/>`,
      )
      .join('')
  );
}

const ring =
  `<path fill="${ROOF}" fill-rule="evenodd" d="M-92 0a92 31 0 1 0 184 0a92 31 0 1 0-184 0zM-58-2a58 17 0 1 0 116 0a58 17 0 1 0-116 0z"/>` +
  `<ellipse rx="92" ry="31" fill="none" stroke="${LAMP}" stroke-width="2"/><ellipse cy="-2" rx="58" ry="17" fill="none" stroke="${LAMP}" stroke-width="2.500"/>` +
  `<path stroke="${WALL}" d="M0-19V-31M30-16L48-26M-30-16L-48-26M54-8L84-12M-54-8L-84-12M0 15V31M30 13L48 26M-30 13L-48 26M54 5L84 12M-54 5L-84 12"/>`;

/** x is its middle, y its foot. */
function house(x: number, y: number, width: number, floors: number, roof: string): string {
  const [left, top] = [x - width / 2, y - 13 * floors - 5];
  const rows = Array.from(
    { length: floors },
    (_, floor) =>
      `<path stroke="${WINDOW}" stroke-width="7" stroke-dasharray="7 3" d="M${left + 5} ${top + 9 + 13 * floor}h${width - 9}"/>`,
  );
  return (
    `<path fill="${roof}" d="M${left - 2} ${top}l9-9h${width - 14}l9 9z"/><path fill="${WALL}" d="M${left} ${top}h${width}V${y}h${-width}z"/>` +
    `<path stroke="${LAMP}" stroke-width="2" d="M${left - 2} ${top}h${width + 4}"/>${rows.join('')}`
  );
}

const flag = (x: number, y: number, colour: string) =>
  `<path stroke="#8A8AA8" stroke-width="2" d="M${x} ${y}v-24"/><path fill="${colour}" d="M${x + 1} ${y - 24}l17 5-17 6z"/>`;

const cones = '<path fill="#F07C12" d="M84 118l4-10 4 10zM100 121l4-10 4 10zM116 118l4-10 4 10z"/>';

/** From the lowest level upwards. */
const drawings: Record<StructureType, ((main: string, other: string) => string)[]> = {
  stadium: [
    () =>
      `${ground}${at(24, 88, 1, tree)}${at(176, 86, 1.1, tree)}${at(158, 80, 0.8, tree)}${at(100, 98, 1.7, pitch)}${at(100, 78, 1, goal)}`,
    (main) =>
      `${ground}${mast(24, 92, 58)}${mast(176, 92, 58)}${at(100, 78, 1, terrace(104, 4, main) + canopy(104, -28))}${at(100, 98, 1.6, pitch)}`,
    (main) =>
      `${ground}${mast(34, 70, 52)}${mast(166, 70, 52)}${at(100, 74, 1, terrace(100, 7, main))}${at(100, 92, 1.45, sides(main) + pitch)}${mast(12, 116, 74)}${mast(188, 116, 74)}`,
    (main) =>
      `${ground}${mast(40, 62, 44)}${mast(160, 62, 44)}${at(100, 70, 1, bowl(main) + at(0, 0, 0.95, pitch))}${mast(14, 84, 62)}${mast(186, 84, 62)}`,
    (main) => `${ground}${at(100, 74, 1, bowl(main) + at(0, -2, 0.9, pitch) + ring)}`,
  ],
  youth: [
    (main) =>
      `${ground}${at(178, 84, 1, tree)}${house(46, 96, 50, 1, main)}${at(126, 98, 1.1, pitch)}${cones}`,
    (main) =>
      `${ground}${mast(186, 92, 56)}${house(56, 96, 84, 2, main)}${at(144, 102, 1.1, pitch)}${flag(22, 56, main)}`,
    (main, other) =>
      `${ground}${mast(190, 90, 66)}${house(64, 88, 104, 3, main)}<path fill="${other}" d="M112 88V66a33 24 0 0 1 66 0v22z"/>` +
      `<path fill="none" stroke="${LAMP}" stroke-width="2" d="M112 88V66a33 24 0 0 1 66 0v22M134 88V44M156 88V44M112 66h66"/>` +
      `${at(58, 106, 1, pitch)}${at(142, 106, 1, pitch)}${flag(30, 37, other)}`,
  ],
  hq: [
    (main) =>
      `${ground}${at(34, 98, 1.2, tree)}${at(100, 108, 1.6, house(4, 0, 70, 1, main))}` +
      `<path stroke="${main}" stroke-width="9" stroke-dasharray="9 9" d="M52 84h108"/><path stroke="${LAMP}" stroke-width="9" stroke-dasharray="9 9" d="M61 84h99"/>`,
    (main) => `${ground}${house(100, 106, 104, 4, main)}${flag(60, 40, main)}${flag(128, 40, main)}`,
    (main, other) =>
      `${ground}${house(44, 104, 60, 3, main)}${house(156, 104, 60, 3, main)}${house(100, 112, 66, 5, other)}` +
      `<path fill="${main}" stroke="${LAMP}" stroke-width="2" d="M100 48l15 5v12c0 9-7 14-15 18-8-4-15-9-15-18V53z"/>${flag(100, 33, main)}`,
  ],
};

export function structurePicture(id: string): string {
  const item = structures.find(({ item_id }) => item_id.replaceAll('-', '') === id);
  const { type = 'stadium', level = 1 } = item?.category ?? {};
  const ofType = drawings[type];
  const drawing = ofType[Math.min(level, ofType.length) - 1];
  return draw(200, 130, drawing?.(...colours(id)) ?? '');
}
