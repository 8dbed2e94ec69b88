import { settings } from '../../settings';
import { openSandbox, type TestSandbox } from '../../testing';

const register = '/gateway/prod/auth/email/register';
const logIn = '/gateway/prod/auth/email/login';
const refresh = '/gateway/prod/auth/token/refresh';

let sandbox: TestSandbox;
beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.close());

test('a registered person signs in, and the main API knows him by his token', async () => {
  // The spaces and capitals are part of the test: givenEmail trims and lowercases, so the plain
  // spelling below must find the same account.
  const credentials = { email: ' Nuova@Esempio.example ', password: 'parola lunga' };
  const { status, body } = await sandbox.call(register, credentials);
  expect(status).toBe(200);

  const { id_token } = await sandbox.logIn({ ...credentials, email: 'nuova@esempio.example' });
  // The body names the demo account, yet the user_id must be the new person's: the token decides
  // who is signing in.
  const first = await sandbox.call('/main/sign-in', { email: settings.demo.email }, { token: id_token });
  expect(first.body).toMatchObject({ created: true, user_id: body.user_id, state: 'active', username: null });
  const second = await sandbox.call('/main/sign-in', {}, { token: id_token });
  expect(second.body.created).toBe(false);
});

// The capitals in the first case reach the 409 only because addresses are lowercased. "corta" has
// five characters where eight are needed. A wrong password and an unknown address get the same
// 401. Every plain object inherits "constructor", so the last case checks that a refresh token is
// not found by an inherited name.
test.each([
  [register, { email: settings.demo.email.toUpperCase(), password: 'parola lunga' }, 409],
  [register, { email: 'corta@esempio.example', password: 'corta' }, 400],
  [register, { email: 'nessuna chiocciola', password: 'parola lunga' }, 400],
  [register, undefined, 400],
  [logIn, { email: settings.demo.email, password: `${settings.demo.password}.` }, 401],
  [logIn, { email: 'ignota@esempio.example', password: settings.demo.password }, 401],
  [refresh, { refresh_token: 'constructor' }, 400],
])('%s refuses %j with %i and says why', async (path, body, status) => {
  const reply = await sandbox.call(path, body);
  expect(reply.status).toBe(status);
  expect(reply.body.message).toEqual(expect.any(String));
});

test('two registrations at once make one account', async () => {
  const credentials = { email: 'doppia@esempio.example', password: 'parola lunga' };
  const replies = await Promise.all([
    sandbox.call(register, credentials),
    sandbox.call(register, credentials),
  ]);
  // Either call may finish hashing first, hence the sorting. The later one finds the address in
  // use, because register has no await between its check and the adding.
  expect(replies.map(({ status }) => status).sort()).toEqual([200, 409]);
});

describe('Google and Apple', () => {
  const vouch = async (provider: string, email: string) =>
    (await sandbox.call(`/gateway/prod/auth/consent/${provider}`, { email })).body;
  const callback = (provider: string, body: object) =>
    sandbox.call(`/gateway/prod/auth/web/${provider}/callback`, body);
  // Reads the account id from the token's middle part without checking the signature.
  const subOf = ({ body }: { body: { id_token: string } }) =>
    JSON.parse(Buffer.from(body.id_token.split('.')[1] ?? '', 'base64url').toString()).sub;

  test('each address has one account per way in, made at its first use', async () => {
    const { email } = settings.demo;
    const google = await callback('google', await vouch('google', email));
    const again = await callback('google', await vouch('google', email.toUpperCase()));
    // Apple's callback also demands a state, which the consent reply does not contain; in a
    // browser the page's script adds it.
    const apple = await callback('apple', { ...(await vouch('apple', email)), state: 'test' });
    const byPassword = { body: await sandbox.logIn() };
    expect(subOf(again)).toBe(subOf(google));
    expect(new Set([google, apple, byPassword].map(subOf)).size).toBe(3);

    const first = await sandbox.call('/main/sign-in', {}, { token: google.body.id_token });
    expect(first).toMatchObject({ status: 200, body: { created: true } });
  });

  test('nobody signs in with what another provider, or nobody, has vouched for', async () => {
    const { id_token } = await vouch('apple', 'altra@esempio.example');
    const own = await sandbox.logIn();
    // The first three are genuinely signed but carry another token_use than "google"; the last has
    // three parts and a signature of the wrong length.
    for (const access_token of [id_token, own.id_token, own.access_token, 'x.y.z']) {
      expect((await callback('google', { access_token })).status).toBe(401);
    }
  });
});

