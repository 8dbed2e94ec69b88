import { mantraRolesMapFlat } from '@/players/roles/roles';
import type { RosterSlot } from '@/store/records/auctions';
import type { RuleSet } from '@/store/records/players';

/**
 * The places of one role as the board shows them: players first, or in mantra the empty places first and then the
 * players by their main role. What is equal keeps its order.
 */
export function orderPlaces(slots: readonly RosterSlot[], rules: RuleSet): RosterSlot[] {
  const rank = rules === 'mantra' ? mantraRank : classicRank;
  return [...slots].sort((one, other) => rank(one) - rank(other));
}

const classicRank = ({ player_id }: RosterSlot) => (player_id ? 0 : 1);

/** Players without a known role stand with the empty places. */
const mantraRank = ({ mantra_roles: [main] = [] }: RosterSlot) =>
  main ? mantraRolesMapFlat.indexOf(main) : -1;
