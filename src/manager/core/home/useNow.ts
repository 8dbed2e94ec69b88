import { useEffect, useState } from 'react';
import { waitUntil } from '@/platform/waitUntil';

/** The time of the latest drawing; the page is drawn again when `deadline` passes. */
export function useNow(deadline?: string): number {
  const [, redraw] = useState(0);
  const time = deadline ? Date.parse(deadline) : Number.NaN;
  useEffect(() => {
    if (!(time > Date.now())) return;
    return waitUntil(time, () => redraw(time));
  }, [time]);
  return Date.now();
}
