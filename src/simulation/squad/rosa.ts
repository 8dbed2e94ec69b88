import type { ClassicRole } from '@/store/records/players';
import type { CompletionPlayer } from './CompletionPlayer';

export interface CompletionSlot extends Partial<Omit<CompletionPlayer, 'id' | 'role'>> {
  /** The tier in which the search for a player starts. */
  fascia_default: number;
  /** The tier that the person asked for. */
  fascia_preferita: number | null;
  id_player: string | null;
  /** Nobody takes his place. */
  locked?: boolean;
}

export interface CompletionGroup {
  /** The role's share of the credits, 0 to 1. */
  budget: number;
  slots: CompletionSlot[];
}

export type CompletionSquad = Record<ClassicRole, CompletionGroup>;

const group = (budget: number, tiers: readonly number[]): CompletionGroup => ({
  budget,
  slots: tiers.map((fascia_default) => ({ fascia_default, fascia_preferita: null, id_player: null })),
});

/** An empty squad. */
export const rosa = (): CompletionSquad => ({
  P: group(0.1, [1, 3, 4]),
  D: group(0.15, [1, 2, 3, 3, 3, 4, 4, 5]),
  C: group(0.2, [1, 2, 3, 3, 3, 4, 4, 5]),
  A: group(0.55, [1, 2, 3, 4, 4, 5]),
});
