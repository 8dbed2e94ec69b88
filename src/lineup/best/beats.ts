import { mantraRolesMapFlat } from '@/players/roles/roles';
import type { MantraRole } from '@/store/records/players';
import { figureOf, type LineupCriterion, type LineupPlayer } from './LineupPlayer';

/** Whether a player is to have the other one's place, or a free one. */
export type Beats = (player: LineupPlayer, other: LineupPlayer | undefined) => boolean;

export function beatsBy(criterion: LineupCriterion | undefined): Beats {
  const value = (player: LineupPlayer) => figureOf(player, criterion, 'rating_mantra');
  return (player, other) => {
    if (!other) return value(player) > 0;
    return criterion
      ? value(player) > value(other)
      : adjustedRating(player, other) > adjustedRating(other, player);
  };
}

/** The auction valuation, a point less when the other player can play further forward. */
function adjustedRating(player: LineupPlayer, other: LineupPlayer): number {
  const rating = figureOf(player, undefined, 'rating_mantra') || 0;
  if (rating === 0) return 0;
  const own = mostAdvanced(player);
  const others = mostAdvanced(other);
  const areEqual = (own === 'B' && others === 'Ds') || (own === 'C' && others === 'W');
  return areEqual || rankOf(own) >= rankOf(others) ? rating : rating - 1;
}

/** Roles in display order run from the back to the front. */
const mostAdvanced = ({ mantra_roles }: LineupPlayer) => mantra_roles[mantra_roles.length - 1];

const rankOf = (role: MantraRole | undefined) => (role ? mantraRolesMapFlat.indexOf(role) : -1);
