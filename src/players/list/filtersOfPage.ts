import type { FiltersRequest, PlayerFilters } from '@/store/records/requests';
import { mantraRolesMapFlat, rolesMapFlat } from '../roles/roles';

/**
 * The selection as one page reads it. All player lists share it, so it may hold roles of the other rule set, and a
 * choice that the page has no control for: neither may hide players there.
 */
export function filtersOfPage(
  selection: PlayerFilters,
  { type, isMantra }: Pick<FiltersRequest, 'type' | 'isMantra'>,
): PlayerFilters {
  const offered: readonly string[] = ['tutti', ...(isMantra ? mantraRolesMapFlat : rolesMapFlat)];
  const roles = selection.roleSelection.filter((role) => offered.includes(role));
  return {
    ...selection,
    roleSelection: roles.length > 0 ? roles : ['tutti'],
    playerSelection: type === 'transfer' ? 'tutti' : selection.playerSelection,
  };
}
