/*
 * Checks how a player and a season become a compared side, and what is derived from it: the groups
 * of statistics, the last match day and the printed value. The cases need no store, as the lists
 * by season are passed in directly.
 */
import appConfig from '@/config';
import { samplePlayers } from '@/players/list/samplePlayers';
import { comparedSide, getValue, groupsFor, lastPlayedDay } from './comparedSides';

const now = appConfig.currentSeason;
const before = 's_21_22';
/**
 * Taken by position, so the samples must keep this order of roles.
 */
const [defender, forward, midfielder, goalkeeper] = samplePlayers;

test.each([
  ['a goalkeeper and a defender', goalkeeper, defender, now, ['defense', 'goalkeeper']],
  ['a midfielder and a forward', midfielder, forward, now, ['attack']],
  ['a defender alone', defender, undefined, now, ['defense']],
  ['a defender whose season is being loaded', defender, undefined, before, ['defense']],
])('%s have the groups of their roles', (_, left, right, season, expected) => {
  // Holds the current season alone. The earlier one therefore counts as loading, and the
  // defender's group has to come from the role in his own record.
  const players = { [now]: [...samplePlayers] };
  const sides = [comparedSide(left, season, players), comparedSide(right, now, players)] as const;
  expect(groupsFor(sides)).toEqual(['fanta', 'general', ...expected]);
});

test.each([
  ['in mid-season', now, 13, 12],
  ['before the first match day', now, 1, 0],
  ['after the last one', now, 0, 38],
  ['as long as nobody knows', now, undefined, undefined],
  ['in an earlier season', before, 13, 38],
])('%s the last match day is known', (_, season, nextDay, expected) => {
  expect(lastPlayedDay(season, nextDay)).toBe(expected);
});

test('an average of 0 is none, a count of 0 is one', () => {
  expect([getValue(0, 'fmv'), getValue(null, 'assist'), getValue(0, 'assist'), getValue(6.5, 'mv')]).toEqual([
    '-',
    '-',
    '0',
    '6.5',
  ]);
});
