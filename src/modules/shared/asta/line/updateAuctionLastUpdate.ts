import { type InstanceChoice, realtimeClient, serverTimestamp } from '@/api/realtime';
import { guardedWrite } from './guardedWrite';
import type { WriteOutcome } from './Line';
import { untilAnswered } from './untilAnswered';

/**
 * Makes every phone in the league's room load the league's record again: to be called after each change of it. Without
 * a connection the notice waits for one, and a lost one is repeated.
 */
export async function updateAuctionLastUpdate(
  fantaleague_id: string,
  db?: InstanceChoice,
  client = realtimeClient,
): Promise<WriteOutcome> {
  if (!fantaleague_id) return 'refused';
  const notice = { last_update_asta: serverTimestamp(), update_type: 'asta_db_update' } as const;
  return untilAnswered(() =>
    guardedWrite(fantaleague_id, () => notice, db ?? null, { client, now: Date.now }),
  );
}
