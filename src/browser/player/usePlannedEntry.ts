import { useEffect } from 'react';
import { useGetPlayerStrategyFilterByPlayer } from '@/api/main/hooks';
import { plannedPrice } from '@/plain/percentages';
import { useAppSelector } from '@/store/hooks';
import type { PlayerStrategy } from '@/store/records/strategies';
import { rereadPlan } from '@/strategy/rereadPlan';
import { useRoomCredits } from '@/strategy/useRoomCredits';

/** What the open strategy plans for a player. */
export interface PlannedEntry {
  /** Until the plan is loaded, as the sheet was opened with it: enough to look at, too little to edit. */
  entry?: PlayerStrategy;
  /** In which the price is, as in the table behind the sheet: the league's in an auction's room. */
  credits: number;
  isInRoom: boolean;
  status: 'loading' | 'failed' | 'loaded';
  retry: () => unknown;
}

/** The cached list decides, since a refused edit is taken back there. */
export function usePlannedEntry(player_id: string, given?: PlayerStrategy): PlannedEntry {
  const strategy = useAppSelector((state) => state.strategy.strategy);
  const strategy_id = strategy?.strategy_id ?? '';
  const roomCredits = useRoomCredits();
  const credits = roomCredits ?? strategy?.credits ?? 0;
  const [entries, request, retry] = useGetPlayerStrategyFilterByPlayer(
    { strategy_id },
    { skip: !strategy_id },
  );
  useEffect(() => {
    rereadPlan();
  }, []);
  const unloaded = request === 'rejected' ? 'failed' : 'loading';
  const status = entries ? 'loaded' : unloaded;
  const plan: PlannedEntry = { credits, isInRoom: roomCredits !== undefined, status, retry };
  if (!strategy) return plan;

  const isGiven = given?.player_id === player_id && given.strategy_id === strategy_id;
  const known = entries ? entries[player_id] : isGiven ? given : undefined;
  return { ...plan, entry: { player_id, strategy_id, ...known, price: plannedPrice(known, credits) } };
}
