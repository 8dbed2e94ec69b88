import type { QueryStatus } from '@reduxjs/toolkit/query';
import { useEffect } from 'react';
import { useGetPlayersPrices } from '@/api/game/hooks';
import { useGetNextMatches, useGetPlayersRating } from '@/api/main/hooks';
import appConfig from '@/config';
import { useAppSelector } from '@/store/hooks';
import { loadCurrentPlayers } from './loadCurrentPlayers';
import { updateNextMatches, updatePricesPlayers, updateRatingPlayers } from './playerFigures';

/** In ms. */
const PAUSE_AFTER_FAILURE = 30_000;

/** Keeps the current season's players in the store: from their file, with what the services know beside it. */
export function useGetAllPlayers() {
  const lastDownload = useAppSelector(({ persisted }) => persisted.playerLastUpdate);
  const nextMatches = useLasting(useGetNextMatches({ season: appConfig.season }));
  const ratings = useLasting(useGetPlayersRating());
  const prices = useLasting(useGetPlayersPrices());

  // biome-ignore lint/correctness/useExhaustiveDependencies: each download brings a new file
  useEffect(() => {
    loadCurrentPlayers();
  }, [lastDownload]);

  useEffect(() => {
    if (nextMatches) updateNextMatches(nextMatches.nextMatches);
  }, [nextMatches]);

  useEffect(() => {
    if (ratings) updateRatingPlayers(ratings, prices ?? {});
    else if (prices) updatePricesPlayers(prices);
  }, [ratings, prices]);
}

/** The data of a query that is asked again some time after a failure: it stays mounted as long as the app runs. */
function useLasting<Data>([data, status, refetch]: readonly [Data, QueryStatus, () => unknown]): Data {
  useEffect(() => {
    if (status !== 'rejected') return;
    const timer = setTimeout(refetch, PAUSE_AFTER_FAILURE);
    return () => clearTimeout(timer);
  }, [status, refetch]);
  return data;
}
