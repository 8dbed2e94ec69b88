/*
 * Runs medalList on a few creators and compares the whole result, order included.
 */
import { medalList } from './medalList';

/**
 * Nobody has level 4 or 2, so their titles are expected with nothing below them.
 */
const creators = [
  { expert_id: 'a', name: 'Ada', level: 1 },
  { expert_id: 'b', name: 'Bice', level: 3 },
  { expert_id: 'c', name: 'Cino', level: 1 },
  { expert_id: 'd', name: 'Dora', level: 1 },
];
/**
 * The last id belongs to no creator and must not add an entry.
 */
const medals = [
  { medal_id: 'a', achieved: true },
  { medal_id: 'b', achieved: false },
  { medal_id: 'elsewhere', achieved: true },
];

test('medals stand under the levels of their creators, and a creator holds his own', () => {
  // Dora is 'd' herself: she has no medal and is unlocked all the same, unlike Cino.
  const shown = medalList(creators, medals, 'd').map((entry) =>
    'unlocked' in entry ? [entry.name, entry.unlocked] : entry.title,
  );
  expect(shown).toEqual([
    'legends_creators_title',
    'super_creators_title',
    ['Bice', false],
    'special_creators_title',
    'fanta_creators_title',
    ['Ada', true],
    ['Cino', false],
    ['Dora', true],
  ]);
});
