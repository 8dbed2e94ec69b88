import type { Expert } from '@/store/records/creators';
import type { Strategy } from '@/store/records/strategies';

/** A creator as the strips show him. */
export interface CreatorEntry extends Expert {
  /** Has published a strategy that can be opened. */
  active?: boolean;
}

export const publicStrategyOf = (creator: Expert, strategies: readonly Strategy[] = []) =>
  strategies.find(({ app_user }) => app_user?.creator_id === creator.expert_id);

/** Whoever has something to open comes first. */
export function creatorEntries(
  creators: readonly Expert[] = [],
  strategies: readonly Strategy[] = [],
): CreatorEntry[] {
  return creators
    .map((creator) => ({ ...creator, active: publicStrategyOf(creator, strategies) !== undefined }))
    .sort(
      (one, other) =>
        Number(other.active) - Number(one.active) || (one.position ?? 0) - (other.position ?? 0),
    );
}
