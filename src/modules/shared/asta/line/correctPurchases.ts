import { deepEqual } from 'fast-equals';
import { realtimeClient } from '@/api/realtime';
import type { AuctionLeague, Purchase } from '@/store/records/auctions';
import type { Fields } from '../records/fields';
import { readPurchases } from '../records/readPurchases';
import { areWritten, timesOf } from '../rosters/editor/areWritten';
import type { PurchaseChanges } from '../rosters/editor/getNewPurchases';
import type { WriteOutcome } from './Line';
import { mergeGuarded } from './mergeGuarded';
import { untilAnswered } from './untilAnswered';

/**
 * Writes changes made from the purchases in `seen`, while the server still has these: without a connection it waits for
 * one, and others may go on selling. Changes that are there already count as written: the answer to them was lost.
 */
export async function correctPurchases(
  { fantaleague_id, db }: Pick<AuctionLeague, 'fantaleague_id' | 'db'>,
  seen: readonly Purchase[],
  changes: PurchaseChanges,
  client = realtimeClient,
): Promise<WriteOutcome> {
  const times = timesOf(changes);
  let isThere = false;
  function decide(present: Fields): PurchaseChanges | null {
    const purchases = readPurchases(present);
    isThere = areWritten(times, purchases);
    return !isThere && deepEqual(purchases, seen) ? changes : null;
  }
  const outcome = await untilAnswered(() => mergeGuarded(client, `purchases/${fantaleague_id}`, decide, db));
  return outcome === 'refused' && isThere ? 'written' : outcome;
}
