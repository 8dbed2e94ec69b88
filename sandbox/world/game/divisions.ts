interface Division {
  name: string;
  colours: [main: string, secondary: string];
  /** Credits for the next season. */
  bonus: number;
}

const divisions: readonly Division[] = [
  { name: 'Serie A', colours: ['#5B7CFA', '#2E45C8'], bonus: 80 },
  { name: 'Serie B', colours: ['#4FC3F7', '#1B82C4'], bonus: 70 },
  { name: 'Serie C', colours: ['#4DD0C0', '#17907F'], bonus: 60 },
  { name: 'Serie D', colours: ['#9FBE47', '#18A75C'], bonus: 50 },
  { name: 'Eccellenza', colours: ['#D9C84A', '#A58A12'], bonus: 40 },
  { name: 'Promozione', colours: ['#FFC24D', '#E08A12'], bonus: 30 },
  { name: 'Prima Categoria', colours: ['#E59BE8', '#A24BB0'], bonus: 20 },
  { name: 'Seconda Categoria', colours: ['#FF9E7A', '#D9603A'], bonus: 10 },
  { name: 'Terza Categoria', colours: ['#FF7557', '#DD3C3C'], bonus: 0 },
];

/** Everybody's in the first stage. */
export const firstDivision = 6;

/** By its number from 1, the top division's. */
export const divisionAt = (id: number) => divisions[id - 1];

const lastPromoted = 3;
/** A fourth place with so many points goes up as well. */
const reinstated = 15;
const firstRelegated = 8;

/** The division of the next stage. */
export function divisionAfter(division: number, position: number, points: number): number {
  const isPromoted = position <= lastPromoted || (position === lastPromoted + 1 && points >= reinstated);
  if (isPromoted) return Math.max(1, division - 1);
  return position >= firstRelegated ? Math.min(divisions.length, division + 1) : division;
}
