/*
 * Draws the badges as SVG, layer by layer, from a look chosen by place and a metal chosen by
 * level. `badgePicture` finds the place for an id, and `badge` stacks wings, shield, crown and
 * ribbon in that order, later ones covering earlier ones. Everything is drawn around the origin
 * and only moved to the middle of the board at the end.
 */
import { at, box, down, faded, oval, shape, slant, stroke } from '../../../scripts/artwork/scenes/canvas';
import { type Metal, metals, solidIcon } from '../../../scripts/artwork/scenes/props';
import { placed } from '../../../scripts/artwork/shapes';
import { ball } from '../../../scripts/artwork/things';
import { badges } from './catalogue';
import { draw } from './pictures';

/** Shields of metal on a board of 100 by 100 around their middle. Lists show them 22 px wide. */

const SHIELD = 'M0 -47C11 -40 25 -36 41 -37C44 0 34 29 0 47C-34 29 -44 0 -41 -37C-25 -36 -11 -40 0 -47z';
/**
 * Shared by the clip path and the thin outline, so that the line runs exactly along the field's
 * edge.
 */
const INSIDE = 0.83;
const INK = '#0F0648';

/**
 * Eight beams, 45 degrees apart and 22 wide: beam 1 spans 34 to 56 degrees. At a length of 70 they
 * reach past the shield's farthest corners, about 55 from the middle, and the clip path cuts them
 * off.
 */
const sunbeams = Array.from({ length: 8 }, (_, beam) => {
  const spot = (degrees: number) => {
    const angle = (degrees * Math.PI) / 180;
    return `${(70 * Math.cos(angle)).toFixed(1)} ${(70 * Math.sin(angle)).toFixed(1)}`;
  };
  return `M0 0L${spot(beam * 45 - 11)}L${spot(beam * 45 + 11)}z`;
});

/**
 * Laid over the field in translucent white, so one path suits every colour. They may run over the
 * edge, as the shield clips them.
 */
const patterns = {
  stripes: 'M-29 -50h14v100h-14zM-7 -50H7V50H-7zM15 -50h14v100h-14z',
  sash: 'M-60 -40L-34 -60L60 40L34 60z',
  hoops: 'M-50 -30H50V-16H-50zM-50 -2H50V12H-50zM-50 26H50V40H-50z',
  quarters: 'M0 -50H50V-2H0zM0 -2V50H-50V-2z',
  sun: sunbeams.join(''),
};

interface Look {
  /** From the top to the foot. */
  field: readonly [string, string, string];
  pattern: keyof typeof patterns;
  /** One of the icon set's filled icons; without it a ball. */
  mark?: string;
}

/** In the catalogue's order. */
const looks: readonly [Look, ...Look[]] = [
  { field: ['#9D8CFF', '#6A4DFF', '#3B16C4'], pattern: 'stripes', mark: 'bolt' },
  { field: ['#FF8CC8', '#E8388F', '#8E1668'], pattern: 'sash', mark: 'flame' },
  { field: ['#5BE3B4', '#169C6E', '#0B5A4A'], pattern: 'hoops' },
  { field: ['#7CC8FF', '#258CF4', '#123F9E'], pattern: 'quarters', mark: 'star' },
  { field: ['#FFC766', '#F08A12', '#A84508'], pattern: 'sun', mark: 'clover' },
  { field: ['#4FD8E8', '#1396AA', '#0A4C66'], pattern: 'sash', mark: 'paw' },
  { field: ['#B98CFF', '#7A32E0', '#3A0E8C'], pattern: 'quarters', mark: 'chess-knight' },
  { field: ['#FF8A7A', '#DC2F45', '#7A0F2C'], pattern: 'stripes', mark: 'crown' },
  { field: ['#6C5AF0', '#2F1FA8', INK], pattern: 'sun', mark: 'trophy' },
];

const usualRim: Metal = { light: '#FFFFFF', full: '#C4C2E0', dark: '#8F86D0' };
/** By the badge's level, and how large the shield is beside what adorns it. */
const rims: readonly (readonly [metal: Metal, size: number])[] = [
  [usualRim, 1],
  [metals.bronze, 1],
  [metals.silver, 0.97],
  [metals.gold, 0.9],
  [metals.lime, 0.86],
];

/**
 * The ball is 38 wide and starts at -19, which puts its middle on the origin, where `shield`
 * expects the figure.
 */
const figure = (colour: string, mark?: string) =>
  mark ? solidIcon(mark, colour, 46) : placed(ball(colour, '#0B4A3A'), -19, -19, 38);

/**
 * The slants of the two outer shapes run in opposite directions, which makes the rim look raised.
 * `lift` moves only the figure, and its dark copy 2.5 lower serves as a shadow. The clip path's id
 * is fixed, so a single drawing should hold one shield.
 */
