import { useEffect, useEffectEvent, useState } from 'react';
import { onTimeLeap, serverNow } from './clock';
import { waitUntil } from './waitUntil';

const timeOf = (date: string | number | undefined) =>
  typeof date === 'string' ? Date.parse(date) : (date ?? Number.NaN);

/**
 * A time of the services on the same side of each deadline as the present one: the component is drawn again whenever
 * one passes.
 */
export function useNow(...deadlines: (string | number | undefined)[]): number {
  const [now, setNow] = useState(serverNow);
  const next = Math.min(...deadlines.map(timeOf).filter((time) => time > now));
  useEffect(() => onTimeLeap(() => setNow(serverNow())), []);
  useEffect(() => (next < Infinity ? waitUntil(next, () => setNow(serverNow())) : undefined), [next]);
  return now;
}

const always = () => true;

/** The services' time, drawn again every `period` ms for as long as anybody needs it at the time that it has reached. */
export function useTicking(period: number, isNeeded: (now: number) => boolean = always): number {
  const [now, setNow] = useState(serverNow);
  const isRunning = isNeeded(now);
  const goOn = useEffectEvent(() => {
    const time = serverNow();
    if (isNeeded(time)) setNow(time);
  });
  useEffect(() => onTimeLeap(() => goOn()), []);
  useEffect(() => {
    if (!isRunning) return;
    const tick = () => setNow(serverNow());
    tick();
    const timer = setInterval(tick, period);
    return () => clearInterval(timer);
  }, [isRunning, period]);
  return now;
}
