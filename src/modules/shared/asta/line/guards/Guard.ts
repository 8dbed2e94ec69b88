import type { Auction, UpdateType } from '@/store/records/auctions';

/** Fields to merge into the shared record; null removes one. Times of the server are written as its placeholder. */
export type AuctionChange = Readonly<Record<string, unknown>> & { update_type: UpdateType };

/**
 * Decides on the record that the server holds, and again whenever somebody else wrote in between: the change, or null
 * to leave the record alone. `now` is server time in ms.
 */
export type Guard = (present: Auction, now: number) => AuctionChange | null;

/** Who writes, and into which league's record. */
export interface Writer {
  fantaleague_id: string;
  user_id: string;
}
