/*
 * Sends requests through the three API clients to a fake server and counts what arrives, which
 * pins down when a request is repeated, when the bearer is renewed and which requests may outlive
 * the page. A test gives `serve` a function that makes the answers, dispatches endpoints on a
 * store from `clientStore`, and compares the replies with the recorded calls. The stored tokens
 * are shared by the tests, and some tests change them, so they are set anew before each one.
 */
import { api, apiGame, apiLambda } from './clients';
import { clientStore } from './testing/clientStore';
import { type Answer, serve } from './testing/fakeServer';
import { skipWaits } from './testing/skipWaits';
import { tokenService } from './tokenService';

/**
 * Gives a client the same four endpoints, so that one table can run against all three. `/read`
 * starts with a slash and `write` does not, and both have to join up with the base URL. `remove`
 * is a PUT: it is the `/delete` in its URL that makes it a deletion for the request rule.
 */
const probe = (client: object) =>
  (client as typeof api).injectEndpoints({
    endpoints: (build) => ({
      read: build.query<unknown, number>({ query: () => ({ url: '/read', method: 'POST' }) }),
      write: build.mutation<unknown, void>({ query: () => ({ url: 'write', method: 'POST' }) }),
      send: build.mutation<unknown, object>({ query: (body) => ({ url: 'write', method: 'POST', body }) }),
      remove: build.mutation<unknown, void>({ query: () => ({ url: 'v2/thing/delete', method: 'PUT' }) }),
    }),
  });
const clients = { api: probe(api), apiGame: probe(apiGame), apiLambda: probe(apiLambda) };
const { read, write } = clients.api.endpoints;

const REFRESH = '/gateway/prod/auth/token/refresh';
/**
 * The `id_token` is the one sent as the bearer; `refresh_token` goes only into the body of the
 * refresh.
 */
const tokens = { access_token: 'access', id_token: 'old', refresh_token: 'refresh' };

beforeEach(() => {
  skipWaits();
  jest.spyOn(console, 'error').mockImplementation();
  tokenService.storeTokens(tokens);
});
afterEach(() => jest.restoreAllMocks());

// The counts include the first attempt: 3 means two further ones for `api`, 4 means three for the
// other clients. After a 504 or a reply that was cut off, a write may have been carried out, so
// only the read is repeated; a 500 repeats both, and a 502 neither. A page in place of JSON counts
// by its status.
test.each([
  { client: 'api', answer: 500, reads: 3, writes: 3 },
  { client: 'apiGame', answer: 500, reads: 4, writes: 4 },
  { client: 'apiLambda', answer: 404, reads: 4, writes: 4 },
  { client: 'api', answer: 400, reads: 3, writes: 3 },
  { client: 'apiGame', answer: 502, reads: 1, writes: 1 },
  { client: 'api', answer: [502, '<html>Bad gateway</html>'], reads: 1, writes: 1 },
  { client: 'api', answer: 'no reply', reads: 1, writes: 1 },
  { client: 'api', answer: 504, reads: 3, writes: 1 },
  { client: 'api', answer: [504, '<html>Time-out</html>'], reads: 3, writes: 1 },
  { client: 'api', answer: [200, '{"cut'], reads: 3, writes: 1 },
  { client: 'api', answer: [500, '<html>Error</html>'], reads: 3, writes: 3 },
] as const)(
  '$client, answered $answer: $reads reads, $writes writes',
  async ({ client, answer, reads, writes }) => {
    const calls = serve(async () => {
      if (answer === 'no reply') throw new TypeError('Network request failed');
      return answer as Answer;
    });
    const store = clientStore('bearer');
    const { endpoints } = clients[client];

    const replies = await Promise.all([
      store.dispatch(endpoints.read.initiate(1)),
      store.dispatch(endpoints.write.initiate()),
    ]);

    // A dispatched endpoint resolves even when its request fails, so the error has to be looked
    // for in the result.
    expect(replies.map(({ error }) => error)).toEqual([expect.anything(), expect.anything()]);
    expect(calls.filter(({ path }) => path.endsWith('/read'))).toHaveLength(reads);
    expect(calls.filter(({ path }) => path.endsWith('/write'))).toHaveLength(writes);
  },
);

