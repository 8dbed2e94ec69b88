import type { Expert } from '@/store/records/creators';

/** In ms: whoever forgets to end his live is taken for offline then. */
const LONGEST_LIVE = 3 * 3_600_000;

export function isExpertLive(expert: Expert | null | undefined, now: number): boolean {
  if (!expert?.is_live || expert.last_live_time === null) return false;
  return now - new Date(expert.last_live_time ?? now).getTime() < LONGEST_LIVE;
}
