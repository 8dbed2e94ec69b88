import { crashReporter } from '@/platform/crashReporter';
import { secretStorage } from '@/platform/storage';
import { clientStore } from './testing/clientStore';
import { type Answer, serve } from './testing/fakeServer';
import { tokenService } from './tokenService';

const tokens = { access_token: 'access', id_token: 'id', refresh_token: 'refresh' };
const renewed = { access_token: 'access2', id_token: 'id2', refresh_token: 'refresh2' };
const tokenWith = (payload: object) =>
  `head.${Buffer.from(JSON.stringify(payload)).toString('base64url')}.sign`;

let log: jest.SpyInstance;
beforeEach(() => {
  log = jest.spyOn(console, 'error').mockImplementation();
  tokenService.storeTokens(tokens);
});
afterEach(() => jest.restoreAllMocks());

test('the record is written whole, in its own form, or not at all', () => {
  tokenService.storeTokens({ ...renewed, refresh_token: '' });
  expect(log).toHaveBeenCalledWith('Invalid tokens provided to storeTokens');
  expect(tokenService.getTokens()).toEqual(tokens);

  tokenService.storeTokens({ refresh_token: 'r', id_token: 'i', access_token: 'a', ...{ expires_in: 60 } });
  expect(secretStorage.getString('auth_tokens')).toBe(
    '{"access_token":"a","id_token":"i","refresh_token":"r"}',
  );
});

test('an unreadable record counts as none, and the report does not quote it', () => {
  const report = jest.spyOn(crashReporter, 'report').mockImplementation();
  secretStorage.set('auth_tokens', 'secret');
  expect(tokenService.getTokens()).toBeNull();
  expect(report).toHaveBeenCalledWith('Failed to retrieve tokens', expect.any(Error));
  expect(String(report.mock.calls[0]?.[1])).not.toContain('secret');
});

test.each<{ answer: Answer | 'no reply'; message: string; kept: boolean }>([
  { answer: [400, { message: 'Token revoked' }], message: 'Token revoked', kept: false },
  { answer: 401, message: 'Failed to refresh token', kept: false },
  { answer: 403, message: 'Failed to refresh token', kept: false },
  { answer: [403, '<html>Accesso negato</html>'], message: 'Failed to refresh token', kept: true },
  { answer: [500, 'Oops'], message: 'Failed to refresh token', kept: true },
  { answer: 429, message: 'Failed to refresh token', kept: true },
  { answer: [200, '{"id_token'], message: 'Invalid JSON', kept: true },
  { answer: [200, { ...renewed, id_token: '' }], message: 'Failed to refresh token', kept: true },
  { answer: 'no reply', message: 'Network request failed', kept: true },
])(
  'a refresh answered $answer fails with "$message"; record kept: $kept',
  async ({ answer, message, kept }) => {
    serve(async () => {
      if (answer === 'no reply') throw new TypeError('Network request failed');
      return answer;
    });
    const store = clientStore('id');

    await expect(tokenService.refreshToken(store.dispatch)).rejects.toThrow(message);
    expect(log).toHaveBeenCalledWith('Token refresh failed:', expect.objectContaining({ message }));
    expect(tokenService.getTokens()).toEqual(kept ? tokens : null);
    expect(store.getState().auth.token).toBe('id');
  },
);

test('a reply without a refresh token leaves the record and still gives the new bearer', async () => {
  serve(() => [200, { access_token: 'access2', id_token: 'id2' }]);
  const store = clientStore('id');
  await tokenService.refreshToken(store.dispatch);
  expect(store.getState().auth.token).toBe('id2');
  expect(tokenService.getTokens()).toEqual(tokens);
});

test('a refresh that outlives its sign-in changes nothing of the next one', async () => {
  const next = { access_token: 'a', id_token: 'i', refresh_token: 'r' };
  for (const answer of [401, [200, renewed]] as Answer[]) {
    serve(() => {
      tokenService.storeTokens(next);
      return answer;
    });
    tokenService.storeTokens(tokens);
    const store = clientStore('i');
    await expect(tokenService.refreshToken(store.dispatch)).rejects.toThrow();
    expect(tokenService.getTokens()).toEqual(next);
    expect(store.getState().auth.token).toBe('i');
  }
});

describe('what another tab of the browser has stored', () => {
  const signedIn = (sub: string, mark: string, exp = Date.now() / 1000 + 60) => ({
    access_token: mark,
    id_token: tokenWith({ sub, mark, exp }),
    refresh_token: mark,
  });
  const first = signedIn('anna', 'first');

  test.each([
    ['her renewed tokens', signedIn('anna', 'second'), 'taken over'],
    ['her tokens, which have expired as well', signedIn('anna', 'second', 1), 'renewed'],
    ["somebody else's", signedIn('bruno', 'second'), 'left alone'],
    ['nothing: she has signed out', undefined, 'left alone'],
  ])('%s', async (_case, stored, outcome) => {
    const third = signedIn('anna', 'third');
    const calls = serve(() => [200, third]);
    tokenService.clearTokens();
    if (stored) tokenService.storeTokens(stored);
    const store = clientStore(first.id_token);

    const bearer = { 'taken over': stored, renewed: third, 'left alone': first }[outcome]?.id_token;
    const refresh = tokenService.refreshToken(store.dispatch, first.id_token);
    if (outcome === 'left alone') await expect(refresh).rejects.toThrow();
    else expect(await refresh).toMatchObject({ id_token: bearer });
    expect(store.getState().auth).toMatchObject({
      token: bearer,
      isExpired: outcome === 'left alone',
    });
    expect(calls).toHaveLength(outcome === 'renewed' ? 1 : 0);
    expect(tokenService.getTokens()).toEqual(outcome === 'renewed' ? third : (stored ?? null));
  });
});

test('without a stored refresh token nothing is sent', async () => {
  const calls = serve(() => 200);
  tokenService.clearTokens();
  await expect(tokenService.refreshToken()).rejects.toThrow('No refresh token available');
  expect(calls).toEqual([]);
});

test.each([
  ['past', true, tokenWith({ exp: Date.now() / 1000 - 1, name: 'Nicolò' })],
  ['future', false, tokenWith({ exp: Date.now() / 1000 + 60, name: 'Nicolò ÿ?>' })],
  ['without expiry', false, tokenWith({})],
  ['of one segment', true, 'abc'],
  ['of broken JSON', true, `a.${btoa('{"exp":')}.c`],
  ['empty', true, ''],
  ['absent', true, undefined],
])('a token %s: expired %s', (_, expired, token) => {
  expect(tokenService.isTokenExpired(token)).toBe(expired);
});
