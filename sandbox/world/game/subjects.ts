/*
 * Builds pictures as strings of SVG, each put together from smaller drawings that have their own
 * origin and are then moved, scaled or turned into place. Nothing is layered except by order: what
 * comes later in a string covers what came before, so swapping two parts can bring hidden ends and
 * joints to light. Coordinates grow to the right and downwards, which makes negative y the upper
 * half. The strings are made once, when the module loads, and the table at the end hands them out
 * by name.
 */
import { arena } from '../../../scripts/artwork/scenes/buildings';
import {
  across,
  at,
  box,
  down,
  glow,
  oval,
  shape,
  slant,
  stroke,
} from '../../../scripts/artwork/scenes/canvas';
import { bust, people } from '../../../scripts/artwork/scenes/people';
import {
  ball,
  coin,
  cone,
  contract,
  metals,
  numeral,
  pile,
  ribboned,
  shirt,
  solidIcon,
  trophy,
} from '../../../scripts/artwork/scenes/props';
import { placed } from '../../../scripts/artwork/shapes';
import { boot } from '../../../scripts/artwork/things';
import { badge } from './badgePictures';

/** What choices and missions are about, on a board of 100 by 100 around its middle; they stand at y 46. */

const gold = slant('#FFF0B0', '#F7C325', '#C97A12');
/**
 * A single fill for shapes and shirts, unlike the violet of the metals, which is a set of tones.
 */
const violet = down('#9D8CFF', '#5C2BE8');

/** A row of something, bent as stands are towards their middle. */
const bent = (half: number, y: number) => `M${-half} ${y}Q0 ${y + 9} ${half} ${y}`;

/** Seats between two walls; x 0, y 0 is the middle of its foot. */
function terrace(width: number, rows: number, seats: string): string {
  // With a width of 80 and 7 rows, half is 40, the rows climb from y -9 to -45 and the walls end
  // at y -50, 47.7 from the middle.
  const half = width / 2;
  const lines = Array.from({ length: rows }, (_, row) => {
    // Rows are 6 apart, counted upwards from the foot.
    const y = -9 - row * 6;
    // Each row is 1.1 longer on either side than the one below, the same slope as the walls, so
    // that seats keep their distance from them.
    const reach = half - 5 + row * 1.1;
    // The third row and each fourth one after it are pale: rows 2 and 6 of seven, counted from 0.
    const colour = row % 4 === 2 ? '#F4F2FF' : seats;
    return `${stroke(bent(reach, y + 2.6), '#120750', 1)}<path d="${bent(reach - 1, y)}" fill="none" stroke="${colour}" stroke-width="3.2" stroke-dasharray="3.4 1.4"/>`;
  });
  // The same 6 and 1.1 as for the rows; change them together, or the seats leave their walls.
  const [top, wide] = [-8 - rows * 6, half + rows * 1.1];
  return `
    ${shape(`M${-half} -4L${-wide} ${top}Q0 ${top + 9} ${wide} ${top}L${half} -4Q0 5 ${-half} -4z`, down('#4A3BC4', '#2B1F8F'))}${lines.join('')}
    ${shape(`M${-half} -4L${-wide} ${top}h5L${5 - half} -4zM${half} -4L${wide} ${top}h-5L${half - 5} -4z`, '#C7BBFF')}
    ${stroke(bent(half, -4), '#F4F2FF', 4)}`;
}

/** Seen from slightly below; y is its front edge. */
const roof = (width: number, y: number) => {
  // The back edge is 13 higher and 9 shorter on each side. A width of 112 at y -22 gives a front
  // from -56 to 56 and a back from -47 to 47 at y -35. The front curve has the depth of 9 that the
  // white line over it has too.
  const half = width / 2;
  return `
    ${shape(`M${-half} ${y}L${9 - half} ${y - 13}Q0 ${y - 8} ${half - 9} ${y - 13}L${half} ${y}Q0 ${y + 9} ${-half} ${y}z`, across('#F4F2FF', '#C7BBFF', '#7C66FF'))}
    ${stroke(bent(half, y), '#FFFFFF', 2.6)}`;
};

