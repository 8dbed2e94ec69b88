import { useEffect, useEffectEvent, useState } from 'react';

/** Whether `delay` ms have passed since the control appeared. `onPassed` hears of a delay above 0 only. */
export function useDelay(delay: number, onPassed?: () => void): boolean {
  const [passed, setPassed] = useState(delay <= 0);
  const pass = useEffectEvent(() => {
    setPassed(true);
    onPassed?.();
  });

  useEffect(() => {
    if (passed) return;
    const timer = setTimeout(() => pass(), delay);
    return () => clearTimeout(timer);
  }, [passed, delay]);

  return passed;
}
