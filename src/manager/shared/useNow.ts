import { useEffect, useState } from 'react';
import { waitUntil } from '@/platform/waitUntil';

/** A time that is on the same side of `deadline` as the present one: the page is drawn again when that passes. */
export function useNow(deadline?: string): number {
  const [now, setNow] = useState(Date.now);
  const time = deadline ? Date.parse(deadline) : Number.NaN;
  useEffect(() => (time > now ? waitUntil(time, () => setNow(Date.now())) : undefined), [time, now]);
  return now;
}
