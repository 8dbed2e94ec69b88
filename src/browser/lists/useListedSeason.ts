import { useDeferredValue } from 'react';
import { useGetNextMatches } from '@/api/main/hooks';
import appConfig from '@/config';
import { filtersOfPage } from '@/players/list/filtersOfPage';
import { checkPlayers } from '@/players/loading/checkPlayers';
import { chosenSeason } from '@/players/loading/chosenSeason';
import { playersOfSeason } from '@/players/loading/serieAPlayers';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RuleSet } from '@/store/records/players';
import type { FiltersRequest } from '@/store/records/requests';
import { setOpenFilters } from '@/store/slices/appGeneral';
import { useKnownOwners } from './useKnownOwners';

/**
 * The players that a page lists, what it filters them by, and what it has to wait for. They have the roles of the rule
 * set, or those of the open strategy.
 */
export function useListedSeason(page: Pick<FiltersRequest, 'type' | 'search'>, ruleSet?: RuleSet) {
  const dispatch = useAppDispatch();
  const strategy = useAppSelector((state) => state.strategy.strategy);
  const isMantra = (ruleSet ?? strategy?.strategy_type) === 'mantra';
  const season = useAppSelector(chosenSeason);
  const players = useAppSelector((state) => playersOfSeason(state, season));
  const isMissing = useAppSelector(({ player }) => player.missing['serie-a']);
  // The filters' sheet can go down meanwhile.
  const selection = useDeferredValue(useAppSelector(({ appGeneral }) => appGeneral.selectedFilters));
  const filters = filtersOfPage(selection, { type: page.type, isMantra });
  const league = useKnownOwners(filters.playerSelection === 'svincolati');
  const [nextMatches] = useGetNextMatches({ season: appConfig.season });

  const retry = league.retry ?? (!players && isMissing ? checkPlayers : undefined);
  return {
    strategy,
    isMantra,
    season,
    filters,
    seasonTeams: league.teams,
    /** Absent until it is known whom to list. */
    players: league.isWaiting || retry ? undefined : players,
    /** Asks again for what could not be had. */
    retry,
    openFilters: () => dispatch(setOpenFilters({ ...page, isMantra, day: nextMatches?.day })),
  };
}
