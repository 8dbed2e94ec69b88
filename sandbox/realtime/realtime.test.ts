/*
 * Runs the realtime server behind a real HTTP server and drives it with the Firebase client SDK,
 * or with bare WebSockets where the SDK would hide the frames. Before each test a fresh server and
 * empty lists are set up; `client` and `address` read that shared state, and teardown empties it.
 * Server time is the variable `now`, which tests move by hand, while outages and delays are
 * measured in real time. Results are checked from both ends: what clients hear, and what
 * `realtime` reports directly.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';
import { deleteApp, type FirebaseApp, initializeApp } from 'firebase/app';
import {
  type Database,
  get,
  getDatabase,
  goOffline,
  goOnline,
  increment,
  onDisconnect,
  onValue,
  push,
  ref,
  remove,
  runTransaction,
  serverTimestamp,
  set,
  update,
} from 'firebase/database';
import { type ClientOptions, WebSocket } from 'ws';
import { createRealtime, type Realtime } from './index';

const NOON = Date.UTC(2031, 8, 14, 12);
const PING_INTERVAL_MS = 30_000;
const OUTAGE_MS = 500;

let now = NOON;
let saves = 0;
let realtime: Realtime;
let server: Server;
let sockets: Socket[];
let apps: FirebaseApp[];

beforeEach(async () => {
  now = NOON;
  saves = 0;
  sockets = [];
  apps = [];
  realtime = createRealtime({
    now: () => now,
    onChange: () => {
      saves += 1;
    },
  });
  server = createServer();
  // A false answer means the request was not for the database's path; nobody else would take the
  // socket, so it is closed here.
  server.on('upgrade', (request, socket, head) => {
    if (!realtime.handleUpgrade(request, socket, head)) socket.destroy();
  });
  server.on('connection', (socket) => sockets.push(socket));
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
});

// The order matters: apps go first so that no client reconnects, and sockets are destroyed before
// the wait because the callback of `server.close` comes only after the last connection has ended.
afterEach(async () => {
  jest.useRealTimers();
  await Promise.all(apps.map(deleteApp));
  realtime.close();
  for (const socket of sockets) socket.destroy();
  await new Promise((resolve) => server.close(resolve));
});

/**
 * Has no scheme, so that raw sockets can turn the first slash into `/.ws`: `/?ns=auction-3`
 * becomes `/.ws?ns=auction-3`.
 */
function address(instance: string): string {
  return `127.0.0.1:${(server.address() as AddressInfo).port}/?ns=${instance}`;
}

/**
 * App names must be unique, so the count of apps serves as a suffix: `client-0`, then `client-1`.
 * Each app has a connection of its own, which makes two calls two separate clients.
 */
function client(instance = 'auction-3'): Database {
  const app = initializeApp({ projectId: 'demo' }, `client-${apps.length}`);
  apps.push(app);
  return getDatabase(app, `ws://${address(instance)}`);
}

/** Resolves with the first value at the path that passes. */
function seen(database: Database, path: string, passes: (value: unknown) => boolean): Promise<unknown> {
  return new Promise((resolve) => {
    const stop = onValue(ref(database, path), (snapshot) => {
      if (!passes(snapshot.val())) return;
      // `onValue` may call back before it has returned, when `stop` is not yet assigned; the
      // microtask waits until it is.
      queueMicrotask(() => stop());
      resolve(snapshot.val());
    });
  });
}

/**
 * Polls in real time and never gives up by itself; a condition that stays false ends in the test's
 * timeout.
 */
async function until(condition: () => boolean): Promise<void> {
  while (!condition()) await new Promise((resolve) => setTimeout(resolve, 5));
}

