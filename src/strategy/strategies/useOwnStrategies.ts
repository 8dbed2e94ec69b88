import { deepEqual } from 'fast-equals';
import { useLayoutEffect } from 'react';
import { readAgain } from '@/api/cachedReply';
import type { QueryOptions } from '@/api/dataHooks';
import { generalApi } from '@/api/main/generalApi';
import { useGetPublicStrategies, useGetStrategies } from '@/api/main/hooks';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { plannedStrategies } from '@/store/plannedStrategies';
import type { Strategy } from '@/store/records/strategies';
import { selectStrategy } from '@/store/selectStrategy';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { setStrategy } from '@/store/slices/strategy';
import { store } from '@/store/store';
import { isOwnStrategyOpen } from '../editOwnStrategy';
import { deletedStrategies } from './deletedStrategies';
import { isListUpToDate, latestListRequest, showChanged } from './saveStrategy';

/**
 * The open strategy, and the list's latest request by then: its reply may be older than one that was just made.
 * There was none yet when the strategy has been open since the last start.
 */
let opened: { strategy_id?: string; list?: string } = {};

/** The person's strategies. The open one follows its list: somebody else, or another phone, may have changed it. */
export function useOwnStrategies(options?: QueryOptions) {
  const list = useGetStrategies(options);
  const [strategies, status] = list;
  const strategy_id = useAppSelector(({ strategy }) => strategy.strategy?.strategy_id);
  useLayoutEffect(() => {
    if (opened.strategy_id !== strategy_id) opened = { strategy_id, list: latestListRequest() };
  }, [strategy_id]);
  useLayoutEffect(() => {
    if (strategies && status === 'fulfilled') refreshOpenStrategy(strategies);
  }, [strategies, status]);
  const [published] = useGetPublicStrategies();
  useLayoutEffect(() => {
    if (strategies && published) refreshFollowedStrategy(published, strategies);
  }, [strategies, published]);
  return list;
}

export function refreshOpenStrategy(strategies: readonly Strategy[]) {
  const open = store.getState().strategy.strategy;
  if (!open || !isListUpToDate(open.strategy_id)) return;
  const listed = strategies.find(({ strategy_id }) => strategy_id === open.strategy_id);
  if (!listed) {
    if (isGone(open)) leave(open, strategies);
    return;
  }
  // Chosen from a list it is meant: somebody may want to look something up in it.
  if (listed.season !== appConfig.nextSeason && !opened.list) {
    openLatest(strategies);
    return;
  }
  if (!deepEqual({ ...open, ...noStamps }, { ...listed, ...noStamps })) showChanged(listed);
}

/** Whether one that the list lacks was deleted on another phone. What this one deletes, its own screens see to. */
function isGone(open: Strategy): boolean {
  const { status } = generalApi.endpoints.getStrategies.select()(store.getState());
  const isNewer = status === 'fulfilled' && latestListRequest() !== opened.list;
  return isNewer && !open.app_user && !deletedStrategies.has(open);
}

/** A creator goes on working on what he has published. Credits and rules may be the person's own. */
function refreshFollowedStrategy(published: readonly Strategy[], strategies: readonly Strategy[]) {
  const open = store.getState().strategy.strategy;
  if (!open?.app_user || isOwnStrategyOpen(store.getState())) return;
  const listed = published.find(({ strategy_id }) => strategy_id === open.strategy_id);
  if (!listed) {
    leave(open, strategies);
    return;
  }
  const { strategy_name, custom_fasce, budget } = listed;
  const present = { ...open, strategy_name, custom_fasce, budget };
  if (!deepEqual(present, open)) store.dispatch(setStrategy(present));
}

/** Sees whether a creator has changed or withdrawn the strategy that is open. */
export async function rereadFollowedStrategy() {
  if (!store.getState().strategy.strategy?.app_user) return;
  const { getPublicStrategies, getStrategies } = generalApi.endpoints;
  const published = await readAgain(getPublicStrategies, undefined).catch(() => undefined);
  if (published) refreshFollowedStrategy(published, getStrategies.select()(store.getState()).data ?? []);
}

/** Nobody should go on editing another strategy without knowing. */
function leave({ strategy_name, app_user }: Strategy, strategies: readonly Strategy[]) {
  const text = app_user ? 'strategy_unavailable_text' : 'strategy_gone_text';
  const message = translation.t(text, { name: strategy_name });
  store.dispatch(setShowSnackbar({ message, withMargin: true }));
  openLatest(strategies);
}

function openLatest(strategies: readonly Strategy[]) {
  const [latest] = plannedStrategies(strategies);
  if (latest) selectStrategy(latest);
  else store.dispatch(setStrategy(null));
}

/** These also change with every edit of a player, which is no reason to draw the whole table again. */
const noStamps = { last_update: undefined, updated_at: undefined, old_credits: undefined };
