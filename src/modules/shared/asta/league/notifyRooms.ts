import type { Fantaleague } from '@/store/records/auctions';
import { updateAuctionLastUpdate } from '../line/updateAuctionLastUpdate';

/** The league, and where its auction is held. */
export type LeagueAddress = Pick<Fantaleague, 'fantaleague_id' | 'db'>;

/**
 * Makes every phone in the league's room read its record again. To be called after each change of it, its members or
 * its teams, also from pages outside the room: others may sit in theirs. Nobody has to wait for it.
 */
export function notifyRooms({ fantaleague_id, db }: LeagueAddress): void {
  void updateAuctionLastUpdate(fantaleague_id, db);
}
