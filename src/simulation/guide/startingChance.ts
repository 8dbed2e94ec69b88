/*
 * Turns a player's index into a percentage and a colour for it, through a fixed table with a
 * fallback.
 */
import type { NamedColor } from '@/components/MD';

interface StartingChance {
  percent: number;
  color: NamedColor;
}

/**
 * Whatever has no entry, such as 1, null or 4.5, gets 1 percent in the error colour.
 */
const chances: Readonly<Record<number, StartingChance | undefined>> = {
  5: { percent: 95, color: 'success' },
  4: { percent: 75, color: 'success' },
  3: { percent: 50, color: 'warning' },
  2: { percent: 25, color: 'error' },
};

/** What a player's index from 1 to 5 says in percent. */
export const startingChance = (tit_index: number | null | undefined): StartingChance =>
  chances[tit_index ?? 0] ?? { percent: 1, color: 'error' };
