import type { ClassicRole, MantraRole } from '@/store/records/players';
import type { RoleGroup } from '@/store/records/strategies';

export const rolesMapFlat: readonly ClassicRole[] = ['P', 'D', 'C', 'A'];

/** The order in which a player's roles are shown: centre defenders before full-backs. */
export const mantraRolesMapFlat: readonly MantraRole[] = [
  'Por',
  'Dc',
  'B',
  'Ds',
  'Dd',
  'E',
  'M',
  'C',
  'W',
  'T',
  'A',
  'Pc',
];

/** The roles of each line of a mantra roster, in the order in which a line offers them. */
export const mantraRoles: Readonly<Record<RoleGroup, readonly MantraRole[]>> = {
  P: ['Por'],
  D: ['Ds', 'Dc', 'B', 'Dd'],
  C: ['E', 'M', 'C'],
  T: ['W', 'T'],
  A: ['A', 'Pc'],
};

/** A role's line; of the classic codes "D" has none. */
export const mantraRolesToRole: Readonly<Record<MantraRole | 'P', RoleGroup>> = {
  Por: 'P',
  P: 'P',
  Ds: 'D',
  Dc: 'D',
  B: 'D',
  Dd: 'D',
  E: 'C',
  M: 'C',
  C: 'C',
  W: 'T',
  T: 'T',
  A: 'A',
  Pc: 'A',
};

/** Each known role once, the main one first. */
export function orderMantraRoles(roles: readonly MantraRole[]): MantraRole[] {
  return mantraRolesMapFlat.filter((role) => roles.includes(role));
}
