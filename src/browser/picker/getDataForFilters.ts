import type { FilterOption } from '@/store/records/requests';

/** What the person has chosen in each filter: one value, or a list where several can be. */
export type FilterStates = Readonly<Record<string, string | readonly string[]>>;

/** Where nothing was chosen yet, the filter's default counts. */
export const chosenIn = ({ filterId, defaultValue }: FilterOption, states: FilterStates) =>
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
      active.every(({ filterId, chosen }) =>
        textsOf(row, filterId).some((value) => chosen.includes(value)),
      ) && textsOf(row, searchBy).join().toLowerCase().includes(text),
  );
}

/** What the filters ask for, by the names that the person sees: "D", "Atalanta". */
export function wantedNames(filterOptions: readonly FilterOption[], filterStates: FilterStates): string[] {
  return activeFilters(filterOptions, filterStates).flatMap(({ iconsNames, chosen }) =>
    chosen.map((value) => iconsNames?.[value] ?? value),
  );
}

/** Those that do not let every row through. */
function activeFilters(filterOptions: readonly FilterOption[], filterStates: FilterStates) {
  return filterOptions
    .map((option) => ({ ...option, chosen: [chosenIn(option, filterStates)].flat() }))
    .filter(({ allLabel, chosen }) => !chosen.includes(allLabel));
}

function textsOf(row: unknown, member: string): string[] {
  const value = typeof row === 'object' && row !== null ? row[member as keyof typeof row] : undefined;
  return [value ?? []].flat().map(String);
}
