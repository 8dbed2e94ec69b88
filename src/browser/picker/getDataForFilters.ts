import type { FilterOption } from '@/store/records/requests';

/** In one filter: a value, a list where several can be, or a figure. */
export type Choice = string | readonly string[] | number;
export type FilterStates = Readonly<Record<string, Choice>>;

/** Where nothing was chosen yet, the filter's default counts. */
export const chosenIn = ({ filterId, defaultValue }: FilterOption, states: FilterStates): Choice =>
  states[filterId] ?? defaultValue;

/** The rows that pass every filter and have the text, in capitals or not, in their member `searchBy`. */
export function getDataForFilters<Row>(
  rows: readonly Row[],
  search: string,
  searchBy: string,
  filterOptions: readonly FilterOption[],
  filterStates: FilterStates,
): Row[] {
  const active = activeFilters(filterOptions, filterStates);
  const text = search.trim().toLowerCase();
  return rows.filter(
    (row) =>
      active.every(({ filterId, passes }) => passes(textsOf(row, filterId))) &&
      textsOf(row, searchBy).join().toLowerCase().includes(text),
  );
}

/** What the filters ask for, by the names that the person sees: "D", "Atalanta". */
export function wantedNames(filterOptions: readonly FilterOption[], filterStates: FilterStates): string[] {
  return activeFilters(filterOptions, filterStates).flatMap(({ names }) => names);
}

interface ActiveFilter {
  filterId: string;
  passes(values: readonly string[]): boolean;
  names: string[];
}

/** Those that do not let every row through. */
function activeFilters(filterOptions: readonly FilterOption[], filterStates: FilterStates): ActiveFilter[] {
  return filterOptions.flatMap((option) => {
    const { filterId } = option;
    const choice = chosenIn(option, filterStates);
    if (option.filterType === 'rangeSelection') {
      const least = Number(choice);
      const passes = ([value]: readonly string[]) => Number(value) >= least;
      return least > option.min ? { filterId, passes, names: [`${option.label} ${least}`] } : [];
    }
    const chosen = [choice].flat().map(String);
    if (chosen.includes(option.allLabel)) return [];
    return {
      filterId,
      passes: (values) => values.some((value) => chosen.includes(value)),
      names: chosen.map((value) => option.iconsNames?.[value] ?? value),
    };
  });
}

function textsOf(row: unknown, member: string): string[] {
  const value = typeof row === 'object' && row !== null ? row[member as keyof typeof row] : undefined;
  return [value ?? []].flat().map(String);
}