/**
 * The point given is the foot of the pole; the flag hangs from its top, 17 higher, and points
 * right.
 */
const pennant = (x: number, y: number, colour: string) =>
  `${stroke(`M${x} ${y}v-17`, '#F4F2FF', 1.6)}${shape(`M${x + 1} ${y - 17}l13 4.500l-13 4.500z`, colour)}`;

/**
 * The roof comes last because it hides the tops of the posts and the feet of the pennants. The
 * middle pennant stands 4 lower than the outer ones, since the roof sags there.
 */
const stand = `
  ${stroke('M-43 -6V-24M43 -6V-24M-15 -6V-20M15 -6V-20', '#C7BBFF', 3)}${at(terrace(80, 7, '#C8F542'), 0, 44)}
  ${pennant(-38, -32, '#EB4CA1')}${pennant(0, -28, '#C8F542')}${pennant(38, -32, '#EB4CA1')}${roof(112, -22)}`;

const steel = '#FFC93A';
/**
 * Nine crossed braces of 9 each, from y 44 up to -37, between the two uprights at x -30 and -22.
 */
const mast = Array.from(
  { length: 9 },
  (_, part) => `M-30 ${44 - part * 9}L-22 ${35 - part * 9}M-22 ${44 - part * 9}L-30 ${35 - part * 9}`,
);
/**
 * Nine peaks of 7 each take the zigzag from x -18 to 45, where the upper beam ends.
 */
const jib = Array.from(
  { length: 9 },
  (_, part) => `M${-18 + part * 7} -30L${-14.5 + part * 7} -36L${-11 + part * 7} -30`,
);

/**
 * The new roof hangs at y 0, just above a stand whose walls end at 44 - 38 = 6. It is drawn after
 * the cables, which reach down to y -9, so that it covers their ends.
 */
const crane = `
  ${at(terrace(52, 5, '#C8F542'), 18, 44)}
  ${stroke(mast.join(''), '#E09A1A', 1.5)}${stroke('M-30 46V-38M-22 46V-38', steel, 2.6)}
  ${stroke('M-26 -50L-46 -36M-26 -50L44 -35', '#F4F2FF', 1)}${stroke(jib.join(''), '#E09A1A', 1.4)}
  ${stroke('M-48 -30H47M-26 -36H45L47 -30M-30 -36L-26 -50L-22 -36', steel, 2.6)}
  ${box(-50, -31, 13, 12, slant('#9D8CFF', '#4A2BC0'), 1.5)}${box(-21, -29, 10, 11, slant('#FFE680', '#F09A12'), 2)}${box(-18, -27, 6, 5, '#1C1172', 1)}
  ${stroke('M18 -30V-19M18 -19L-2 -9M18 -19L38 -9', '#F4F2FF', 1.2)}${at(roof(58, 0), 18, 0)}`;

/**
 * Depth comes from narrowing: the grass is 100 wide in front and 52 at the back. The cones follow,
 * at 0.22 of their size at y 28 but 0.14 at y 4.
 */
const smallPitch = `
  ${shape('M-26 -8H26L50 44H-50z', down('#2BBF7C', '#169C59'))}${shape('M-15.500 -8H-5L-9 44H-29zM5 -8H15.500L29 44H9z', '#FFFFFF1F')}
  ${stroke('M-24 -5H24L45 41H-45zM-33 16H33', '#F4F2FF', 1.8)}<ellipse cy="16" rx="12" ry="5.500" fill="none" stroke="#F4F2FF" stroke-width="1.800"/>
  ${shape('M-15 -5V-26H15V-5z', '#FFFFFF22')}${stroke('M-10 -5V-26M-5 -5V-26M0 -5V-26M5 -5V-26M10 -5V-26M-15 -19H15M-15 -12H15', '#FFFFFF88', 0.8)}
  ${stroke('M-15 -5V-26H15V-5', '#FFFFFF', 3)}${at(ball, 13, 30, 0.2)}${at(cone, -27, 28, 0.22)}${at(cone, -19, 8, 0.15)}${at(cone, 30, 4, 0.14)}`;

