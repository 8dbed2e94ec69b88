import { QueryStatus } from '@reduxjs/toolkit/query';
import { useGetPlayersByYear } from '@/api/main/hooks';
import appConfig from '@/config';
import { checkPlayers } from '@/players/loading/checkPlayers';
import { pastPlayersQuery } from '@/players/loading/pastPlayersQuery';
import { playersOfSeason } from '@/players/loading/serieAPlayers';
import { useAppSelector } from '@/store/hooks';
import { type GamePlayers, gamePlayers } from './gamePlayers';

/** Nothing until both lists are there. */
export function useGamePlayers(): GamePlayers | undefined {
  const season = useAppSelector((state) => playersOfSeason(state, appConfig.currentSeason));
  const [past] = useGetPlayersByYear(pastPlayersQuery);
  return season?.length && past ? gamePlayers(season, past) : undefined;
}

/** Where they come from, for `retryOf`: without one of the lists there would be a wait without an end. */
export function useGamePlayerLoads() {
  const season = useAppSelector((state) => playersOfSeason(state, appConfig.currentSeason));
  const isMissing = useAppSelector(({ player }) => player.missing['serie-a']);
  const past = useGetPlayersByYear(pastPlayersQuery);
  const status = isMissing ? QueryStatus.rejected : QueryStatus.pending;
  return [[season, status, checkPlayers], past] as const;
}
