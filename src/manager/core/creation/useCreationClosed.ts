import { parseISO } from 'date-fns/parseISO';
import { useEffect, useState } from 'react';
import { waitUntil } from '@/platform/waitUntil';
import { settings } from '@/settings';
import { useAppSelector } from '@/store/hooks';
import { END_DAY } from '../rules/gameConstants';

const deadline = parseISO(settings.managerTeamDeadline).getTime();

/** Whether it is too late in the season to put a team together, from the very moment on. */
export function useCreationClosed(): boolean {
  const isOver = useAppSelector(({ matches }) => matches.currentDay?.day === END_DAY);
  const [isLate, setLate] = useState(() => Date.now() > deadline);
  useEffect(() => (isLate ? undefined : waitUntil(deadline, () => setLate(true))), [isLate]);
  return isOver || isLate;
}
