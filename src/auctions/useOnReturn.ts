import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useAppSelector } from '@/store/hooks';

/** Runs whenever the person comes to the page, from another one or from another app. Tells whether he looks at it. */
export function useOnReturn(act: () => unknown): boolean {
  const isFocused = useIsFocused();
  const isInFront = useAppSelector(({ api }) => api.config.focused);
  const isLooking = isFocused && isInFront;
  const run = useEffectEvent(act);
  useEffect(() => {
    if (isLooking) run();
  }, [isLooking]);
  return isLooking;
}
