import { roundTo } from '@/plain/numbers';
import type { GamestatsRow, MatchDayFigures } from '@/store/records/playerFile';
import { calculateFantaMedia } from './fantasyScore';
import { isRated, rowsInWindow } from './matchDayCounts';

/**
 * The average over the rated matches, of the last `n` match days when a last day is given; "fmv" stands for
 * the fantasy score. None for a sum of 0 or fewer than `minimum` rated matches.
 */
export function getAvgGamePerProp(
  rows: readonly GamestatsRow[],
  figure: 'fmv' | keyof MatchDayFigures,
  lastDay?: number,
  n?: number,
  minimum = 0,
): number | undefined {
  const rated = rowsInWindow(rows, lastDay, n).filter(isRated);
  const sum = rated.reduce(
    (total, row) => total + (figure === 'fmv' ? calculateFantaMedia(row) : Number(row[figure]) || 0),
    0,
  );
  if (sum === 0 || rated.length < minimum) return undefined;
  return roundTo(sum / rated.length, 2);
}
