import { parseISO } from 'date-fns/parseISO';
import { useTicking } from '@/platform/useNow';

/** A text is read as ISO 8601, in local time where it names no zone. */
export type DateTime = string | number | Date;

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** The whole days, hours, minutes and seconds until `target`; all 0 from then on and without a target. */
export function useTimeLeft(target: DateTime | null | undefined, ticking = true) {
  const end = timestampOf(target);
  const left = Math.max(0, end - useTicking(SECOND, (now) => ticking && now < end));

  return {
    days: Math.floor(left / DAY),
    hours: Math.floor((left % DAY) / HOUR),
    minutes: Math.floor((left % HOUR) / MINUTE),
    seconds: Math.floor((left % MINUTE) / SECOND),
  };
}

function timestampOf(target: DateTime | null | undefined): number {
  if (target == null) return 0;
  const date = typeof target === 'string' ? parseISO(target) : new Date(target);
  return date.getTime() || 0;
}
