/*
 * Pins down the role tables, the club names and the arithmetic of rosters and budgets, above all
 * where separate tables have to agree.
 */
import type { MantraRole } from '@/store/records/players';
import { activeTeams, mapTeams, mapTeamsLongToShort } from '@/store/records/teams';
import { mantraRoles, mantraRolesMapFlat, mantraRolesToRole, orderMantraRoles } from './roles';
import { calculateBudgetUsed, countMaxPlayer, getClassicPosBase, getMantraPosBase } from './rosterBases';

test('mantra roles come in display order, each known one once', () => {
  // `mantraRolesMapFlat` sets this order; `mantraRoles` has "Ds" before "Dc".
  expect(orderMantraRoles(['Pc', 'W', 'Ds', 'Dc', 'W'])).toEqual(['Dc', 'Ds', 'W', 'Pc']);
  expect(orderMantraRoles(['X' as MantraRole])).toEqual([]);
});

test('both tables put every mantra role into the same line', () => {
  // Turns the table of lines into pairs of role and line, the shape of the other table.
  const lines = Object.entries(mantraRoles).flatMap(([line, roles]) => roles.map((role) => [role, line]));
  expect(Object.fromEntries(lines)).toEqual(
    Object.fromEntries(mantraRolesMapFlat.map((role) => [role, mantraRolesToRole[role]])),
  );
});

test('every club of the season has a name that leads back to its code', () => {
  expect(new Set(activeTeams).size).toBe(20);
  // Two codes sharing one long name would fail here, as the name can lead back to only one.
  expect(activeTeams.map((code) => mapTeamsLongToShort[mapTeams[code] ?? ''])).toEqual(activeTeams);
});

test('rosters start with free slots, which cost nothing', () => {
  // The defaults differ: one free slot per classic role, none per mantra line.
  expect(getClassicPosBase()).toEqual({ P: [{}], D: [{}], C: [{}], A: [{}] });
  expect(getMantraPosBase()).toEqual({ P: [], D: [], C: [], T: [], A: [] });
  expect(countMaxPlayer({ P: 3, D: 8, C: 8, A: 6 })).toBe(25);
});

test("a role's budget is used up by what its players cost", () => {
  const bought = (price: number) =>
    ({ purchase_id: `${price}`, price }) as Parameters<typeof calculateBudgetUsed>[0][0];
  // 30 + 12 = 42 of 500 credits is 8.4 percent; the free slot has no price and adds 0.
  expect(calculateBudgetUsed([bought(30), bought(12), {}], 500)).toBe(8.4);
  // Exactly what was planned is not more than planned.
  expect(calculateBudgetUsed([bought(35)], 500)).toBe(7);
  // Without credits the result is 0, not the NaN of 0 / 0.
  expect(calculateBudgetUsed([], 0)).toBe(0);
});
