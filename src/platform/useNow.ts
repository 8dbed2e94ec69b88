import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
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

/** Whether no other page covers the one around the component. What stands outside the pages always is in sight. */
function useIsInSight(): boolean {
  const page = useContext(NavigationContext);
  return useSyncExternalStore(
    (listener) => {
      const stops = [page?.addListener('focus', listener), page?.addListener('blur', listener)];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    () => page?.isFocused() ?? true,
  );
}

/**
 * The services' time, drawn again every `period` ms for as long as anybody needs it at the time that it has reached. It
 * is there to be seen, and rests while another page covers it: what has to act by itself takes `waitUntil`.
 */
export function useTicking(period: number, isNeeded: (now: number) => boolean = always): number {
  const [now, setNow] = useState(serverNow);
  const isInSight = useIsInSight();
  const isRunning = isInSight && isNeeded(now);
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
