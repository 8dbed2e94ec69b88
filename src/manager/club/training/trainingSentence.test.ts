/*
 * Checks that the choice of a sentence is repeatable and that no sentence of either list is out of
 * reach, over 2000 training ids for one player.
 */
import { trainingSentences } from '@/i18n/it/trainingSentences';
import { trainingSentence } from './trainingSentence';

test('a trained player keeps his sentence, and many trainings use them all', () => {
  const ids = Array.from({ length: 2000 }, (_, id) => id);
  for (const [list, value] of [
    ['bonus', 0.5],
    ['malus', -0.5],
  ] as const) {
    const player = { player_id: '1bef666d-d305-4795-af71-2e946eb6ab0e', value };
    const sentences = ids.map((id) => trainingSentence(id, player));
    // A second pass over the ids has to give the same list, which a random choice would not.
    expect(ids.map((id) => trainingSentence(id, player))).toEqual(sentences);
    expect(new Set(sentences)).toEqual(new Set(trainingSentences[list]));
  }
});
