import { type InstanceChoice, realtimeClient } from '@/api/realtime';
import type { Purchase } from '@/store/records/auctions';
import { completed } from './completed';

/**
 * Each purchase takes the place of the one of its key; null removes that one. Ends when the server has them, so without
 * a connection it waits for one.
 */
export async function substitutePurchases(
  fantaleague_id: string,
  changes: Readonly<Record<string, Purchase | null>>,
  db?: InstanceChoice,
): Promise<void> {
  await completed(realtimeClient.update(`purchases/${fantaleague_id}`, changes, db));
}
