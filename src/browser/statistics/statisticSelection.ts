import type { StatSelection } from '@/store/slices/persisted';

/** What is chosen, whatever category holds it. The first columns are kept by other categories than their tiles are. */
export const chosenStatistics = (selection: StatSelection) => new Set(Object.values(selection).flat());

/** Switches a statistic on or off. Returns null when that would make more of them than `most`. */
export function toggleStatistic(
  selection: StatSelection,
  category: string,
  id: string,
  most = Number.POSITIVE_INFINITY,
): StatSelection | null {
  const chosen = chosenStatistics(selection);
  if (chosen.has(id)) {
    const others = Object.entries(selection).map(([name, ids]) => [
      name,
      ids.filter((other) => other !== id),
    ]);
    return Object.fromEntries(others);
  }
  if (chosen.size >= most) return null;
  return { ...selection, [category]: [...(selection[category] ?? []), id] };
}
