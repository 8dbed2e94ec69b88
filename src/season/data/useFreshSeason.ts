import { useFocusEffect } from '@react-navigation/native';
import type { FetchBaseQueryError } from '@reduxjs/toolkit/query';
import { useCallback } from 'react';
import { isLineLost } from '@/api/isFinal';
import { untilDone } from '@/api/lineBack';
import { generalApi } from '@/api/main/generalApi';
import appConfig from '@/config';
import { settings } from '@/settings';
import { useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import { rolesOwner } from './leagueTeams';
import { followedCreator } from './useDeployability';

/** In seconds: what the start or another page has just read is not read again. */
const recent = { ifOlderThan: 60 };
const matchDay = { season: appConfig.season };

const { getNextMatches } = generalApi.endpoints;
const { getRunningQueriesThunk, prefetch } = generalApi.util;

/** What may have changed since the last regular reading, shortly before a deadline above all. */
export function readSeasonAgain() {
  const state = store.getState();
  store.dispatch(prefetch('getNextMatches', matchDay, recent));
  store.dispatch(prefetch('getProbabili', {}, recent));
  const league = state.persisted.season;
  if (league) store.dispatch(prefetch('getPlayerOverride', rolesOwner(league), recent));

  const day = getNextMatches.select(matchDay)(state).data?.day;
  // Before the day is known nobody's scores have been read.
  if (day === undefined) return;
  for (const creator_id of [settings.houseCreatorIds.editor, followedCreator(state)]) {
    if (creator_id) store.dispatch(prefetch('getDeployability', { creator_id, day }, recent));
  }
}

/**
 * For what people choose their lineups by: whoever opens it, or comes back to it, finds what is known now, and without
 * a line as soon as there is one.
 */
export function useFreshSeason() {
  const isAppInFront = useAppSelector(({ api }) => api.config.focused);
  useFocusEffect(
    useCallback(() => {
      if (!isAppInFront) return;
      let isOpen = true;
      async function read() {
        if (!isOpen) return;
        readSeasonAgain();
        const running = store.dispatch(getRunningQueriesThunk()).map(async (reply) => {
          const { error } = await reply;
          if (error && isLineLost(error as FetchBaseQueryError)) throw error;
        });
        // One that hangs must not hold up the others.
        await Promise.all(running);
      }
      untilDone(read);
      return () => {
        isOpen = false;
      };
    }, [isAppInFront]),
  );
}
