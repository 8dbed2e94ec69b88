import { useState } from 'react';
import { useTicking } from '@/platform/useNow';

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
  const [released, setReleased] = useState(!withTimer);
  const now = useTicking(1000, () => withTimer && !released);
  if (!released && now > end) setReleased(true);

  return withTimer && !released ? Math.max(0, Math.floor((end - now) / 1000)) : undefined;
}
