import { roundTo } from '@/plain/numbers';

type Count = number | null | undefined;

/** In percent. Null when the whole is unknown; a whole of 0 counts as 1. */
export function share(part: Count, whole: Count): number | null {
  return whole == null ? null : roundTo(((part || 0) / (whole || 1)) * 100, 1);
}
