import { useGetNextMatches, useGetPlayedMatches, useGetProbabili, useGetStandings } from '@/api/main/hooks';
import { retryOf } from '@/api/retryOf';
import appConfig from '@/config';
import { useAppSelector } from '@/store/hooks';
import { useIndexRetry } from './data/useIndexRetry';

const { season } = appConfig;

/** Whether there is a table of the index that the person follows, and what asks again if it cannot come by itself. */
export function useScores() {
  const table = useAppSelector((state) => state.season.deployability);
  const lineups = useGetProbabili({});
  const next = useGetNextMatches({ season });
  const played = useGetPlayedMatches({});
  const standings = useGetStandings({ season });
  const retryIndex = useIndexRetry();
  // Between two seasons there is nothing to compute.
  const isPause = isEmpty(lineups[0]) || isEmpty(next[0]?.nextMatches);
  return {
    isReady: Boolean(table) || isPause,
    retry: retryIndex ?? (table ? undefined : retryOf(lineups, next, played, standings)),
  };
}

const isEmpty = (reply: object | undefined) => reply !== undefined && Object.keys(reply).length === 0;
