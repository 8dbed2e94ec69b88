import type { DifficultyLevel } from './difficulty';
import { MATCH_DAYS } from './fixtures';

/** Indices from which a pairing is among the best, and a good one. */
export const bestIndex = 95;
export const goodIndex = 90;

/** From 0 to 100: the share of match days with an easy match, where a medium one counts half. */
export function getPairingIndex(levels: readonly (DifficultyLevel | undefined)[]): number {
  const count = (wanted: DifficultyLevel) => levels.filter((level) => level === wanted).length;
  return Math.round(((count('easy') + count('medium') / 2) / MATCH_DAYS) * 100);
}
