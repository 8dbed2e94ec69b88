import { format } from 'date-fns/format';

/** When a league's auction starts, in the phone's own time. */
export function startTime(start_date: string, pattern: 'dd/MM/yyyy' | 'dd/MM/yyyy HH:mm'): string {
  const start = Date.parse(start_date);
  return Number.isNaN(start) ? '-' : format(start, pattern);
}