/**
 * Drawn around its own middle, so that the wall can repeat it in four columns and three rows. Mark
 * 5 falls in column 1 of row 1, at x -15.4 and y -8. Each third mark is pink, and with four
 * columns these shift sideways from row to row.
 */
const bolt = 'M3 -9L-6 2H-1L-3 9L6 -2H1z';

/** Where teams show their new shirts. */
const pressWall = `
  ${stroke('M-54 46V-40M54 46V-40', '#BDB6EE', 3)}${box(-60, -48, 120, 82, slant('#F4F2FF', '#CFC6FF'), 4)}
  ${[0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11]
    .map((mark) =>
      at(
        shape(bolt, mark % 3 ? '#B3A6FF' : '#EB4CA1'),
        -46 + (mark % 4) * 30.6,
        -34 + Math.floor(mark / 4) * 26,
      ),
    )
    .join('')}`;

/**
 * The wall has to come first, since the shirt stands in front of it and bears the large bolt.
 */
const sponsor = `${pressWall}${at(shirt(violet, '#C8F542'), 0, 2, 1.05)}${at(solidIcon('bolt', '#FFFFFF', 36), -1, 6)}`;

/** A bow of pasta. */
const farfalla = `
  ${shape('M-3 0C-8 -2 -14 -10 -17 -9L-15 -5L-18 -2L-15 1L-18 4L-15 7L-17 10C-13 11 -8 3 -3 1zM3 0C8 -2 14 -10 17 -9L15 -5L18 -2L15 1L18 4L15 7L17 10C13 11 8 3 3 1z', slant('#FFF3C4', '#FFC93A', '#E09A1A'))}
  ${box(-4.5, -4, 9, 9, '#F7C325', 3)}${stroke('M-1.500 -3V4M1.500 -3V4', '#C97A12', 0.9)}`;

/**
 * The bow sits on the chest where a sponsor's mark would be, and moves apart from the shirt: shift
 * both together.
 */
const pasta = `${at(shirt(down('#FF6B5E', '#B3233A'), '#F4F2FF'), -8, -2, 1)}${at(farfalla, -9, 4, 1.1)}${at(pile(4), 34, 14, 0.8)}`;

/**
 * A card of 42 by 60 around its middle. The mark sits 3 above that to leave room for the pale
 * strip at the foot, and has to fit the inner 36 by 54, as nothing clips it.
 */
const playingCard = (light: string, dark: string, mark: string) => `
  ${box(-21, -30, 42, 60, '#F4F2FF', 5)}${box(-18, -27, 36, 54, slant(light, dark), 3)}
  ${shape('M-18 -24a3 3 0 0 1 3 -3H12L-18 18z', '#FFFFFF2B')}${at(mark, 0, -3)}${box(-11, 17, 22, 4, '#FFFFFFCC', 2)}`;

/**
 * Only an outline of head and shoulders, so the outer cards show nobody in particular.
 */
const head = `${oval(0, -9, 7, 8.5, '#FFFFFF')}${shape('M-14 15C-14 4 -8 1 0 1S14 4 14 15z', '#FFFFFF')}`;

/**
 * The outer cards lean 16 degrees away from the middle one, which is drawn last and larger to
 * cover their inner edges.
 */
const cards = `
  ${at(playingCard('#FF8CC8', '#8E1668', head), -25, 2, 1.15, -16)}${at(playingCard('#7CC8FF', '#123F9E', head), 25, 2, 1.15, 16)}
  ${at(playingCard('#FFE08A', '#D9780E', solidIcon('star', '#FFFFFF', 28)), 0, 0, 1.4)}`;

/**
 * Centred on its origin, so it can take the same spot on a shirt as the bow of pasta.
 */
const paper = `
  ${box(-15, -11, 30, 22, '#F4F2FF', 1.5)}${box(-12, -8, 24, 4, '#15095F')}${box(-12, -2, 11, 10, '#7C66FF')}
  ${stroke('M2 -1H12M2 3H12M2 7H9', '#8F86D0', 1.5)}`;

