import { useGetCurrentDay } from '@/api/game/hooks';
import { useAppSelector } from '@/store/hooks';

/** The game's match day as the store keeps it, for `Loaded` and `retryOf`. */
export function useCurrentDay() {
  const day = useAppSelector(({ matches }) => matches.currentDay);
  const [, status, reread] = useGetCurrentDay();
  return [day, status, reread] as const;
}
