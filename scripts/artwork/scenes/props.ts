/*
 * Draws single objects as SVG fragments around the point 0, 0, so that a scene can place, scale
 * and turn them by their middle. Fixed things are strings built once on import, while those that
 * vary in colour, mark or count are functions. The constants use helpers such as `shadow`,
 * `solidIcon` and `gold` while the module loads, so these must stay declared above them.
 */
import { paint } from '../paint';
import { coloured, filled, outline, placed } from '../shapes';
import { ball as flatBall } from '../things';
import { across, at, blurred, box, down, faded, glow, oval, shape, slant, stroke, words } from './canvas';

/** Things on a board of 100 by 100 around its middle, lit from the upper left. */

/** What a thing throws on the ground below it. */
export const shadow = (y = 46, width = 40, opacity = 0.45) =>
  faded(blurred(oval(0, y, width, width * 0.16, '#05022A'), 4), opacity);

/**
 * Moves an icon's 24 by 24 board onto the middle before scaling. The line's thickness is scaled
 * along: a `width` of 2 comes out as 4 at size 48.
 */
export const icon = (name: string, colour: string, size: number, width = 2) =>
  at(coloured(placed(outline(name, width), -12, -12, 24), colour), 0, 0, size / 24);

export const solidIcon = (name: string, colour: string, size: number) =>
  at(coloured(placed(filled(name), -12, -12, 24), colour), 0, 0, size / 24);

/**
 * Drawn 96 wide, a measure that `wetBall` divides by to reach its size. The dark glow is clear in
 * the middle and shades the rim, and the highlight lies over it.
 */
export const ball = `
  ${placed(flatBall('#FFFFFF', '#241690'), -48, -48, 96)}
  ${oval(0, 0, 44, 44, glow('#FFFFFF00', '#FFFFFF00', '#4A3BC433', '#15095F99'))}
  ${oval(-14, -18, 20, 14, glow('#FFFFFFBB', '#FFFFFF00'))}`;

/**
 * Shared by the trophy and the frame of `glass`.
 */
const gold = across('#FFB02E', '#FFE680', '#F7C325', '#C97A12');

/** A short text around the middle. */
export const figure = (text: string, size: number, fill = '#FFFFFF') =>
  words(text, 0, size * 0.38, size, { font: 'Anton', anchor: 'middle', fill });

/** Strokes on a board of 20 by 30 around its middle. */
const digits = [
  'M0 -12C-9 -12 -9 12 0 12S9 -12 0 -12z',
  'M-5 -7L2 -12V12',
  'M-7 -6C-6 -14 8 -14 7 -5C6 2 -4 6 -7 12H8',
  'M-6 -12H7L0 -3C9 -4 9 12 0 12C-4 12 -6 11 -7.500 8',
  'M3 12V-12L-8 5H8',
  'M6 -12H-5L-6 -1C-1 -5 8 -3 7 5C6 13 -4 14 -7 8',
  'M4 -12C-3 -9 -8 0 -6 6C-4 14 7 14 7 5C7 -3 -4 -3 -6 5',
  'M-7 -12H7L-2 12',
  'M0 -1C-9 -2 -7 -12 0 -12S9 -2 0 -1C-10 0 -9 12 0 12S10 0 0 -1z',
  'M-4 12C3 9 8 0 6 -6C4 -14 -7 -14 -7 -5C-7 3 4 3 6 -5',
];

/** A figure 30 high around the middle that needs no font, for pictures that are opened elsewhere. */
export function numeral(text: string, colour: string): string {
  const places = [...text];
  // Places are 21 apart and centred: "10" puts its digits at -10.5 and 10.5. A letter finds no
  // entry and draws nothing, but still takes up its place.
  return places
    .map((digit, place) =>
      at(stroke(digits[Number(digit)] ?? '', colour, 6), (place - (places.length - 1) / 2) * 21, 0),
    )
    .join('');
}

/** An auctioneer's gavel coming down on its block. */
export const gavel = `
  ${shadow(44, 44)}
  ${shape('M-38 32h56a6 6 0 0 1 6 6v6h-68v-6a6 6 0 0 1 6-6z', across('#5C4BD0', '#33279C', '#1C1172'))}
  ${shape('M-32 24h44a4 4 0 0 1 4 4v5h-52v-5a4 4 0 0 1 4-4z', across('#9D8CFF', '#5C4BD0', '#33279C'))}
  ${at(
    `
    ${shape('M-4 12L-3.4 66a4 4 0 0 0 6.8 0L4 12z', across('#FFE680', '#F7C325', '#C97A12'))}
    ${box(-28, -15, 56, 30, down('#B9A6FF', '#7C66FF', '#4A2BC0'), 5)}
    ${box(-34, -18, 11, 36, down('#FFF0B0', '#F7C325', '#C97A12'), 4)}
    ${box(23, -18, 11, 36, down('#FFF0B0', '#F7C325', '#C97A12'), 4)}
    ${box(-22, -11, 44, 5, '#FFFFFF55', 2.5)}`,
    -8,
    -8,
    1,
    -62,
  )}`;

