import { unwrap } from '@/api/rows';
import appConfig from '@/config';
import { playersOfSeason } from '@/players/loading/serieAPlayers';
import { useAppSelector } from '@/store/hooks';

/** The current season's players by `player_id`. */
export function useSeasonPlayers() {
  return unwrap(
    useAppSelector((state) => playersOfSeason(state, appConfig.currentSeason)),
    'player_id',
  );
}
