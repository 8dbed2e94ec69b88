/*
 * Builds the svg fragments for money and awards, partly by hand and partly in series. The series
 * (levels, creator levels, numbered medals) are made as pairs of key and fragment, which `rewards`
 * turns into entries with `Object.fromEntries`. Keys and looks of a series follow from positions
 * in the lists, so reordering a list changes pictures. Ribbons of the numbered medals come from
 * the app's theme and change with it.
 */
import { domainColors } from '../../../src/components/MD/theme/domainColors';
import { paint } from '../paint';
import { coloured, filled, line, outline, placed } from '../shapes';
import { chest, coin, cornered, cup, disc, gem, lettering, medal, moneyBag, rimmed, star } from '../things';
import { minus, plus } from './events';

/** Corners of a hexagon that stands on its point. */
const corners = (radius: number) =>
  [0, 60, 120, 180, 240, 300].map((degrees) => {
    const angle = (degrees * Math.PI) / 180;
    // Sine for x and minus cosine for y put 0 degrees at the top and run clockwise, since y grows
    // downwards. Radius 11.8 gives `12.00 0.20` first, then `22.22 6.10`; the texts go straight
    // behind an `M` or `L`.
    return `${(12 + radius * Math.sin(angle)).toFixed(2)} ${(12 - radius * Math.cos(angle)).toFixed(2)}`;
  });

/** Light from the upper left on a cut stone's sides, clockwise from the top. */
const facets = ['#FFFFFF55', '#00000022', '#00000066', '#00000044', '#FFFFFF33', '#FFFFFFAA'];

/** A cut stone with a mark on its face. */
const stone = (colour: string, mark: string) => {
  const [outer, inner] = [corners(11.8), corners(8.2)];
  const sides = facets.map((light, at) => {
    // The last side wraps round: side 5 joins corner 5 to corner 0.
    const next = (at + 1) % 6;
    // The last two hex digits of `light` are its opacity, so a side tints the stone's colour
    // beneath it instead of replacing it.
    return `<path d="M${outer[at]}L${outer[next]}L${inner[next]}L${inner[at]}z" fill="${light}"/>`;
  });
  // The full hexagon goes first, the sides shade its rim, and the mark comes last to stay on top.
  // Inner corners 1 and 4 lie opposite each other, so the pale shape covers just the upper left
  // half of the face.
  return `
    <path d="M${outer.join('L')}z" fill="${colour}" stroke="${colour}" stroke-width=".6" stroke-linejoin="round"/>${sides.join('')}
    <path d="M${inner[5]}L${inner[0]}L${inner[1]}L${inner[4]}z" fill="#FFFFFF" fill-opacity=".18"/>${coloured(mark, '#FFFFFF')}`;
};

/**
 * The position is the level: the first colour makes `level_0`, the last `level_5`.
 */
const levels = ['#8A8AA8', '#258CF4', '#169C59', '#E0A100', '#E0404C', '#8B3DF5'];

/** One to four of them tell the creator levels apart even without their colours. */
const chevrons = (count: number) =>
  line(
    Array.from({ length: count }, (_, at) => `M7.7 ${11.6 + count * 1.5 - at * 3}l4.3-3l4.3 3`).join(''),
    count > 2 ? 1.7 : 2.1,
  );

/**
 * The order sets the number of chevrons, from one for `fanta` to four for `legends`; the names
 * become parts of the picture keys.
 */
const creatorLevels = { fanta: '#39822C', special: '#883AAF', super: '#D24628', legends: '#FEB802' };

const numbered = (number: number) => {
  // Four medals share a metal: 1 to 4 are bronze, 5 to 8 silver, 9 to 12 gold. Higher numbers fall
  // back to gold.
  const metal = (['bronze', 'silver', 'gold'] as const)[Math.floor((number - 1) / 4)] ?? 'gold';
  // Ribbons repeat after five, so medals 1, 6 and 11 match; 5 and 10 take the first role's colour.
  const ribbon = Object.values(domainColors.roles)[number % 5] ?? '#7C66FF';
  return medal(paint(metal), ribbon, coloured(lettering(String(number), 17), '#3A2200'));
};

const levelMarks = levels.map((colour, level) => [
  `level_${level}`,
  stone(colour, rimmed(lettering(String(level), 12), 1.6)),
]);

/**
 * `flatMap` removes one level of nesting, which leaves two pairs per creator level. On the medal
 * the chevrons grow without leaving the middle: a box of 42 that starts at -9 still has its centre
 * at 12.
 */
const creatorMarks = Object.entries(creatorLevels).flatMap(([name, colour], at) => [
  [`${name}_icon`, stone(colour, chevrons(at + 1))],
  [`medal_${name}`, medal(colour, '#F4F2FF', coloured(placed(chevrons(at + 1), -9, -9, 42), '#FFFFFF'))],
]);

const numberedMedals = Array.from({ length: 12 }, (_, at) => [`medal${at + 1}`, numbered(at + 1)]);

/** Money, prizes, medals and levels. */
export const rewards: Record<string, string> = {
  ...Object.fromEntries([...levelMarks, ...creatorMarks, ...numberedMedals]),
  banconotes: coloured(outline('cash-banknote'), '#2FD17A'),
  cash: coloured(outline('cash'), '#2FD17A'),
  cash_: coloured(outline('cash-plus'), '#2FD17A'),
  coin: coin('silver'),
  coin_1: placed(coin('bronze'), 0, 0, 17) + placed(coin(), 7, 7, 17),
  coin_minus: cornered(coin(), 'error', minus),
  cup: placed(cup, 1, 0, 22) + coloured(line('M3 23h18', 2), '#F0A51E'),
  dollar: coin(),
  gem: gem('wisdom'),
  medal: medal(paint('gold'), '#EC555F', star()),
  medal_empty: medal(paint('silver'), '#7C66FF', star('#6B6E94')),
  money: coloured(outline('coins'), '#FFB02E'),
  money_1: placed(coin(), 0, 4, 20) + coloured(placed(plus, 13, 0, 11), '#2FD17A'),
  money_2: placed(coin('silver'), 0, 0, 16) + placed(coin('bronze'), 8, 8, 16),
  money_bag: moneyBag,
  money_bag_1: cornered(moneyBag, 'success', plus),
  pack: `
    <rect x="9" y="1" width="12" height="17" rx="1.8" fill="${paint('gold')}" transform="rotate(14 15 10)"/>
    <g transform="rotate(-7 11 13)"><path d="M3 4l1.6-1.6L6.2 4l1.6-1.600L9.4 4L11 2.400L12.6 4l1.6-1.600L15.8 4l1.6-1.600L19 4v18l-1.6 1.600L15.8 22l-1.6 1.600L12.6 22L11 23.600L9.4 22l-1.6 1.600L6.2 22l-1.6 1.600L3 22z" fill="${paint('primary')}"/>
    <path d="M3 6.200h16M3 19.800h16" stroke="#FFFFFF" stroke-opacity=".55"/><path d="M3 15L14 6.700h4L3 18z" fill="#FFFFFF" fill-opacity=".28"/>
    ${placed(star('#C8F542'), 5.2, 7.2, 11.6)}</g>`,
  rank: disc('warning', outline('crown')),
  stones: placed(gem('error'), 0, 1, 13) + placed(gem('success'), 11, 1, 13) + placed(gem('info'), 5, 10, 14),
  stylized_money: coloured(filled('coin'), '#FFB02E'),
  treasure: chest,
  trophy: cup,
};
