/*
 * Turns a player's match records into the days, heights and colours of a small bar chart. The days
 * come from lastDays, and figureOf reduces each day to one number, which getBarHeight and
 * getBarColor look up in tables of bands. In both, 0 means an empty day.
 */
import { theme } from '@/components/MD';
import type { GamestatsRow } from '@/store/records/playerFile';
import { calculateFantaMedia, getBuonusMalus } from '../../score/fantasyScore';

export type FormFigure = 'mv' | 'fmv' | 'bonus-malus';

/** The last `n` match days up to `last`; early in the season and without a last one the first `n`. */
export function lastDays(n: number, last?: number): number[] {
  // With n 5 and last 20 the first day is 16; with last 2 it is 1, so days still to come are
  // included.
  const first = last !== undefined && n < last ? last - n + 1 : 1;
  return Array.from({ length: n }, (_, index) => first + index);
}

const figures: Record<FormFigure, (day: GamestatsRow) => number | null | undefined> = {
  mv: ({ vote }) => vote,
  fmv: (day) => calculateFantaMedia(day),
  'bonus-malus': (day) => getBuonusMalus(day),
};

/** Nothing and 0 are alike: neither is drawn as a figure. */
export function figureOf(games: readonly GamestatsRow[], day: number, type: FormFigure): number {
  const game = games.find((entry) => entry.day === day);
  // A day without a record, a null and NaN all become 0.
  return (game && figures[type](game)) || 0;
}

/** Each holds from its lower end up to the next one's. */
type Bands<Look> = readonly (readonly [from: number, look: Look])[];

function lookOf<Look>(bands: Bands<Look>, value: number): Look | undefined {
  // Bands have to stand in ascending order, as the search starts from the end: 6 under 'mv' fails
  // 6.5 and stops at 6.
  return bands.findLast(([from]) => value >= from)?.[1];
}

const EMPTY_HEIGHT = 0.125;

const heights: Record<FormFigure, Bands<number>> = {
  mv: [
    [Number.NEGATIVE_INFINITY, 0.25],
    [5.5, 0.5],
    [6, 0.75],
    [6.5, 1],
  ],
  fmv: [
    [Number.NEGATIVE_INFINITY, 0.25],
    [6.5, 0.5],
    [7.5, 0.75],
    [9, 1],
  ],
  'bonus-malus': [
    [0, 0.33],
    [2, 0.5],
    [3, 0.75],
    [4, 1],
  ],
};

/** In whole px. */
export function getBarHeight(type: FormFigure, value: number, maxHeight: number): number {
  // A malus is as tall as a bonus of its size, so -3 gets 0.75; its colour follows the signed
  // value.
  const size = type === 'bonus-malus' ? Math.abs(value) : value;
  const share = value ? lookOf(heights[type], size) : EMPTY_HEIGHT;
  return Math.round((share ?? EMPTY_HEIGHT) * maxHeight);
}

const { colors, error, warning } = theme.palette;
const POOR = '#FB6767';
const GOOD = '#83E058';
const GREAT = '#26D260';

const fills: Record<FormFigure, Bands<string>> = {
  mv: [
    [Number.NEGATIVE_INFINITY, POOR],
    [5.5, warning.main],
    [6, GOOD],
    [6.5, GREAT],
  ],
  fmv: [
    [Number.NEGATIVE_INFINITY, POOR],
    [5.5, warning.main],
    [6, GOOD],
    [7.5, GREAT],
  ],
  'bonus-malus': [
    [Number.NEGATIVE_INFINITY, error.main],
    [0, '#00D1FF'],
  ],
};

export function getBarColor(type: FormFigure, value: number): string | undefined {
  return value ? lookOf(fills[type], value) : colors.grey[600];
}
