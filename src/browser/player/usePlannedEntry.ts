import { useEffect } from 'react';
import { useGetPlayerStrategyFilterByPlayer } from '@/api/main/hooks';
import { useAppSelector } from '@/store/hooks';
import type { PlayerStrategy } from '@/store/records/strategies';
import { amountOf } from '@/strategy/percentages';
import { rereadPlan } from '@/strategy/rereadPlan';

/** What the open strategy plans for a player. */
export interface PlannedEntry {
  /** Until the plan is loaded, as the sheet was opened with it: enough to look at, too little to edit. */
  entry?: PlayerStrategy;
  status: 'loading' | 'failed' | 'loaded';
  retry: () => unknown;
}

/** The cached list decides, since a refused edit is taken back there. */
export function usePlannedEntry(player_id: string, given?: PlayerStrategy): PlannedEntry {
  const strategy = useAppSelector((state) => state.strategy.strategy);
  const strategy_id = strategy?.strategy_id ?? '';
  const [entries, request, retry] = useGetPlayerStrategyFilterByPlayer(
    { strategy_id },
    { skip: !strategy_id },
  );
  useEffect(() => {
    rereadPlan();
  }, []);
  const unloaded = request === 'rejected' ? 'failed' : 'loading';
  const status = entries ? 'loaded' : unloaded;
  if (!strategy) return { status, retry };

  const isGiven = given?.player_id === player_id && given.strategy_id === strategy_id;
  const known = entries ? entries[player_id] : isGiven ? given : undefined;
  // The planner's table reckons with the share: an open strategy may have other credits than its entries.
  const price = amountOf(known?.perc_price ?? 0, strategy.credits);
  return { entry: { player_id, strategy_id, ...known, price }, status, retry };
}
