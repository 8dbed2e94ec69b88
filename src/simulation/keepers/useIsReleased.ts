import { parseISO } from 'date-fns/parseISO';
import { useNow } from '@/platform/useNow';

/** Whether the date, in local time, has come. It may come while somebody looks on. */
export function useIsReleased(date = ''): boolean {
  const release = parseISO(date).getTime();
  return useNow(release) >= release;
}
