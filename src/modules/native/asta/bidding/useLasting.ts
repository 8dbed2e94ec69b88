import { useEffect, useState } from 'react';

/** Whether something has been so for this many milliseconds without a break. */
export function useLasting(isSo: boolean, time: number): boolean {
  const [lasting, setLasting] = useState(false);
  useEffect(() => {
    if (!isSo) return;
    const timer = setTimeout(() => setLasting(true), time);
    return () => {
      clearTimeout(timer);
      setLasting(false);
    };
  }, [isSo, time]);
  return isSo && lasting;
}
