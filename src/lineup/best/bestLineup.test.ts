/*
 * Pins down how elevens and modules are chosen, for classic and mantra squads, and how a team's
 * players are sorted beforehand. Squads are written as short texts or bare figures and turned into
 * the few fields that the code reads. Most cases come in tables whose first column says what they
 * show. Orders matter in the expected values, because the code under test prefers whoever or
 * whatever comes first among equals.
 */
import type { Purchase, RosterSlot } from '@/store/records/auctions';
import type { MantraRole } from '@/store/records/players';
import { beatsBy } from './beats';
import { buildBestMantra } from './buildBestMantra';
import { calcBestModuloClassic } from './calcBestModuloClassic';
import { calcBestModuloMantra } from './calcBestModuloMantra';
import { getFormazionePlayers } from './getFormazionePlayers';
import type { LineupCriterion, LineupPlayer } from './LineupPlayer';

type Values = (number | string)[];

// In the first case 4-3-3 makes 12 + 6 + 6 and 4-4-2 makes 12 + 8 + 4: both 24, so the earlier
// module stays. In the second both make 24 again, but out of decimals added in another order. The
// two cases with 'is' stand on either side of the limit for strong forwards.
test.each<
  [string, Partial<Record<'D' | 'C' | 'A', Values>>, LineupCriterion | undefined, string | undefined]
>([
  ['the first of equals', { D: [3, 3, 3, 3], C: [2, 2, 2, 2], A: [2, 2, 2] }, undefined, '4-3-3'],
  [
    'sums that differ by their rounding only',
    { D: [3.1, 3.1, 3.1, 1.8], C: [2.5, 2.5, 2.5, 1.8], A: [1.8, 1.8, 1.8] },
    undefined,
    '4-3-3',
  ],
  ['the one with room for the midfielders', { C: [3, 3, 3, 3, 3], A: [4, 1] }, undefined, '3-5-2'],
  ['three strong forwards', { D: [8, 8, 8, 8], C: [7, 7, 7, 7], A: ['7.0', '6.5', '6.4'] }, 'is', '4-3-3'],
  ['a forward too weak', { D: [8, 8, 8, 8], C: [7, 7, 7, 7], A: ['7.0', '6.5', '6.39'] }, 'is', '4-4-2'],
  ['none without players', {}, undefined, undefined],
  ['none without values', { A: ['-', 'loading', 0] }, 'is', undefined],
])('the best classic module: %s', (_, values, criterion, module) => {
  // Must name the field that `figureOf` reads: 'is' is the one criterion in the table, and without
  // it the classic valuation counts.
  const field = criterion ? 'deployability' : 'rating_classic';
  const playersByRole = Object.fromEntries(
    Object.entries(values).map(([role, figures]) => [
      role,
      figures.map((figure, index) => ({ player_id: `${role}${index}`, mantra_roles: [], [field]: figure })),
    ]),
  );
  expect(calcBestModuloClassic(playersByRole, {}, criterion)).toBe(module);
});

/** Such as "N1 E/W 1.9". */
function squadOf(players: string[]): LineupPlayer[] {
  // The order of the roles has a meaning: the first is tried first for a place, the last counts as
  // the most advanced.
  return players.map((player) => {
    const [player_id = '', roles = '', rating] = player.split(' ');
    return { player_id, mantra_roles: roles.split('/') as MantraRole[], rating_mantra: Number(rating) };
  });
}

/**
 * The same objects serve as squad and as records, so the roles in both agree.
 */
const byId = (players: LineupPlayer[]) =>
  Object.fromEntries(players.map((player) => [player.player_id, player]));

// Expected texts name each role in the order in which it got its first player, followed by the ids
// fielded there. Somebody who finds no place, such as B1 behind three Dc, is missing from the
// text.
test.each([
  [
    'players who displace each other for ever',
    '4-4-2',
    ['N2 E 3.3', 'N3 E 2.8', 'N1 E/W 1.9', 'N0 W/T 1.5'],
    'E N2 N3',
  ],
  [
    'a place that was taken for another role',
    '4-1-4-1',
    ['T1 T 4', 'C1 C 3.5', 'M1 M 3.4'],
    'T T1, M M1, C C1',
  ],
  ['no centre forward', '4-3-3', ['A1 A 4', 'W1 W 3', 'W2 W 2'], 'A A1, W W1 W2'],
  ['a full-back for both sides', '4-3-3', ['F1 Ds/Dd 4', 'F2 Dc 3'], 'Ds F1, Dc F2'],
  ['beside one for the left only', '4-3-3', ['F1 Ds/Dd 4', 'F2 Ds 3'], 'Dd F1, Ds F2'],
  ['beside one for the right only', '4-3-3', ['F1 Ds/Dd 4', 'F2 Dd 3'], 'Ds F1, Dd F2'],
  ['a third defender of another role', '3-4-3', ['D1 Dc 4', 'D2 Dc 3', 'B1 B 2'], 'Dc D1 D2, B B1'],
  ['no room left for him', '3-4-3', ['D1 Dc 4', 'D2 Dc 3', 'D3 Dc 2', 'B1 B 1'], 'Dc D1 D2 D3'],
  ['a player listed twice', '3-4-3', ['T1 W/A 4', 'T1 W/A 4'], 'W T1'],
  ['an unknown module', '9-0-1', ['A1 A 4'], ''],
])('a mantra eleven: %s', (_, module, players, expected) => {
  const squad = squadOf(players);
  // An unknown module gives an empty lineup, hence the empty text in the last case.
  const lineup = buildBestMantra(squad, byId(squad), true, module) ?? {};
  const fielded = Object.entries(lineup).map(([role, placed]) =>
    [role, ...placed.map(({ player_id }) => player_id)].join(' '),
  );
  expect(fielded.join(', ')).toBe(expected);
});

