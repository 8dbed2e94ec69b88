import { classicActiveModules, modulesListClassic } from '@/lineup/modules/classicModules';
import { type FormationModule, lineNames } from '@/lineup/modules/pitchLines';
import type { ClassicRole } from '@/store/records/players';
import { LINEUP_SIZE } from '../rules/gameConstants';

/** A manager's players by place: 11 starters in the order of their lines, then the bench; null for a free place. */
export type Roster = readonly (string | null)[];

export const usualFormation: FormationModule = '4-3-3';

const roles: readonly ClassicRole[] = ['P', 'D', 'C', 'A'];

/** Always of full length: lists with gaps would pass for complete ones. */
export const rosterOf = (places: Roster = []): Roster =>
  Array.from({ length: LINEUP_SIZE }, (_, place) => places[place] ?? null);

/** The ids of a team as the game keeps it; empty as long as it is not whole. */
export const savedRoster = (saved: readonly { player_id: string }[] = []): readonly string[] =>
  saved.length === LINEUP_SIZE ? saved.map(({ player_id }) => player_id) : [];

/** Who is chosen for the place that he fills already leaves it; who fills another one moves. */
export function choosePlayer(roster: Roster, place: number, player_id: string): Roster {
  const isThere = roster[place] === player_id;
  return roster.map((id, index) => {
    if (index === place && !isThere) return player_id;
    return id === player_id ? null : id;
  });
}

function linePlaces(formation: FormationModule, role: ClassicRole) {
  const {
    serving = [],
    allServing = serving,
    benchServing = [],
  } = modulesListClassic[formation]?.[lineNames[role]] ?? {};
  return { starting: allServing, bench: benchServing };
}

/** Every role has as many places in each formation, so nobody is left over. */
export function changeFormation(roster: Roster, from: FormationModule, to: FormationModule): Roster {
  const changed: (string | null)[] = [...rosterOf()];
  for (const role of roles) {
    const old = linePlaces(from, role);
    const { starting, bench } = linePlaces(to, role);
    const entries = [...old.starting, ...old.bench].map((place) => roster[place] ?? null);
    const others = entries.slice(starting.length).filter((id) => id !== null);
    for (const [index, place] of starting.entries()) changed[place] = entries[index] ?? null;
    for (const [index, place] of bench.entries()) changed[place] = others[index] ?? null;
  }
  return changed;
}

/** The formation whose lines the first eleven roles fill. */
export function getFormationFromPlayers(
  startingRoles: readonly (ClassicRole | undefined)[],
): FormationModule {
  const rolesIn = (formation: FormationModule) =>
    roles.map((role) => role.repeat(linePlaces(formation, role).starting.length)).join('');
  const wanted = startingRoles.join('');
  return classicActiveModules.find((formation) => rolesIn(formation) === wanted) ?? usualFormation;
}
