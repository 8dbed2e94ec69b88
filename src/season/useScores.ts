import { useGetNextMatches, useGetPlayedMatches, useGetProbabili, useGetStandings } from '@/api/main/hooks';
import { retryOf } from '@/api/retryOf';
import appConfig from '@/config';
import { hasGivenScores } from '@/players/list/deployability';
import { useAppSelector } from '@/store/hooks';
import { brivoloOpt } from '@/store/slices/season';
import { useIndexRetry } from './data/useIndexRetry';

const { season } = appConfig;

/** Whether the index that the person follows has scores to choose players by, and if not, why. */
export function useScores() {
  const table = useAppSelector((state) => state.season.deployability);
  const isHouse = useAppSelector((state) => state.season.selectedIS.id === brivoloOpt.id);
  const lineups = useGetProbabili({});
  const next = useGetNextMatches({ season });
  const played = useGetPlayedMatches({});
  const standings = useGetStandings({ season });
  const retryIndex = useIndexRetry();
  return {
    /** There is a table. */
    isReady: Boolean(table),
    /** Between two seasons, or before anybody knows who will play: there is nothing to compute. */
    isPause: isEmpty(lineups[0]) || isEmpty(next[0]?.nextMatches),
    /** The creator has given none for the next match day yet. */
    isUnpublished: !isHouse && table != null && !hasGivenScores(table),
    /** Asks again for what cannot come by itself. */
    retry: retryIndex ?? (table ? undefined : retryOf(lineups, next, played, standings)),
  };
}

const isEmpty = (reply: object | undefined) => reply !== undefined && Object.keys(reply).length === 0;
