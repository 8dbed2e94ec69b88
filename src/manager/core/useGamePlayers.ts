import { useGetPlayersByYear } from '@/api/main/hooks';
import appConfig from '@/config';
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