const newsstand = `
  ${at(shirt(down('#63BCFF', '#1F5FD0'), '#FFE680'), -8, -2, 1)}${at(paper, -9, 4, 0.95)}
  ${at(playingCard('#B98CFF', '#4A22D0', solidIcon('star', '#FFFFFF', 22)), 28, 22, 0.66, -8)}${at(playingCard('#FFE08A', '#D9780E', solidIcon('bolt', '#FFFFFF', 24)), 40, 24, 0.7, 10)}`;

/**
 * The tip of the flame is 13 above the origin and its foot 2 below. On the cake, at y -44 and a
 * scale of 0.8, the foot lands at -42.4, right on top of the candle at -42.
 */
const flame = `${oval(0, -4, 16, 18, glow('#FFE680AA', '#FFB02E00'))}${shape('M0 -13C6 -6 6 -1 0 2C-6 -1 -5 -6 0 -13z', down('#FFF3C4', '#FFB02E'))}`;

/** A ball with icing instead of its upper leather. */
const cake = `
  ${oval(0, 41, 45, 6, gold)}${oval(0, 39.5, 40, 4.5, '#FFF3C4')}${at(ball, 0, 8, 0.72)}
  ${shape('M-33.500 -2C-31 -20 -17 -28 0 -28S31 -20 33.500 -2C33 5 27 5 26 -1C25 -5 20 -5 19 1C18 11 10 11 9 3C8 -2 2 -2 1 4C0 14 -9 14 -10 4C-11 -2 -16 -3 -18 2C-20 9 -26 8 -26 1C-27 -4 -33 6 -33.500 -2z', slant('#FFC2E4', '#EB4CA1', '#B3126E'))}
  ${shape('M-26 -9C-23 -17 -16 -22 -7 -24C-14 -19 -20 -14 -22 -8z', '#FFFFFF99')}
  ${stroke('M8 -18l4 2M-4 -12l3 3M18 -11l1 4M-14 -8l-3 2M4 -22l-4 -1', '#FFF3C4', 2.6)}${stroke('M14 -17l1 3M0 -16l4 -1M-9 -17l3 1M24 -8l-2 -3', '#C8F542', 2.6)}
  ${box(-3, -42, 6, 17, across('#F4F2FF', '#FFFFFF', '#BDB6EE'), 1.5)}${stroke('M-2.500 -33l5 -3M-2.500 -28l5 -3', '#7C66FF', 1.8)}${at(flame, 0, -44, 0.8)}`;

/**
 * The lid juts out by 5 on each side of the box. The ribbon runs over both, the dark shapes make
 * the loops of the bow look hollow, and the knot comes last to hide where they meet.
 */
const gift = `
  ${box(-34, -8, 68, 54, slant('#9D8CFF', '#5C2BE8', '#33279C'), 4)}${box(-39, -20, 78, 17, slant('#C7BBFF', '#7C66FF'), 4)}
  ${box(-7, -20, 14, 66, across('#EEFFA8', '#C8F542', '#8FD32B'))}
  ${shape('M0 -20C-8 -42 -32 -46 -32 -32C-32 -22 -12 -19 0 -20zM0 -20C8 -42 32 -46 32 -32C32 -22 12 -19 0 -20z', slant('#EEFFA8', '#C8F542', '#8FD32B'))}
  ${shape('M-5 -23C-12 -34 -24 -38 -25 -32C-25 -26 -14 -23 -5 -23zM5 -23C12 -34 24 -38 25 -32C25 -26 14 -23 5 -23z', '#5E8F17')}${box(-7, -27, 14, 10, '#DDFF6B', 4)}`;

/**
 * Just x varies: a middle at y 37 and a radius of 8.5 put the tyre at 45.5, on the common ground.
 */
const wheel = (x: number) =>
  `${oval(x, 37, 8.5, 8.5, '#0B0433')}${oval(x, 37, 4.5, 4.5, '#BDB6EE')}${oval(x, 37, 1.8, 1.8, '#5C4BD0')}`;

/**
 * Seats are 21 apart, as are the window posts, so each head stays in the middle of its pane: seat
 * 1 is at x -19, between posts at -29 and -8. The posts come after the passengers to cut off their
 * shoulders.
 */
