/*
 * Checks moving, saving and merging of lineups with players whose names tell where they began. A
 * squad is built for one formation, then thinned out, moved or changed, and its first eleven
 * places are joined into one string, so that an expectation reads like a pitch from goalkeeper to
 * forwards. The merge cases start from one base lineup and lay two versions of it over each other.
 */
import { classicActiveModules, modulesListClassic } from '@/lineup/modules/classicModules';
import type { FormationModule, LineName } from '@/lineup/modules/pitchLines';
import {
  checkMovePlayers,
  type Lineup,
  leavePlace,
  mergeLineups,
  type Places,
  savedLineup,
  takePlace,
} from './lineupPlaces';

const lines = { d: 'difensori', c: 'centrocampisti', a: 'attaccanti' } as const;
const servedBy = (formation: FormationModule, line: LineName) =>
  modulesListClassic[formation]?.[line].allServing ?? [];

/** A full squad: "d2" is the defender of place 2, "p0" the goalkeeper, "b11" the first of the bench. */
function squad(formation: FormationModule): (string | null)[] {
  // Which line serves a place depends on the formation: place 4 is "d4" in 4-3-3 but "c4" in
  // 3-4-3. The name stays with the player, so it still tells his line and first place after a
  // move.
  return Array.from({ length: 25 }, (_, place) => {
    if (place === 0) return 'p0';
    if (place > 10) return `b${place}`;
    const [letter] =
      Object.entries(lines).find(([, line]) => servedBy(formation, line).includes(place)) ?? [];
    return `${letter}${place}`;
  });
}

const eleven = (places: Places) =>
  places
    .slice(0, 11)
    .map((player) => player ?? '-')
    .join(' ');

const without = (places: Places, ...left: number[]) => left.reduce(leavePlace, places);

// In the first row place 4 passes from defence to midfield: d4 finds no free place in his line and
// drops out, and the place stays empty because the three midfielders already stand on theirs.
test.each<[from: string, to: string, free: number[], after: string]>([
  ['4-3-3', '3-4-3', [], 'p0 d1 d2 d3 - c5 c6 c7 a8 a9 a10'],
  ['4-3-3', '4-4-2', [], 'p0 d1 d2 d3 d4 c5 c6 c7 - a9 a10'],
  ['4-5-1', '3-5-2', [], 'p0 d1 d2 d3 c9 c5 c6 c7 c8 - a10'],
  // Forwards make room for midfielders, who make room for defenders.
  ['3-4-3', '5-4-1', [], 'p0 d1 d2 d3 - - c6 c7 c4 c5 a10'],
  ['5-4-1', '3-4-3', [], 'p0 d1 d2 d3 c8 c9 c6 c7 - - a10'],
  // Gaps are filled by the own line only.
  ['4-3-3', '3-4-3', [2], 'p0 d1 d4 d3 - c5 c6 c7 a8 a9 a10'],
  ['4-3-3', '5-3-2', [1, 7], 'p0 - d2 d3 d4 - c6 c5 - a9 a10'],
  ['4-3-3', '5-4-1', [0, 10], 'p0 d1 d2 d3 d4 - c6 c7 c5 - a8'],
  ['4-4-2', '4-4-2', [3], 'p0 d1 d2 - d4 c5 c6 c7 c8 a9 a10'],
])('a full %s in %s, without places %j, is %s', (from, to, free, after) => {
  const places = without(squad(from), ...free);
  // The table writes its rows with the goalkeeper in place; only his gap is put in here, the
  // others already show in the strings.
  const expected = free.includes(0) ? after.replace('p0', '-') : after;
  expect(eleven(checkMovePlayers(places, from, to))).toBe(expected);
});

test('no change of formation costs a starter who has a place, nor moves anybody into another line', () => {
  for (const from of classicActiveModules) {
    for (const to of classicActiveModules) {
      const before = squad(from);
      const after = checkMovePlayers(before, from, to);
      expect(after[0]).toBe('p0');
      expect(after.slice(11)).toEqual(before.slice(11));
      for (const [letter, line] of Object.entries(lines)) {
        const present = servedBy(to, line).filter((place) => after[place]);
        expect(present.every((place) => after[place]?.startsWith(letter))).toBe(true);
        // Four defenders going into three places leave three; going into five they are still four.
        const wanted = Math.min(servedBy(from, line).length, servedBy(to, line).length);
        // Formations and letter are compared along with the count so that a failure names its
        // case.
        expect([from, to, letter, present.length]).toEqual([from, to, letter, wanted]);
      }
    }
  }
});

