import type { InstanceChoice, RealtimeClient } from '@/api/realtime';
import { readAuction } from '../records/readAuction';
import type { Guard } from './guards/Guard';
import type { WriteOutcome } from './Line';
import { mergeGuarded } from './mergeGuarded';

interface Means {
  client: RealtimeClient;
  /** Server time in ms. */
  now(): number;
}

/**
 * The one way to write to a league's auction record. A plain write beside it would break off this phone's own bids,
 * and the guard has to see the record that the server holds.
 */
export const guardedWrite = (
  fantaleague_id: string,
  guard: Guard,
  db: InstanceChoice,
  { client, now }: Means,
): Promise<WriteOutcome> =>
  mergeGuarded(
    client,
    `auction/${fantaleague_id}`,
    (record) => {
      const time = now();
      const change = guard(readAuction(record), time);
      return change && { last_update: time, ...change };
    },
    db,
  );