test('a spent refresh token works for one more minute, and none of a sign-in after signing out', async () => {
  const { refresh_token: first } = await sandbox.logIn();
  const other = await sandbox.logIn();
  const renew = (refresh_token: string) => sandbox.call(refresh, { refresh_token });
  // Plays the reply that never arrived: the same token is renewed again at once and must still
  // work.
  const { body: lost } = await renew(first);
  const { body } = await renew(first);
  expect((await sandbox.call('/main/user', undefined, { token: body.id_token })).status).toBe(200);

  // 61 seconds is past the 60,000 ms for which a spent token counts, so the next refresh deletes
  // it. The token in body has not been spent yet and is still good.
  await sandbox.call('/control/clock', { now: Date.now() + 61_000 });
  expect(await renew(first)).toMatchObject({ status: 400, body: { message: expect.any(String) } });
  const { body: last } = await renew(body.refresh_token);
  await sandbox.call('/control/clock', {});

  // This token was spent by the last renewal but is still stored, so it can name the sign-in that
  // is to end.
  const signOut = { refresh_token: body.refresh_token };
  expect((await sandbox.call('/gateway/prod/auth/logout', signOut)).status).toBe(200);
  // All three descend from the first login and share its signIn; the other login has its own and
  // lives on.
  for (const token of [lost, body, last]) expect((await renew(token.refresh_token)).status).toBe(400);
  expect((await renew(other.refresh_token)).status).toBe(200);
});

test('only a present, genuine and unexpired ID token opens the main API', async () => {
  const { id_token, access_token, refresh_token } = await sandbox.logIn();
  const statusFor = async (token?: string) => (await sandbox.call('/main/user', undefined, { token })).status;
  const [header, payload = '', signature] = id_token.split('.');
  const claims = JSON.parse(Buffer.from(payload, 'base64url').toString());
  // Claims with a later expiry under the old signature must fail, since the signature covers
  // header and payload.
  const stretched = Buffer.from(JSON.stringify({ ...claims, exp: claims.exp + 9999 })).toString('base64url');

  expect(await statusFor(id_token)).toBe(200);
  expect(await statusFor()).toBe(401);
  expect(await statusFor(access_token)).toBe(401);
  expect(await statusFor(`${header}.${stretched}.${signature}`)).toBe(401);

  // exp is in seconds and the clock in milliseconds. A token is valid only before that moment, so
  // it is refused exactly at it.
  await sandbox.call('/control/clock', { now: claims.exp * 1000 });
  expect(await statusFor(id_token)).toBe(401);
  await sandbox.call('/control/clock', {});
  expect(await statusFor(id_token)).toBe(200);

  // Ends the ID tokens handed out so far, while the refresh token must still bring a working one.
  await sandbox.call('/control/expire-tokens');
  expect(await statusFor(id_token)).toBe(401);
  const { body } = await sandbox.call(refresh, { refresh_token });
  expect(await statusFor(body.id_token)).toBe(200);
});

test('no password or token reaches the log', async () => {
  const { id_token, refresh_token } = await sandbox.logIn();
  await sandbox.call(logIn, { email: settings.demo.email, password: 'sbagliata' });
  // Puts one secret in the query and another in the body of a call that fails.
  await sandbox.call(`/main/nowhere?token=${id_token}`, refresh_token);
  const log = sandbox.lines.join('\n');
  // Shows that the call was logged at all; otherwise the checks below would pass on an empty log.
  expect(log).toContain('404 POST /main/nowhere');
  for (const secret of ['sbagliata', id_token, refresh_token]) expect(log).not.toContain(secret);
});
