/*
 * Checks how a roster changes with the formation, how a player is chosen or moved, and how a
 * formation is recognised from the starters' roles. The formation cases use ids that equal their
 * places in 4-3-3, so an expected list shows directly who went where.
 */
import { classicActiveModules } from '@/lineup/modules/classicModules';
import type { ClassicRole } from '@/store/records/players';
import { changeFormation, choosePlayer, getFormationFromPlayers, rosterOf } from './roster';

/** Each player is called by the place that he fills in 4-3-3. */
const full = Array.from({ length: 25 }, (_, place) => String(place));
/**
 * Turns '0 1 -' into '0', '1' and null, the mark of a free place.
 */
const names = (text: string) => text.split(' ').map((name) => (name === '-' ? null : name));

// In 3-5-2 three defenders start, so 4 drops to index 13, the first of the defenders' bench.
// Midfielders 17 and 18 come up from the bench to indexes 7 and 8, and attacker 10 moves to index
// 21.
test.each([
  ['3-5-2', '0 1 2 3 5 6 7 17 18 8 9 11 12 4 13 14 15 16 19 20 21 10 22 23 24'],
  ['5-4-1', '0 1 2 3 4 13 5 6 7 17 8 11 12 14 15 16 18 19 20 21 9 10 22 23 24'],
])('from 4-3-3 to %s everybody keeps his line, and starters start as far as there is room', (to, places) => {
  expect(changeFormation(full, '4-3-3', to)).toEqual(names(places));
});

test('free places among the starters stay free, those on the bench close up', () => {
  // Place 17 is on the bench in 4-3-3 but its entry starts in 3-5-2, so its gap shows at index 7.
  // The gap of 13 closes up: the defenders' bench becomes 4, 14, 15, 16, and the free place comes
  // last.
  const roster = full.map((id, place) => ([2, 13, 17, 9].includes(place) ? null : id));
  expect(changeFormation(roster, '4-3-3', '3-5-2')).toEqual(
    names('0 1 - 3 5 6 7 - 18 8 - 11 12 4 14 15 16 - 19 20 21 10 22 23 24'),
  );
});

// Both sides are copied and sorted, since only the set of players counts here, not their places.
// Changing to the same formation is covered too.
test('no change of formation loses anybody', () => {
  for (const from of classicActiveModules) {
    for (const to of classicActiveModules) {
      expect([...changeFormation(full, from, to)].sort()).toEqual([...full].sort());
    }
  }
});

// `choosePlayer` maps over the places it is given, so a pick in place 24 lands only because
// `rosterOf` has filled the list up to 25.
test('one pick in the last place is far from a whole roster', () => {
  const roster = choosePlayer(rosterOf([]), 24, 'x');
  expect(roster).toHaveLength(25);
  expect(roster.filter((id) => id === null)).toHaveLength(24);
});

// Player b fills place 1: chosen for 1 he is taken out, chosen for 3 he goes there and leaves
// place 1 free.
test('a player who is chosen again leaves his place, or moves to the wanted one', () => {
  const roster = rosterOf(['a', 'b']);
  expect(choosePlayer(roster, 1, 'b')).toEqual(rosterOf(['a']));
  expect(choosePlayer(roster, 3, 'b')).toEqual(rosterOf(['a', null, null, 'b']));
});

// The roles must match line by line, in order. The last row starts with a defender, fits no
// formation and so falls back to the usual 4-3-3, although its counts are those of a 4-5-1.
test.each([
  ['PDDDCCCCCAA', '3-5-2'],
  ['PDDDDDCCCCA', '5-4-1'],
  ['PDDDDCCCAAA', '4-3-3'],
  ['DPDDDCCCCCA', '4-3-3'],
])('a saved team whose starters are %s plays %s', (starters, formation) => {
  expect(getFormationFromPlayers(starters.split('') as ClassicRole[])).toBe(formation);
});
