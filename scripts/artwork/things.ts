/*
 * Composes footballs, coins, trophies and kit as strings of SVG, without an svg element around
 * them. Simple marks are drawn in currentColor and get their colour from the group that coloured()
 * puts around them; larger things carry fills of their own, many of them from paint(). Things nest
 * through placed(), which shrinks a whole board into a corner or onto another thing, as the coin
 * on the money bag. Within a thing, later shapes cover earlier ones, so the order of the paths
 * matters.
 */
import { type Paint, paint } from './paint';
import { coloured, dot, filled, line, outline, placed, solid } from './shapes';

/** Things in full colour on the board of 24 by 24, for icons and larger scenes alike. */

export const INK = '#15095F';
const bolt = 'M13.2 5.5L8 13h3.2l-1 5.5L16 10.5h-3.4z';

/**
 * A point in polar form around the board's centre, with 0 degrees at the top and angles running
 * clockwise: a radius of 6 gives "12.00 6.00" at 0 and "18.00 12.00" at 90.
 */
function around(radius: number, degrees: number): string {
  const angle = (degrees * Math.PI) / 180;
  return `${(12 + radius * Math.sin(angle)).toFixed(2)} ${(12 - radius * Math.cos(angle)).toFixed(2)}`;
}

const fifths = [0, 72, 144, 216, 288];
/**
 * Each patch starts as a point towards the centre, widens to 23 degrees on both sides and ends in
 * an arc along the rim. The arc runs back from +20 to -20 degrees, hence its sweep flag of 0. Its
 * radius of 10.8 keeps it just inside the ball's 11.
 */
const patches = fifths
  .map(
    (at) =>
      `M${around(6.2, at)}L${around(9.3, at + 23)}L${around(10.8, at + 20)}A10.8 10.8 0 0 0 ${around(10.8, at - 20)}L${around(9.3, at - 23)}z`,
  )
  .join('');
/**
 * Seams run from 4 to 6.5 and so overlap the middle patch, whose corners are at 4.3, and the outer
 * ones, which begin at 6.2. Shorter seams would leave gaps.
 */
const seams = fifths.map((at) => `M${around(4, at)}L${around(6.5, at)}`).join('');

export function ball(leather = '#FFFFFF', patch = INK): string {
  const middle = `M${fifths.map((at) => around(4.3, at)).join('L')}z`;
  // dot() has its fill written as currentColor, so the leather is put in by replacing that word;
  // the patches and seams take theirs from the group.
  return (
    dot(12, 12, 11).replace('currentColor', leather) +
    coloured(solid(middle + patches) + line(seams, 1.1), patch)
  );
}

/**
 * White reaches only those parts of the mark that use currentColor; fills of its own stay as they
 * are.
 */
export const disc = (fill: Paint, mark: string) =>
  `<circle cx="12" cy="12" r="11" fill="${paint(fill)}"/>${coloured(mark, '#FFFFFF')}`;

/** A small disc over the lower right corner, set off by a dark rim. */
export const cornered = (thing: string, fill: Paint, mark: string) =>
  `${placed(thing, 0, 0, 21)}<circle cx="17.5" cy="17.5" r="6.5" fill="${INK}"/>${placed(disc(fill, mark), 12, 12, 11)}`;

/**
 * The bolt comes last and lies on top of the ring and the gleam.
 */
export const coin = (metal: Paint = 'gold') => `
  <circle cx="12" cy="12" r="11" fill="${paint(metal)}"/>
  <circle cx="12" cy="12" r="8.5" fill="none" stroke="#7A3E00" stroke-opacity=".35" stroke-width="1.2"/>
  <path d="M5.2 10.500A7 7 0 0 1 10.5 5.2" fill="none" stroke="#FFFFFF" stroke-opacity=".8" stroke-width="1.5" stroke-linecap="round"/>
  <path d="${bolt}" fill="#7A3E00" fill-opacity=".85"/>`;

/**
 * The coin is a full board shrunk to 11, so it covers 6.5 to 17.5 across and 9.5 to 20.5 down, in
 * the middle of the bag.
 */
export const moneyBag = `
  <path d="M8.5 7h7c4 3 6.5 7 6.5 10.5a4.5 4.5 0 0 1-4.5 4.5h-11A4.5 4.5 0 0 1 2 17.5C2 14 4.5 10 8.5 7z" fill="${paint('leather')}"/>
  <path d="M7 2.2c1.8-1 3 .8 5 0s3.2-.9 5 0L15.3 6H8.7z" fill="${paint('leather')}"/>
  <path d="M8 6.8h8" stroke="#FFE680" stroke-width="2" stroke-linecap="round"/>
  ${placed(coin(), 6.5, 9.5, 11)}`;

/**
 * The facets are white at two strengths over a single fill, so any paint gives a gem with matching
 * lighter sides.
 */
export const gem = (fill: Paint) => `
  <path d="M6.5 3h11L23 9.5L12 22L1 9.5z" fill="${paint(fill)}"/>
  <path d="M6.5 3L8 9.5H1zM17.5 3L23 9.5h-7zM12 22L8 9.5h8z" fill="#FFFFFF" fill-opacity=".35"/>
  <path d="M6.5 3h11L16 9.5H8z" fill="#FFFFFF" fill-opacity=".6"/>`;

/**
 * The lock is drawn after the bands, which would otherwise run across it.
 */
