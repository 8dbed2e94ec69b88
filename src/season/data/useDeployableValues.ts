import { useEffect } from 'react';
import { useGetProbabili } from '@/api/main/hooks';
import { unwrap } from '@/api/rows';
import appConfig from '@/config';
import { getDeployableValues } from '@/lineup/deployability/deployableValues';
import { getTeamsValues } from '@/lineup/deployability/teamValues';
import { whenIdle } from '@/platform/idle';
import { playersOfSeason } from '@/players/loading/serieAPlayers';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setDeployableValues } from '@/store/slices/season';
import { store } from '@/store/store';
import { polled } from './polled';
import type { useMatchDay } from './useMatchDay';

/** Keeps up to date what the house's own deployability scores are computed from. */
export function useDeployableValues({ nextMatches, played, standings }: ReturnType<typeof useMatchDay>) {
  const dispatch = useAppDispatch();
  const [lineups] = useGetProbabili({}, polled);
  /** Changes with every new player list, not with each player's figures. */
  const list = useAppSelector(({ player }) => player.lists);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the players are read when the time has come
  useEffect(() => {
    if (!lineups || !played || !standings || !nextMatches) return;
    if (nextMatches.length === 0 || Object.keys(lineups).length === 0) return;
    return whenIdle(() => {
      const players = playersOfSeason(store.getState(), appConfig.currentSeason);
      if (!players?.length) return;
      const clubs = getTeamsValues(standings, played, nextMatches);
      const values = getDeployableValues(unwrap(players, 'player_id'), lineups, played, nextMatches, clubs);
      dispatch(setDeployableValues(unwrap(values, 'player_id')));
    });
  }, [lineups, played, standings, nextMatches, list, dispatch]);
}
