import { type CustomTiers, FIRST_OWN_TIER } from '../../strategies/tiers';

export const ownTierName = (fascia: number) => `Fascia ${fascia}`;

export const isOwnTier = (fascia: number) => fascia >= FIRST_OWN_TIER;

export function withNewTier(names: CustomTiers): CustomTiers {
  let fascia = FIRST_OWN_TIER;
  while (names[fascia]) fascia += 1;
  return { ...names, [fascia]: { name: ownTierName(fascia) } };
}

export function withoutTier(names: CustomTiers, fascia: number): CustomTiers {
  const { [fascia]: _, ...others } = names;
  return others;
}

/** Tiers without a name get back the one they had at first. */
export function completeNames(names: CustomTiers): CustomTiers {
  return Object.fromEntries(
    Object.entries(names).flatMap(([fascia, { name }]) => {
      if (name.trim()) return [[fascia, { name }]];
      return isOwnTier(Number(fascia)) ? [[fascia, { name: ownTierName(Number(fascia)) }]] : [];
    }),
  );
}
