import { mantraRolesMapFlat } from '@/players/roles/roles';
import type { RosterSlot } from '@/store/records/auctions';
import type { MantraRole } from '@/store/records/players';
import { sortTaken, type TakenSlot } from './slots';

const placeOf = (role: MantraRole = 'Por'): number => mantraRolesMapFlat.indexOf(role);

/** By the main role, then by the second one: who has none comes first. */
const byRoles = ({ mantra_roles: roles = [] }: TakenSlot, { mantra_roles: others = [] }: TakenSlot) =>
  placeOf(roles[0]) - placeOf(others[0]) || placeOf(roles[1]) - placeOf(others[1]);

/** A roster in the display order of the mantra roles, free places last. */
export const sortPlayersByRoles = (slots: readonly RosterSlot[]): RosterSlot[] => sortTaken(slots, byRoles);
