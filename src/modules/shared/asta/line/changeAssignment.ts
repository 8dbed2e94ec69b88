import { serverTimestamp } from '@/api/realtime';
import type { Auction } from '@/store/records/auctions';
import type { Fields } from '../records/fields';
import { readAssignment } from '../records/readAuction';
import type { Writer } from './guards/Guard';
import type { AssignmentChange } from './Line';

/**
 * What an assignment's record becomes. A change without a player only goes into one that runs: the amount field may
 * report its last figure after the assignment has ended. None begins while a player is in play.
 */
export function changeAssignment(
  present: Fields,
  change: AssignmentChange,
  writer: Writer,
  auction: Pick<Auction, 'player_id' | 'next_turn'>,
): Fields | null {
  const running = readAssignment(present);
  if (!running && (!change.player_id || auction.player_id)) return null;
  if (change.price !== undefined && !Number.isInteger(change.price)) return null;
  const isNewPrice = change.price !== undefined && change.price !== running?.price;
  return {
    ...(!running && { ...writer, fantateam_id: null, next_turn: auction.next_turn }),
    ...change,
    ...(isNewPrice && { last_bid_time: serverTimestamp() }),
    update_type: 'assign',
  };
}
