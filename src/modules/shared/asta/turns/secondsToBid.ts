import type { Auction, AuctionLeague } from '@/store/records/auctions';

/** How long the teams have to answer the last call or bid. */
export const secondsToBid = (
  { is_first }: Pick<Auction, 'is_first'>,
  { counter_time_first, counter_time }: Pick<AuctionLeague, 'counter_time_first' | 'counter_time'>,
): number => (is_first ? counter_time_first : counter_time);
