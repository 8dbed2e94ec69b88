import { useEffect, useState } from 'react';

/** Whether something has stayed as it is for this many milliseconds without a break. */
export function useLasting(present: unknown, time: number): boolean {
  const [lasting, setLasting] = useState<{ value: unknown } | null>(null);
  useEffect(() => {
    const timer = setTimeout(() => setLasting({ value: present }), time);
    return () => {
      clearTimeout(timer);
      setLasting(null);
    };
  }, [present, time]);
  return lasting !== null && lasting.value === present;
}
