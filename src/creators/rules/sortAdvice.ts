import type { Order } from '@/plain/rows';
import type { AdviceEntry } from './adviceRecords';

/** In ms. As texts two times would compare wrongly: each comes with the offset of its own place and season. */
export const momentOf = (date: string | undefined): number => Date.parse(date ?? '') || 0;

/** By the time of asking; the answers to one request come with the latest first. */
export function sortAdvice(entries: readonly AdviceEntry[], order: Order): AdviceEntry[] {
  const sign = order === 'asc' ? 1 : -1;
  return [...entries].sort(
    (one, other) =>
      sign * (momentOf(one.created_at) - momentOf(other.created_at)) ||
      momentOf(other.response?.updated_at) - momentOf(one.response?.updated_at),
  );
}
