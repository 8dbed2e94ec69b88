import { rolesMapFlat } from '@/players/roles/roles';
import type { RosterRule, TeamSummary } from '@/store/records/auctions';
import type { ClassicRole } from '@/store/records/players';
import { countTaken } from './slots';

/** Players whom the roster rule counts together: how many a team has, and how many it must and may have. */
export interface Quota {
  /** Whether a player of this role is one of them, or the next player, whose role is not known yet. */
  counts(role?: ClassicRole): boolean;
  min: number;
  max: number;
  owned: number;
}

export function quotasOf(summary: TeamSummary, rule: RosterRule): Quota[] {
  const { positions, n_purchases, min_player = 0, max_player = 0, player_per_position: most = {} } = summary;
  if (rule === 'no-limit-per-role') {
    return [{ counts: () => true, min: min_player, max: max_player, owned: n_purchases }];
  }
  const fewest = rule === 'static' ? most : (summary.min_player_per_position ?? {});
  const figures = (key: string) => ({ min: fewest[key] ?? 0, max: most[key] ?? 0 });
  if (rule === 'min-max-goalie-others') {
    return [
      { counts: (role = 'P') => role === 'P', ...figures('P'), owned: countTaken(positions.P) },
      { counts: (role) => role !== 'P', ...figures('otherRoles'), owned: countOutfield(positions) },
    ];
  }
  return rolesMapFlat.map((own) => ({
    counts: (role = own) => role === own,
    ...figures(own),
    owned: countTaken(positions[own]),
  }));
}

export const countOutfield = ({ P: _, ...others }: TeamSummary['positions']): number =>
  Object.values(others).reduce((sum, slots) => sum + countTaken(slots), 0);

/** How many players a team may still buy, whatever their roles; none without a summary. */
export const countPlacesLeft = (summary: TeamSummary | undefined): number =>
  Math.max(0, (summary?.max_player ?? 0) - (summary?.n_purchases ?? 0));

export const hasRoom = ({ max, owned }: Quota): boolean => owned < max;

/** How many players a team must still buy. */
export const countMissing = (quotas: readonly Quota[]): number =>
  quotas.reduce((sum, { min, owned }) => sum + Math.max(0, min - owned), 0);
