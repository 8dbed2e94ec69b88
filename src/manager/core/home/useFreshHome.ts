import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { gameApi } from '@/api/game/gameApi';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** What was read so lately, in seconds, is not read again. */
const recent = { ifOlderThan: 3 };

const shown = [
  'getBrvInfo',
  'getMedals',
  'getRewards',
  'getBrvPacks',
  'getLastLineup',
  'getBrvMatches',
  'getFriendlyMatchRequests',
  'getBrvLeaderboard',
  'getBrvDivisionRanking',
] as const;

/** Whoever comes back to the game's home, or with it to the app, may have played on another phone meanwhile. */
export function useFreshHome() {
  const dispatch = useAppDispatch();
  const isAppInFront = useAppSelector(({ apiGame }) => apiGame.config.focused);
  useFocusEffect(
    useCallback(() => {
      if (!isAppInFront) return;
      for (const name of shown) dispatch(gameApi.util.prefetch(name, undefined, recent));
    }, [dispatch, isAppInFront]),
  );
}
