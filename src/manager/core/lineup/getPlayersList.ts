/*
 * Builds the sorted list of candidates for a place, each marked with where the lineup has them
 * now. Ties in that mark are settled by role and then by name.
 */
import { rolesMapFlat } from '@/players/roles/roles';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import type { ClassicRole } from '@/store/records/players';
import { STARTERS } from '../rules/gameConstants';
import type { TeamPlayers } from './enhancePlayersData';
import type { Places } from './lineupPlaces';

/**
 * The order is the sorting rank, so moving an entry reorders the list.
 */
const selections = ['', 'bench', 'starter'] as const;

/** Whom a place can be given to: first those who are not in the lineup, then the bench, then the starters. */
export function getPlayersList(players: TeamPlayers, places: Places, role?: ClassicRole): PlayerTableRow[] {
  return Object.values(players)
    .filter((player) => player !== undefined)
    .filter((player) => !role || player.role === role)
    .map((player) => ({ ...player, lineup_selection: selectionOf(places.indexOf(player.player_id)) }))
    .sort(
      (one, other) =>
        selections.indexOf(one.lineup_selection) - selections.indexOf(other.lineup_selection) ||
        placeOf(one) - placeOf(other) ||
        nameOf(one).localeCompare(nameOf(other)),
    );
}

function selectionOf(place: number): (typeof selections)[number] {
  // `indexOf` gives -1 for whoever is not in the lineup.
  if (place < 0) return '';
  return place < STARTERS ? 'starter' : 'bench';
}

/**
 * Lower case on both sides, and a missing name does not break the comparison.
 */
const nameOf = ({ name }: PlayerTableRow) => (name ?? '').toLowerCase();

function placeOf({ role }: PlayerTableRow): number {
  const place = rolesMapFlat.indexOf(role);
  // A role that is not listed goes last; its -1 would put it first.
  return place < 0 ? rolesMapFlat.length : place;
}
