/*
 * Lists for each mantra module the outfield places of its lines, and the roles that each place
 * accepts. The place counters describe the same places from the side of the roles, so a change to
 * a place here needs the matching change there. Real clubs' elevens are spread by the number of
 * places in each line, without a look at the roles.
 */
import type { MantraRole } from '@/store/records/players';
import type { FormationModule, LineName } from './pitchLines';

/** The roles that a place accepts, the preferred one first. */
export type MantraPlace = readonly MantraRole[];

export interface MantraLine {
  /**
   * Equal to the number of positions, as both come from the same arguments. A wrong number would
   * push all later starters of a real club into other lines.
   */
  n: number;
  /** As they are drawn. */
  positions: readonly MantraPlace[];
}

/** The goalkeeper's place is the same everywhere and left out. A line without places may be absent. */
export type MantraLines = Readonly<Partial<Record<Exclude<LineName, 'portieri'>, MantraLine>>>;

/**
 * Without arguments it gives a line of 0 places, which takes up no starters, just like an absent
 * one.
 */
function line(...positions: MantraPlace[]): MantraLine {
  return { n: positions.length, positions };
}

/**
 * One object shared by all modules with three at the back, so changing it changes them all. Its
 * last place is the only one in the table that takes a B.
 */
const threeDefenders = line(['Dc'], ['Dc'], ['Dc', 'B']);
const fourDefenders = line(['Ds'], ['Dc'], ['Dc'], ['Dd']);

/**
 * The lines of a module hold ten places in all, and its first digit is the number of defenders.
 * The other digits need not match a line: 4-4-2 splits its midfield into two centrocampisti and
 * two trequartisti. A module that is not listed gives undefined, which leaves a real club with its
 * goalkeeper alone.
 */
export const modulesListMantra: Readonly<Record<FormationModule, MantraLines | undefined>> = {
  '3-4-3': {
    difensori: threeDefenders,
    esterni: line(['E'], ['E']),
    centrocampisti: line(['C'], ['C', 'M']),
    trequartisti: line(['A', 'W'], ['A', 'W']),
    attaccanti: line(['Pc', 'A']),
  },
  '3-4-1-2': {
    difensori: threeDefenders,
    esterni: line(['E'], ['E']),
    centrocampisti: line(['C'], ['C', 'M']),
    trequartisti: line(['T']),
    attaccanti: line(['Pc', 'A'], ['Pc', 'A']),
  },
  '3-4-2-1': {
    difensori: threeDefenders,
    esterni: line(['E'], ['W', 'E']),
    centrocampisti: line(['M'], ['C', 'M']),
    trequartisti: line(['T'], ['A', 'T']),
    attaccanti: line(['Pc', 'A']),
  },
  '3-5-2': {
    difensori: threeDefenders,
    esterni: line(['E'], ['W', 'E']),
    centrocampisti: line(['C'], ['M'], ['C', 'M']),
    attaccanti: line(['Pc', 'A'], ['Pc', 'A']),
  },
  // Only real clubs play it.
  '3-3-2-2': {
    difensori: threeDefenders,
    centrocampisti: line(['C'], ['M'], ['C', 'M']),
    trequartisti: line(['W'], ['W', 'E']),
    attaccanti: line(['Pc', 'A'], ['Pc', 'A']),
  },
  '3-5-1-1': {
    difensori: threeDefenders,
    esterni: line(['W', 'E'], ['W', 'E']),
    centrocampisti: line(['C'], ['M'], ['M']),
    trequartisti: line(['A', 'T']),
    attaccanti: line(['Pc', 'A']),
  },
  '4-3-3': {
    difensori: fourDefenders,
    centrocampisti: line(['C'], ['M'], ['C', 'M']),
    trequartisti: line(['A', 'W'], ['A', 'W']),
    attaccanti: line(['Pc', 'A']),
  },
  '4-3-1-2': {
    difensori: fourDefenders,
    esterni: line(),
    centrocampisti: line(['C'], ['M'], ['C', 'M']),
    trequartisti: line(['T']),
    attaccanti: line(['Pc', 'A'], ['Pc', 'A', 'T']),
  },
  '4-4-2': {
    difensori: fourDefenders,
    centrocampisti: line(['C'], ['C', 'M']),
    trequartisti: line(['E'], ['W', 'E']),
    attaccanti: line(['Pc', 'A'], ['Pc', 'A']),
  },
  '4-1-4-1': {
    difensori: fourDefenders,
    centrocampisti: line(['T'], ['M'], ['T', 'C']),
    trequartisti: line(['W'], ['W', 'E']),
    attaccanti: line(['Pc', 'A']),
  },
  '4-4-1-1': {
    difensori: fourDefenders,
    centrocampisti: line(['C'], ['M']),
    trequartisti: line(['W', 'E'], ['A', 'T'], ['W', 'E']),
    attaccanti: line(['Pc', 'A']),
  },
  '4-2-3-1': {
    difensori: fourDefenders,
    centrocampisti: line(['M'], ['C', 'M']),
    trequartisti: line(['A', 'W'], ['T'], ['T', 'W']),
    attaccanti: line(['Pc', 'A']),
  },
};
