/*
 * Checks how presses on tiles switch statistics, by count and by content. The table runs lists of
 * tiles through `press` and compares how many statistics are on afterwards, or null once a press
 * is refused. The last test compares whole selections, which shows the category that an id lands
 * in.
 */
import { defaultMatchViewStats, defaultPlayerListStats } from '@/players/list/defaultStatistics';
import type { StatSelection } from '@/store/slices/persisted';
import { chosenStatistics, toggleStatistic } from './statisticSelection';

/** Presses these tiles, written as category and id, until one is refused. Returns how many statistics are on. */
function press(start: StatSelection, most: number | undefined, ...tiles: string[]) {
  let selection: StatSelection | null = start;
  for (const tile of tiles) {
    const [category = '', id = ''] = tile.split(' ');
    // A refusal sticks: `&&` passes the null over the remaining tiles, and the return gives it
    // back in place of a count.
    selection = selection && toggleStatistic(selection, category, id, most);
  }
  return selection && chosenStatistics(selection).size;
}

// The counts rest on the defaults, 15 different statistics for the player list and 11 for the
// match view. Two more make 17 and a third is refused.
test.each<[string, StatSelection, number | undefined, string[], number | null]>([
  ['up to the maximum', defaultPlayerListStats, 17, ['attack penalties', 'goalkeeper gs'], 17],
  ['and no further', defaultPlayerListStats, 17, ['attack penalties', 'goalkeeper gs', 'fanta pmal'], null],
  ['a full selection takes none', defaultMatchViewStats, 11, ['attack penalties'], null],
  ['but gives one away for another', defaultMatchViewStats, 11, ['defense esp', 'attack penalties'], 11],
  ['one that another category holds goes', defaultPlayerListStats, 17, ['general bonus_malus'], 14],
  ['without a maximum', defaultMatchViewStats, undefined, ['attack penalties'], 12],
  ['in a category that the selection lacks', {}, 1, ['attack penalties'], 1],
])('statistics are chosen: %s', (_, start, most, tiles, count) => {
  expect(press(start, most, ...tiles)).toBe(count);
});

test('a tile that is pressed twice leaves the selection as it was, with what has no tile', () => {
  const once = toggleStatistic(defaultPlayerListStats, 'attack', 'penalties');
  expect(once).toEqual({ ...defaultPlayerListStats, attack: ['penalties'] });
  expect(toggleStatistic(once ?? {}, 'attack', 'penalties')).toEqual(defaultPlayerListStats);
});
