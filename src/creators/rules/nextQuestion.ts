import type { Order } from '@/plain/rows';
import type { AdviceEntry } from './adviceRecords';
import { sortAdvice } from './sortAdvice';

/** How far down the list a round of answers goes. */
const ROUND = 10;

/**
 * What a creator answers after a question: from the oldest on the one that followed it, from the newest on whatever
 * is on top. Others answer too, so the question just answered may or may not be on the list still.
 */
export function nextQuestion(
  waiting: readonly AdviceEntry[],
  answered: AdviceEntry,
  order: Order,
): AdviceEntry | undefined {
  const others = waiting.filter(({ advice_id }) => advice_id !== answered.advice_id);
  const round = sortAdvice([answered, ...others], order).slice(0, ROUND);
  if (order === 'desc') return round.find((entry) => entry !== answered);
  const place = round.indexOf(answered);
  return place < 0 ? undefined : round[place + 1];
}
