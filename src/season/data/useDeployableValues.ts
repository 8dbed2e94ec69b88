import { useEffect, useEffectEvent, useRef } from 'react';
import { useGetProbabili } from '@/api/main/hooks';
import appConfig from '@/config';
import { getDeployableValues } from '@/lineup/deployability/deployableValues';
import { getTeamsValues } from '@/lineup/deployability/teamValues';
import { unwrap } from '@/plain/rows';
import { whenIdle } from '@/platform/idle';
import { playersOfSeason } from '@/players/loading/serieAPlayers';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { PlayerWithStats } from '@/store/records/players';
import type { DeployabilityInput } from '@/store/records/seasons';
import { setDeployableValues } from '@/store/slices/season';
import { store } from '@/store/store';
import { polled } from './polled';
import type { useMatchDay } from './useMatchDay';

/** All at once would hold up whoever scrolls meanwhile: a tenth of a second on a computer, far more on a phone. */
const PLAYERS_AT_A_TIME = 40;

/** Keeps up to date what the house's own deployability scores are computed from. */
export function useDeployableValues({ day, nextMatches, played, standings }: ReturnType<typeof useMatchDay>) {
  const dispatch = useAppDispatch();
  const [lineups, , readLineups] = useGetProbabili({}, polled);
  const lineupsDay = useRef(day);
  const readAgain = useEffectEvent(() => void readLineups());
  useEffect(() => {
    // Those of the day before say who was suspended for it.
    if (lineupsDay.current !== undefined && lineupsDay.current !== day) readAgain();
    lineupsDay.current = day;
  }, [day]);
  /** Changes with every new player list, not with each player's figures. */
  const list = useAppSelector(({ player }) => player.lists);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the players are read when the time has come
  useEffect(() => {
    if (!lineups || !played || !standings || !nextMatches) return;
    if (nextMatches.length === 0 || Object.keys(lineups).length === 0) {
      // The last match day's scores would recommend players for no match.
      dispatch(setDeployableValues({}));
      return;
    }
    let callOff = whenIdle(() => {
      const players = playersOfSeason(store.getState(), appConfig.currentSeason);
      if (!players?.length) return;
      const clubs = getTeamsValues(standings, played, nextMatches);
      const values: DeployabilityInput[] = [];
      const computeNext = (left: readonly PlayerWithStats[]) => {
        const some = unwrap(left.slice(0, PLAYERS_AT_A_TIME), 'player_id');
        values.push(...getDeployableValues(some, lineups, played, nextMatches, clubs));
        const others = left.slice(PLAYERS_AT_A_TIME);
        if (others.length > 0) callOff = whenIdle(() => computeNext(others));
        else dispatch(setDeployableValues(unwrap(values, 'player_id')));
      };
      computeNext(players);
    });
    return () => callOff();
  }, [lineups, played, standings, nextMatches, list, dispatch]);
}
