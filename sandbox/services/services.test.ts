/*
 * Runs requests against one sandbox that is opened and logged in to once, and checks the replies
 * and the state they leave behind. The tests share that user, so what one changes is still there
 * for the next; they compare with a reading taken beforehand where the earlier value matters.
 */
import type { Call } from '../http/call';
import { openSandbox, type TestSandbox } from '../testing';
import { createDirectory } from './directory';

let sandbox: TestSandbox;
let token: string;
beforeAll(async () => {
  sandbox = await openSandbox();
  token = (await sandbox.logIn()).id_token;
});
afterAll(() => sandbox.close());

/**
 * Asks the sandbox anew each time, so a comparison sees what was really stored.
 */
const user = async () => (await sandbox.call('/main/user', undefined, { token })).body;

test('what the app can call and nobody has built answers 501 with its name, the rest 404', async () => {
  // A directory of its own, with one known endpoint and no route for it, keeps the 501 case
  // independent of what the real services answer.
  const { answer } = createDirectory({
    '/main/': { routes: {}, endpoints: { getLater: { url: '/later' } } },
  });
  const callTo = (path: string) => answer({ url: new URL(`http://sandbox${path}`) } as Call);
  await expect(callTo('/main/later')).rejects.toMatchObject({
    status: 501,
    message: expect.stringContaining('getLater'),
  });
  await expect(callTo('/main/nowhere')).rejects.toMatchObject({ status: 404 });

  // `constructor` is a name that every plain object inherits, so a route lookup that ignored
  // ownership would find something there.
  for (const path of ['/main/nowhere', '/main/constructor', '/serverless/message', '/content/nothing.webp']) {
    expect((await sandbox.call(path, {}, { token })).status).toBe(404);
    expect(sandbox.lines.at(-1)).toContain(`404 POST ${path}`);
  }
});

test('bodies are read as what they hold, not as what their content type says', async () => {
  const json = { 'Content-Type': 'application/json' };
  // Not valid JSON despite its header, yet it has to arrive as plain text.
  expect((await sandbox.call('/main/token/update', 'device:{token', { token, headers: json })).status).toBe(
    200,
  );
  expect(await user()).toMatchObject({ token: 'device:{token' });

  const text = { 'Content-Type': 'text/plain' };
  await sandbox.call('/main/user/update', '{"username":"Ciccio"}', { token, headers: text });
  expect(await user()).toMatchObject({ username: 'Ciccio' });

  // The first is cut off; the other two parse, but are not objects with fields.
  for (const broken of ['{"username":', '[1]', 'null']) {
    expect((await sandbox.call('/main/user/update', broken, { token, headers: json })).status).toBe(400);
  }
});

test('a user changes his own record, and only what is his to change', async () => {
  const before = await user();
  // The first three fields are not the user's to set, the last two are. Comparing the whole record
  // below shows that nothing else moved.
  const changes = { user_id: 'someone', role: 'creator', brv: true, referral: 'AMICO', last_platform: 'ios' };
  await sandbox.call('/main/user/update', changes, { token });
  expect(await user()).toEqual({ ...before, referral: 'AMICO', last_platform: 'ios' });

  // The username is fine but the referral is no text, and the good field must not be stored
  // without the bad one.
  await sandbox.call('/main/user/update', { username: 'Mezza', referral: 7 }, { token });
  expect((await user()).username).toBe(before.username);

  await sandbox.call('/main/user/request-delete', { delete: true }, { token });
  expect((await user()).state).toBe('deleting');
  await sandbox.call('/main/user/request-delete', { delete: false }, { token });
  expect((await user()).state).toBe('active');

  await sandbox.call('/main/notific/update', { pref: ['general', 'lineup'], token: 'device' }, { token });
  expect((await sandbox.call('/main/notific', undefined, { token })).body).toEqual(['general', 'lineup']);
});

test('a short link gives back what it was first made with', async () => {
  const data = { url: 'http://localhost/join-asta?invitation_id=0a-1', id: '0a-1' };
  const create = '/serverless/production/smart-link/create';
  const { body } = await sandbox.call(create, { id: '0a-1', data });
  // The second call uses the same id with other data; the lookup below must still return the
  // first.
  await sandbox.call(create, { id: '0a-1', data: { user_id: 'somebody else' } });
  expect(body.link).toBe(`${sandbox.address}/site/app/0a-1`);
  const resolve = '/serverless/production/smart-link/get-data';
  expect((await sandbox.call(resolve, { id: '0a-1' })).body).toEqual({ data });
  // Another inherited name: it must count as unknown instead of returning the function from the
  // prototype.
  expect((await sandbox.call(resolve, { id: 'toString' })).status).toBe(404);
});

test('pages of other origins may call, with the headers that they announce', async () => {
  const headers = { 'Access-Control-Request-Headers': 'authorization,content-type' };
  // Sent without a token, as browsers send a preflight without credentials.
  const preflight = await sandbox.call('/main/user', undefined, { method: 'OPTIONS', headers });
  expect(preflight.status).toBe(204);
  expect(preflight.headers.get('access-control-allow-headers')).toBe('authorization,content-type');
  // A refusal that the page may not read would look to it like a lost connection.
  expect((await sandbox.call('/main/user')).headers.get('access-control-allow-origin')).toBe('*');
});