describe('values', () => {
  test('two clients see each other’s writes on, above and below their listeners, and nothing of other instances', async () => {
    const [anna, bruno, elsewhere] = [client(), client(), client('auction-4')];
    await set(ref(anna, 'auction/7'), { round: 1, bids: { 12: 5 }, order: ['a', 'b'] });

    const above = seen(bruno, 'auction', (value) => JSON.stringify(value).includes('"round":2'));
    const below = seen(bruno, 'auction/7/bids/12', (value) => value === 6);
    // Bruno's first value must be there before the update, so that the update reaches him as a
    // change and not as his starting state.
    await seen(bruno, 'auction/7', (value) => value !== null);
    await update(ref(anna), { 'auction/7/round': 2, 'auction/7/bids/12': 6 });

    expect(await above).toEqual({ 7: { round: 2, bids: { 12: 6 }, order: ['a', 'b'] } });
    expect(await below).toBe(6);
    expect((await get(ref(elsewhere, 'auction'))).exists()).toBe(false);
  });

  test('one update is one event, never half of it', async () => {
    const [anna, bruno] = [client(), client()];
    const states: unknown[] = [];
    onValue(ref(bruno, 'auction/7'), (snapshot) => states.push(snapshot.val()));
    await until(() => states.length === 1);
    // Two of the three paths lie below the listener, so it gets one merge with `bid` and
    // `bidder/name`; `8/bid` is left out. Sent one by one, they would show a state with the bid
    // but no bidder.
    await update(ref(anna, 'auction'), { '7/bid': 4, '7/bidder/name': 'Anna', '8/bid': 1 });
    await until(() => states.length > 1);
    expect(states).toEqual([null, { bid: 4, bidder: { name: 'Anna' } }]);
  });

  test('removal keeps siblings and drops emptied parents', async () => {
    const anna = client();
    await set(ref(anna, 'users'), { 1: true, 2: true, 5: true });
    await update(ref(anna, 'users'), { 1: null });
    expect(realtime.read('auction-3', 'users')).toEqual({ 2: true, 5: true });
    await remove(ref(anna, 'users/2'));
    await remove(ref(anna, 'users/5'));
    // With its last child gone `users` vanishes too, yet the instance stays known and is listed
    // with null.
    expect(realtime.snapshot()).toEqual({ 'auction-3': null });
  });

  test('the server adds increments and fills in its own time', async () => {
    const [anna, bruno] = [client(), client()];
    const raise = (database: Database) => update(ref(database, 'audio/clip'), { plays: increment(1) });
    // Anna's two raises overlap with Bruno's; had the clients sent sums instead of increments,
    // some would overwrite others and the total would fall short of 3.
    await Promise.all([raise(anna), raise(bruno), raise(anna)]);
    now += 1500;
    const message = push(ref(anna, 'chat'), { text: 'ciao', timestamp: serverTimestamp() });
    await message;

    expect((await get(ref(bruno, 'audio/clip/plays'))).val()).toBe(3);
    expect((await get(ref(bruno, `chat/${message.key}`))).val()).toEqual({
      text: 'ciao',
      timestamp: NOON + 1500,
    });
    // The offset is 0 until the server's greeting has brought its time. The tolerance of 5 s
    // covers the 1.5 s by which the clock was moved, and the time on the way.
    const offset = await seen(bruno, '.info/serverTimeOffset', (value) => value !== 0);
    expect(Math.abs(Date.now() + Number(offset) - NOON)).toBeLessThan(5000);
  });

  test('a message of many frames arrives whole', async () => {
    // 240,000 characters but 540,000 bytes in UTF-8, so a mix-up of the two lengths would show.
    const clip = 'àè€ù'.repeat(60_000);
    await set(ref(client(), 'audio/long'), clip);
    const received = (await get(ref(client(), 'audio/long'))).val();
    // Comparing first keeps a failure from printing both long strings.
    expect(received === clip).toBe(true);
  });
});

describe('transactions', () => {
  test('four clients lose no step of a common counter', async () => {
    const clients = Array.from({ length: 4 }, () => client());
    // Steps follow one another within a client but compete between clients. A transaction based on
    // an outdated count is refused and run again, so 4 times 50 steps must give exactly 200.
    await Promise.all(
      clients.map(async (database) => {
        for (let step = 0; step < 50; step += 1) {
          const result = await runTransaction(
            ref(database, 'counter'),
            (count: number | null) => (count ?? 0) + 1,
          );
          expect(result.committed).toBe(true);
        }
      }),
    );
    expect(realtime.read('auction-3', 'counter')).toBe(200);
  });

  test('a record of every kind of value is accepted, and no change that came in between is lost', async () => {
    // The keys test the order used for hashing: -3, 7, 007, 9, 10 as numbers, the shorter first on
    // a tie, then 99999999999, `_` and `b` as text. Eleven digits are too many to count as a whole
    // number. A hash unlike the client's would get the transaction refused.
    const record = {
      10: 'ten',
      9: -0.1,
      '-3': 1e21,
      '007': 'agent',
      7: true,
      99999999999: 'beyond 32 bits',
      b: { B: false, a: 'àè€🎺' },
      _: NOON,
    };
    realtime.write('auction-3', 'record', record);
    const valuesSeen: unknown[] = [];
    await runTransaction(ref(client(), 'record'), (value: typeof record | null) => {
      // Writes behind the client's back, once, on the first run that sees the record; the hash
      // sent by that run is then outdated.
      if (value && !valuesSeen.some(Boolean)) realtime.write('auction-3', 'record/b/B', 'meanwhile');
      valuesSeen.push(value);
      return { ...value, 7: 'done' };
    });
    const changed = { ...record, b: { ...record.b, B: 'meanwhile' } };
    // Three runs: nothing known yet, the record, and the record with the change in between. A
    // fourth would mean that the hashes disagree on equal values.
    expect(valuesSeen).toEqual([null, record, changed]);
    expect(realtime.read('auction-3', 'record')).toEqual({ ...changed, 7: 'done' });
  });
});

