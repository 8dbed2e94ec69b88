/*
 * Checks by worked figures how `calcolaIndici` rates roles and indices and how `getFinalValue`
 * sums them up. Each squad is a short list of known facts per role; `value` spreads these over the
 * positions, plans, records and ratings that the calculation reads, joined by a made-up id.
 * Expected values are in points, 20 to the star, except those of `getFinalValue`, which are in
 * stars.
 */
import type { PlayerWithStats } from '@/store/records/players';
import type { PlayerStrategy, RoleGroup, SimulationSlot } from '@/store/records/strategies';
import { calcolaIndici } from './calcolaIndici';
import { getFinalValue } from './getFinalValue';
import { dumbSimulation } from './simulation';

type Known = Partial<PlayerWithStats> & { stars?: number; planned?: Partial<PlayerStrategy>; price?: number };

/**
 * Unique for each group and place, and filled up to 36 characters, the length of a UUID.
 */
const idOf = (group: RoleGroup, place: number) => `${group}${place}`.padEnd(36, '-');

/** Values players given by what is known of each, in the order of their places. */
function value(squad: Partial<Record<RoleGroup, Known[]>>, type: 'classic' | 'mantra' = 'classic') {
  const entries = Object.entries(squad).flatMap(([group, players]) =>
    players.map((known, place) => ({
      group: group as RoleGroup,
      id: idOf(group as RoleGroup, place),
      known,
    })),
  );
  const byId = <Value>(read: (known: Known) => Value) =>
    Object.fromEntries(entries.map(({ id, known }) => [id, read(known)]));
  const positions: Partial<Record<RoleGroup, SimulationSlot[]>> = {};
  for (const { group, id, known } of entries) {
    positions[group] = [...(positions[group] ?? []), { entry: id, price: known.price }];
  }
  // Stars, plan and price are taken out of the player's record, so each reaches the calculation
  // only by its own argument. Both rating types get the same stars: a different result for classic
  // and mantra then comes from the rules alone.
  return calcolaIndici(
    positions,
    byId(({ planned }) => planned as PlayerStrategy | undefined),
    byId(({ stars, planned, price, ...record }) => record as PlayerWithStats),
    byId(({ stars }) => ({ player_id: '', rating_classic: stars, rating_mantra: stars })),
    type,
  );
}

const rated = (...stars: number[]) => stars.map((star) => ({ stars: star }));

// The best players count, plus or minus a correction. Defenders of 4, 4, 1, 4 and 4 stars keep 80
// because the weakest is left out; 3.5, 3.5, 3 and 3 average 65 and lose 10.
test.each<[RoleGroup, number[], number]>([
  ['P', [3, 4.5, 1], 90],
  ['D', [4], 60],
  ['D', [4.5, 4.5, 4.5, 4.5], 100],
  ['D', [4, 4, 1, 4, 4], 80],
  ['D', [3.5, 3.5, 3, 3], 55],
  ['D', [3, 3, 3, 3], 40],
  ['D', [1, 1, 1, 1], 10],
  ['C', [4, 4, 4, 3.5], 87.5],
  ['C', [4, 4, 4, 3], 75],
  ['T', [2, 4], 80],
  ['A', [5, 4.5, 3], 250 / 3 + 10],
  ['A', [1, 5, 3, 1, 4.5], (12.5 / 3 + 1) * 20],
  ['A', [2, 3, 2, 1], (7 / 3 - 1) * 20],
  ['A', [5], 90],
])('rates %s of %j stars', (group, stars, points) => {
  const indici = value({ [group]: rated(...stars) }, 'mantra');
  expect(indici[group].rating).toEqual({ val: expect.closeTo(points), count: 1, sum: 0 });
});

test('nothing is rated in a squad of free texts, nor the attacking midfielders of a classic one', () => {
  const simulation = { ...dumbSimulation(), A: [{ entry: 'Uno da gol', type: 'string' as const }] };
  const empty = calcolaIndici(simulation, {}, {}, {}, 'classic');
  expect(empty.tot.bonus.val).toBe(0);
  expect(getFinalValue(empty, 'classic')).toBeUndefined();
  expect(value({ T: rated(5) })).toEqual(empty);
});

test('the indices look at the starters, the bonus at everybody', () => {
  const level = (index: number) => ({ tit_index: index, aff_index: index, inf_index: index });
  const { T, D, P, tot } = value(
    {
      P: [{ stars: 4 }],
      D: [
        { stars: 1, ...level(1) },
        { stars: 4, ...level(4), planned: { tit_index: 2 } },
        { stars: 4, ...level(4), planned: { aff_index: 0 } },
        { stars: 4, planned: level(5) },
        { stars: 4, ...level(4), stats: [{ gf: 40, assist: 10 }] },
      ],
      T: [
        { stars: 5, ...level(5), stats: [{ r_plus: 40, rp: 5 }, { gf: 99 }] },
        { stars: 4, ...level(2) },
      ],
    },
    'mantra',
  );
  expect([P.tit.val, P.inf.val, P.aff.val]).toEqual([20, 60, 80]);
  // The planned 2 replaces the record's 4: 2, 4 and 4 stars average 200 / 3 points. The planned 0
  // does not pull reliability down, and the one-star defender stays out.
  expect([D.tit.val, D.inf.val, D.aff.val]).toEqual([expect.closeTo(200 / 3), 80, 80]);
  // A reserve weighs half.
  expect([T.tit.val, T.inf.val]).toEqual([80, 100]);
  expect(tot.tit.val).toBeCloseTo((20 + 200 / 3 + 80) / 3);
  // The defender brings 40 goals at 3 and 10 assists at 1, so 130; the other 135 are 3 for each of
  // the 45 in the first `stats` entry. The 99 goals of the second entry leave no trace.
  expect(tot.bonus).toEqual({ val: 43, count: 2, sum: 265 });
});

test.each([
  [0, 10],
  [210, 10],
  [275, 50],
  [400, 100],
])('%i points of bonus are worth %i', (assist, points) => {
  // An assist is one point, so the count of assists is the sum under test. The player has no
  // stars: the bonus counts him all the same.
  expect(value({ A: [{ stats: [{ assist }] }] }).tot.bonus.val).toBe(points);
});

test('of two equals the dearer starts', () => {
  const players = [
    { stars: 3, price: 1, inf_index: 1 },
    { stars: 3, price: 9, inf_index: 5 },
  ];
  expect(value({ T: players }, 'mantra').T.inf.val).toBe(100);
});

test('the whole squad is worth its weighted roles, less what its indices cost', () => {
  const fit = { tit_index: 4, aff_index: 4, inf_index: 4 };
  const squad = {
    P: [{ stars: 4, ...fit }],
    A: [5, 4, 3].map((stars) => ({ stars, ...fit, stats: [{ gf: 30 }] })),
  };
  // Only the two rated roles share the divisor, 0.4 + 1. The attackers average 4 stars and gain
  // half a star.
  const roles = (4 * 0.4 + 4.5 * 1) / 1.4;
  // 270 points of bonus: between two and three stars.
  expect(getFinalValue(value(squad), 'classic')).toBeCloseTo(roles - 0.25);
  const risky = { ...squad, P: [{ stars: 4, tit_index: 1, aff_index: 1, inf_index: 1 }] };
  // The means of both roles are 50: two and a half stars.
  expect(getFinalValue(value(risky), 'classic')).toBeCloseTo(roles - 0.25 - 1 - 0.5 - 0.25);
  expect(getFinalValue(value({ D: rated(1) }), 'classic')).toBe(0.5);
  expect(getFinalValue(undefined, 'classic')).toBeUndefined();
});
