import type { RoleGroup } from '@/store/records/strategies';

/** Of 0 to 100, 20 to a star. An attack may pass 100. */
export interface IndexCell {
  val: number;
  /** How many figures `sum` adds up; 0: there is nothing to go by, and `val` is 0 too. */
  count: number;
  sum: number;
}

/** Fit, reliable, likely to start, good, and with many bonuses. */
export type IndexName = 'inf' | 'aff' | 'tit' | 'rating' | 'bonus';

export type RoleIndici = Record<IndexName, IndexCell>;

/** What a squad is worth, as a whole and by role. */
export interface Indici extends Record<RoleGroup, RoleIndici> {
  /** Its `rating` stays empty: `getFinalValue` weighs the roles. */
  tot: RoleIndici;
}

export const emptyCell: IndexCell = { val: 0, count: 0, sum: 0 };

export const emptyIndici: RoleIndici = {
  inf: emptyCell,
  aff: emptyCell,
  tit: emptyCell,
  rating: emptyCell,
  bonus: emptyCell,
};

export function meanCell(sum: number, count: number): IndexCell {
  return count ? { val: sum / count, count, sum } : emptyCell;
}
