import { useEffect, useState } from 'react';
import { waitUntil } from '@/platform/waitUntil';

/** A time on the same side of each deadline as the present one: the page is drawn again whenever one passes. */
export function useNow(...deadlines: (string | undefined)[]): number {
  const [now, setNow] = useState(Date.now);
  const next = Math.min(...deadlines.map((date) => Date.parse(date ?? '')).filter((time) => time > now));
  useEffect(() => (next < Infinity ? waitUntil(next, () => setNow(Date.now())) : undefined), [next]);
  return now;
}
