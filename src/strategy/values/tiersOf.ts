import { type CustomTiers, FIRST_OWN_TIER } from '../tiers';

/** The tiers that a strategy offers beside "none", the built-in ones first. */
export function tiersOf(custom_fasce: CustomTiers | null | undefined): number[] {
  const ownTiers = Object.keys(custom_fasce ?? {}).map(Number);
  return [1, 2, 3, 4, 5, ...ownTiers.filter((tier) => tier >= FIRST_OWN_TIER)];
}
