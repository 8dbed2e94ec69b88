/*
 * Joins the listed season with the search text, the chosen statistics and the deployability values
 * in the store, and has `buildListPlayers` make the table from them. It takes the result of
 * `useListedSeason` whole, so its `players` decide whether there is a table at all.
 */
import { useGetProbabili } from '@/api/main/hooks';
import { calculateDeployability } from '@/lineup/deployability/calculateDeployability';
import { buildListPlayers } from '@/players/list/buildListPlayers';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUser } from '@/store/slices/auth';
import type { StatSelection } from '@/store/slices/persisted';
import { brivoloOpt } from '@/store/slices/season';
import type { useListedSeason } from './useListedSeason';

/** Undefined until it is known whom to list. */
export function usePlayerTable(
  { players, isMantra, seasonTeams, filters, strategy }: ReturnType<typeof useListedSeason>,
  search: string,
  statistics: StatSelection,
) {
  const [lineups] = useGetProbabili({});
  const creator_id = useAppSelector((state) => selectCurrentUser(state)?.creator_id);
  const selectedIS = useAppSelector(({ season }) => season.selectedIS);
  const creators = useAppSelector(({ season }) => season.deployability);
  const computed = useAppSelector(({ season }) => season.deployableValues);
  const editors = useAppSelector(({ season }) => season.deployabilityVarno);
  // True for a user with a `creator_id`, whatever is selected, and for whoever has selected
  // something other than `brivoloOpt`. It then passes `creators`, even when they are missing, and
  // does not fall back on `computed`.
  const isOfCreator = Boolean(creator_id) || selectedIS.id !== brivoloOpt.id;

  // The arguments go by position, and `computed` can stand in two of them, so keep their order.
  // The statistics lose their groups: `{ a: [1, 2], b: [3] }` arrives as `[1, 2, 3]`.
  return players
    ? buildListPlayers(
        players,
        isMantra,
        seasonTeams,
        filters,
        search,
        isOfCreator ? (creators ?? undefined) : computed,
        creator_id || selectedIS.id,
        computed,
        Boolean(creator_id),
        lineups,
        editors,
        Object.values(statistics).flat(),
        strategy,
        calculateDeployability,
      )
    : undefined;
}
