import { randomUUID } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { WebSocketServer } from 'ws';
import { type ClientSocket, Connection } from './connection';
import { Database } from './database';
import { parsePath } from './tree';

interface RealtimeOptions {
  /** The sandbox's settable clock, in ms. */
  now(): number;
  /** Asks for the state to be saved. */
  onChange?(): void;
}

/** Which sessions are meant; a criterion left out matches all. */
interface SessionFilter {
  instance?: string;
  session?: string;
  /** The name that the client's app goes by. */
  client?: string;
}

export interface Realtime {
  /** Takes a client that is connected to the address already; false when nobody gets in there at present. */
  accept(address: string, client: ClientSocket): boolean;
  /** Takes the upgrade when the request is the database's; false leaves it to others. */
  handleUpgrade(request: IncomingMessage, socket: Duplex, head: Buffer): boolean;
  read(instance: string, path: string): unknown;
  /** Throws on an unusable path or value. Takes the same server values as the client's writes. */
  write(instance: string, path: string, value: unknown): void;
  /**
   * Ends the sessions as if their network had failed, and tells how many. The clients come back by themselves, but
   * not before `forMs` of real time have passed; with an instance and no session, nobody else gets in either.
   */
  cut(options: SessionFilter & { forMs?: number }): number;
  /** Every frame takes so long each way, also on the connections that follow; the latest call decides. */
  delay(options: SessionFilter & { ms: number }): void;
  sessions(): { session: string; instance: string; client: string | null; listening: string[] }[];
  /** All instances by name, safe to write as JSON. */
  snapshot(): Record<string, unknown>;
  /** Replaces the content of all instances; listeners hear of it. */
  restore(saved: Record<string, unknown>): void;
  close(): void;
}

const PING_INTERVAL_MS = 30_000;
const MAX_FRAME_BYTES = 16 * 1024 * 1024;

type Session = Record<'session' | 'client', string | null> & { instance: string };

/** Who asks to be let in, with the session that the client had before; null without an instance. */
function visitorOf(address: string): Session | null {
  const parameters = new URLSearchParams(address.split('?')[1]);
  const instance = parameters.get('ns');
  return instance ? { instance, session: parameters.get('ls'), client: parameters.get('p') } : null;
}

function matches(filter: SessionFilter, { instance, session, client }: Session): boolean {
  return (
    (filter.instance ?? instance) === instance &&
    (filter.session ?? session) === session &&
    (filter.client ?? client) === client
  );
}

export function createRealtime({ now, onChange = () => {} }: RealtimeOptions): Realtime {
  const databases = new Map<string, Database>();
  const connections = new Map<string, Connection>();
  let outages: { filter: SessionFilter; until: number }[] = [];
  let delays: { filter: SessionFilter; ms: number }[] = [];
  const server = new WebSocketServer({ noServer: true, maxPayload: MAX_FRAME_BYTES });

  function database(instance: string): Database {
    const existing = databases.get(instance);
    if (existing) return existing;
    const created = new Database(now, onChange);
    databases.set(instance, created);
    return created;
  }

  function end(session: string): void {
    const connection = connections.get(session);
    connections.delete(session);
    connection?.end();
  }

  /** A client may be back before its old socket is known to be dead. */
  function replace(previousSession: string, session: string): void {
    connections.get(previousSession)?.whenAllHasArrived(() => end(previousSession));
    for (const { filter } of delays) if (filter.session === previousSession) filter.session = session;
  }

  function isKeptOut(session: Session): boolean {
    outages = outages.filter(({ until }) => until > performance.now());
    return outages.some(({ filter }) => matches(filter, session));
  }

  function setDelay(connection: Connection): void {
    connection.delayMs = delays.findLast(({ filter }) => matches(filter, connection))?.ms ?? 0;
  }

  function admit(visitor: Session, host: string | undefined, client: ClientSocket): void {
    const session = randomUUID();
    if (visitor.session) replace(visitor.session, session);
    const connection = new Connection(
      session,
      visitor.instance,
      visitor.client,
      database(visitor.instance),
      client,
    );
    connections.set(session, connection);
    setDelay(connection);
    client.on('close', () => connection.whenAllHasArrived(() => end(session)));
    client.on('error', () => end(session));
    client.send(JSON.stringify({ t: 'c', d: { t: 'h', d: { ts: now(), v: '5', h: host, s: session } } }));
  }

  const pinging = setInterval(() => {
    for (const connection of connections.values()) {
      if (!connection.ping()) end(connection.session);
    }
  }, PING_INTERVAL_MS).unref();

  return {
    accept(address, client) {
      const visitor = visitorOf(address);
      if (!visitor || isKeptOut(visitor)) return false;
      admit(visitor, new URL(address).host, client);
      return true;
    },

    handleUpgrade(request, socket, head) {
      const { url = '', headers } = request;
      if (url.split('?')[0] !== '/.ws') return false;
      const visitor = visitorOf(url);
      if (!visitor || isKeptOut(visitor)) {
        socket.destroy();
        return true;
      }
      server.handleUpgrade(request, socket, head, (client) => admit(visitor, headers.host, client));
      return true;
    },

    read: (instance, path) => database(instance).read(parsePath(path)),

    write: (instance, path, value) => database(instance).write([{ path: parsePath(path), value }]),

    cut({ forMs = 0, ...filter }) {
      if (forMs > 0) outages.push({ filter, until: performance.now() + forMs });
      const hit = [...connections.values()].filter((connection) => matches(filter, connection));
      for (const { session } of hit) end(session);
      return hit.length;
    },

    delay({ ms, ...filter }) {
      const concernsAll = Object.values(filter).every((criterion) => criterion === undefined);
      delays = [...(concernsAll ? [] : delays), { filter, ms }];
      for (const connection of connections.values()) setDelay(connection);
    },

    sessions: () =>
      [...connections.values()].map(({ session, instance, client, listening }) => ({
        session,
        instance,
        client,
        listening,
      })),

    snapshot: () => Object.fromEntries([...databases].map(([name, instance]) => [name, instance.read([])])),

    restore(saved) {
      const values = new Map(Object.entries(saved));
      for (const name of new Set([...databases.keys(), ...values.keys()])) {
        database(name).write([{ path: [], value: values.get(name) }]);
      }
    },

    close() {
      clearInterval(pinging);
      for (const session of connections.keys()) end(session);
      server.close();
    },
  };
}
