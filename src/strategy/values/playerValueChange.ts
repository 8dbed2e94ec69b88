import type { PlayerStrategy } from '@/store/records/strategies';
import { highestPrice, percentageOf } from '../percentages';

export type EditedValue = 'price' | 'tit_index' | 'inf_index' | 'aff_index';

/** What a number picked for a player changes in his entry. A price also counts as a share of the credits. */
export function playerValueChange(
  { player_id, strategy_id }: PlayerStrategy,
  field: EditedValue,
  picked: number,
  credits: number,
): PlayerStrategy {
  const value = Math.trunc(picked) || 0;
  if (field !== 'price') return { player_id, strategy_id, [field]: value };
  const price = Math.min(value, highestPrice(credits));
  const percentage = percentageOf(price, credits);
  return { player_id, strategy_id, price, percentage, perc_price: percentage };
}
