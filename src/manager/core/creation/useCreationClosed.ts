import { parseISO } from 'date-fns/parseISO';
import { useNow } from '@/platform/useNow';
import { settings } from '@/settings';
import { useAppSelector } from '@/store/hooks';
import { END_DAY } from '../rules/gameConstants';

const deadline = parseISO(settings.managerTeamDeadline).getTime();

/** Whether it is too late in the season to put a team together, from the very moment on. */
export function useCreationClosed(): boolean {
  const isOver = useAppSelector(({ matches }) => matches.currentDay?.day === END_DAY);
  return useNow(deadline) >= deadline || isOver;
}
