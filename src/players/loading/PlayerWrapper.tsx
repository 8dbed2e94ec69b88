import { useEffect } from 'react';
import { useAppSelector } from '@/store/hooks';
import { forgetRoleChoices } from './roleSources';
import { useCheckPlayers } from './useCheckPlayers';
import { useGetAllPlayers } from './useGetAllPlayers';
import { useGetPrevPlayersStats } from './useGetPrevPlayersStats';

/** Draws nothing; as long as it is mounted, the player database is loaded and kept up to date. */
export function PlayerWrapper() {
  useCheckPlayers();
  useGetAllPlayers();
  useGetPrevPlayersStats();

  const isSignedIn = useAppSelector(({ auth }) => auth.token !== null);
  useEffect(() => {
    if (!isSignedIn) forgetRoleChoices();
  }, [isSignedIn]);

  return null;
}
