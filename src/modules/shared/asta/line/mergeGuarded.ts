import type { InstanceChoice, RealtimeClient } from '@/api/realtime';
import { type Fields, fieldsOf } from '../records/fields';
import { completed } from './completed';
import type { WriteOutcome } from './Line';

/** The fields to merge into the present record, or null to leave it alone. A null among the fields removes one. */
type Decide = (present: Fields) => Fields | null;

/** By client, the parts of the database whose rules take no transactions. */
const withoutTransactions = new WeakMap<RealtimeClient, Set<string>>();

const isNothing = (value: unknown) => value === null || value === undefined;
const present = (fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined));

/**
 * Decides on the phone's copy, right before the write: others may write in between. While a path is listened to, `get`
 * gives the phone's copy, which is up to date as soon as the server has answered anything else after a reconnection.
 */
async function mergeCopy(
  client: RealtimeClient,
  path: string,
  decide: Decide,
  db: InstanceChoice,
): Promise<WriteOutcome> {
  await client.get('offset/none', db).catch(() => undefined);
  const change = decide(fieldsOf((await client.get(path, db)).val()));
  if (!change) return 'refused';
  await completed(client.update(path, change, db));
  return 'written';
}

/** Merges fields into a shared record on the strength of what the server holds, not of this phone's copy. */
export async function mergeGuarded(
  client: RealtimeClient,
  path: string,
  decide: Decide,
  db: InstanceChoice,
): Promise<WriteOutcome> {
  const [part = path] = path.split('/');
  const refusing = withoutTransactions.get(client) ?? new Set();
  try {
    if (refusing.has(part)) return await mergeCopy(client, path, decide, db);
    let change: Fields | null = null;
    await client.transact<unknown>(
      path,
      (value) => {
        const record = fieldsOf(value);
        change = decide(record);
        if (change) return { ...record, ...present(change) };
        // "Nothing there" may only mean that this phone has not heard yet: handed back, it is put to the server.
        return isNothing(value) ? null : undefined;
      },
      db,
    );
    // A transaction that leaves nothing as it is counts as committed too.
    return change ? 'written' : 'refused';
  } catch (error) {
    const reason = error instanceof Error ? error.message : '';
    if (/permission.denied/i.test(reason) && !refusing.has(part)) {
      withoutTransactions.set(client, refusing.add(part));
      return mergeGuarded(client, path, decide, db);
    }
    console.warn(`The write to ${path} has failed:`, reason);
    return /permission.denied|maxretry/i.test(reason) ? 'refused' : 'open';
  }
}
