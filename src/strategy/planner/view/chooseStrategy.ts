import { plannedStrategies } from '@/store/plannedStrategies';
import type { Strategy } from '@/store/records/strategies';

/** The open strategy if the planner can show it, else the first of the user's own for the coming season. */
export function chooseStrategy(
  open: Strategy | null | undefined,
  strategies: readonly Strategy[],
  published: readonly Strategy[],
): Strategy | undefined {
  const planned = plannedStrategies(strategies);
  const isShown = [...planned, ...published].some(({ strategy_id }) => strategy_id === open?.strategy_id);
  return open && isShown ? open : planned[0];
}
