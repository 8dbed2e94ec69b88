import { mantraRolesToRole } from '@/players/roles/roles';
import type { AuctionLeague } from '@/store/records/auctions';
import type { PlayerWithStats } from '@/store/records/players';
import type { RoleGroup } from '@/store/records/strategies';

type LeagueRules = Pick<AuctionLeague, 'asta_type' | 'number_of_players_selection'>;

/** Whether rosters go by lines of mantra roles: rules with figures for each classic role keep to those. */
export const hasMantraGroups = ({ asta_type, number_of_players_selection: rule }: LeagueRules): boolean =>
  asta_type === 'mantra' && (rule === 'no-limit-per-role' || rule === 'min-max-goalie-others');

/**
 * Under which key of a summary's `positions` and `budgets` the player stands. The record of somebody who has
 * left may lack his roles: without mantra roles he stands where the classic one puts him.
 */
export function roleGroupOf(
  { role, mantra_roles }: Partial<Pick<PlayerWithStats, 'role' | 'mantra_roles'>>,
  league: LeagueRules,
): RoleGroup | undefined {
  if (!hasMantraGroups(league)) return role;
  const main = mantra_roles?.[0];
  return (main && mantraRolesToRole[main]) ?? role;
}