/**
 * The handles come first, so that the cup covers their ends. Cup, stem and the two steps of the
 * base overlap by one unit each, which keeps gaps from showing between them.
 */
export const trophy = `
  ${shadow(47, 30)}
  ${stroke('M-25 -34H-42C-42 -12 -34 -3 -19 -1M25 -34H42C42 -12 34 -3 19 -1', '#E09A1A', 6)}
  ${shape('M-28 -44H28C28 -8 20 12 0 14C-20 12 -28 -8 -28 -44z', gold)}
  ${shape('M-28 -44H28L27.4 -36H-27.4z', '#FFF3C4')}
  ${shape('M-18 -32C-17 -14 -13 -2 -6 5C-14 2 -20 -12 -21 -32z', '#FFFFFF88')}
  ${shape('M-5 13H5L8 28H-8z', gold)}
  ${box(-17, 27, 34, 7, gold, 2)}${box(-23, 33, 46, 13, across('#5C4BD0', '#33279C', '#1C1172'), 3)}
  ${at(solidIcon('star', '#FFFFFF', 24), 0, -17)}`;

/**
 * Three shades of one material, from which `medal` makes its gradients.
 */
export interface Metal {
  light: string;
  full: string;
  dark: string;
}

/**
 * The names are listed in the type, so a new metal needs both its name there and its entry here.
 */
export const metals: Record<'gold' | 'silver' | 'bronze' | 'violet' | 'lime' | 'blue' | 'pink', Metal> = {
  gold: { light: '#FFE680', full: '#F7C325', dark: '#B66A0C' },
  silver: { light: '#FFFFFF', full: '#C4C2E0', dark: '#7F7CA8' },
  bronze: { light: '#FFCFA3', full: '#D98A4B', dark: '#8A4B1E' },
  violet: { light: '#C7BBFF', full: '#7C66FF', dark: '#3B22B0' },
  lime: { light: '#EEFFA8', full: '#C8F542', dark: '#6FA61E' },
  blue: { light: '#A9DBFF', full: '#258CF4', dark: '#1547A8' },
  pink: { light: '#FFB3DB', full: '#EB4CA1', dark: '#8E1668' },
};

/** A coined disc with twelve notches. */
export function medal({ light, full, dark }: Metal, mark = ''): string {
  // One small disc at the top, turned by 30 degrees at a time. It reaches out to 47, and the large
  // disc of 42 painted afterwards hides its inner part.
  const notches = Array.from({ length: 12 }, (_, notch) => at(oval(0, -40, 7, 7, dark), 0, 0, 1, notch * 30));
  // The gradient changes direction from disc to disc, which makes the rim look raised and the
  // middle sunk. A mark given here lies under the gleam; `ribboned` adds its own after the medal,
  // hence above it.
  return `
    ${notches.join('')}${oval(0, 0, 42, 42, slant(light, full, dark))}
    ${oval(0, 0, 34, 34, slant(dark, full))}${oval(0, 0, 31, 31, slant(full, dark))}
    ${mark}${shape('M-27 -16A31 31 0 0 1 9 -30L-18 17A31 31 0 0 1 -27 -16z', '#FFFFFF2B')}`;
}

/** On its ribbon, whose ends reach up to y -74. */
export const ribboned = (metal: Metal, mark: string, ribbon: string) => `
  ${shape('M-22 -74H0L12 -34H-10zM22 -74H0L-12 -34H10z', ribbon)}${medal(metal)}${mark}`;

/**
 * Pass false for a bare face without the bolt.
 */
export const coin = (mark = true) => `
  ${oval(0, 0, 44, 44, slant('#FFF0B0', '#F7C325', '#C97A12'))}${oval(0, 0, 34, 34, slant('#D98E16', '#FFD95A'))}
  ${mark ? shape('M8 -26L-18 5H-3L-8 26L18 -7H3z', '#8A4B0A') : ''}`;

/** Coins piled up; the lowest lies at y 40. */
export const pile = (coins: number, x = 0) =>
  Array.from({ length: coins }, (_, index) => {
    // Coins are built from the bottom up, 9 apart, so each covers the back of the one below: three
    // of them have y 38, 29 and 20. The side shift alternates to keep the pile from looking like a
    // column.
    const y = 38 - index * 9;
    const side = x + (index % 2 ? 1.5 : -1);
    return `${shape(`M${side - 22} ${y - 6}V${y}A22 8 0 0 0 ${side + 22} ${y}V${y - 6}z`, across('#F7C325', '#FFD95A', '#B66A0C'))}
      ${oval(side, y - 6, 22, 8, across('#FFF0B0', '#F7C325'))}${oval(side, y - 6, 15, 5, '#D98E16')}`;
  }).join('');

/**
 * The collar runs along the same arc as the neck's cut-out, drawn the other way round with the
 * sweep flag reversed. Change both together, or the white line leaves the cloth's edge.
 */
