/** @jest-environment node */
import { getApp } from 'firebase/app';
import { getDatabase, goOffline } from 'firebase/database';
import { openRealtimeServer } from '../../sandbox/realtime/testing';
import {
  createRealtimeClient,
  type DataSnapshot,
  databaseFB,
  databases,
  get,
  getDatabaseFB,
  increment,
  matchDb,
  off,
  onValue,
  push,
  type RealtimeInstance,
  realtimeClient,
  remove,
  serverTimestamp,
  set,
  update,
} from './realtime';

type Server = Awaited<ReturnType<typeof openRealtimeServer>>;

let log: jest.SpyInstance;
beforeEach(() => {
  log = jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());
afterAll(() => realtimeClient.close());

// Offline, the client answers its own listeners from its own writes: no server is needed.
beforeAll(() => {
  serverTimestamp();
  for (const { url } of [databaseFB, matchDb, getDatabaseFB('audio'), ...databases]) {
    // Called for its side effect: reaching an instance creates the app and opens the database, and
    // without an app getApp on the next line would throw. With the choice null, off falls back to
    // the given database.
    off('nothing', null, { url });
    goOffline(getDatabase(getApp(), url));
  }
});

/**
 * Collects what one listener hears, in order. The event for a local write arrives before set
 * returns, so the tests can compare without waiting.
 */
function listen(path: string, ...where: [choice?: string | number | null, database?: RealtimeInstance]) {
  const seen: unknown[] = [];
  const stop = onValue(path, (snapshot: DataSnapshot) => seen.push(snapshot.val()), ...where);
  return { seen, stop };
}

test('a choice picks its instance; listening, a given database wins over it', () => {
  set('room', 'default');
  set('room', 'third', 3);
  set('room', 'clips', 'audio');
  expect(listen('room').seen).toEqual(['default']);
  expect(listen('room', null).seen).toEqual(['default']);
  expect(listen('room', '3').seen).toEqual(['third']);
  expect(listen('room', 'audio').seen).toEqual(['clips']);
  expect(listen('room', 'audio', databases[3]).seen).toEqual(['third']);
});

test('stopping one listener leaves the others; `off` stops all at its path, and there the choice wins', () => {
  const path = 'bids';
  const [one, other, elsewhere] = [listen(path, 5), listen(path, 5), listen(path)];
  set(path, 1, 5);
  one.stop();
  set(path, 2, 5);
  off(path);
  // The choice comes first, so this reaches instance 6 and the listener on 5 still hears the 3
  // that follows. The reverse call below reaches 5, and the 4 is no longer heard.
  off(path, 6, databases[5]);
  set(path, 3, 5);
  off(path, 5, databases[6]);
  set(path, 4, 5);
  set(path, 1);
  expect([one.seen, other.seen, elsewhere.seen]).toEqual([[1], [1, 2, 3], []]);

  const given = listen(path, null, databases[7]);
  off(path, null, databases[7]);
  set(path, 1, 7);
  expect(given.seen).toEqual([]);
});

test('undefined members are dropped before every write, null ones delete', () => {
  const { seen } = listen('record', 1);
  // The gap in the list goes out as null, which the database does not store: the 3 keeps index 2
  // and the snapshot has a hole at 1.
  set('record', { a: 1, b: undefined, c: { d: undefined, e: 2 }, list: [1, undefined, 3] }, 1);
  // The undefined a is left out of the update, so the stored 1 stays and the increment after it
  // gives 3.
  update('record', { a: undefined, c: null, list: null, f: { g: undefined, h: 4 } }, 1);
  update('record', { a: increment(2) }, 1);
  expect(seen).toEqual([
    { a: 1, c: { e: 2 }, list: [1, undefined, 3] },
    { a: 1, f: { h: 4 } },
    { a: 3, f: { h: 4 } },
  ]);
  const child = push('chat', { text: 'ciao', to: undefined, timestamp: serverTimestamp() }, 1);
  expect(listen(`chat/${child?.key}`, 1).seen).toEqual([{ text: 'ciao', timestamp: expect.any(Number) }]);
  expect(log).not.toHaveBeenCalled();
});

test('what cannot start is logged and gives nothing', async () => {
  // Two paths hold characters that the database forbids, index 20 is one past the last, and x
  // becomes NaN, which finds no instance.
  const started = [set('a.b', 1), push('a', 1, 20), update('a#', {}), remove('a', 'x')];
  expect(started).toEqual([undefined, undefined, undefined, undefined]);
  expect(log).toHaveBeenCalledTimes(4);
  // A listener that could not start still gives a function to call. In contrast, get does not go
  // through start, so its error reaches the caller as a rejection.
  onValue('a', () => {}, 20)();
  off('a', 20);
  await expect(get('a', 20)).rejects.toThrow('20');
});

// The last column is the seconds allowed after the outage: 6 covers one retry interval of 5
// seconds, 16 covers the three intervals after which a hanging try is given up, each with a second
// to spare.
test.each([
  ['after ten minutes without a network', 600, () => {}, 6],
  [
    'after a try that nobody answers',
    1,
    ({ realtime }: Server) => jest.spyOn(realtime, 'handleUpgrade').mockReturnValueOnce(true),
    16,
  ],
])('%s the line is soon back', async (_case, outage, prepare, soon) => {
  // The three named functions stay real; with a faked setImmediate the awaits in pass would hang.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  // The longest of the client's own waits.
  jest.spyOn(Math, 'random').mockReturnValue(0.99);
  const server = await openRealtimeServer();
  const client = createRealtimeClient({ name: 'phone', server: server.address });
  let isConnected = false;
  const pass = async (seconds: number) => {
    for (let passed = 0; passed < seconds; passed += 1) {
      jest.advanceTimersByTime(1000);
      // The sockets are real ones.
      for (let turn = 0; turn < 20; turn += 1) await new Promise(setImmediate);
    }
  };
  try {
    server.realtime.cut({ forMs: outage * 1000 });
    prepare(server);
    client.onValue('.info/connected', (snapshot) => {
      isConnected = snapshot.val();
    });
    await pass(outage - 1);
    expect(isConnected).toBe(false);
    await pass(1 + soon);
    expect(isConnected).toBe(true);
  } finally {
    await client.close();
    await server.close();
    jest.useRealTimers();
  }
});
