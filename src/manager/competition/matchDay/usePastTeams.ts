import { useEffect } from 'react';
import appConfig from '@/config';
import { checkPlayers } from '@/players/loading/checkPlayers';
import type { BRVMatch } from '@/store/records/game';
import type { GamePlayers } from '../../core/gamePlayers';
import { pastTeams } from './pastTeams';

const hasStatistics = (players: GamePlayers, day: number) =>
  Object.values(players).some((player) =>
    player?.gamestats?.some((row) => row.day === day && row.season === appConfig.currentSeason),
  );

/** Who scored in each match of a day that is over; nothing as long as the players' file lacks the day. */
export function usePastTeams(matches?: readonly BRVMatch[], players?: GamePlayers, day?: number) {
  const isCounted = players && day ? hasStatistics(players, day) : undefined;
  // It comes some time after the last whistle, and is looked for every few minutes only.
  useEffect(() => {
    if (isCounted === false) checkPlayers();
  }, [isCounted]);
  return matches && players && day && isCounted ? pastTeams(matches, players, day) : undefined;
}
