import type { PlayerFilters } from '@/store/records/requests';

/**
 * The shared selection after an edit on a page that shows only a part of it: what was not edited stays as it was, for
 * the pages that do show it.
 */
export function withChanges(
  shared: PlayerFilters,
  shown: PlayerFilters,
  edited: PlayerFilters,
): PlayerFilters {
  const members = Object.keys(edited) as (keyof PlayerFilters)[];
  const changes = members.filter((member) => edited[member] !== shown[member]);
  return { ...shared, ...Object.fromEntries(changes.map((member) => [member, edited[member]])) };
}
