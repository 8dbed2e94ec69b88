import type { AuctionLeague } from '@/store/records/auctions';

/** In percent of the teams. */
const fullHouse = 80;

/** Whether enough members are in the room for the league to be shown among the live auctions. */
export const isLiveTime = ({ is_live, fantateams }: AuctionLeague, online: readonly string[]): boolean =>
  !is_live && (online.length / fantateams.length) * 100 >= fullHouse;
