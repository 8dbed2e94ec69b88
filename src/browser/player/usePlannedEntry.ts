import { useGetPlayerStrategyFilterByPlayer } from '@/api/main/hooks';
import { useAppSelector } from '@/store/hooks';
import type { PlayerStrategy } from '@/store/records/strategies';
import { amountOf } from '@/strategy/percentages';

/**
 * What the open strategy plans for a player. The cached list decides, since a refused edit is taken back there;
 * until it has been loaded, what the sheet was opened with counts.
 */
export function usePlannedEntry(player_id: string, given?: PlayerStrategy): PlayerStrategy | undefined {
  const strategy = useAppSelector((state) => state.strategy.strategy);
  const strategy_id = strategy?.strategy_id ?? '';
  const [entries] = useGetPlayerStrategyFilterByPlayer({ strategy_id }, { skip: !strategy_id });
  if (!strategy) return undefined;

  const isGiven = given?.player_id === player_id && given.strategy_id === strategy_id;
  const known = entries ? entries[player_id] : isGiven ? given : undefined;
  if (!known) return { player_id, strategy_id };
  // The planner's table reckons with the share: an open strategy may have other credits than its entries.
  return { ...known, price: amountOf(known.perc_price ?? 0, strategy.credits) };
}
