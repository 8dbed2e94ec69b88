import { useGetBRVMatches, useGetBRVPreviousMatches, useGetDayMatches } from '@/api/game/hooks';
import type { MatchDayKind } from '../../shared/matchSides';

/** In seconds. */
const RECENT = 30;

/** The running day's matches, those of the day given, or those of the last one. */
export function useMatchesOfDay(type: MatchDayKind, day: number | undefined) {
  const isOver = type === 'prev';
  // Whoever has drawn no creator gets one when the first match begins.
  const running = useGetBRVMatches({ skip: isOver, refetchOnMountOrArgChange: RECENT });
  const last = useGetBRVPreviousMatches({ skip: !isOver || day !== undefined });
  const given = useGetDayMatches({ day: day ?? 0 }, { skip: !isOver || day === undefined });
  if (!isOver) return running;
  return day === undefined ? last : given;
}