describe('connections', () => {
  test.each([
    ['leaves', (database: Database) => goOffline(database)],
    ['loses its socket', () => sockets[0]?.destroy()],
  ])('on-disconnect writes run when a client %s', async (_, leave) => {
    realtime.write('auction-3', 'users', { anna: { online: true, seat: 2 }, bruno: true, carla: true });
    const anna = client();
    await onDisconnect(ref(anna, 'users/anna')).update({ online: false, left: serverTimestamp() });
    await onDisconnect(ref(anna, 'users/bruno')).remove();
    await onDisconnect(ref(anna, 'users/carla')).remove();
    await onDisconnect(ref(anna, 'users/carla')).cancel();
    const bruno = client();
    const told = seen(bruno, 'users', (value) => JSON.stringify(value).includes('left'));
    // Moved after the registration, so `left` proves that the server time is filled in when the
    // write runs.
    now += 60_000;
    leave(anna);
    expect(await told).toEqual({ anna: { online: false, seat: 2, left: NOON + 60_000 }, carla: true });
  });

  test('a client that no longer answers counts as gone', async () => {
    // `setInterval` is faked, which puts the ping rounds under the test's control, while the
    // network code keeps its real timers. The server has to be created afterwards to pick up the
    // fake.
    jest.useFakeTimers({
      doNotFake: ['nextTick', 'setImmediate', 'setTimeout', 'queueMicrotask', 'performance'],
    });
    const watchful = createRealtime({ now: () => now });
    server.removeAllListeners('upgrade').on('upgrade', watchful.handleUpgrade);
    const connect = (options: ClientOptions) =>
      new Promise<WebSocket>((resolve) => {
        const socket = new WebSocket(`ws://${address('auction-3').replace('/', '/.ws')}`, options);
        socket.once('message', () => resolve(socket));
      });
    const [silent, lively] = [await connect({ autoPong: false }), await connect({ autoPong: true })];
    silent.send('{"t":"d","d":{"r":1,"a":"o","b":{"p":"/left","d":true}}}');
    // The answer shows that the on-disconnect write is registered before any ping goes out.
    await new Promise((resolve) => silent.once('message', resolve));

    const pinged = new Promise((resolve) => lively.once('ping', resolve));
    jest.advanceTimersByTime(PING_INTERVAL_MS);
    await pinged;
    // Frames arrive in order, so the answer to this one proves that the pong sent before it has
    // been handled.
    lively.send('{"t":"c","d":{"t":"p","d":{}}}');
    await new Promise((resolve) => lively.once('message', resolve));
    expect(watchful.read('auction-3', 'left')).toBe(null);
    // The first round only asked; the second finds the silent client's ping unanswered and ends
    // its session, which runs its write.
    jest.advanceTimersByTime(PING_INTERVAL_MS);
    expect(watchful.read('auction-3', 'left')).toBe(true);
    expect(watchful.sessions()).toHaveLength(1);
    watchful.close();
  });

  test('a cut client stays out as long as asked, then returns and hears what it missed', async () => {
    const anna = client();
    const states: unknown[] = [];
    onValue(ref(anna, 'round'), (snapshot) => states.push(snapshot.val()));
    await until(() => states.length === 1);
    const [session] = realtime.sessions();
    expect(session).toMatchObject({ instance: 'auction-3', listening: ['/round'] });

    const cutAt = performance.now();
    expect(realtime.cut({ instance: 'auction-4' })).toBe(0);
    // The outage names Anna's session. She gives that old id when she reconnects and is turned
    // away until 500 ms have passed, while Bruno, who has none, gets in.
    expect(realtime.cut({ session: session?.session, forMs: OUTAGE_MS })).toBe(1);
    expect(realtime.sessions()).toEqual([]);
    realtime.write('auction-3', 'round', 2);
    const bruno = client();
    expect((await get(ref(bruno, 'round'))).val()).toBe(2);
    expect(states).toEqual([null]);

    await until(() => states.length === 2);
    expect(performance.now() - cutAt).toBeGreaterThanOrEqual(OUTAGE_MS);
    expect(states).toEqual([null, 2]);
  });

  test('a slowed client stays slow when it comes back, and what it had sent still arrives', async () => {
    const [anna, bruno] = [client(), client()];
    await set(ref(anna, 'a'), 1);
    await set(ref(bruno, 'b'), 1);
    const [session] = realtime.sessions();
    realtime.delay({ session: session?.session, ms: 150 });
    const start = performance.now();
    // Not awaited, because the frame is to be still under way when she goes offline; the catch
    // absorbs a rejection.
    void set(ref(anna, 'a'), 2).catch(() => undefined);
    await set(ref(bruno, 'b'), 2);
    expect(realtime.read('auction-3', '')).toEqual({ a: 1, b: 2 });
    goOffline(anna);
    await until(() => realtime.read('auction-3', 'a') === 2);
    // One millisecond less than the delay, since timers work in whole milliseconds.
    expect(performance.now() - start).toBeGreaterThanOrEqual(149);

    goOnline(anna);
    await until(() => realtime.sessions().length === 2);
    const back = performance.now();
    await get(ref(anna, 'b'));
    // 150 ms each way make 300. The new session has another id, so this also shows that the delay
    // was carried over to it.
    expect(performance.now() - back).toBeGreaterThanOrEqual(299);
  });

  test('odd frames and unusable input harm neither the server nor its objects', async () => {
    const raw = (frames: string[]) =>
      new Promise<string[]>((resolve, reject) => {
        const answers: string[] = [];
        const socket = new WebSocket(`ws://${address('auction-3').replace('/', '/.ws')}`);
        socket.on('open', () => {
          for (const frame of frames) socket.send(frame);
        });
        socket.on('message', (data) => {
          answers.push(data.toString());
          // The server greets first, so n frames are answered in full at n + 1 messages;
          // `slice(1)` drops the greeting.
          if (answers.length > frames.length) socket.close();
        });
        socket.on('close', () => resolve(answers.slice(1)));
        socket.on('error', reject);
      });
    const request = (a: string, b: unknown) => `{"t":"d","d":{"r":1,"a":"${a}","b":${b}}}`;

    for (const garbage of ['garbage', 'null', '{"t":"d"}', '[[[[', '{"t":"d","d":{"r":1,"a":5}}']) {
      // Resolves only because the server closes the socket: the greeting alone is not enough for
      // the client to do so.
      expect(await raw([garbage])).toEqual([]);
    }
    const refused = [
      request('p', '{"p":"/__proto__/polluted","d":true}'),
      request('p', '{"p":"/a","d":{"__proto__":{"polluted":true}}}'),
      request('p', '{"p":"/a/../b","d":1}'),
      request('p', '{"p":"/a","d":{"":1}}'),
      request('p', '{"p":"/a","d":1e999}'),
      request('p', `{"p":"/a","d":${'{"x":'.repeat(5000)}1${'}'.repeat(5000)}}`),
      request('p', '{"p":5,"d":1}'),
      request('m', '{"p":"/a","d":{"good":1,"b.d":2}}'),
      request('m', '{"p":"/a","d":{"":null}}'),
      request('om', '{"p":"/a","d":null}'),
      request('q', '{"p":"/a","q":{"l":2},"t":1}'),
      request('constructor', '{"p":"/a"}'),
    ];
    const answers = await raw(refused);
    expect(answers).toHaveLength(refused.length);
    for (const answer of answers) expect(JSON.parse(answer).d.b.s).toMatch(/invalid|unsupported/);
    expect('polluted' in {}).toBe(false);
    // The instance exists since a client connected to it, but not even the valid child `good` of
    // the half-bad merge was stored.
    expect(realtime.snapshot()).toEqual({ 'auction-3': null });
    expect(saves).toBe(0);
  });
});

test('a saved state comes back after JSON, to listeners too', async () => {
  realtime.write('audio', 'clips', [{ plays: 1 }, null, { plays: 3 }]);
  realtime.write('auction-3', 'round', 4);
  const saved = JSON.parse(JSON.stringify(realtime.snapshot()));
  realtime.write('audio', 'clips/2/plays', 9);
  realtime.write('later', 'x', 1);
  const told = seen(client('later'), 'x', (value) => value === null);
  // Without a listener in place, the value would be null from the start and prove nothing about
  // the restore.
  await until(() => realtime.sessions().some(({ listening }) => listening.length > 0));
  realtime.restore(saved);
  await told;
  // `later` is missing from the saved state, so restoring empties it but keeps its name.
  expect(realtime.snapshot()).toEqual({ ...saved, later: null });
  expect(saves).toBeGreaterThan(0);
});
