/*
 * Holds the module tables to the rules that the rest of the code builds on. Classic modules must
 * cover all the places of a squad, mantra modules must have ten outfield places, and the place
 * counters must agree with the places they describe. The last test pins what the comparison of
 * counters cannot see, since it sorts the pairs: the order in which a role uses up its places.
 */
import { mantraRolesMapFlat } from '@/players/roles/roles';
import type { MantraRole } from '@/store/records/players';
import { type ClassicLines, classicActiveModules, modulesListClassic } from './classicModules';
import { type MantraPlace, modulesListMantra } from './mantraModules';
import { mantraModulesList } from './mantraPlaceCounters';

const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index);
/**
 * Without the comparison numbers would be sorted as text, with 10 before 2.
 */
const sorted = (places: number[]) => places.toSorted((one, other) => one - other);

test.each(Object.entries(modulesListClassic))('classic %s draws each starter once', (module, lines) => {
  const { portieri, difensori, esterni, centrocampisti, trequartisti, attaccanti } = lines as ClassicLines;
  const rows = [portieri, difensori, esterni, centrocampisti, trequartisti, attaccanti];
  expect(sorted(rows.flatMap(({ serving }) => serving))).toEqual(range(0, 10));
  // The other modules only draw elevens: they have no bench, and some of their starters belong to
  // no role's list.
  if (!classicActiveModules.includes(module)) return;

  const roles = [portieri, difensori, centrocampisti, attaccanti];
  // It takes allServing, as the rows drawn can be shorter: 4-5-1 draws three midfielders in their
  // own row and places 5 and 9 in another, but has five.
  expect(roles.map(({ allServing }) => allServing?.length).join('-')).toBe(`1-${module}`);
  // Not sorted, so each role must hold an unbroken run of places, in the order of the roles.
  expect(roles.flatMap(({ allServing }) => allServing)).toEqual(range(0, 10));
  expect(roles.flatMap(({ benchServing }) => benchServing)).toEqual(range(11, 24));
  const held = roles.map(({ allServing = [], benchServing = [] }) => allServing.length + benchServing.length);
  // A squad has 3, 8, 8 and 6 players by role in whichever module: eight defenders are 4 and 4 in
  // 4-3-3, but 3 and 5 in 3-4-3.
  expect(held).toEqual([3, 8, 8, 6]);
});

test.each(Object.entries(modulesListMantra))('mantra %s has ten outfield places', (module, lines) => {
  const places = Object.values(lines ?? {}).flatMap(({ positions }) => positions);
  expect(places).toHaveLength(10);
  const defenders = lines?.difensori?.n;
  expect(`${defenders}`).toBe(module[0]);
});

/** Which roles share how many places, however the table says it. */
function sharing(pairs: [MantraRole, MantraRole][]): string[] {
  // Repeated pairs stay, so two places shared by the same roles must be listed twice.
  return pairs.map((pair) => pair.join(' with ')).sort();
}

test.each(Object.entries(mantraModulesList))(
  'the room of each role in %s is that of its places',
  (module, counters = {}) => {
    const lines = Object.values(modulesListMantra[module] ?? {});
    // The goalkeeper's place is added by hand, because the mantra table leaves it out.
    const places: MantraPlace[] = [['Por'], ...lines.flatMap(({ positions }) => positions)];
    const counted = mantraRolesMapFlat.map((role) => [role, counters[role]?.value ?? 0]);
    const accepting = mantraRolesMapFlat.map((role) => [
      role,
      places.filter((place) => place.includes(role)).length,
    ]);
    expect(counted).toEqual(accepting);

    const listed = mantraRolesMapFlat.flatMap((role) =>
      (counters[role]?.dependencies ?? []).flat().map((other): [MantraRole, MantraRole] => [role, other]),
    );
    // A place for Pc, A and T gives six pairs, one for each role with each of the others, just as
    // the three counters list them.
    const shared = places.flatMap((place) =>
      place.flatMap((role) =>
        place.filter((other) => other !== role).map((other): [MantraRole, MantraRole] => [role, other]),
      ),
    );
    expect(sharing(listed)).toEqual(sharing(shared));
  },
);

test('roles use up their places in an order of their own', () => {
  const order = (module: string, role: MantraRole) => mantraModulesList[module]?.[role]?.dependencies;
  expect(order('4-1-4-1', 'T')).toEqual([['C'], []]);
  expect(order('4-2-3-1', 'W')).toEqual([['T'], ['A']]);
  expect(Object.keys(mantraModulesList)).toEqual(
    Object.keys(modulesListMantra).filter((module) => module !== '3-3-2-2'),
  );
});
