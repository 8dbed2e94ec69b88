import type { FormationModule, LineName } from './pitchLines';

/** Places are those of a lineup of 25: the goalkeeper's is 0, the bench begins with 11. */
export interface ClassicLine {
  /** How many players the line's row shows. */
  n: number;
  /** Their places, as they are drawn. */
  serving: readonly number[];
  /** All starters of the role, also those whom the row of wide players or the one behind the forwards shows. */
  allServing?: readonly number[];
  /** The role's places on the bench. */
  benchServing?: readonly number[];
}

export type ClassicLines = Readonly<Record<LineName, ClassicLine>>;

/** A row of players who all belong to another line's role. */
function row(...serving: number[]): ClassicLine {
  return { n: serving.length, serving };
}

function line(serving: number[], benchServing?: number[], allServing = serving): ClassicLine {
  return { ...row(...serving), allServing, ...(benchServing && { benchServing }) };
}

export const modulesListClassic: Readonly<Record<FormationModule, ClassicLines | undefined>> = {
  '4-3-3': {
    portieri: line([0], [11, 12]),
    difensori: line([1, 2, 3, 4], [13, 14, 15, 16]),
    esterni: row(),
    centrocampisti: line([5, 6, 7], [17, 18, 19, 20, 21]),
    trequartisti: row(),
    attaccanti: line([8, 9, 10], [22, 23, 24]),
  },
  '3-4-3': {
    portieri: line([0], [11, 12]),
    difensori: line([1, 2, 3], [13, 14, 15, 16, 17]),
    esterni: row(),
    centrocampisti: line([4, 5, 6, 7], [18, 19, 20, 21]),
    trequartisti: row(),
    attaccanti: line([8, 9, 10], [22, 23, 24]),
  },
  '4-4-2': {
    portieri: line([0], [11, 12]),
    difensori: line([1, 2, 3, 4], [13, 14, 15, 16]),
    esterni: row(),
    centrocampisti: line([5, 6, 7, 8], [17, 18, 19, 20]),
    trequartisti: row(),
    attaccanti: line([9, 10], [21, 22, 23, 24]),
  },
  '4-5-1': {
    portieri: line([0], [11, 12]),
    difensori: line([1, 2, 3, 4], [13, 14, 15, 16]),
    esterni: row(),
    centrocampisti: line([6, 7, 8], [17, 18, 19], [5, 6, 7, 8, 9]),
    trequartisti: row(5, 9),
    attaccanti: line([10], [20, 21, 22, 23, 24]),
  },
  '5-4-1': {
    portieri: line([0], [11, 12]),
    difensori: line([2, 3, 4], [13, 14, 15], [1, 2, 3, 4, 5]),
    esterni: row(1, 5),
    centrocampisti: line([6, 7, 8, 9], [16, 17, 18, 19]),
    trequartisti: row(),
    attaccanti: line([10], [20, 21, 22, 23, 24]),
  },
  '3-5-2': {
    portieri: line([0], [11, 12]),
    difensori: line([1, 2, 3], [13, 14, 15, 16, 17]),
    esterni: row(),
    centrocampisti: line([5, 6, 7], [18, 19, 20], [4, 5, 6, 7, 8]),
    trequartisti: row(4, 8),
    attaccanti: line([9, 10], [21, 22, 23, 24]),
  },
  '5-3-2': {
    portieri: line([0], [11, 12]),
    difensori: line([2, 3, 4], [13, 14, 15], [1, 2, 3, 4, 5]),
    esterni: row(1, 5),
    centrocampisti: line([6, 7, 8], [16, 17, 18, 19, 20]),
    trequartisti: row(),
    attaccanti: line([9, 10], [21, 22, 23, 24]),
  },
  // The others only draw elevens: nobody lines up a squad in them.
  '3-4-2-1': {
    portieri: line([0]),
    difensori: line([1, 2, 3]),
    esterni: line([]),
    centrocampisti: line([4, 5, 6, 7]),
    trequartisti: row(8, 9),
    attaccanti: line([10]),
  },
  '3-4-1-2': {
    portieri: line([0]),
    difensori: line([1, 2, 3]),
    esterni: line([4, 7]),
    centrocampisti: line([5, 6]),
    trequartisti: row(8),
    attaccanti: line([9, 10]),
  },
  '4-2-3-1': {
    portieri: line([0]),
    difensori: line([1, 2, 3, 4]),
    esterni: line([]),
    centrocampisti: line([5, 6]),
    trequartisti: row(7, 8, 9),
    attaccanti: line([10]),
  },
  '4-3-2-1': {
    portieri: line([0]),
    difensori: line([1, 2, 3, 4]),
    esterni: line([]),
    centrocampisti: line([5, 6, 7]),
    trequartisti: row(8, 9),
    attaccanti: line([10]),
  },
};

/** The modules that a classic squad can line up in. */
export const classicActiveModules: readonly FormationModule[] = [
  '4-3-3',
  '3-4-3',
  '4-4-2',
  '4-5-1',
  '5-4-1',
  '3-5-2',
  '5-3-2',
];
