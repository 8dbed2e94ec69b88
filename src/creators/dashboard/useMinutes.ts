import { useEffect, useState } from 'react';

/** The time, drawn anew each minute: lives lapse and questions grow older while nothing else happens. */
export function useMinutes(): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const tick = setInterval(() => setNow(Date.now()), 60_000);
    return () => clearInterval(tick);
  }, []);
  return now;
}
