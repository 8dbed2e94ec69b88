import { trainingSentences } from '@/i18n/it/trainingSentences';

/** From 0 to `largest`, always the same for the same text. */
function numberFrom(text: string, largest: number): number {
  let hash = 0;
  for (const letter of text) hash = (Math.imul(hash, 31) + (letter.codePointAt(0) ?? 0)) >>> 0;
  return hash % (largest + 1);
}

/** Why a player trained well or badly: one of the sentences, the same wherever this training is shown. */
export function trainingSentence(
  training_id: number | undefined,
  { player_id, value }: { player_id: string; value: number },
): string | undefined {
  const sentences = trainingSentences[value > 0 ? 'bonus' : 'malus'];
  return sentences[numberFrom(`${training_id}/${player_id}`, sentences.length - 1)];
}
