import { deepEqual } from 'fast-equals';
import { useLayoutEffect } from 'react';
import { useGetStrategies } from '@/api/main/hooks';
import type { Strategy } from '@/store/records/strategies';
import { store } from '@/store/store';
import { isListUpToDate, showChanged } from './saveStrategy';

/** The person's strategies. The open one follows its record in the list: another phone may have changed it. */
export function useOwnStrategies() {
  const list = useGetStrategies();
  const [strategies, status] = list;
  useLayoutEffect(() => {
    if (strategies && status === 'fulfilled') refreshOpenStrategy(strategies);
  }, [strategies, status]);
  return list;
}

export function refreshOpenStrategy(strategies: readonly Strategy[]) {
  const open = store.getState().strategy.strategy;
  const listed = strategies.find(({ strategy_id }) => strategy_id === open?.strategy_id);
  if (!open || !listed || !isListUpToDate(listed.strategy_id)) return;
  if (!deepEqual({ ...open, ...noStamps }, { ...listed, ...noStamps })) showChanged(listed);
}

/** These also change with every edit of a player, which is no reason to draw the whole table again. */
const noStamps = { last_update: undefined, updated_at: undefined, old_credits: undefined };
