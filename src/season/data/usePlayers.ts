import { QueryStatus } from '@reduxjs/toolkit/query';
import appConfig from '@/config';
import { checkPlayers } from '@/players/loading/checkPlayers';
import { playersOfSeason } from '@/players/loading/serieAPlayers';
import { useAppSelector } from '@/store/hooks';

/** The season's players, as a query would give them. */
export function usePlayers() {
  const players = useAppSelector((state) => playersOfSeason(state, appConfig.currentSeason));
  const areMissing = useAppSelector(({ player }) => player.missing['serie-a']);
  return [players, areMissing ? QueryStatus.rejected : QueryStatus.pending, checkPlayers] as const;
}
