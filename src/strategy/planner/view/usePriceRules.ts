import { useEffect } from 'react';
import { leagueSize } from '@/players/file/auctionFigureNames';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Fantateam } from '@/store/records/auctions';
import type { Strategy } from '@/store/records/strategies';
import { selectStrategy } from '@/store/selectStrategy';
import { setModAndParticipants } from '@/store/slices/appGeneral';
import { setStrategyType } from '@/store/slices/strategy';
import { store } from '@/store/store';

/** The rule set and average prices follow the open strategy; in an auction room they are the auction's. */
export function usePriceRules(strategy?: Strategy | null, fantaTeams?: Record<string, Fantateam>) {
  const dispatch = useAppDispatch();
  const isAsta = fantaTeams !== undefined;
  useEffect(() => {
    // Whatever has replaced it since brings its own rules.
    const isStillOpen = strategy === store.getState().strategy.strategy;
    if (strategy && isStillOpen && !isAsta) selectStrategy(strategy);
  }, [strategy, isAsta]);

  const teams = Object.keys(fantaTeams ?? {}).length;
  const asta_type = useAppSelector(({ asta }) => asta.asta?.asta_type);
  const mod = useAppSelector(({ asta }) => asta.asta?.mod) || 'no_mod';
  // biome-ignore lint/correctness/useExhaustiveDependencies: opening a strategy brings its own rules along
  useEffect(() => {
    if (!asta_type || teams === 0) return;
    dispatch(setStrategyType(asta_type));
    dispatch(setModAndParticipants({ mod, participants: leagueSize(teams) }));
  }, [dispatch, asta_type, mod, teams, strategy]);
}
