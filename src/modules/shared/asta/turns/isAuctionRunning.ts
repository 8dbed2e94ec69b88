import type { Auction } from '@/store/records/auctions';

/** Whether the time to bid has not run out, to the millisecond; `offset` is this clock's lead over the server's. */
export function isAuctionRunning(
  { last_bid_time }: Pick<Auction, 'last_bid_time'>,
  offset: number,
  seconds: number,
): boolean {
  return last_bid_time !== null && Date.now() - offset - last_bid_time <= seconds * 1000;
}
