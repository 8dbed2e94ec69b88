import appConfig from '@/config';
import { useFollowing } from '@/platform/useFollowing';
import { chosenSeason } from '@/players/loading/chosenSeason';
import { useAppSelector } from '@/store/hooks';
import { buildPlayersStats } from '../table/buildSeason';

/** The current season's players, and the statistics of the season that the person has chosen. */
export function useTablePlayers() {
  const players = useAppSelector(({ player }) => player.allPlayers[appConfig.currentSeason]);
  const chosen = useAppSelector(chosenSeason);
  const selectedSeason = useFollowing(chosen);
  const ofSeason = useAppSelector(({ player }) => player.allPlayers[selectedSeason]);
  return { players, selectedSeason, playersStats: ofSeason && buildPlayersStats(ofSeason, selectedSeason) };
}
