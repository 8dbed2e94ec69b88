import { classicActiveModules, modulesListClassic } from '@/lineup/modules/classicModules';
import type { FormationModule, LineName } from '@/lineup/modules/pitchLines';
import type { BRVLineup } from '@/store/records/game';
import { LINEUP_SIZE, STARTERS } from '../rules/gameConstants';

/** Player ids: the starters from 0 to 10, then the bench. A list may end with its last player. */
export type Places = readonly (string | null)[];

export interface Lineup {
  formation: FormationModule;
  places: Places;
}

/** The lineup that the server keeps; an empty one where there is none yet. */
export function savedLineup(saved: Pick<BRVLineup, 'formation' | 'players'> | null | undefined): Lineup {
  const places = Array.from({ length: LINEUP_SIZE }, (_, place) => {
    return saved?.players.find(({ position }) => position === place)?.player_id ?? null;
  });
  const formation = saved?.formation ?? '';
  return { formation: classicActiveModules.includes(formation) ? formation : '4-3-3', places };
}

/** The same for lineups that differ in nothing that a person sees. */
export const contentOf = ({ formation, places }: Lineup) =>
  JSON.stringify([formation, ...Array.from({ length: LINEUP_SIZE }, (_, place) => places[place] ?? null)]);

export const isComplete = ({ places }: Lineup) =>
  places.slice(0, STARTERS).filter(Boolean).length === STARTERS;

export function leavePlace(places: Places, place: number): Places {
  return places.map((player_id, index) => (index === place ? null : player_id));
}

/** Whoever stands somewhere else already moves. */
export function takePlace(places: Places, place: number, player_id: string): Places {
  const length = Math.max(places.length, place + 1);
  return Array.from({ length }, (_, index) => {
    if (index === place) return player_id;
    const present = places[index] ?? null;
    return present === player_id ? null : present;
  });
}

const lines: readonly LineName[] = ['difensori', 'centrocampisti', 'attaccanti'];

const placesOf = (formation: FormationModule, line: LineName) =>
  modulesListClassic[formation]?.[line].allServing ?? [];

/**
 * The starters in another formation, line by line: who stands on a place of his line stays, the others take the places
 * that are free in it, and who finds none leaves the lineup. Goalkeeper and bench stay as they are.
 */
export function checkMovePlayers(places: Places, from: FormationModule, to: FormationModule): Places {
  const moved = places.map((player_id, place) => (place > 0 && place < STARTERS ? null : player_id));
  for (const line of lines) {
    const served = placesOf(to, line);
    const standing = placesOf(from, line).filter((place) => places[place]);
    const staying = standing.filter((place) => served.includes(place));
    const free = served.filter((place) => !staying.includes(place));
    const leaving = standing.filter((place) => !served.includes(place));
    for (const place of staying) moved[place] = places[place] ?? null;
    for (const [index, place] of leaving.entries()) {
      const next = free[index];
      if (next !== undefined) moved[next] = places[place] ?? null;
    }
  }
  return Array.from(moved, (player_id) => player_id ?? null);
}

/**
 * What the person has changed since `base`, laid over the lineup that another phone has saved meanwhile. Nobody stands
 * in two places: where the other lineup has somebody whom he has put elsewhere, the place is free.
 */
export function mergeLineups(base: Lineup, edited: Lineup, other: Lineup): Lineup {
  const formation = edited.formation === base.formation ? other.formation : edited.formation;
  const inFormation = (lineup: Lineup) => checkMovePlayers(lineup.places, lineup.formation, formation);
  const [before, own, saved] = [inFormation(base), inFormation(edited), inFormation(other)];

  const isOwn = (place: number) => (own[place] ?? null) !== (before[place] ?? null);
  const moved = own.filter((player_id, place) => player_id && isOwn(place));
  const places = Array.from({ length: LINEUP_SIZE }, (_, place) => {
    const player_id = (isOwn(place) ? own : saved)[place] ?? null;
    return isOwn(place) || !moved.includes(player_id) ? player_id : null;
  });
  return { formation, places };
}
