import appConfig from '@/config';
import { useAppSelector } from '@/store/hooks';
import { buildPlayersStats } from '../table/buildSeason';

/** The current season's players, and the statistics of the season that the person has chosen. */
export function useTablePlayers() {
  const players = useAppSelector(({ player }) => player.allPlayers[appConfig.currentSeason]);
  const season = useAppSelector(({ persisted }) => persisted.seasonSelected) ?? appConfig.currentSeason;
  const ofSeason = useAppSelector(({ player }) => player.allPlayers[season]);
  return { players, playersStats: ofSeason && buildPlayersStats(ofSeason, season) };
}
