/*
 * Checks how players are joined with their list prices, how the name search works and what the
 * minimum of matches does, on the sample players with prices for the first two.
 */
import { samplePlayers } from '@/players/list/samplePlayers';
import { initialFilters } from '@/store/slices/appGeneral';
import { priceRows } from './priceRows';

const [one, two] = samplePlayers;
const prices = Object.fromEntries(
  [
    { player_id: one?.player_id ?? '', price: 9, prev: 11 },
    { player_id: two?.player_id ?? '', price: 14, prev: 0 },
  ].map((price) => [price.player_id, price]),
);

test('the list tells prices and their change, and finds players whatever the case', () => {
  const rows = priceRows(samplePlayers, prices, initialFilters, '');
  expect(rows).toHaveLength(samplePlayers.length);
  // 9 - 11 gives -2. A prev of 0 is falsy, so the second player has a price but no change, and the
  // third has no entry and so neither.
  expect(rows.slice(0, 3).map(({ actual_fvm, dif_fvm }) => [actual_fvm, dif_fvm])).toEqual([
    [9, -2],
    [14, undefined],
    [undefined, undefined],
  ]);
  const found = priceRows(samplePlayers, prices, initialFilters, one?.name.toUpperCase() ?? '');
  expect(found.map(({ player_id }) => player_id)).toContain(one?.player_id);
  const busy = { ...initialFilters, minMatchPlayed: 39 };
  expect(priceRows(samplePlayers, prices, busy, '')).toEqual([]);
});
