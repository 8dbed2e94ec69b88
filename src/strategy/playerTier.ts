import type { MantraRole } from '@/store/records/players';
import type { PlayerStrategy, Strategy } from '@/store/records/strategies';
import { FIRST_OWN_TIER } from './tiers';

const TIER_FIELDS = ['fascia', 'fascia_second', 'fascia_third'] as const;

/** Where an entry keeps a player's tier in a role; each mantra role has its own. */
export function tierField(role: string, mantraRoles: readonly MantraRole[] = []) {
  return TIER_FIELDS[(mantraRoles as readonly string[]).indexOf(role)] ?? 'fascia';
}

/** Whether the player has the tier in any of his roles. */
export const isInTier = (entry: PlayerStrategy, tier: number) =>
  TIER_FIELDS.some((field) => entry[field] === tier);

/** 0 for a tier that the strategy no longer has. */
export function tierOf(
  entry: PlayerStrategy | undefined,
  field: (typeof TIER_FIELDS)[number],
  customFasce: Strategy['custom_fasce'],
): number {
  const tier = entry?.[field] || entry?.fascia || 0;
  return tier < FIRST_OWN_TIER || customFasce?.[tier] ? tier : 0;
}
