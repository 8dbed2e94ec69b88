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

const byId = (purchases: readonly Purchase[]) =>
  new Map(purchases.map((purchase) => [purchase.purchase_id, purchase]));

/**
 * Whether the changes mean there what they were meant for: whoever was corrected is as he was, and nobody has bought a
 * player whom they add. Other sales do not matter.
 */
function stillFits(
  changes: PurchaseChanges,
  seen: readonly Purchase[],
  present: readonly Purchase[],
): boolean {
  const [before, held] = [byId(seen), byId(present)];
  const since = present.filter(({ purchase_id }) => !before.has(purchase_id));
  const sold = new Set(since.map(({ player_id }) => player_id));
  return Object.entries(changes).every(([id, record]) =>
    before.has(id) ? deepEqual(held.get(id), before.get(id)) : !record || !sold.has(record.player_id),
  );
}

/**
 * Writes changes made from the purchases in `seen`, unless others have changed the same since: without a connection it
 * waits for one. Changes that are there already count as written: the answer to them was lost.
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
    return !isThere && stillFits(changes, seen, purchases) ? changes : null;
  }
  const outcome = await untilAnswered(() => mergeGuarded(client, `purchases/${fantaleague_id}`, decide, db));
  return outcome === 'refused' && isThere ? 'written' : outcome;
}
