import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useGetGuida, useGetStrategies } from '@/api/main/hooks';
import appConfig from '@/config';
import { useAppSelector } from '@/store/hooks';
import { plannedStrategies } from '@/store/plannedStrategies';
import { selectStrategy } from '@/store/selectStrategy';
import { NoStrategyDialog } from '@/strategy/NoStrategyDialog';

/** Sees to it that a strategy is open. Whoever has none is told once, when there is a guide to read behind it. */
export function NeededStrategy() {
  const isFocused = useIsFocused();
  const [guide] = useGetGuida({ season: appConfig.nextSeason });
  const [strategies] = useGetStrategies();
  const isOpen = useAppSelector(({ strategy }) => Boolean(strategy.strategy));
  const [isDismissed, setIsDismissed] = useState(false);

  const planned = strategies && plannedStrategies(strategies);
  const first = planned?.[0];
  useEffect(() => {
    if (isFocused && !isOpen && first) selectStrategy(first);
  }, [isFocused, isOpen, first]);

  const isNeeded = !isOpen && planned?.length === 0 && Boolean(guide?.length);
  return <NoStrategyDialog open={isNeeded && !isDismissed} onClose={() => setIsDismissed(true)} />;
}
