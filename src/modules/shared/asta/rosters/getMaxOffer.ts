import type { RosterRule, TeamSummary } from '@/store/records/auctions';
import type { ClassicRole } from '@/store/records/players';
import { countMissing, countPlacesLeft, hasRoom, quotasOf } from './quotas';

/**
 * The most that a team may offer for a player of this role, or for the next player: what it has left, without
 * one credit for each player whom it must still buy after him. 0 when it may not take him at all.
 */
export function getMaxOffer(summary: TeamSummary | undefined, rule: RosterRule, role?: ClassicRole): number {
  const placesLeft = countPlacesLeft(summary);
  if (!summary || placesLeft === 0) return 0;
  const quotas = quotasOf(summary, rule);
  const open = quotas.filter((quota) => quota.counts(role) && hasRoom(quota));
  if (open.length === 0) return 0;
  // Where one role has more players than it may, another one stays short: the roster ends with its last place.
  const missingAfterwards = Math.min(countMissing(quotas) - Math.min(1, countMissing(open)), placesLeft - 1);
  return Math.max(0, summary.max_credits - summary.spent - missingAfterwards);
}
