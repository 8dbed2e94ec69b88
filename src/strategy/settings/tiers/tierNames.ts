import { deepEqual } from 'fast-equals';
import { type CustomTiers, FIRST_OWN_TIER, type TierChanges } from '../../tiers';

export const ownTierName = (fascia: number) => `Fascia ${fascia}`;

export const isOwnTier = (fascia: number) => fascia >= FIRST_OWN_TIER;

/** The first number that is free for a tier of one's own. */
export function nextTier(names: CustomTiers): number {
  let fascia = FIRST_OWN_TIER;
  while (names[fascia]) fascia += 1;
  return fascia;
}

/** What the edited names change in the stored ones. A tier without a name gets back the one it had at first. */
export function changedNames(edited: CustomTiers, stored: CustomTiers): TierChanges {
  const complete = Object.entries(edited).map(([key, { name }]) => {
    const fascia = Number(key);
    if (name.trim()) return [fascia, { name }] as const;
    return [fascia, isOwnTier(fascia) ? { name: ownTierName(fascia) } : null] as const;
  });
  return Object.fromEntries(complete.filter(([fascia, tier]) => !deepEqual(tier, stored[fascia] ?? null)));
}