export const chest = `
  <path d="M2 11V9a6 6 0 0 1 6-6h8a6 6 0 0 1 6 6v2z" fill="${paint('leather')}"/>
  <path d="M2 12h20v7a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2z" fill="${paint('leather')}"/>
  <path d="M2 11.5h20M6 3.5v17M18 3.5v17" stroke="${'#FFD04A'}" stroke-width="1.8"/>
  <rect x="9.5" y="9" width="5" height="6" rx="1.2" fill="${paint('gold')}"/>${dot(12, 11.6, 1).replace('currentColor', '#7A3E00')}`;

/**
 * The handles come first, so that the bowl covers their inner ends.
 */
export const cup = `
  <path d="M6 4.5H2.5c0 5 1.5 7 5 7.5M18 4.5h3.5c0 5-1.5 7-5 7.5" fill="none" stroke="#F0A51E" stroke-width="2" stroke-linejoin="round"/>
  <path d="M6 2h12c0 8-1.5 13-6 13S6 10 6 2z" fill="${paint('gold')}"/>
  <path d="M10.7 14.5h2.6V18H17v4H7v-4h3.7z" fill="${paint('gold')}"/>
  <path d="M8.5 4c.2 3.5 .7 6 1.8 8" fill="none" stroke="#FFFFFF" stroke-opacity=".7" stroke-width="1.3" stroke-linecap="round"/>`;

/** A disc on a ribbon. */
export const medal = (metal: string, ribbon: string, mark: string) => `
  <path d="M4 0h6.5l3.5 8l-5 1.500z" fill="${ribbon}"/><path d="M20 0h-6.500L10 8l5 1.500z" fill="${ribbon}"/><path d="M20 0h-6.500L10 8l5 1.500z" fill="#000000" fill-opacity=".2"/>
  <circle cx="12" cy="14.5" r="9.2" fill="${paint('gold')}"/><circle cx="12" cy="14.5" r="7.4" fill="${metal}"/>
  <path d="M5.8 14.500a6.2 6.2 0 0 1 6.2-6.2" fill="none" stroke="#FFFFFF" stroke-opacity=".7" stroke-width="1.2" stroke-linecap="round"/>
  ${placed(mark, 5.9, 8.4, 12.2)}`;

export const star = (colour = '#FFFFFF') => coloured(filled('star'), colour);

/**
 * The turn is about the middle of the board, 12, 12, which lies half a unit below the card's own.
 */
export const card = (colour: string) =>
  `<rect x="5.5" y="2" width="13" height="19" rx="2.2" fill="${colour}" transform="rotate(8 12 12)"/>`;

/**
 * The sole has the colour of the studs and overlaps their tops by half a unit, which joins them
 * without a gap.
 */
export const boot = (fill: string, studs: string) => `
  <path d="M2.800 17h4l-.9 4.500H3.700zM10 17h4l-.9 4.500h-2.200zM17.200 17h4l-.9 4.500h-2.200z" fill="${studs}"/>
  <path d="M1.500 5.500c2.300 1 4.800 .7 6.500-.6c1.600 3 4.200 4.400 7.700 5.100c4.300 .9 7.300 2.300 7.300 6v1.500H1.500C.8 13 .8 9 1.500 5.500z" fill="${fill}"/>
  <path d="M1.200 15.300h21.700v2.200H1.500z" fill="${studs}"/><path d="M8.500 9.600l2.800-2.200M11.300 11.600l2.500-2.300M14.500 12.800l2-2.200" stroke="#FFFFFF" stroke-width="1.500" stroke-linecap="round"/>`;

export const glove = (fill: string, cuff: string) => `
  <path d="M5 10.5V6.2a1.5 1.5 0 0 1 3 0V3.5a1.5 1.5 0 0 1 3.2 0V3a1.5 1.5 0 0 1 3.2 0v1.5a1.5 1.5 0 0 1 3.1 0V11l1-1.5a1.6 1.6 0 0 1 2.8 1.5L18 17H7.5z" fill="${fill}"/>
  <path d="M8 6v4.5M11.2 4v6.5M14.4 4.5v6" stroke="#000000" stroke-opacity=".25" stroke-width=".9"/>
  <rect x="6.5" y="17.5" width="12" height="5" rx="1.5" fill="${cuff}"/>`;

/**
 * The trim follows the same arc as the neckline cut into the shirt; change both together.
 */
export const shirt = (fill: string, trim = '#FFFFFF') => `
  <path d="M8.5 2.5L1.5 6l1.8 6l3.2-.8V21.5h11V11.2l3.2 .8l1.8-6l-7-3.5a3.5 3.5 0 0 1-7 0z" fill="${fill}"/>
  <path d="M8.5 2.5a3.5 3.5 0 0 0 7 0" fill="none" stroke="${trim}" stroke-width="1.4"/>`;

/**
 * y is the baseline, not the middle. The default lowers it by 0.39 of the size so that capitals
 * look centred: size 10 puts it at 15.9.
 */
export const lettering = (text: string, size: number, x = 12, y = 12 + size * 0.39, font = 'Anton') =>
  `<text x="${x}" y="${y}" font-family="${font}" font-size="${size}" text-anchor="middle" fill="currentColor">${text}</text>`;

/** Letters with a rim that sets them off from what lies under them. */
export const rimmed = (letters: string, width: number) =>
  `<g paint-order="stroke" stroke="#0F0648" stroke-width="${width}" stroke-linejoin="round">${coloured(letters, '#FFFFFF')}</g>`;

/** A rounded tile with a white line icon. */
export const tile = (fill: Paint, icon: string) =>
  `<rect width="24" height="24" rx="6" fill="${paint(fill)}"/>${coloured(placed(outline(icon), 4, 4, 16), '#FFFFFF')}`;
