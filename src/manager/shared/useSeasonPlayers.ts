import appConfig from '@/config';
import { unwrap } from '@/plain/rows';
import { playersOfSeason } from '@/players/loading/serieAPlayers';
import { useAppSelector } from '@/store/hooks';
import { useGamePlayers } from '../core/useGamePlayers';

/** The players by `player_id`. Those who have left the league, but not their teams, follow once they are read. */
export function useSeasonPlayers() {
  const season = useAppSelector((state) => playersOfSeason(state, appConfig.currentSeason));
  return useGamePlayers() ?? unwrap(season, 'player_id');
}
