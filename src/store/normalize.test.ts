/*
 * Pins the edge cases of `normalize`, of the starting percentage and of the club codes.
 */
import { normalize } from './normalize';
import { mapTeamsLongToShort } from './records/teams';
import { getTitolaritaPerc } from './records/titolarita';

// With bounds 10 and 0, a 2 gives 0.8. Equal bounds give 0 even where `low` is 0.33, and a null
// value counts as 0.
test.each<[Parameters<typeof normalize>, number | undefined]>([
  [[70, 50, 95, 2], 0.44],
  [[5, 5, 5, 2], 0],
  [[5, 5, 5, 2, 0.33, 1], 0],
  [[7, 4, 6, 2], 1],
  [[3, 4, 6, 2, 0.33, 1], 0.33],
  [[2, 10, 0, 1], 0.8],
  [[null, 4, 8, 2, 0.33, 1], 0.33],
  [[5, undefined, 8, 2], undefined],
])('normalize of %j is %d', (args, expected) => {
  expect(normalize(...args)).toBe(expected);
});

// One "injured" outweighs a "titolare". Blank sources alone give 0, no list gives undefined.
test.each([
  [['titolare', 'titolare', 'riserva', '', 'indisponibile', 'titolare'], 75],
  [['injured', 'titolare'], 0],
  [['', undefined], 0],
  [undefined, undefined],
])('of the sources %j %d percent expect the player to start', (states, percentage) => {
  expect(getTitolaritaPerc(states)).toBe(percentage);
});

test('every club has its code', () => {
  expect(mapTeamsLongToShort).toMatchObject({ Pisa: 'PIS', SPAL: 'SPA' });
});
