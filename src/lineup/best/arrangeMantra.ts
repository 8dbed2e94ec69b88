/*
 * Chooses which players of a squad stand on the pitch in a module, and in which role. A first pass
 * gives out places in squad order, a second lets waiting players compete for them, and a last one
 * fills places still empty. Each pass starts from the lineup of the one before, and whoever is not
 * in it counts as waiting. The order of the squad therefore decides the first pass, so callers
 * must sort it.
 */
import type { MantraRole } from '@/store/records/players';
import { type MantraPlace, modulesListMantra } from '../modules/mantraModules';
import { mantraModulesList, type PlaceCounters } from '../modules/mantraPlaceCounters';
import type { FormationModule } from '../modules/pitchLines';
import { beatsBy } from './beats';
import { fillEmptyPlaces } from './fillEmptyPlaces';
import { improveLineup } from './improveLineup';
import { figureOf, type LineupCriterion, type LineupPlayer } from './LineupPlayer';
import type { Placement } from './Placement';
import { takePlace } from './takePlace';

/** The records, by `player_id`, whose roles are in force. */
export type PlayersById = Readonly<Record<string, Pick<LineupPlayer, 'mantra_roles'> | undefined>>;

/** The module's eleven out of a squad whose best players come first; empty for an unknown module. */
export function arrangeMantra<Player extends LineupPlayer>(
  players: readonly Player[],
  playersById: PlayersById,
  module: FormationModule,
  criterion?: LineupCriterion,
): readonly Placement<Player>[] {
  const counters = mantraModulesList[module];
  if (!counters) return [];
  // A player listed twice keeps his first position but the data of his last entry.
  const squad = [...new Map(players.map((player) => [player.player_id, player])).values()];
  const { lineup, room } = placeInOrder(squad, playersById, counters);
  const improved = improveLineup(lineup, waitingOf(squad, lineup), counters, room, beatsBy(criterion));
  // A figure such as "-" is not a number and would upset the sorting, so it counts as 0.
  const value = (player: Player) => figureOf(player, criterion, 'rating_mantra') || 0;
  const waiting = waitingOf(squad, improved).sort((one, other) => value(other) - value(one));
  return fillEmptyPlaces(improved, waiting, placesOf(module));
}

function waitingOf<Player extends LineupPlayer>(
  squad: readonly Player[],
  lineup: readonly Placement<Player>[],
): Player[] {
  // Players are compared as objects, not by id, so each step must hand on the same objects that it
  // received.
  const placed = new Set(lineup.map(({ player }) => player));
  return squad.filter((player) => !placed.has(player));
}

function placesOf(module: FormationModule): MantraPlace[] {
  const lines = Object.values(modulesListMantra[module] ?? {});
  // The keeper's place is put in front of those of the module's lines, one entry for each place.
  return [['Por'], ...lines.flatMap(({ positions }) => positions)];
}

/** Gives each player the first of his roles that still has room. */
function placeInOrder<Player extends LineupPlayer>(
  squad: readonly Player[],
  playersById: PlayersById,
  counters: PlaceCounters,
): { lineup: Placement<Player>[]; room: PlaceCounters } {
  const lineup: Placement<Player>[] = [];
  let room = counters;
  // Roles come from the record, not from the player himself; without a record he gets no place in
  // this pass.
  const rolesOf = ({ player_id }: Player) => playersById[player_id]?.mantra_roles ?? [];
  for (const player of squad) {
    const hasFullBack = lineup.some(({ role }) => role === 'Ds' || role === 'Dd');
    // Once somebody stands in Ds or Dd, the other side needs no more care and the roles are taken
    // as they are.
    const roles = hasFullBack ? rolesOf(player) : leaveFullBackSide(rolesOf(player), squad.map(rolesOf));
    const role = roles.find((own) => room[own]);
    // He is not lost: he counts as waiting in the later passes.
    if (!role) continue;
    const taken = takePlace(room, role);
    lineup.push({ player, role, ruoliOccupati: taken.ruoliOccupati });
    room = taken.counters;
  }
  return { lineup, room };
}

/** Whoever can play on both sides leaves the one to the first player who can only play there. */
function leaveFullBackSide(
  roles: readonly MantraRole[],
  squad: readonly (readonly MantraRole[])[],
): readonly MantraRole[] {
  if (!roles.includes('Ds') || !roles.includes('Dd')) return roles;
  // Exactly one of the two sides. With F1 Ds/Dd before F2 Ds, F1 loses Ds and is fielded as Dd,
  // which leaves Ds to F2.
  const oneSided = squad.find((other) => other.includes('Ds') !== other.includes('Dd'));
  const side = oneSided?.includes('Ds') ? 'Ds' : 'Dd';
  return oneSided ? roles.filter((role) => role !== side) : roles;
}
