/*
 * A fixed table of 29 squad places, three keepers, ten defenders, nine midfielders and seven
 * forwards, from which `createSquad` builds a club. It matches people and shirt numbers to places
 * by index, so the order of the rows is part of the contract. Inserting or moving a row also
 * shifts the seeded draws of the places after it.
 */
import type { ClassicRole, MantraRole } from '@/store/records/players';

export interface SquadPlace {
  role: ClassicRole;
  /**
   * The first entry counts most: `placeOnPitch` sorts the starters by it alone. `createSquad`
   * hands on the array itself, so all players in the same place share it and nobody should change
   * it in place.
   */
  mantra_roles: MantraRole[];
  /** The classic role that a player in this place may be given instead. */
  change?: ClassicRole;
  /** From 0, a youngster, to 1, who always starts. */
  rank: number;
}

/** Every club's squad has these places. */
export const squadPlaces: SquadPlace[] = [
  { role: 'P', mantra_roles: ['Por'], rank: 1 },
  { role: 'P', mantra_roles: ['Por'], rank: 0.25 },
  { role: 'P', mantra_roles: ['Por'], rank: 0 },
  { role: 'D', mantra_roles: ['Dc'], rank: 1 },
  { role: 'D', mantra_roles: ['Dc'], rank: 0.85 },
  { role: 'D', mantra_roles: ['Dc', 'B'], rank: 0.8 },
  { role: 'D', mantra_roles: ['Dd', 'E'], change: 'C', rank: 0.9 },
  { role: 'D', mantra_roles: ['Ds', 'E'], change: 'C', rank: 0.85 },
  { role: 'D', mantra_roles: ['E'], change: 'C', rank: 0.5 },
  { role: 'D', mantra_roles: ['Dd', 'Dc', 'B'], rank: 0.4 },
  { role: 'D', mantra_roles: ['Ds', 'B'], rank: 0.3 },
  { role: 'D', mantra_roles: ['Dc'], rank: 0.25 },
  { role: 'D', mantra_roles: ['Dc'], rank: 0 },
  { role: 'C', mantra_roles: ['C'], rank: 1 },
  { role: 'C', mantra_roles: ['M', 'C'], rank: 0.9 },
  { role: 'C', mantra_roles: ['W', 'T'], change: 'A', rank: 0.9 },
  { role: 'C', mantra_roles: ['E'], change: 'D', rank: 0.75 },
  { role: 'C', mantra_roles: ['T'], change: 'A', rank: 0.6 },
  { role: 'C', mantra_roles: ['M'], rank: 0.5 },
  { role: 'C', mantra_roles: ['C', 'T'], rank: 0.4 },
  { role: 'C', mantra_roles: ['M', 'C'], rank: 0.2 },
  { role: 'C', mantra_roles: ['C'], rank: 0 },
  { role: 'A', mantra_roles: ['Pc'], rank: 1 },
  { role: 'A', mantra_roles: ['A'], rank: 0.85 },
  { role: 'A', mantra_roles: ['W', 'A'], change: 'C', rank: 0.75 },
  { role: 'A', mantra_roles: ['Pc'], rank: 0.45 },
  { role: 'A', mantra_roles: ['T', 'A'], change: 'C', rank: 0.4 },
  { role: 'A', mantra_roles: ['A', 'Pc'], rank: 0.2 },
  { role: 'A', mantra_roles: ['Pc'], rank: 0 },
];
