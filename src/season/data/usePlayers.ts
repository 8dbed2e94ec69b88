import appConfig from '@/config';
import { checkPlayers } from '@/players/loading/checkPlayers';
import { playersOfSeason } from '@/players/loading/serieAPlayers';
import { useAppSelector } from '@/store/hooks';

/** The season's players; `retry` if they could not be had. */
export function usePlayers() {
  const players = useAppSelector((state) => playersOfSeason(state, appConfig.currentSeason));
  const areMissing = useAppSelector(({ player }) => player.missing['serie-a']);
  return { players, retry: !players && areMissing ? checkPlayers : undefined };
}
