import { highestPrice } from '@/plain/percentages';
import type { PlayerStrategy } from '@/store/records/strategies';
import { priceChange } from '../priceChange';

export type EditedValue = 'price' | 'tit_index' | 'inf_index' | 'aff_index';

/** What a number picked for a player changes in his entry. */
export function playerValueChange(
  { player_id, strategy_id }: PlayerStrategy,
  field: EditedValue,
  picked: number,
  credits: number,
  isInRoom?: boolean,
): PlayerStrategy {
  const value = Math.trunc(picked) || 0;
  if (field !== 'price') return { player_id, strategy_id, [field]: value };
  const price = Math.min(value, highestPrice(credits));
  return { player_id, strategy_id, ...priceChange(price, credits, isInRoom) };
}
