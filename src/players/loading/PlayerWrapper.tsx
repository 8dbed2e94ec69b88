import { useEffect } from 'react';
import appConfig from '@/config';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setSeasonSelected } from '@/store/slices/persisted';
import { chosenSeason } from './chosenSeason';
import { forgetRoleChoices } from './roleSources';
import { useCheckPlayers } from './useCheckPlayers';
import { useGetAllPlayers } from './useGetAllPlayers';
import { useGetPrevPlayersStats } from './useGetPrevPlayersStats';

/** Draws nothing; as long as it is mounted, the player database is loaded and kept up to date. */
export function PlayerWrapper() {
  useCheckPlayers();
  useGetAllPlayers();
  const dispatch = useAppDispatch();
  useGetPrevPlayersStats(useAppSelector(chosenSeason), () =>
    dispatch(setSeasonSelected({ season: appConfig.currentSeason })),
  );

  const isSignedIn = useAppSelector(({ auth }) => auth.token !== null);
  useEffect(() => {
    if (!isSignedIn) forgetRoleChoices();
  }, [isSignedIn]);

  return null;
}
