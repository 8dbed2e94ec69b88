import type { FirebaseApp } from 'firebase/app';
import type { Database, DataSnapshot } from 'firebase/database';
import { AppState } from 'react-native';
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

let loaded: typeof import('firebase/database') | undefined;

/** Evaluated at the first use, not at start: the client is large and nothing on the first screen needs it. */
function client() {
  if (!loaded) {
    loaded = require('firebase/database') as typeof import('firebase/database');
    // Its other way in the browser is scripts from the server, which the page's policy keeps out.
    loaded.forceWebSockets();
  }
  return loaded;
}

/** In ms. Left to itself, the client waits longer after each failure: minutes, when the network was gone for long. */
const RETRY_INTERVAL = 5000;
/** After so many intervals a try that hangs is given up, as it does in a network that leads nowhere. */
const PATIENCE = 3;

/** Has the client try again all the time while the line is down and the app in front. The result ends that. */
function keepTrying(database: Database): () => void {
  // The platform looks it up anew at each mention, which fails when a test's world has gone before the timer comes.
  const app = AppState;
  let timer: ReturnType<typeof setInterval> | undefined;
  const stop = client().onValue(client().ref(database, '.info/connected'), (isConnected) => {
    clearInterval(timer);
    if (isConnected.val()) return;
    let intervals = 0;
    timer = setInterval(() => {
      if (app.currentState === 'background') return;
      intervals += 1;
      if (intervals % PATIENCE === 0) client().goOffline(database);
      // Without that it leaves alone a try that is under way.
      client().goOnline(database);
    }, RETRY_INTERVAL);
  });
  return () => {
    stop();
    clearInterval(timer);
  };
}

/** Throws for an index that no instance has. */
export function getDatabaseFB(choice?: InstanceChoice, otherwise = databaseFB): RealtimeInstance {
  if (choice === 'audio') return audioDb;
  if (choice === undefined || choice === null) return otherwise;
  const instance = databases[Number(choice)];
  if (!instance) throw new Error(`No realtime database instance ${choice}`);
  return instance;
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

interface ClientOptions {
  /** Clients of different names have connections of their own, as several phones in one process need. */
  name?: string;
  /** Such as "ws://127.0.0.1:8090", in place of every instance's own. */
  server?: string;
}

/** What became of a transaction: whether a value was written, and the last one known. */
interface Transacted<Value> {
  committed: boolean;
  value: Value | null;
}

export function createRealtimeClient({ name, server }: ClientOptions = {}) {
  const opened = new Map<Database, () => void>();

  function app(): FirebaseApp {
    const { getApps, initializeApp } = require('firebase/app') as typeof import('firebase/app');
    const appName = name ?? '[DEFAULT]';
    const options = { ...project, databaseURL: defaultUrl, ...(name && { appId: name }) };
    return getApps().find((existing) => existing.name === appName) ?? initializeApp(options, appName);
  }

  function open({ url }: RealtimeInstance): Database {
    const database = client().getDatabase(app(), server ? url.replace(/^\w+:\/\/[^/]+/, server) : url);
    if (!opened.has(database)) opened.set(database, keepTrying(database));
    return database;
  }

  function locate(path: string, instance: RealtimeInstance) {
    return client().ref(open(instance), path);
  }

  return {
    /**
     * Calls back at once and after every change. The result detaches this one listener. `onRefused` hears that the
     * server does not let this person read there, or no longer.
     */
    onValue(
      path: string,
      callback: (snapshot: DataSnapshot) => unknown,
      choice?: InstanceChoice,
      database?: RealtimeInstance,
      onRefused?: (error: Error) => void,
    ): () => void {
      const detach = start(() =>
        client().onValue(
          locate(path, database ?? getDatabaseFB(choice)),
          (snapshot) => {
            callback(snapshot);
          },
          (error) => onRefused?.(error),
        ),
      );
      return detach ?? (() => {});
    },

    /** Detaches every listener at the path, other screens' too. */
    off(path: string, choice?: InstanceChoice, database?: RealtimeInstance): void {
      start(() => client().off(locate(path, getDatabaseFB(choice, database))));
    },

    async get(path: string, choice?: InstanceChoice, database?: RealtimeInstance): Promise<DataSnapshot> {
      return client().get(locate(path, database ?? getDatabaseFB(choice)));
    },

    set: (path: string, value: unknown, choice?: InstanceChoice) =>
      start(() => client().set(locate(path, getDatabaseFB(choice)), withoutUndefined(value))),

    /** The new child's reference; it also completes when the write is accepted. */
    push: (path: string, value: unknown, choice?: InstanceChoice) =>
      start(() => client().push(locate(path, getDatabaseFB(choice)), withoutUndefined(value))),

    update: (path: string, children: object, choice?: InstanceChoice) =>
      start(() => client().update(locate(path, getDatabaseFB(choice)), withoutUndefined(children) as object)),

    remove: (path: string, choice?: InstanceChoice) =>
      start(() => client().remove(locate(path, getDatabaseFB(choice)))),

    /**
     * Replaces the value by what `change` makes of the present one, and again on the newer value whenever somebody
     * else wrote in between: `change` repeats its own test each time and returns nothing to give up. Its first call
     * may see null although the server holds a value; returned as it is, null asks the server. Listeners on this
     * phone hear of the change when the server has made it. Rejects with "disconnect" when the line broke before the
     * answer: the change may have been made.
     */
    async transact<Value>(
      path: string,
      change: (present: Value | null) => Value | null | undefined,
      choice?: InstanceChoice,
    ): Promise<Transacted<Value>> {
      const { committed, snapshot } = await client().runTransaction(
        locate(path, getDatabaseFB(choice)),
        (present) => withoutUndefined(change(present)),
        { applyLocally: false },
      );
      return { committed, value: snapshot.val() };
    },

    /** The server removes the value when this connection ends, however it ends; each new connection has to ask again. */
    removeAtDisconnect: (path: string, choice?: InstanceChoice) =>
      start(() =>
        client()
          .onDisconnect(locate(path, getDatabaseFB(choice)))
          .remove(),
      ),

    cancelAtDisconnect: (path: string, choice?: InstanceChoice) =>
      start(() =>
        client()
          .onDisconnect(locate(path, getDatabaseFB(choice)))
          .cancel(),
      ),

    /** Gives up a connection that no longer answers, and opens a new one. */
    reconnect(choice?: InstanceChoice): void {
      start(() => {
        const database = open(getDatabaseFB(choice));
        client().goOffline(database);
        client().goOnline(database);
      });
    },

    /** Ends all its connections; it cannot be used again. */
    async close(): Promise<void> {
      const { deleteApp } = require('firebase/app') as typeof import('firebase/app');
      for (const stopTrying of opened.values()) stopTrying();
      await deleteApp(app());
    },
  };
}

export type RealtimeClient = ReturnType<typeof createRealtimeClient>;

/** The app's own. */
export const realtimeClient = createRealtimeClient();
export const { onValue, off, get, set, push, update, remove, transact } = realtimeClient;

/** Written in place of a value: the server puts its own time there, in milliseconds. */
export const serverTimestamp = () => client().serverTimestamp();

/** Written in place of a number: the server adds the amount to the number stored there. */
export const increment = (amount: number) => client().increment(amount);
