import type { StatSelection } from '@/store/slices/persisted';

/** Also of those that the catalogue does not offer: they are columns, too. */
export const countStatistics = (selection: StatSelection) => Object.values(selection).flat().length;

/** Switches a statistic of a category on or off. Returns null when that would make more of them than `most`. */
export function toggleStatistic(
  selection: StatSelection,
  category: string,
  id: string,
  most = Number.POSITIVE_INFINITY,
): StatSelection | null {
  const chosen = selection[category] ?? [];
  if (chosen.includes(id)) return { ...selection, [category]: chosen.filter((other) => other !== id) };
  if (countStatistics(selection) >= most) return null;
  return { ...selection, [category]: [...chosen, id] };
}
