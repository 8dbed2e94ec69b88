import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { generalApi } from '@/api/main/generalApi';
import { lambdaApi } from '@/api/serverless/lambdaApi';
import { useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import { refreshOpenStrategy, rereadFollowedStrategy } from './strategies/useOwnStrategies';

/** In ms. What was read so lately is not read again. */
const FRESH = 3000;

const { getStrategies, getAllPlayerStrategyByRole, getAllPlayerStrategy, getPlayerOverride } =
  generalApi.endpoints;
const { getAllPlayerInterests } = lambdaApi.endpoints;
const again = { forceRefetch: true, subscribe: false };

let reading: Promise<void> | undefined;

/**
 * Reads the person's strategies, his targets, and the open strategy's entries and roles again, because another phone
 * may have changed them. Edits that are still to be saved stay shown, and so does everything when the server cannot be
 * reached.
 */
export function rereadPlan(): Promise<void> {
  reading ??= readOld().finally(() => {
    reading = undefined;
  });
  return reading;
}

async function readOld() {
  const state = store.getState();
  if (!state.auth.token) return;
  const of = { strategy_id: state.strategy.strategy?.strategy_id ?? '' };
  const owner = { owner_id: of.strategy_id };
  // The planner and the player sheet each have their own entries: read apart, they would show two prices.
  const others = [
    [
      getAllPlayerStrategyByRole.select(of),
      () => store.dispatch(getAllPlayerStrategyByRole.initiate(of, again)),
    ],
    [getAllPlayerStrategy.select(of), () => store.dispatch(getAllPlayerStrategy.initiate(of, again))],
    [getPlayerOverride.select(owner), () => store.dispatch(getPlayerOverride.initiate(owner, again))],
    [getAllPlayerInterests.select(), () => store.dispatch(getAllPlayerInterests.initiate(undefined, again))],
  ] as const;
  const known = others.filter(([select]) => !select(state).isUninitialized);
  const readAt = [getStrategies.select(), ...known.map(([select]) => select)].map(
    (select) => select(state).fulfilledTimeStamp ?? 0,
  );
  if (Math.min(...readAt) > Date.now() - FRESH) return;

  const [{ data: strategies, isSuccess }] = await Promise.all([
    store.dispatch(getStrategies.initiate(undefined, again)),
    rereadFollowedStrategy(),
    ...known.map(([, read]) => read()),
  ]);
  if (isSuccess) refreshOpenStrategy(strategies);
}

/** Sees to it that whoever comes back to the app finds the plan as he left it on another phone. */
export function useFreshPlan() {
  const isInFront = useAppSelector(({ api }) => api.config.focused);
  // The start itself has just read everything.
  const wasAway = useRef(false);
  useEffect(() => {
    if (isInFront && wasAway.current) rereadPlan();
    wasAway.current = !isInFront;
  }, [isInFront]);
}

/** The same for a page on which the plan is edited: it may have been opened long after the app. */
export function useFreshPlanOnPage() {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) rereadPlan();
  }, [isFocused]);
}