const bus = `
  ${shape('M-54 34V6a8 8 0 0 1 8 -8H42C49 -2 53 4 55 14L57 26V34a4 4 0 0 1 -4 4H-50a4 4 0 0 1 -4 -4z', down('#FFFFFF', '#D9D4FA'))}
  ${shape('M-54 24H56.600L57 34a4 4 0 0 1 -4 4H-50a4 4 0 0 1 -4 -4z', violet)}${shape('M-54 20L10 20L28 24H-54z', '#C8F542')}
  ${shape('M-49 3H38V16H-49z', down('#1C1172', '#3A2BB0'))}${shape('M41 3C46 4 49 9 51 16H41z', down('#7FD8F5', '#258CF4'))}
  ${[0, 1, 2, 3].map((seat) => at(`${oval(0, -2, 3, 3.6, ['#E5B795', '#A86B42', '#6E432A', '#D9A27C'][seat] ?? '')}${shape('M-5 5C-5 2 5 2 5 5z', '#EB4CA1')}`, -40 + seat * 21, 11)).join('')}
  ${stroke('M-29 3V16M-8 3V16M13 3V16M34 3V16', '#F4F2FF', 1.6)}${shape('M-49 3H-40L-46 16H-49zM-4 3H4L-2 16H-8z', '#FFFFFF22')}
  ${wheel(-34)}${wheel(34)}${oval(55, 30, 2, 2.6, '#FFF3C4')}${oval(60, 30, 12, 6, glow('#FFF3C4CC', '#FFE68000'))}`;

/** The team leaves its ground. */
const coach = `${at(arena(['#F4F2FF', '#9D8CFF', '#5C4BD0']), 0, -16, 1.3)}${at(bus, -3, 5, 0.92)}`;

/**
 * The glass is half transparent and lies over the boot. Its outline is left open at y 32, because
 * the wooden base, drawn later, starts at 30 and covers the ends.
 */
const relic = `
  ${at(placed(boot(slant('#FFF0B0', '#F7C325', '#C97A12'), '#A8640A'), -24, -24, 48), 0, 4, 1.3, -8)}
  ${shape('M-36 32V-14C-36 -36 -20 -48 0 -48S36 -36 36 -14V32z', slant('#FFFFFF55', '#C7BBFF1F', '#FFFFFF33'))}
  ${stroke('M-36 32V-14C-36 -36 -20 -48 0 -48S36 -36 36 -14V32', '#E4DEFF', 1.8)}${stroke('M-28 20V-12C-28 -24 -22 -33 -13 -38', '#FFFFFFCC', 3)}
  ${oval(0, -50, 4, 4, gold)}${box(-42, 30, 84, 8, slant('#D9964E', '#8A4B1E'), 3)}${box(-46, 37, 92, 10, slant('#A8622C', '#5A2E12'), 3)}${box(-14, 39, 28, 6, gold, 1.5)}`;

/**
 * The darker legs come before the body and the brighter ones after it, which puts one pair on the
 * far side. The coin is first, so that the body would cover whatever reaches into it.
 */
const piggyBank = `
  ${at(coin(), 4, -36, 0.3)}${box(-26, 28, 11, 17, '#C42F83', 4)}${box(12, 28, 11, 17, '#C42F83', 4)}
  ${stroke('M-41 4C-50 2 -48 -8 -43 -4', '#EB4CA1', 3.5)}
  ${oval(-2, 8, 40, 28, slant('#FFC2E4', '#F26BB5', '#B3126E'))}${shape('M14 -13L30 -25L32 -4z', slant('#FFA6D6', '#D83F92'))}
  ${oval(36, 11, 9, 11, slant('#FFC2E4', '#EB4CA1'))}${oval(34, 11, 1.8, 3, '#8E1668')}${oval(39, 11, 1.8, 3, '#8E1668')}
  ${oval(22, 1, 2.8, 3.2, '#3A0E3C')}${oval(23, 0, 0.9, 0.9, '#FFFFFF')}${box(-9, -20, 22, 4, '#8E1668', 2)}
  ${shape('M-34 0C-30 -10 -22 -15 -14 -16C-22 -10 -27 -4 -28 3z', '#FFFFFF88')}${box(-20, 32, 11, 14, '#EB4CA1', 4)}${box(20, 31, 11, 15, '#EB4CA1', 4)}`;

