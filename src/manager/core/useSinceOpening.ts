import { useIsFocused } from '@react-navigation/native';
import type { QueryStatus } from '@reduxjs/toolkit/query';
import { useEffect, useState } from 'react';
import { gameApi } from '@/api/game/gameApi';
import { useAppSelector } from '@/store/hooks';

/**
 * Read again whenever the page comes to the front, as another phone may have traded or saved a lineup. Nobody begins
 * with what was read before the page was opened.
 */
export function useSinceOpening<Data>(
  name: 'getBrvTeam' | 'getLastLineup',
  [data, status, reread]: readonly [Data | undefined, QueryStatus, () => unknown],
) {
  const isInFront = useIsFocused();
  useEffect(() => {
    if (isInFront) reread();
  }, [isInFront, reread]);

  const readAt = useAppSelector((state) => gameApi.endpoints[name].select()(state).fulfilledTimeStamp);
  const [before] = useState(readAt);
  return [readAt === before ? undefined : data, status, reread] as const;
}
