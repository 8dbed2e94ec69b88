/*
 * Tells for each mantra module how many places accept a role, and which other roles compete for
 * them. A place that accepts several roles is counted under each of them, so a module's values can
 * add up to more than eleven. The defence, with the goalkeeper, is the same for all modules that
 * have as many defenders, and is spread into their counters.
 */
import type { MantraRole } from '@/store/records/players';
import type { FormationModule } from './pitchLines';

export interface PlaceCounter {
  /** How many places accept the role. */
  value: number;
  /**
   * For each of them, in the order in which the role uses them up, the other roles that it accepts. Absent
   * when none of them accepts another one.
   */
  dependencies?: readonly (readonly MantraRole[])[];
}

/**
 * A role without a counter has no place in the module, as Ds in 3-4-3.
 */
export type PlaceCounters = Readonly<Partial<Record<MantraRole, PlaceCounter>>>;

/**
 * For a role whose places accept nobody else, so that no list of other roles is needed.
 */
function own(value: number): PlaceCounter {
  return { value };
}

/**
 * Each argument is one place, so a place of the role's own still needs an empty list: shared([],
 * ['M']) means two places, the second of which also accepts an M. Two roles in one list still make
 * one place. The order matters: in 4-1-4-1 a T uses the place shared with C before his own.
 */
function shared(...dependencies: MantraRole[][]): PlaceCounter {
  return { value: dependencies.length, dependencies };
}

/**
 * Three defenders, though the values add up to four: the last place of Dc is the one that B counts
 * as well. Being last, it stays open to a B until two others are taken by Dc.
 */
const threeDefenders: PlaceCounters = { Por: own(1), Dc: shared([], [], ['B']), B: shared(['Dc']) };
/**
 * No place is shared here, and a B has none at all.
 */
const fourDefenders: PlaceCounters = { Por: own(1), Ds: own(1), Dc: own(2), Dd: own(1) };

/** The modules that a mantra squad can line up in, with the room that each role has. */
export const mantraModulesList: Readonly<Record<FormationModule, PlaceCounters | undefined>> = {
  '3-4-3': {
    ...threeDefenders,
    E: own(2),
    M: shared(['C']),
    C: shared([], ['M']),
    W: shared(['A'], ['A']),
    A: shared(['W'], ['W'], ['Pc']),
    Pc: shared(['A']),
  },
  '3-4-1-2': {
    ...threeDefenders,
    E: own(2),
    M: shared(['C']),
    C: shared([], ['M']),
    T: own(1),
    A: shared(['Pc'], ['Pc']),
    Pc: shared(['A'], ['A']),
  },
  '3-4-2-1': {
    ...threeDefenders,
    E: shared([], ['W']),
    M: shared([], ['C']),
    C: shared(['M']),
    W: shared(['E']),
    T: shared([], ['A']),
    A: shared(['T'], ['Pc']),
    Pc: shared(['A']),
  },
  '3-5-2': {
    ...threeDefenders,
    E: shared([], ['W']),
    M: shared([], ['C']),
    C: shared([], ['M']),
    W: shared(['E']),
    A: shared(['Pc'], ['Pc']),
    Pc: shared(['A'], ['A']),
  },
  '3-5-1-1': {
    ...threeDefenders,
    E: shared(['W'], ['W']),
    M: own(2),
    C: own(1),
    W: shared(['E'], ['E']),
    T: shared(['A']),
    A: shared(['T'], ['Pc']),
    Pc: shared(['A']),
  },
  '4-3-3': {
    ...fourDefenders,
    M: shared([], ['C']),
    C: shared([], ['M']),
    W: shared(['A'], ['A']),
    A: shared(['W'], ['W'], ['Pc']),
    Pc: shared(['A']),
  },
  '4-3-1-2': {
    ...fourDefenders,
    M: shared([], ['C']),
    C: shared([], ['M']),
    T: shared([], ['A', 'Pc']),
    A: shared(['Pc'], ['T', 'Pc']),
    Pc: shared(['A'], ['A', 'T']),
  },
  '4-4-2': {
    ...fourDefenders,
    E: shared([], ['W']),
    M: shared(['C']),
    C: shared([], ['M']),
    W: shared(['E']),
    A: shared(['Pc'], ['Pc']),
    Pc: shared(['A'], ['A']),
  },
  '4-1-4-1': {
    ...fourDefenders,
    E: shared(['W']),
    M: own(1),
    C: shared(['T']),
    W: shared([], ['E']),
    T: shared(['C'], []),
    A: shared(['Pc']),
    Pc: shared(['A']),
  },
  '4-4-1-1': {
    ...fourDefenders,
    E: shared(['W'], ['W']),
    M: own(1),
    C: own(1),
    W: shared(['E'], ['E']),
    T: shared(['A']),
    A: shared(['T'], ['Pc']),
    Pc: shared(['A']),
  },
  '4-2-3-1': {
    ...fourDefenders,
    M: shared([], ['C']),
    C: shared(['M']),
    W: shared(['T'], ['A']),
    T: shared([], ['W']),
    A: shared(['W'], ['Pc']),
    Pc: shared(['A']),
  },
};
