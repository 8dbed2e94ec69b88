import { useGetBRVMatches, useGetBRVPreviousMatches, useGetDayMatches } from '@/api/game/hooks';
import type { MatchDayKind } from '../../shared/matchSides';

/** The running day's matches, those of the day given, or those of the last one. */
export function useMatchesOfDay(type: MatchDayKind, day: number | undefined) {
  const isOver = type === 'prev';
  const running = useGetBRVMatches({ skip: isOver });
  const last = useGetBRVPreviousMatches({ skip: !isOver || day !== undefined });
  const given = useGetDayMatches({ day: day ?? 0 }, { skip: !isOver || day === undefined });
  if (!isOver) return running;
  return day === undefined ? last : given;
}
