/*
 * Runs `arrangeMantra` on generated squads whose seeds are fixed, so that each run sees the same
 * players. The first test compares its elevens with an exhaustive search over all assignments of
 * players to places, by number of players and by sum. The second uses larger squads, in which such
 * a search would be too slow, and checks only that each eleven is consistent and can be drawn.
 */
import fc from 'fast-check';
import { mantraRolesMapFlat } from '@/players/roles/roles';
import type { MantraRole } from '@/store/records/players';
import { type MantraPlace, modulesListMantra } from '../modules/mantraModules';
import { mantraModulesList } from '../modules/mantraPlaceCounters';
import { arrangeMantra } from './arrangeMantra';
import type { LineupCriterion, LineupPlayer } from './LineupPlayer';

const modules = Object.keys(mantraModulesList);

/**
 * Each string becomes one player's list of roles: 'Ds/Dd/E' gives three.
 */
const combinations = [
  ...mantraRolesMapFlat,
  ...['Dc/B', 'B/Ds', 'Dc/Ds', 'Dc/Dd', 'Ds/Dd/E', 'Ds/E', 'Dd/E', 'E/M', 'E/C', 'E/W', 'M/C', 'C/W', 'C/T'],
  ...['W/T', 'W/A', 'T/A', 'A/Pc', 'E/W/T'],
].map((roles) => roles.split('/') as MantraRole[]);

/** The best players first, each worth the same by every figure. */
function squads(size: number, count: number): LineupPlayer[][] {
  // The integer counts tenths, so 37 becomes a figure of 3.7 and no figure exceeds 5.
  const player = fc.tuple(fc.constantFrom(...combinations), fc.integer({ min: 0, max: 50 }));
  return fc
    .sample(fc.array(player, { minLength: size, maxLength: size }), { seed: size, numRuns: count })
    .map((players) =>
      players
        .toSorted(([, one], [, other]) => other - one)
        .map(([mantra_roles, tenths], index) => ({
          ...{ player_id: `${index}`, mantra_roles },
          ...{ rating_mantra: tenths / 10, fmv: tenths / 10 },
        })),
    );
}

function arranged(squad: LineupPlayer[], module: string, criterion?: LineupCriterion) {
  const byId = Object.fromEntries(squad.map((player) => [player.player_id, player]));
  return arrangeMantra(squad, byId, module, criterion);
}

/**
 * Each place is the list of roles it accepts. The goalkeeper's is put in front, as the lines do
 * not contain it.
 */
function placesOf(module: string): MantraPlace[] {
  const { attaccanti, trequartisti, centrocampisti, esterni, difensori } = modulesListMantra[module] ?? {};
  const lines = [attaccanti, trequartisti, centrocampisti, esterni, difensori];
  return [['Por'], ...lines.flatMap((line) => line?.positions ?? [])];
}

/** The most places that can be filled, and the best sum with which that can be done. */
function searchAll(squad: LineupPlayer[], places: MantraPlace[]): { count: number; total: number } {
  // Outweighs every possible sum, since twelve players at 5 make 60, so one more filled place
  // beats any gain in quality. The result can be split again: 11038.5 means 11 players with a sum
  // of 38.5.
  const perPlayer = 1000;
  const known = new Map<number, number>();
  // `used` is a bit mask in which bit n stands for `squad[n]`. This limits the squad to the bits
  // of a 32-bit integer, and twelve players fit.
  const search = (index: number, used: number): number => {
    const place = places[index];
    if (!place) return 0;
    // Unique, because `index` stays below the number of places: with 11 places, mask 5 and index 3
    // give 58.
    const key = used * places.length + index;
    let best = known.get(key);
    if (best !== undefined) return best;
    // Starts from leaving the place empty, which is right when nobody suits it or its candidates
    // are needed further on.
    best = search(index + 1, used);
    for (let player = 0; player < squad.length; player += 1) {
      const isFree = !(used & (1 << player));
      if (isFree && squad[player]?.mantra_roles.some((role) => place.includes(role))) {
        const rest = search(index + 1, used | (1 << player));
        best = Math.max(best, rest + perPlayer + Number(squad[player]?.fmv));
      }
    }
    known.set(key, best);
    return best;
  };
  const best = search(0, 0);
  return { count: Math.floor(best / perPlayer), total: best % perPlayer };
}

test.each<[string, LineupCriterion | undefined, number]>([
  ['0.5 % by a criterion', 'fmv', 0.005],
  ['1.5 % by the valuation, which favours advanced roles', undefined, 0.015],
])(
  'every place that somebody could fill is filled, and the sum falls short of the best by %s',
  (_, criterion, most) => {
    // Summed over all squads: a single one may fall short by more, whereas the number of players
    // must match in each.
    let best = 0;
    let reached = 0;
    for (const [index, squad] of squads(12, 330).entries()) {
      const module = modules[index % modules.length] ?? '';
      const eleven = arranged(squad, module, criterion);
      const { count, total } = searchAll(squad, placesOf(module));
      expect(eleven).toHaveLength(count);
      best += total;
      reached += eleven.reduce((sum, { player }) => sum + Number(player.fmv), 0);
    }
    expect(1 - reached / best).toBeLessThan(most);
  },
);

/** The pitch asks place by place for the first accepted role that still has a player. */
function drawnOn(places: MantraPlace[], roles: MantraRole[]): number {
  // Copied because used roles are removed. Taking the first accepted role can waste one: places
  // W/T and W with the roles W and T draw only one player, as the first place takes W.
  const left = [...roles];
  return places.filter((place) => {
    const role = place.find((accepted) => left.includes(accepted));
    if (role) left.splice(left.indexOf(role), 1);
    return role;
  }).length;
}

test('two thousand full squads get an eleven in every module, and the pitch can draw all of it', () => {
  for (const squad of squads(25, 2000)) {
    for (const module of modules) {
      const eleven = arranged(squad, module);
      const roles = eleven.map(({ role }) => role);
      // Compares player objects, so one who is fielded twice makes the set smaller than the
      // eleven.
      const isSound =
        new Set(eleven.map(({ player }) => player)).size === eleven.length &&
        eleven.every(({ player, role }) => player.mantra_roles.includes(role)) &&
        drawnOn(placesOf(module), roles) === eleven.length;
      // The message carries the module and the eleven, which a bare failed expectation would not
      // show.
      if (!isSound) throw new Error(`${module}: ${JSON.stringify(eleven)}`);
    }
  }
});
