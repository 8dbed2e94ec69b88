import { trainingSentences } from '@/i18n/it/trainingSentences';

/** From 0 to `largest`, always the same for the same text. */
function numberFrom(text: string, largest: number): number {
  let hash = 0x811c9dc5;
  for (const letter of text) hash = Math.imul(hash ^ (letter.codePointAt(0) ?? 0), 0x01000193);
  // The last digits alone depend on too few of the letters.
  return ((hash ^ (hash >>> 15)) >>> 0) % (largest + 1);
}

/** Why a player trained well or badly: one of the sentences, the same wherever this training is shown. */
export function trainingSentence(
  training_id: number | undefined,
  { player_id, value }: { player_id: string; value: number },
): string | undefined {
  const sentences = trainingSentences[value > 0 ? 'bonus' : 'malus'];
  return sentences[numberFrom(`${training_id}/${player_id}`, sentences.length - 1)];
}
