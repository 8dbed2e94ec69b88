import { useFocusEffect } from '@react-navigation/native';
import type { FetchBaseQueryError } from '@reduxjs/toolkit/query';
import { useCallback } from 'react';
import { gameApi } from '@/api/game/gameApi';
import { isUnreachable } from '@/api/isFinal';
import { lineBack } from '@/api/lineBack';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** What was read so lately, in seconds, is not read again. */
const recent = { ifOlderThan: 3 };

const shown = [
  'getCurrentDay',
  'getBrvInfo',
  'getMedals',
  'getRewards',
  'getBrvPacks',
  'getLastLineup',
  'getBrvMatches',
  'getUserEvents',
  'getFriendlyMatchRequests',
  'getBrvLeaderboard',
  'getBrvDivisionRanking',
] as const;

/**
 * Whoever comes back to the game's home, or with it to the app, may have played on another phone meanwhile. Without a
 * line the home asks again until there is one.
 */
export function useFreshHome() {
  const dispatch = useAppDispatch();
  const isAppInFront = useAppSelector(({ apiGame }) => apiGame.config.focused);
  useFocusEffect(
    useCallback(() => {
      if (!isAppInFront) return;
      let isOpen = true;
      async function read(name: (typeof shown)[number]) {
        for (let waits = 0; isOpen; waits++) {
          dispatch(gameApi.util.prefetch(name, undefined, recent));
          const reply = await dispatch(gameApi.util.getRunningQueryThunk(name, undefined));
          if (!reply?.error || !isUnreachable(reply.error as FetchBaseQueryError)) return;
          await lineBack(waits);
        }
      }
      for (const name of shown) read(name);
      return () => {
        isOpen = false;
      };
    }, [dispatch, isAppInFront]),
  );
}
