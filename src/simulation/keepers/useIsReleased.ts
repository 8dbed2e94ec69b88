import { parseISO } from 'date-fns/parseISO';
import { useEffect, useState } from 'react';
import { waitUntil } from '@/platform/waitUntil';

/** Whether the date, in local time, has come. It may come while somebody looks on. */
export function useIsReleased(date = ''): boolean {
  const [now, setNow] = useState(Date.now);
  const release = parseISO(date).getTime();
  useEffect(() => (release > now ? waitUntil(release, () => setNow(Date.now())) : undefined), [release, now]);
  return release <= now;
}