export function shirt(colour: string, sleeve: string, number = ''): string {
  return `
    ${shape('M-16 -40L-46 -24L-38 2L-26 -3V42H26V-3L38 2L46 -24L16 -40A17 12 0 0 1 -16 -40z', colour)}
    ${shape('M-16 -40L-46 -24L-38 2L-26 -3V-26zM16 -40L46 -24L38 2L26 -3V-26z', sleeve)}
    ${stroke('M-16 -40A17 12 0 0 0 16 -40', '#FFFFFF', 4)}
    ${shape('M6 -28V42H26V-3L38 2L46 -24L28 -34z', '#05022A33')}
    ${at(figure(number, 36), 0, 8)}`;
}

/**
 * The inner shield leaves a pale border. The right half is darkened before the mark is added, so
 * the mark keeps its own colours.
 */
export const crest = (fill: string, mark = '') => `
  ${shape('M0 -46L38 -34V0C38 24 20 38 0 47C-20 38 -38 24 -38 0V-34z', '#F4F2FF')}
  ${shape('M0 -40L33 -29.500V0C33 21 17 33 0 41C-17 33 -33 21 -33 0V-29.500z', fill)}
  ${shape('M0 -40L33 -29.500V0C33 21 17 33 0 41z', '#05022A2B')}${mark}`;

/**
 * The white band follows the slant: the cone's sides are about 14.7 and 18.8 from the middle at
 * the band's edges, and the band stays just inside them with 14.5 and 18.6.
 */
export const cone = `
  ${shape('M-8 -38H8L26 32H-26z', across('#FFB02E', '#F07C12', '#B4530A'))}
  ${shape('M-14.500 -12H14.500L18.600 4H-18.600z', '#FFFFFF')}${box(-38, 31, 76, 9, across('#F07C12', '#B4530A'), 4)}`;

/** A page with a clip, for what has been written down. */
export const clipboard = (content: string, sheet = '#F4F2FF') => `
  ${box(-34, -42, 68, 88, slant('#9D8CFF', '#5C2BE8'), 8)}${box(-28, -34, 56, 74, sheet, 4)}
  ${box(-14, -48, 28, 14, slant('#FFF0B0', '#F7C325', '#C97A12'), 5)}${content}`;

/**
 * Mouthpiece and round chamber are one path. Its arc takes the long way round; with the large-arc
 * flag at 0 the chamber would shrink to a shallow curve.
 */
export const whistle = `
  ${stroke('M-40 -34C-30 -48 -10 -40 -4 -22', '#C8F542', 4)}
  ${shape('M-8 -20H44V0H24A25 25 0 1 1 -8 -20z', across('#C7BBFF', '#7C66FF', '#4A2BC0'))}
  ${oval(-1, 8, 12, 12, '#1C1172')}${box(14, -20, 9, 10, '#1C1172')}`;

/**
 * The glass spans y -34 to 34, exactly between the two bars, and narrows to 5 either side at y 0.
 * The sand's outlines stay within it and have to follow if its shape changes.
 */
export const glass = `
  ${box(-30, -46, 60, 12, gold, 5)}${box(-30, 34, 60, 12, gold, 5)}
  ${shape('M-22 -34H22C22 -12 5 -8 5 0S22 12 22 34H-22C-22 12 -5 8 -5 0S-22 -12 -22 -34z', '#E4DEFF')}
  ${shape('M-15 -18H15C12 -8 3 -7 0 1C-3 -7 -12 -8 -15 -18zM-18 34C-17 20 -6 20 0 12C6 20 17 20 18 34z', paint('warning'))}`;

/**
 * Takes the length of each line, starting at x -20 and 12 apart. The contract's 40, 30, 40, 24 end
 * at x 20, 10, 20 and 4, as ragged as written text.
 */
const lines = (rows: number[], colour = '#9D93D6') =>
  stroke(rows.map((width, row) => `M-20 ${-20 + row * 12}H${-20 + width}`).join(''), colour, 4);

/**
 * The pen is drawn upright with its tip at 0, 40, then turned by 28 degrees and moved. The tip
 * lands near 13, 31, close to where the signature ends at 14, 25, so the two belong together.
 */
export const contract = `
  ${shadow(46, 40)}${box(-34, -46, 68, 92, '#F4F2FF', 5)}${lines([40, 30, 40, 24])}
  ${stroke('M-22 31C-14 16 -10 18 -11 27S-2 32 2 25S9 27 14 25', '#5C2BE8', 3.4)}
  ${at(
    `${shape('M-5 -44H5V26L0 40L-5 26z', slant('#DDFF6B', '#8FD32B'))}${shape('M-5 26H5L0 40z', '#FFE1B8')}${shape('M-1.800 35H1.800L0 40z', '#120750')}${box(-5, -48, 10, 8, '#EB4CA1', 2)}`,
    32,
    -4,
    1,
    28,
  )}`;
