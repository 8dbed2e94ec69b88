import type { Auction } from '@/store/records/auctions';

/** The whole seconds left to bid, as the countdown shows them: it reaches 0 half a second before the time is up. */
export function getNewCounter(
  { last_bid_time }: Pick<Auction, 'last_bid_time'>,
  offset: number,
  seconds: number,
): number {
  if (last_bid_time === null) return 0;
  return Math.max(0, seconds - Math.round((Date.now() - offset - last_bid_time) / 1000));
}
