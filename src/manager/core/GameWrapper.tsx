import { useState } from 'react';
import { useAppSelector } from '@/store/hooks';
import { DayReader } from './live/DayReader';
import { useCalculateMatchData } from './live/useCalculateMatchData';
import { usePrepareGameData } from './live/usePrepareGameData';

/** Keeps the manager game up to date for as long as somebody is signed in. */
export function GameWrapper() {
  usePrepareGameData();
  useCalculateMatchData();
  const day = useAppSelector(({ matches }) => matches.currentDay?.day);
  const [firstDay, setFirstDay] = useState(day);
  if (firstDay === undefined && day !== undefined) setFirstDay(day);
  return firstDay === undefined || day === firstDay ? null : <DayReader key={day} />;
}
