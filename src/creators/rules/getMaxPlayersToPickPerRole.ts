import type { ClassicRole } from '@/store/records/players';

/** How many of the players in doubt a creator may be asked to pick: as many as a lineup has of that role. */
export function getMaxPlayersToPickPerRole(role: ClassicRole): readonly number[] {
  if (role === 'P') return [1];
  return role === 'D' || role === 'C' ? [1, 2, 3, 4, 5] : [1, 2, 3];
}
