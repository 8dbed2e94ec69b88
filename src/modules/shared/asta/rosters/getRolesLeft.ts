import type { TeamSummary } from '@/store/records/auctions';
import type { RoleGroup } from '@/store/records/strategies';
import { countPositionsEmpty } from './countPositionsEmpty';

/**
 * The roles in which the roster shows a free place. Where a role has a minimum and a maximum, a team may buy
 * beyond these: `getMaxOffer` above 0 says so.
 */
export function getRolesLeft(summary?: TeamSummary): RoleGroup[] {
  const roles = Object.keys(summary?.positions ?? {}) as RoleGroup[];
  return roles.filter((role) => countPositionsEmpty(summary?.positions[role]) > 0);
}
