import { useState } from 'react';
import { useAppSelector } from '@/store/hooks';
import { BannerGame } from './home/BannerGame';
import { RulesModal } from './home/RulesModal';
import { DayReader } from './live/DayReader';
import { useCalculateMatchData } from './live/useCalculateMatchData';
import { usePrepareGameData } from './live/usePrepareGameData';

/** Keeps the manager game up to date for as long as somebody is signed in, and draws what it shows on any page. */
export function GameWrapper() {
  usePrepareGameData();
  useCalculateMatchData();
  const day = useAppSelector(({ matches }) => matches.currentDay?.day);
  const [firstDay, setFirstDay] = useState(day);
  if (firstDay === undefined && day !== undefined) setFirstDay(day);
  const showRules = useAppSelector(({ matches }) => matches.showRules);
  return (
    <>
      {firstDay === undefined || day === firstDay ? null : <DayReader key={day} />}
      {showRules ? <RulesModal /> : null}
      <BannerGame />
    </>
  );
}