test('a midfielder who made room is back on his place when the formation is', () => {
  // On the way out c8 takes place 4, the one free place in midfield, while c9 and d4 drop out. On
  // the way back 8 is the first free place, so c8 returns to it, and 4 and 9 stay empty.
  const there = checkMovePlayers(squad('4-5-1'), '4-5-1', '3-4-3');
  expect(eleven(checkMovePlayers(there, '3-4-3', '4-5-1'))).toBe('p0 d1 d2 d3 - c5 c6 c7 c8 - a10');
});

test('a player has one place, also in a lineup that has been cleared', () => {
  expect(takePlace(squad('4-3-3'), 4, 'b11').filter((player) => player === 'b11')).toHaveLength(1);
  // A short list grows up to the place taken: place 3 in a list of two makes four entries, and x
  // gives up place 1.
  expect(takePlace(['p0', 'x'], 3, 'x')).toEqual(['p0', null, null, 'x']);
  expect(takePlace([], 1, 'x')).toEqual([null, 'x']);
});

test('what is saved opens as it was, and odd or missing lineups as an empty pitch', () => {
  const saved = { formation: '3-5-2', players: [{ player_id: 'x', position: 24 }] };
  expect(savedLineup(saved)).toEqual({ formation: '3-5-2', places: [...Array(24).fill(null), 'x'] });
  const empty = { formation: '4-3-3', places: Array(25).fill(null) };
  expect(savedLineup(null)).toEqual(empty);
  // No place has the number 99, so x is dropped, and the unknown formation gives way to 4-3-3.
  expect(savedLineup({ formation: '9-9', players: [{ player_id: 'x', position: 99 }] })).toEqual(empty);
});

test('two phones change one lineup: each keeps what the other has left alone', () => {
  const base: Lineup = { formation: '4-3-3', places: squad('4-3-3') };
  const put = (place: number, player_id: string) => ({
    ...base,
    places: takePlace(base.places, place, player_id),
  });
  const merged = (own: Lineup, other: Lineup) => {
    const { formation, places } = mergeLineups(base, own, other);
    return `${formation} ${eleven(places)}`;
  };
  expect(merged(base, put(10, 'b24'))).toBe('4-3-3 p0 d1 d2 d3 d4 c5 c6 c7 a8 a9 b24');
  expect(merged(put(9, 'b23'), put(10, 'b24'))).toBe('4-3-3 p0 d1 d2 d3 d4 c5 c6 c7 a8 b23 b24');
  // On the same place the own change wins over the one saved elsewhere.
  expect(merged(put(10, 'b23'), put(10, 'b24'))).toBe('4-3-3 p0 d1 d2 d3 d4 c5 c6 c7 a8 a9 b23');
  // Both have fielded the same substitute.
  expect(merged(put(9, 'b24'), put(10, 'b24'))).toBe('4-3-3 p0 d1 d2 d3 d4 c5 c6 c7 a8 b24 -');

  // The other phone has gone over to 4-4-2, which costs a8 his place, and has put b18 on the empty
  // place 8.
  const places = takePlace(checkMovePlayers(base.places, '4-3-3', '4-4-2'), 8, 'b18');
  const other: Lineup = { formation: '4-4-2', places };
  // Base and both versions are brought into 4-4-2 before they are compared, so b23 on place 9 is
  // the own change and b18 survives. Swapping the two sides must give the same lineup.
  expect(mergeLineups(base, put(9, 'b23'), other)).toEqual({ ...other, places: takePlace(places, 9, 'b23') });
  expect(mergeLineups(base, other, put(9, 'b23'))).toEqual({ ...other, places: takePlace(places, 9, 'b23') });
  // An emptied list differs from the base wherever somebody stood, so it also clears place 10,
  // where the other phone has put b24.
  expect(merged({ ...base, places: [] }, put(10, 'b24'))).toBe('4-3-3 - - - - - - - - - - -');
});
