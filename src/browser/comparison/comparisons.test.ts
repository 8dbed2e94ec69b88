/*
 * Covers the life of a comparison list: changing a side, saving and reading it back, and rating
 * it. Pairs are built from three sample players, and the changes are compared as short strings to
 * keep the table of cases readable.
 */
import { samplePlayers } from '@/players/list/samplePlayers';
import type { PlayerWithStats } from '@/store/records/players';
import {
  type Comparisons,
  exampleComparisons,
  readComparisons,
  type Side,
  withPlayer,
  writeComparisons,
} from './comparisons';
import { getPerc } from './getPerc';

/**
 * In the expected strings these are Z, A and M, the first letters of their names.
 */
const [a, b, c] = samplePlayers as [PlayerWithStats, PlayerWithStats, PlayerWithStats];

/** Each pair as the first letters of its players, "." for nobody. */
const short = (comparisons: Comparisons = []) =>
  comparisons
    .map(([left, right]) => [left, right].map((player) => player?.name.charAt(0) ?? '.').join(''))
    .join(' ');

test.each<[string, Comparisons, index: number, Side, PlayerWithStats | null, string]>([
  ['the first player opens the next slot', [[]], 0, 1, a, '.Z ..'],
  ['the second one joins him', [[null, a], []], 0, 0, b, 'AZ ..'],
  ['a pair keeps who is left', [[a, b], []], 0, 0, null, '.A ..'],
  ['an emptied pair goes, the next one moves up', [[a], [b, c], []], 0, 0, null, 'AM ..'],
  ['the open slot stays', [[a], []], 0, 0, null, '..'],
  ['there is nobody to clear', [[a, b], []], 1, 0, null, 'ZA ..'],
])('%s', (_, comparisons, index, side, player, expected) => {
  expect(short(withPlayer(comparisons, index, side, player))).toBe(expected);
});

test('a saved list comes back as it was, but for the match days', () => {
  // The match days are added here so that there is something to drop. The result is compared with
  // the plain sample, which must have none itself.
  const played = { ...a, gamestats: [{ player_id: a.player_id, season: 's_24_25', day: 1 }] };
  const text = writeComparisons([[played, null], [b, c], []]);
  expect(readComparisons(text)).toEqual([[a, null], [b, c], []]);
});

test.each([
  [undefined],
  [''],
  ['{"broken'],
  ['{}'],
  ['[]'],
  ['[[]]'],
  ['[null, 7, [7, {"name": "Senza codice"}]]'],
])('a saved %j names nobody', (text) => {
  // The last case passes as an array, but null and 7 are no pairs, and the third entry holds a
  // number and a record without player_id. Both its sides become null, and the empty pair is
  // dropped.
  expect(readComparisons(text)).toBeUndefined();
});

test('the trade rating adds up what is expected today of the players in complete pairs', () => {
  const expected = (player: PlayerWithStats, xfmv?: number | null): PlayerWithStats => ({ ...player, xfmv });
  const ids = [a.player_id, b.player_id];
  const rate = (comparisons: Comparisons, today: PlayerWithStats[] = []) => getPerc(comparisons, today);
  // The expected ratings fit 50 plus 50 times the sum of right minus left, kept within 0 and 100.
  // 6 against 6.3 gives 65; adding 6 against 5.6 makes the sum -0.1, hence 45; 6 against 8 would
  // be 150 and stops at 100.
  const [six, better, worse] = [expected(a, 6), expected(b, 6.3), expected(c, 5.6)];
  const [examples] = exampleComparisons([six, better], ids);

  expect(rate([[]])).toBe(50);
  expect(rate([[six], [null, better], []])).toBe(50);
  expect(rate([[six, better], []])).toBe(65);
  expect(rate([[six, expected(b, 8)], []])).toBe(100);
  expect(rate([[expected(b, 8), six], []])).toBe(0);
  expect(rate([[six, better], [six, worse], []])).toBe(45);

  // Picked in September, rated in March.
  expect(rate([[six, better], []], [expected(b, 5.8)])).toBe(40);
  // One without a figure leaves no verdict on the whole.
  expect(rate([[six, better], [six, expected(c, null)], []])).toBeUndefined();
  // Today's record wins even without a figure: the saved 6.3 does not step in.
  expect(rate([[six, better], []], [expected(b)])).toBeUndefined();
  // The example counts as long as there is nothing else.
  expect(rate([examples ?? [], []])).toBe(65);
  // With a real pair present the example drops out: -0.4 alone gives 30, where both together would
  // give 45.
  expect(rate([examples ?? [], [six, worse], []])).toBe(30);
});
