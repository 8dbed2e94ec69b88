import { getComparator } from '@/plain/rows';
import type { PlayerWithStats } from '@/store/records/players';
import type { RoleGroup } from '@/store/records/strategies';
import { mantraRolesToRole } from '../roles/roles';

const lines: readonly RoleGroup[] = ['P', 'D', 'C', 'T', 'A'];

/** From goalkeepers to forwards, each line by name. A player without a role of the rule set is left out. */
export function inRosterOrder<Player extends PlayerWithStats>(
  roster: readonly Player[],
  isMantra: boolean,
): Player[] {
  const lineOf = ({ role, mantra_roles: [main] }: Player) =>
    isMantra ? main && mantraRolesToRole[main] : role;
  const byName = getComparator('asc', 'name');
  return lines.flatMap((line) => roster.filter((player) => lineOf(player) === line).sort(byName));
}
