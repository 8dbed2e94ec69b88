import { api } from './clients';
import { clientStore } from './testing/clientStore';
import { tokenService } from './tokenService';

const { read, write } = api.injectEndpoints({
  endpoints: (build) => ({
    read: build.query<unknown, number>({ query: () => ({ url: 'read' }) }),
    write: build.mutation<unknown, void>({ query: () => ({ url: 'write', method: 'POST' }) }),
  }),
}).endpoints;

const tokens = { access_token: 'access', id_token: 'old', refresh_token: 'refresh' };

/** Stands in for the services. What `answer` leaves open hangs until the app gives up. */
function serveSlowly(answer: (path: string, bearer: string | null) => Response | undefined) {
  const paths: string[] = [];
  jest.spyOn(global, 'fetch').mockImplementation(async (input, init) => {
    const { url, headers, signal } = new Request(input, init);
    const path = new URL(url).pathname;
    paths.push(path);
    const giveUp = new Promise<never>((_, reject) =>
      signal.addEventListener('abort', () => reject(signal.reason)),
    );
    return answer(path, headers.get('authorization')) ?? giveUp;
  });
  return paths;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  tokenService.storeTokens(tokens);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a request without an answer fails after a minute, and a change is not sent again', async () => {
  const paths = serveSlowly(() => undefined);
  const store = clientStore('old');
  const settled = jest.fn();
  const reply = store.dispatch(write.initiate());
  reply.then(settled);

  await jest.advanceTimersByTimeAsync(59_000);
  expect(settled).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(120_000);
  expect(await reply).toHaveProperty('error');
  expect(paths).toEqual(['/main/write']);
});

test('a renewal without an answer ends after 30 seconds, and the next request asks for another', async () => {
  let isHanging = true;
  const paths = serveSlowly((path, bearer) => {
    if (bearer === 'Bearer new') return Response.json('done');
    if (path === '/main/read') return Response.json({}, { status: 401 });
    return isHanging ? undefined : Response.json({ ...tokens, id_token: 'new' });
  });
  const store = clientStore('old');

  const held = store.dispatch(read.initiate(1));
  await jest.advanceTimersByTimeAsync(31_000);
  expect(await held).toMatchObject({ error: { status: 401 } });
  expect(tokenService.getTokens()).toEqual(tokens);

  isHanging = false;
  const next = store.dispatch(read.initiate(2));
  await jest.advanceTimersByTimeAsync(1000);
  expect(await next).toMatchObject({ data: 'done' });
  expect(paths.filter((path) => path.endsWith('/token/refresh'))).toHaveLength(2);
});
