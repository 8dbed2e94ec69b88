/*
 * Builds the options of the role filters, one list per rule set, each led by an `all` entry.
 */
import { mantraRoles, rolesMapFlat } from './roles';

const filterOptions = (codes: readonly string[]) => [
  { name: 'Tutti i ruoli', id: 'all' },
  ...codes.map((code) => ({ name: code, id: code })),
];

export const selectClassicRolesOpt = filterOptions(rolesMapFlat);
export const selectMantraRolesOpt = filterOptions(Object.values(mantraRoles).flat());
