import type { Expert } from '@/store/records/creators';

/** In ms: whoever forgets to end his live is taken for offline then. */
const LONGEST_LIVE = 3 * 3_600_000;

/** When the creator's live ends by itself, in ms; undefined for one who has not gone live. */
export function endOfLive({ is_live, last_live_time }: Expert, now = Date.now()): number | undefined {
  if (!is_live) return undefined;
  const start = last_live_time === null ? Number.NaN : new Date(last_live_time ?? now).getTime();
  return Number.isNaN(start) ? undefined : start + LONGEST_LIVE;
}

export function isExpertLive(expert: Expert | null | undefined, now = Date.now()): boolean {
  const end = expert ? endOfLive(expert, now) : undefined;
  return end !== undefined && now < end;
}
