import appConfig from '@/config';
import { unwrap } from '@/plain/rows';
import { playersOfSeason } from '@/players/loading/serieAPlayers';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUser } from '@/store/slices/auth';
import { brivoloOpt } from '@/store/slices/season';
import { useIndexRetry } from '../data/useIndexRetry';
import { useOwnTable } from './useOwnTable';

const { currentSeason } = appConfig;

/** What the probable lineups show to the signed-in person: a creator sees his own index and classic roles. */
export function useProbabiliInputs() {
  const user = useAppSelector(selectCurrentUser);
  const league = useAppSelector(({ persisted }) => persisted.season);
  const followed = useAppSelector(({ season }) => season.selectedIS);
  const shownTable = useAppSelector(({ season }) => season.deployability);
  const deployabilityVarno = useAppSelector(({ season }) => season.deployabilityVarno);
  const deployableValues = useAppSelector(({ season }) => season.deployableValues);
  const players = useAppSelector((state) => playersOfSeason(state, currentSeason));
  const minMax = useAppSelector(({ player }) => player.min_max?.[currentSeason]);

  const { creator_id, table: ownTable, retry } = useOwnTable();
  const retryIndex = useIndexRetry();
  const deployability = shownTable ?? undefined;
  const isHouse = followed.id === brivoloOpt.id;
  // A table that is still being read counts: the page would change its shape twice.
  const hasValues = !deployability || Object.keys(deployability).length > 0;
  return {
    isMantra: !creator_id && league?.season_type === 'mantra',
    selectedIS: creator_id ? { id: creator_id, name: user?.username ?? '', image: user?.image } : followed,
    showIS: Boolean(creator_id) || isHouse || hasValues,
    isCreatorDeployability: !creator_id && !isHouse,
    isCreator: Boolean(creator_id),
    deployability,
    deployabilityVarno,
    deployableValues,
    /** By `player_id`. A creator's own also while he follows the house's index. */
    advices: creator_id ? ownTable : retryIndex ? undefined : deployability,
    /** Reads the advice once more; there only after a failure. */
    retryAdvices: creator_id ? retry : retryIndex,
    playersMap: unwrap(players, 'player_id'),
    minMax,
  };
}

export type ProbabiliInputs = ReturnType<typeof useProbabiliInputs>;