function shield({ field, pattern, mark }: Look, { light, full, dark }: Metal, lift: number): string {
  return `
    <clipPath id="field"><path d="${SHIELD}" transform="scale(${INSIDE})"/></clipPath>
    ${shape(SHIELD, slant(light, full, dark))}${at(shape(SHIELD, slant(dark, full, light)), 0, 0, 0.9)}
    <g clip-path="url(#field)">${box(-50, -50, 100, 100, down(...field))}${shape(patterns[pattern], '#FFFFFF38')}
    ${box(-50, -50, 100, 100, slant('#FFFFFF55', '#FFFFFF00', '#0F064888'))}${shape('M-50 -50H20C8 -14 -14 8 -50 14z', '#FFFFFF1F')}</g>
    ${at(faded(stroke(SHIELD, INK, 1.5), 0.45), 0, 0, INSIDE)}
    ${at(faded(figure(INK, mark), 0.55), 0, lift + 2.5)}${at(figure('#FFFFFF', mark), 0, lift)}`;
}

const star = 'M0 -6L1.8 -2.2L6 -1.7L2.9 1.2L3.7 5.3L0 3.3L-3.7 5.3L-2.9 1.2L-6 -1.7L-1.8 -2.2z';

/** A ribbon across the shield's foot, with a star for each level. */
function ribbon(level: number): string {
  const stars = Array.from({ length: level }, (_, place) => {
    // Centres the row: four stars stand at -22.5, -7.5, 7.5 and 22.5. The square of `x` then
    // raises the outer ones by about 1, following the ribbon's curve.
    const x = (place - (level - 1) / 2) * 15;
    return at(shape(star, down('#FFF3C4', '#FFC93A')), x, 29 - x * x * 0.002, 1.15);
  });
  return `
    ${shape('M-36 20L-48 22L-43 31L-47 40L-28 37zM36 20L48 22L43 31L47 40L28 37z', '#2B1F8F')}
    ${shape('M-38 17Q0 23 38 17V35Q0 41 -38 35z', down('#5C4BE8', '#2B1F8F'))}
    ${stroke('M-38 17Q0 23 38 17M-38 35Q0 41 38 35', '#B9AFFF', 1)}${stars.join('')}`;
}

/**
 * From the top feather's neighbour downwards would hide the overlaps differently: the list runs
 * from the lowest to the highest, and each is painted over the one before. `reach` is how far the
 * tip lies from the middle.
 */
const feathers = [
  [43, 14],
  [47, 2],
  [50, -11],
].map(
  ([reach = 0, y = 0]) =>
    `M-28 ${y - 4}C-38 ${y - 3} ${4 - reach} ${y - 9} ${-reach} ${y - 21}C${1 - reach} ${y + 4} -40 ${y + 12} -28 ${y + 11}z`,
);

function wings({ light, full, dark }: Metal): string {
  const wing = feathers.map(
    (feather) => shape(feather, slant(light, full, dark)) + faded(stroke(feather, INK, 0.8), 0.4),
  );
  // The right wing is the left one mirrored, gradients included.
  return `${wing.join('')}<g transform="scale(-1 1)">${wing.join('')}</g>`;
}

const crown = `
  ${shape('M-16 -32L-20 -46L-9.5 -39.5L0 -49L9.5 -39.5L20 -46L16 -32z', slant('#FFF3C4', '#F7C325', '#B66A0C'))}
  ${oval(0, -36, 2.4, 2.4, '#EB4CA1')}${oval(-8.5, -35.5, 1.7, 1.7, '#FFFFFF')}${oval(8.5, -35.5, 1.7, 1.7, '#FFFFFF')}`;

/** By its place in the catalogue. The rarer, the more metal: stars, from the third level wings, at last a crown. */
export function badge(place: number): string {
  // A place outside the catalogue, such as the -1 of a failed search, falls back to level 0, the
  // usual rim and the first look.
  const { level = 0 } = badges[place] ?? {};
  const [rim, size] = rims[level] ?? [usualRim, 1];
  // From level 1 the figure moves up to make room for the ribbon; at level 4 the whole shield
  // moves down by 5 for the crown.
  const [lift, drop] = [level ? -7 : -1, level > 3 ? 5 : 0];
  return `
    ${level > 2 ? wings(rim) : ''}${at(shield(looks[place] ?? looks[0], rim, lift), 0, drop, size)}
    ${level > 3 ? crown : ''}${level ? ribbon(level) : ''}`;
}

export function badgePicture(id: string): string {
  // Ids arrive without dashes, as the catalogue's picture addresses write them.
  const place = badges.findIndex(({ item_id }) => item_id.replaceAll('-', '') === id);
  return draw(100, 100, at(badge(place), 50, 50));
}