/**
 * The number shares the placement of the bust, so its y of 27 shrinks along: at size 0.86 and y -2
 * it ends up at 21.2.
 */
const teammate = (place: 0 | 1 | 2, number: string, x: number, y: number, size: number) =>
  at(`${bust(people[place], { number: '' })}${at(numeral(number, '#FFFFFF'), 0, 27)}`, x, y, size);

/**
 * The middle player is larger and drawn last, to stand in front of the other two.
 */
const team = `${teammate(1, '7', -31, -2, 0.7)}${teammate(2, '4', 31, -2, 0.7)}${teammate(0, '10', 0, -2, 0.86)}`;

/**
 * Points right around its own middle, so a turn of 180 degrees gives the way back.
 */
const arrow = (colour: string) => shape('M-15 -4H4V-10L17 0L4 10V4H-15z', colour);

/**
 * Shirts and their numbers are placed one by one; a shirt that moves must take its number along.
 */
const market = `
  ${at(shirt(down('#63BCFF', '#1F5FD0'), '#F4F2FF'), -25, -8, 0.72)}${at(numeral('9', '#FFFFFF'), -26, -4, 0.9)}
  ${at(shirt(down('#FF8CC8', '#B3126E'), '#F4F2FF'), 26, 6, 0.72)}${at(numeral('5', '#FFFFFF'), 25, 10, 0.9)}
  ${at(arrow('#C8F542'), 14, -38)}${at(arrow('#FFB02E'), -14, 40, 1, 180)}`;

/**
 * A side of -1 mirrors the plank, whose tip then points left. The icon stays outside the mirrored
 * group, or it would be reversed too, and just moves 4 towards the tip.
 */
const board = (y: number, side: 1 | -1, colour: string, mark: string) =>
  `<g transform="translate(0 ${y}) scale(${side} 1)">${shape('M-24 -11H28L41 0L28 11H-24z', colour)}${shape('M-24 -11H28L30 -9H-24z', '#FFFFFF66')}</g>${at(solidIcon(mark, '#FFFFFF', 17), side * 4, y)}`;

/**
 * Boards are 22 high and 26 apart, which leaves 4 of the post visible between them.
 */
const signpost = `
  ${box(-4, -48, 8, 94, across('#D9964E', '#8A4B1E'), 2)}${oval(0, -48, 6, 4, '#FFC93A')}
  ${board(-30, 1, slant('#9D8CFF', '#5C2BE8'), 'star')}${board(-4, -1, slant('#FF8CC8', '#B3126E'), 'gift')}${board(22, 1, slant('#5BE3B4', '#0F7A5A'), 'coin')}`;

/**
 * The top is given and the foot stays at y 46, so a top of 4 makes a step 42 high and one of 21 a
 * step of 25.
 */
const step = (x: number, top: number, colour: string, number: string) =>
  `${box(x - 18, top, 36, 46 - top, down(colour, '#4A38D8'), 2)}${box(x - 18, top, 36, 4, '#FFFFFF99', 1.5)}${at(numeral(number, '#FFFFFF'), x, top + 15, 0.6)}`;

/**
 * Middles 36 apart match the width of a step, so the three touch without a gap.
 */
const podium = `${step(-36, 14, '#C4C2E0', '2')}${step(36, 21, '#D98A4B', '3')}${step(0, 4, '#F7C325', '1')}${at(trophy, 0, -23, 0.57)}`;

/**
 * Most keys are shorthand, so renaming a constant above also renames the key by which its picture
 * is found.
 */
export const subjects = {
  badge: badge(7),
  cake,
  cards,
  coach,
  contract,
  crane,
  smallPitch,
  gift,
  market,
  medal: at(
    ribboned(metals.gold, solidIcon('star', '#FFFFFF', 40), across('#5C2BE8', '#A996FF', '#5C2BE8')),
    0,
    12,
    0.76,
  ),
  newsstand,
  pasta,
  piggyBank,
  podium,
  relic,
  signpost,
  sponsor,
  stand,
  team,
  trophy,
};
