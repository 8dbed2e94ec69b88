import { amountOf, percentageOf } from '@/plain/percentages';
import type { PlayerStrategy } from '@/store/records/strategies';

type PriceChange = Pick<PlayerStrategy, 'price' | 'perc_price'>;

/**
 * A price that the person has typed. The number stands: it is kept as a price in the strategy's credits, which another
 * phone may have changed, and in an auction's room as a share of the league's.
 */
export function priceChange(typed: number, credits: number, isInRoom?: boolean): PriceChange {
  return isInRoom ? { perc_price: percentageOf(typed, credits) } : { price: typed };
}

/** The server takes price and share together. As long as nobody knows the credits it reckons by itself. */
export function withShare<Change extends PriceChange>(change: Change, credits: number | undefined) {
  const { price, perc_price } = change;
  if (!credits || (price === undefined && perc_price === undefined)) return change;
  const share = perc_price ?? percentageOf(price ?? 0, credits);
  return { ...change, price: price ?? amountOf(share, credits), percentage: share, perc_price: share };
}

/** For a change in which one of them was typed later: it takes the place of the other one, too. */
export function withoutPrice<Change extends PriceChange>({ price, perc_price, ...change }: Change) {
  return change;
}
