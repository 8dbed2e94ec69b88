import { useIsFocused } from '@react-navigation/native';
import { deepEqual } from 'fast-equals';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useGetSimulation } from '@/api/main/hooks';
import { confirmedValue } from '@/api/optimisticEdit';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { TeamSummary } from '@/store/records/auctions';
import type { Simulation } from '@/store/records/strategies';
import { setSimulazione } from '@/store/slices/simulazione';
import { useGoneStrategy } from '@/strategy/useGoneStrategy';
import { dumbSimulation } from '../squad/simulation';
import { rereadSquad, saveSquad } from './saveSquad';
import { readLegacySquad, readSquad, withPurchases } from './shownSquad';
import type { Planning } from './slots';

/**
 * A strategy's squad, in an auction with the team's purchases in it. What these change is saved by itself, and so is
 * a squad that an earlier version of the app has left on the device.
 */
export function useSquad(strategy_id: string, planning: Planning | undefined, team: TeamSummary | undefined) {
  const dispatch = useAppDispatch();
  const load = useGetSimulation({ strategy_id }, { skip: !strategy_id });
  const [reply, status] = load;
  useGoneStrategy(status === 'rejected');
  const legacy = useAppSelector(({ simulazione }) => simulazione.simulations?.[strategy_id]);
  const purchases = useAppSelector((state) => state.purchases.purchases);

  const inAuction = (squad: Simulation) =>
    team && planning ? withPurchases(squad, team, purchases ?? [], planning) : squad;
  const saved = readSquad(reply?.simulation);
  const left = !saved && legacy && planning ? readLegacySquad(legacy, planning.players) : undefined;
  const isLoaded = reply !== undefined && planning !== undefined;
  const squad = isLoaded ? inAuction(saved ?? left ?? dumbSimulation()) : undefined;
  const isUnsaved = squad !== undefined && !deepEqual(squad, saved ?? dumbSimulation());

  /** The last squad that was sent by itself: a refused one is not sent again as it is. */
  const sent = useRef<Simulation>(undefined);
  const [readFor, setReadFor] = useState<{ strategy_id: string; team?: TeamSummary }>();
  const isInFront = useAppSelector(({ api }) => api.config.focused);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!strategy_id || !isInFront || !isFocused) return;
    let isWanted = true;
    sent.current = undefined;
    rereadSquad(strategy_id).then((isRead) => {
      if (isRead && isWanted) setReadFor({ strategy_id, team });
    });
    return () => {
      isWanted = false;
    };
  }, [strategy_id, isInFront, isFocused, team]);

  const save = useEffectEvent(async () => {
    if (!squad || deepEqual(squad, sent.current)) return;
    sent.current = squad;
    const isSaved = await saveSquad({ strategy_id, simulation: squad });
    if (isSaved && left) dispatch(setSimulazione({ strategy_id, simulazione: null }));
  });
  // Another phone may have edited the squad since this one has read it.
  const isRead = readFor?.strategy_id === strategy_id && readFor.team === team;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each squad that is made anew is saved
  useEffect(() => {
    if (isRead && isUnsaved) save();
  }, [isRead, isUnsaved, squad]);

  // One that is shown and still to be saved does not count: the device may have the only copy.
  const isOutdated = Boolean(legacy && confirmedValue(reply)?.simulation);
  useEffect(() => {
    if (isOutdated) dispatch(setSimulazione({ strategy_id, simulazione: null }));
  }, [dispatch, strategy_id, isOutdated]);

  return { squad, inAuction, load };
}
