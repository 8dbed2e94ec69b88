import { CELL_HEIGHT } from '@/players/table/cells/Cell';
import type { StrategyColumn } from '../table/StrategyTableRow';

/** Between the cells of a row and behind the last one, in px. */
export const CELL_GAP = 8;

/** Of the tier's colour at the start of a row, in px. */
export const STRIPE_WIDTH = 2;

/** What all cells of a row need, in px. */
export function rowWidth(columns: readonly StrategyColumn[]): number {
  return columns.reduce(
    (sum, { cellProps: { width = CELL_HEIGHT } }) => sum + width + CELL_GAP,
    STRIPE_WIDTH,
  );
}
