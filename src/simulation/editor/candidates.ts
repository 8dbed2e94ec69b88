import { capitalizeFirstLetter } from '@/i18n/capitalizeFirstLetter';
import type { PlayersById } from '@/modules/shared/asta/selectors';
import { getComparator } from '@/plain/rows';
import { mantraRoles } from '@/players/roles/roles';
import type { PlayerWithStats } from '@/store/records/players';
import type { RoleGroup } from '@/store/records/strategies';

export interface Candidate {
  player_id: string;
  name: string;
}

/** The lists have names in capitals. */
export const displayName = ({ name }: Pick<PlayerWithStats, 'name'>) =>
  capitalizeFirstLetter(name.toLowerCase());

const byName = getComparator('asc', 'name');

/** Whom the person may put into a slot of each role, by name. */
export function candidatesByGroup(players: PlayersById): Record<RoleGroup, Candidate[]> {
  const inGroup = (isInGroup: (player: PlayerWithStats) => boolean) =>
    Object.values(players)
      .filter(isInGroup)
      .map((player) => ({ player_id: player.player_id, name: displayName(player) }))
      .sort(byName);
  return {
    P: inGroup(({ role }) => role === 'P'),
    D: inGroup(({ role }) => role === 'D'),
    C: inGroup(({ role }) => role === 'C'),
    T: inGroup(({ mantra_roles }) => mantra_roles.some((role) => mantraRoles.T.includes(role))),
    A: inGroup(({ role }) => role === 'A'),
  };
}