// E stands behind A, so 3.5 counts as 2.5 against 3 and loses, while 4.1 counts as 3.1 and wins. B
// against Ds and C against W lose no point, so 3.1 is enough there.
test.each([
  ['E 3.5', 'A 3', false],
  ['E 4.1', 'A 3', true],
  ['B 3.1', 'Ds 3', true],
  ['C 3.1', 'W 3', true],
  ['Ds 3.1', 'Dd 3', false],
  ['A 3.1', 'E 3', true],
])('who plays further back needs a point more: %s against %s', (player, other, wins) => {
  const [one, two] = squadOf([`1 ${player}`, `2 ${other}`]) as [LineupPlayer, LineupPlayer];
  expect(beatsBy(undefined)(one, two)).toBe(wins);
});

// P1 gets the single Por place first, being first in the squad. By `fmv_5` he must give it up to
// P2, whose 6.5 beats 5.5 although his valuation is only 1. The "-" of P3 is not a number and
// beats nobody.
test('a criterion counts instead of the valuation', () => {
  const squad = squadOf(['P1 Por 5', 'P2 Por 1', 'P3 Por 3']).map((player, index) => ({
    ...player,
    fmv_5: ['5.5', '6.5', '-'][index],
  }));
  const keeper = (criterion?: LineupCriterion) =>
    buildBestMantra(squad, byId(squad), true, '4-3-3', criterion)?.Por?.map(({ player_id }) => player_id);
  expect([keeper(), keeper('fmv_5')]).toEqual([['P1'], ['P2']]);
});

// A module that fields all eleven at a rating of 3 totals 33. At a rating of 0 no total exceeds 0,
// so no module is chosen.
test('the best mantra module is the one with room for the best players', () => {
  const roles = ['Por', 'Dc', 'Dc', 'Dc', 'E', 'E', 'C', 'M', 'T', 'Pc', 'Pc'];
  const best = (rating: number) => {
    const squad = squadOf(roles.map((role, index) => `${index} ${role} ${rating}`));
    return calcBestModuloMantra(squad, byId(squad));
  };
  expect([best(3), best(0)]).toEqual(['3-4-1-2', undefined]);
});

// Null says that no eleven is needed, undefined that the players are still to come; the two must
// stay distinct.
test('there is no eleven for classic squads, nor before the players are there', () => {
  expect(buildBestMantra([], {}, false, '4-3-3')).toBeNull();
  expect(buildBestMantra(undefined, {}, true, '4-3-3')).toBeUndefined();
  expect(calcBestModuloMantra(undefined, {})).toBeUndefined();
  expect(calcBestModuloClassic(undefined)).toBeUndefined();
});

test("a team's players come with what they cost, the best first and the dearest of equals", () => {
  const squad = [
    ['a', 3, 10],
    ['b', 4, 1],
    ['c', 3, 12],
    ['unknown', 5, 50],
  ] as const;
  const purchases = squad.map(([player_id, , price]) => ({
    ...{ purchase_id: player_id, user_id: '', fantaleague_id: '', fantateam_id: 'mine' },
    ...{ player_id, price },
  }));
  // The fourth player gets no record, so he must drop out of both results in spite of the highest
  // rating and price.
  const players = squad.slice(0, 3).map(([player_id, rating]) => ({
    ...{ player_id, name: player_id, role: 'D' as const, mantra_roles: [], team_name_short: 'PIS' },
    ...{ rating_classic: rating, rating_mantra: rating },
  }));
  const playersById = Object.fromEntries(players.map((player) => [player.player_id, player]));
  // A second purchase of the first player, by another team, must not add him again.
  const sold = [...purchases, { ...purchases[0], fantateam_id: 'no_one' } as Purchase];
  // Each place takes its rating from the first player, so all are equal at 3 and the price alone
  // sorts them: 12, 10, 1.
  const slots = purchases.map((purchase) => ({ ...players[0], ...purchase }) as RosterSlot);

  const mantra = getFormazionePlayers(sold, playersById, 'mine', true, undefined);
  expect(mantra).toMatchObject([{ player_id: 'b' }, { player_id: 'c', price: 12 }, { player_id: 'a' }]);
  // The empty object is a roster place without a player and must be left out; the lists are
  // compared with their length.
  const classic = getFormazionePlayers(null, playersById, 'mine', false, { D: [{}, ...slots] });
  expect(classic).toMatchObject({
    P: [],
    D: [{ player_id: 'c' }, { player_id: 'a' }, { player_id: 'b' }],
    A: [],
  });
});
