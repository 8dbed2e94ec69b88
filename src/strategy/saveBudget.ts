import type { Strategy } from '@/store/records/strategies';
import { store } from '@/store/store';
import { editOwnStrategy } from './editOwnStrategy';
import { saveStrategy } from './strategies/saveStrategy';

/** Changes how the open strategy splits its credits. Of somebody else's the person is offered a copy. */
export function saveBudget(split: (strategy: Strategy) => NonNullable<Strategy['budget']>) {
  editOwnStrategy(() => {
    // Read now: a quick second step builds on the first one, drawn or not.
    const { strategy } = store.getState().strategy;
    if (strategy) saveStrategy({ strategy_id: strategy.strategy_id, budget: split(strategy) });
  });
}
