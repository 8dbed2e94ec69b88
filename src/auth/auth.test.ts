import { waitFor } from '@testing-library/react-native';
import { generalApi } from '@/api/main/generalApi';
import { type Answer, type Call, serve } from '@/api/testing/fakeServer';
import { tokenService } from '@/api/tokenService';
import { asyncStorage } from '@/platform/asyncStorage';
import { storage } from '@/platform/storage';
import { logout, setCredentials } from '@/store/slices/auth';
import { store } from '@/store/store';
import { authEventService } from './authEvents';
import { getAuthPhase, updateAuthState } from './authPhase';
import { authService } from './authService';
import { EMAIL_TAKEN, WRONG_CREDENTIALS } from './messages';
import { restoreSignIn } from './restoreSignIn';
import { getUser, storeSession } from './session';
import { handleSignIn, type SignInTrigger } from './signInCompletion';
import { signOut } from './signOut';

const anna = { sub: '5a1d', email: 'anna@brivolo.example', email_verified: true };
const bruno = { sub: '77c0', email: 'bruno@brivolo.example', email_verified: true };

function tokensOf(person: typeof anna, mark = '') {
  const jwt = `h.${Buffer.from(JSON.stringify({ ...person, mark })).toString('base64url')}.s`;
  return {
    access_token: `access-${person.sub}${mark}`,
    id_token: jwt,
    refresh_token: `refresh-${person.sub}${mark}`,
  };
}

const signIn = ((body) => store.dispatch(generalApi.endpoints.signIn.initiate(body))) as SignInTrigger;
const updateUser = ((body) => store.dispatch(generalApi.endpoints.updateUser.initiate(body))) as Parameters<
  typeof restoreSignIn
>[1];

/** Answers by the end of the path; what is not named is accepted. */
const byPath = (answers: Record<string, (call: Call) => Answer | Promise<Answer>>) =>
  serve((call) => Object.entries(answers).find(([end]) => call.path.endsWith(end))?.[1](call) ?? [200, {}]);

beforeEach(async () => {
  for (const method of ['log', 'error', 'warn'] as const) jest.spyOn(console, method).mockImplementation();
  await asyncStorage.clear();
  tokenService.clearTokens();
  storage.remove('user_id');
  storage.remove('user_email');
  store.dispatch(logout());
});
afterEach(() => jest.restoreAllMocks());

describe('e-mail sign-in', () => {
  test.each([
    ['loginWithEmail', 401, {}, WRONG_CREDENTIALS],
    ['loginWithEmail', 404, { message: 'no such user' }, WRONG_CREDENTIALS],
    ['loginWithEmail', 500, { message: 'Manutenzione' }, 'Manutenzione'],
    ['loginWithEmail', 500, '<html>', 'Login failed'],
    ['registerWithEmail', 409, {}, EMAIL_TAKEN],
    ['registerWithEmail', 400, '<html>', 'Registration failed'],
    ['forgotPassword', 500, {}, 'Failed to send reset password email'],
  ] as const)('%s answered %i %j shows "%s"', async (operation, status, body, message) => {
    serve(() => [status, body]);
    await expect(authService[operation]('a@b.it', 'segreta1')).rejects.toThrow(message);
  });

  test('a registration signs in with the trimmed address and announces the tokens', async () => {
    const tokens = tokensOf(anna);
    const calls = byPath({ '/login': () => [200, tokens] });
    const announced = jest.fn();
    authEventService.subscribe('signIn', announced);
    await authService.registerWithEmail(' anna@brivolo.example ', 'segreta1');
    authEventService.unsubscribe('signIn', announced);

    const sent = { email: 'anna@brivolo.example', password: 'segreta1' };
    expect(calls.map(({ path, body }) => [path, JSON.parse(body)])).toEqual([
      ['/gateway/prod/auth/email/register', sent],
      ['/gateway/prod/auth/email/login', sent],
    ]);
    expect(announced).toHaveBeenCalledWith(tokens);
  });

  test('a reply without a usable ID token is no sign-in', async () => {
    serve(() => [200, { access_token: 'a', refresh_token: 'r' }]);
    const announced = jest.fn();
    authEventService.subscribe('signIn', announced);
    await expect(authService.loginWithEmail('a@b.it', 'segreta1')).rejects.toThrow('Invalid token format');
    authEventService.unsubscribe('signIn', announced);
    expect(announced).not.toHaveBeenCalled();
  });

  test('one failing listener does not keep the news from the next', () => {
    const listeners = [
      jest.fn(() => {
        throw new Error('broken');
      }),
      jest.fn(),
    ];
    for (const listener of listeners) authEventService.subscribe('signOut', listener);
    authEventService.emit('signOut');
    for (const listener of listeners) authEventService.unsubscribe('signOut', listener);
    expect(listeners[1]).toHaveBeenCalledTimes(1);
  });

  test('the bearer is in place at once, the person after the service has answered', async () => {
    byPath({
      '/sign-in': () => [200, { user_id: anna.sub, role: 'user', username: 'Anna', state: 'active' }],
    });
    const completion = handleSignIn(tokensOf(anna), signIn);
    expect(store.getState().auth).toMatchObject({ token: tokensOf(anna).id_token, user: null });
    await completion;
    expect(store.getState().auth.user).toMatchObject({ uid: anna.sub, username: 'Anna', state: 'active' });
    expect((await getUser())?.attributes).toEqual(anna);
  });

  test('a reply that comes after somebody else signed in changes nothing', async () => {
    byPath({
      '/sign-in': () => {
        store.dispatch(setCredentials({ token: tokensOf(bruno).id_token }));
        return [200, { user_id: anna.sub, role: 'user' }];
      },
    });
    await handleSignIn(tokensOf(anna), signIn);
    expect(store.getState().auth.user).toBeNull();
  });
});

