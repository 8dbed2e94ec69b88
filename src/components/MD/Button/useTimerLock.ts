import { useEffect, useState } from 'react';

export interface TimerLockProps {
  /** Keeps the button locked and shows the time left until the waiting period is over. */
  withTimer?: boolean;
  /** In ms since the epoch. */
  startingWaitingTime?: number;
  /** Length of the waiting period. */
  waitingMillis?: number;
}

/** The whole seconds left of the waiting period; nothing once it was over, or when there is none. */
export function useTimerLock({
  withTimer = false,
  startingWaitingTime = 0,
  waitingMillis = 0,
}: TimerLockProps): number | undefined {
  const end = startingWaitingTime + waitingMillis;
  const [now, setNow] = useState(Date.now);
  const [released, setReleased] = useState(!withTimer || now >= end);
  const locked = withTimer && !released;

  useEffect(() => {
    if (!locked) return;
    const tick = setInterval(() => {
      const time = Date.now();
      setNow(time);
      setReleased(time > end);
    }, 1000);
    return () => clearInterval(tick);
  }, [locked, end]);

  return locked ? Math.max(0, Math.floor((end - now) / 1000)) : undefined;
}
