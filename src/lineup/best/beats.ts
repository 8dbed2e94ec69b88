import { mantraRolesMapFlat } from '@/players/roles/roles';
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

/** Neighbours in the order of roles that count as equally advanced. */
const equallyAdvanced = [
  ['B', 'Ds'],
  ['C', 'W'],
];

/** The auction valuation, a point less when the other player can play further forward. */
function adjustedRating(player: LineupPlayer, other: LineupPlayer): number {
  const rating = figureOf(player, undefined, 'rating_mantra') || 0;
  if (rating === 0) return 0;
  const own = mostAdvanced(player);
  const others = mostAdvanced(other);
  const isBehind =
    own < others &&
    !equallyAdvanced.some(
      ([back, front]) => mantraRolesMapFlat[own] === back && mantraRolesMapFlat[others] === front,
    );
  return isBehind ? rating - 1 : rating;
}

function mostAdvanced({ mantra_roles }: LineupPlayer): number {
  return Math.max(-1, ...mantra_roles.map((role) => mantraRolesMapFlat.indexOf(role)));
}
