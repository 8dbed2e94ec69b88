import { type InstanceChoice, realtimeClient, serverTimestamp } from '@/api/realtime';
import { guardedWrite } from './guardedWrite';
import type { WriteOutcome } from './Line';

const MOST_ATTEMPTS = 30;
const ATTEMPT_DISTANCE_MS = 1000;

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
  const send = () => guardedWrite(fantaleague_id, () => notice, db ?? null, { client, now: Date.now });
  let outcome = await send();
  for (let attempt = 1; outcome === 'open' && attempt < MOST_ATTEMPTS; attempt += 1) {
    await new Promise((resolve) => setTimeout(resolve, ATTEMPT_DISTANCE_MS));
    outcome = await send();
  }
  return outcome;
}
