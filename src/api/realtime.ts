import type { Database, DataSnapshot } from 'firebase/database';
import { settings } from '@/settings';

export type { DataSnapshot } from 'firebase/database';

/** One database of the project, opened at its first use. */
export interface RealtimeInstance {
  readonly url: string;
}

/** An auction instance's index as number or text, or "audio"; the default instance when absent. */
export type InstanceChoice = number | string | null;

const { defaultUrl, auctionUrl, matchUrl, audioUrl, ...project } = settings.realtime;

export const databaseFB: RealtimeInstance = { url: defaultUrl };
export const databases: readonly RealtimeInstance[] = Array.from({ length: 20 }, (_, index) => ({
  url: auctionUrl.replace('{index}', String(index)),
}));
export const matchDb: RealtimeInstance = { url: matchUrl };
const audioDb: RealtimeInstance = { url: audioUrl };

// Evaluated at the first use, not at start: the client is large and nothing on the first screen needs it.
const client = () => require('firebase/database') as typeof import('firebase/database');

function open({ url }: RealtimeInstance): Database {
  const { getApps, initializeApp } = require('firebase/app') as typeof import('firebase/app');
  const app = getApps()[0] ?? initializeApp({ ...project, databaseURL: defaultUrl });
  return client().getDatabase(app, url);
}

/** Throws for an index that no instance has. */
export function getDatabaseFB(choice?: InstanceChoice, otherwise = databaseFB): RealtimeInstance {
  if (choice === 'audio') return audioDb;
  if (choice === undefined || choice === null) return otherwise;
  const instance = databases[Number(choice)];
  if (!instance) throw new Error(`No realtime database instance ${choice}`);
  return instance;
}

function locate(path: string, instance: RealtimeInstance) {
  return client().ref(open(instance), path);
}

/** What cannot even start, for an unusable path or instance, is logged and gives nothing. */
function start<Started>(operation: () => Started): Started | undefined {
  try {
    return operation();
  } catch (error) {
    console.error(error instanceof Error ? error.message : error);
    return undefined;
  }
}

/** The database refuses a record with undefined members. In a list they become null, so the others keep their index. */
function withoutUndefined(value: unknown): unknown {
  if (Array.isArray(value)) return value.map((member) => withoutUndefined(member) ?? null);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([, member]) => member !== undefined)
      .map(([name, member]) => [name, withoutUndefined(member)]),
  );
}

/** Calls back at once and after every change. The result detaches this one listener. */
export function onValue(
  path: string,
  callback: (snapshot: DataSnapshot) => unknown,
  choice?: InstanceChoice,
  database?: RealtimeInstance,
): () => void {
  const detach = start(() =>
    client().onValue(locate(path, database ?? getDatabaseFB(choice)), (snapshot) => {
      callback(snapshot);
    }),
  );
  return detach ?? (() => {});
}

/** Detaches every listener at the path, other screens' too. */
export function off(path: string, choice?: InstanceChoice, database?: RealtimeInstance): void {
  start(() => client().off(locate(path, getDatabaseFB(choice, database))));
}

export async function get(
  path: string,
  choice?: InstanceChoice,
  database?: RealtimeInstance,
): Promise<DataSnapshot> {
  return client().get(locate(path, database ?? getDatabaseFB(choice)));
}

export function set(path: string, value: unknown, choice?: InstanceChoice) {
  return start(() => client().set(locate(path, getDatabaseFB(choice)), withoutUndefined(value)));
}

/** The new child's reference; it also completes when the write is accepted. */
export function push(path: string, value: unknown, choice?: InstanceChoice) {
  return start(() => client().push(locate(path, getDatabaseFB(choice)), withoutUndefined(value)));
}

export function update(path: string, children: object, choice?: InstanceChoice) {
  return start(() =>
    client().update(locate(path, getDatabaseFB(choice)), withoutUndefined(children) as object),
  );
}

export function remove(path: string, choice?: InstanceChoice) {
  return start(() => client().remove(locate(path, getDatabaseFB(choice))));
}

/**
 * Replaces the value by what `change` makes of the present one, and again on the newer value whenever
 * somebody else wrote in between: `change` repeats its own test each time and returns nothing to give up.
 * Its first call may see null although the server holds a value. Tells whether the change was made.
 */
export async function transact<Value>(
  path: string,
  change: (present: Value | null) => Value | null | undefined,
  choice?: InstanceChoice,
): Promise<boolean> {
  const { committed } = await client().runTransaction(locate(path, getDatabaseFB(choice)), (present) =>
    withoutUndefined(change(present)),
  );
  return committed;
}

/** Written in place of a value: the server puts its own time there, in milliseconds. */
export const serverTimestamp = () => client().serverTimestamp();

/** Written in place of a number: the server adds the amount to the number stored there. */
export const increment = (amount: number) => client().increment(amount);
