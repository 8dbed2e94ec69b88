/*
 * Checks the percentage of sources that expect a player to start, and two entries of the club code
 * table.
 */
import { mapTeamsLongToShort } from './teams';
import { getTitolaritaPerc } from './titolarita';

// In the first row the empty state and "indisponibile" drop out, so 3 of 4 opinions give 75.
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
