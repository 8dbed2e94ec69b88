import { useEffect, useState } from 'react';
import { waitUntil } from './waitUntil';

const timeOf = (date: string | number | undefined) =>
  typeof date === 'string' ? Date.parse(date) : (date ?? Number.NaN);

/** A time on the same side of each deadline as the present one: the component is drawn again whenever one passes. */
export function useNow(...deadlines: (string | number | undefined)[]): number {
  const [now, setNow] = useState(Date.now);
  const next = Math.min(...deadlines.map(timeOf).filter((time) => time > now));
  useEffect(() => (next < Infinity ? waitUntil(next, () => setNow(Date.now())) : undefined), [next]);
  return now;
}

const always = () => true;

/** The present time, drawn again every `period` ms for as long as anybody needs it at the time that it has reached. */
export function useTicking(period: number, isNeeded: (now: number) => boolean = always): number {
  const [now, setNow] = useState(Date.now);
  const isRunning = isNeeded(now);
  useEffect(() => {
    if (!isRunning) return;
    const tick = () => setNow(Date.now());
    tick();
    const timer = setInterval(tick, period);
    return () => clearInterval(timer);
  }, [isRunning, period]);
  return now;
}