test('a refused bearer is renewed once for all that wait for it, and never written to a log', async () => {
  const calls = serve(({ path, bearer }) => {
    if (path === REFRESH) return [200, { ...tokens, id_token: 'new', refresh_token: 'next' }];
    return bearer === 'Bearer new' ? [200, { ok: true }] : 401;
  });
  const store = clientStore('old');

  const replies = await Promise.all([
    store.dispatch(read.initiate(1)),
    store.dispatch(read.initiate(2)),
    store.dispatch(write.initiate()),
    store.dispatch(clients.apiGame.endpoints.read.initiate(1)),
    store.dispatch(clients.apiLambda.endpoints.read.initiate(1)),
  ]);

  expect(replies.map(({ data }) => data)).toEqual(Array(5).fill({ ok: true }));
  expect(calls.filter(({ path }) => path === REFRESH)).toEqual([
    expect.objectContaining({ bearer: null, body: '{"refresh_token":"refresh"}' }),
  ]);
  // Five requests refused with the old bearer, one refresh, and the same five again with the new
  // bearer: 5 + 1 + 5.
  expect(calls).toHaveLength(11);
  expect(tokenService.getRefreshToken()).toBe('next');
  expect(console.error).not.toHaveBeenCalled();
});

test('a 401 that arrives after the bearer was renewed tries again without another refresh', async () => {
  let releaseSlow = () => {};
  const slow = new Promise<void>((resolve) => {
    releaseSlow = resolve;
  });
  const calls = serve(async ({ path, bearer }) => {
    if (path === REFRESH) return [200, { ...tokens, id_token: 'new' }];
    if (bearer === 'Bearer new') return [200, 1];
    // Only the first request waits here. `serve` has recorded a call by the time it asks for the
    // answer, so the length is 1 for that one.
    if (calls.length === 1) await slow;
    return 401;
  });
  const store = clientStore('old');

  const late = store.dispatch(read.initiate(1));
  // Lets the first request reach the server before the second is dispatched; otherwise the wrong
  // one could be held back.
  await new Promise(process.nextTick);
  // This read goes through the whole round of 401, refresh and repeat, so the store holds the new
  // bearer before the slow 401 is let go.
  await store.dispatch(read.initiate(2));
  releaseSlow();

  expect(await late).toMatchObject({ data: 1 });
  expect(calls.filter(({ path }) => path === REFRESH)).toHaveLength(1);
});

test('a failed refresh ends the request with the server’s 401', async () => {
  const calls = serve(({ path }) => (path === REFRESH ? 500 : 401));
  const reply = await clientStore('old').dispatch(read.initiate(1));
  expect(reply.error).toMatchObject({ status: 401 });
  // The read and one refresh. Neither is repeated, and the 500 of the refresh does not take the
  // place of the 401 in the reply.
  expect(calls).toHaveLength(2);
});

test('signed out, a request carries no bearer and a 401 ends it at once', async () => {
  tokenService.clearTokens();
  const calls = serve(() => 401);
  const reply = await clientStore().dispatch(read.initiate(1));
  expect(reply.error).toMatchObject({ status: 401 });
  expect(calls).toEqual([expect.objectContaining({ path: '/main/read', bearer: null })]);
});

test('what is to be deleted and is gone counts as deleted', async () => {
  const calls = serve(() => [404, 'No such thing']);
  const store = clientStore('bearer');
  const replies = [
    await store.dispatch(clients.api.endpoints.remove.initiate()),
    await store.dispatch(write.initiate()),
  ];
  expect(replies.map(({ error }) => error)).toEqual([undefined, expect.objectContaining({ status: 404 })]);
  expect(calls.filter(({ path }) => path.endsWith('delete'))).toHaveLength(1);

  // The same status with a page as its body is no word from the service that the thing is gone, so
  // the deletion fails.
  serve(() => [404, '<html>']);
  const ofProxy = await store.dispatch(clients.api.endpoints.remove.initiate());
  expect(ofProxy.error).toMatchObject({ status: 404 });
});

test('mutations outlive their page, up to the 64 KB that browsers allow for all together', async () => {
  // Answers come a moment later, so that the mutations are under way together and their sizes add
  // up.
  const calls = serve(() => new Promise<Answer>((resolve) => setImmediate(resolve, 200)));
  const store = clientStore('bearer');
  // Each `è` takes two bytes in UTF-8, so a count of characters would let all four bodies through.
  const note = (length: number) => ({ note: 'è'.repeat(length) });
  const { send } = clients.api.endpoints;
  await Promise.all([
    store.dispatch(read.initiate(1)),
    ...[10_000, 15_000, 10_000, 10_000].map((length) => store.dispatch(send.initiate(note(length)))),
  ]);
  await store.dispatch(send.initiate(note(15_000)));
  // With 11 bytes of JSON around each note, the first two mutations take 20,011 + 30,011 = 50,022
  // bytes. Another 20,011 would pass 65,536, so the third and fourth go without. Once all are
  // answered the room is free again, and the last one gets it. The read at the front never asks
  // for it.
  expect(calls.map(({ outlivesPage }) => outlivesPage)).toEqual([false, true, true, false, false, true]);
});