describe('a start of the app', () => {
  test('renews an expired sign-in and puts the person in place, with a kept referral code', async () => {
    storeSession(tokensOf(anna), anna);
    await asyncStorage.setItem('ref_2024', 'AMICO');
    const renewed = tokensOf(anna, '2');
    const calls = byPath({
      '/sign-in': ({ bearer }) =>
        bearer === `Bearer ${renewed.id_token}` ? [200, { role: 'user', referral: null }] : 401,
      '/refresh': () => [200, renewed],
    });
    expect(await restoreSignIn(signIn, updateUser)).toBe(true);
    expect(store.getState().auth.user).toMatchObject({ uid: anna.sub, email: anna.email });
    expect(tokenService.getTokens()).toEqual(renewed);
    await waitFor(() =>
      expect(calls.find(({ path }) => path.endsWith('user/update'))?.body).toBe(
        JSON.stringify({ user_id: anna.sub, referral: 'AMICO' }),
      ),
    );
  });

  test.each([
    ['nothing is stored', () => {}],
    [
      'the e-mail is missing',
      () => {
        storeSession(tokensOf(anna), anna);
        storage.remove('user_email');
      },
    ],
  ])('nobody is signed in when %s', async (_case, prepare) => {
    prepare();
    const calls = serve(() => 200);
    expect(await restoreSignIn(signIn, updateUser)).toBe(false);
    expect(calls).toEqual([]);
    expect(tokenService.getTokens()).toBeNull();
    expect(storage.getString('user_id')).toBeUndefined();
  });

  test('a refused refresh ends the sign-in; a service that is down only postpones it', async () => {
    storeSession(tokensOf(anna), anna);
    byPath({ '/sign-in': () => 401, '/refresh': () => 503 });
    await expect(restoreSignIn(signIn, updateUser)).rejects.toMatchObject({ status: 401 });
    expect(tokenService.getTokens()).toEqual(tokensOf(anna));

    byPath({ '/sign-in': () => 401, '/refresh': () => [400, { message: 'Scaduta' }] });
    expect(await restoreSignIn(signIn, updateUser)).toBe(false);
    expect(store.getState().auth.token).toBeNull();
  });
});

test('signing out ends on this device although no service answers, and forgets what was loaded', async () => {
  storeSession(tokensOf(anna), anna);
  store.dispatch(setCredentials({ token: tokensOf(anna).id_token }));
  byPath({ '/user': () => [200, { username: 'Anna' }] });
  await store.dispatch(generalApi.endpoints.getUserInfo.initiate());
  updateAuthState('loggedIn');

  serve(() => Promise.reject(new TypeError('Network request failed')));
  await signOut();
  expect(getAuthPhase()).toBe('loggedOut');
  expect(store.getState().auth).toMatchObject({ user: null, token: null });
  expect(await getUser()).toBeNull();
  expect(generalApi.endpoints.getUserInfo.select()(store.getState()).data).toBeUndefined();
});
