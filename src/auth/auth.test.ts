import { renderHook, waitFor } from '@testing-library/react-native';
import { generalApi } from '@/api/main/generalApi';
import { update } from '@/api/realtime';
import { type Answer, type Call, serve } from '@/api/testing/fakeServer';
import { tokenService } from '@/api/tokenService';
import { translation } from '@/i18n';
import { asyncStorage } from '@/platform/asyncStorage';
import { askGoogle } from '@/platform/googleSignIn';
import { checkPushPermission, registerForPush, unregisterFromPush } from '@/platform/push';
import { storage } from '@/platform/storage';
import { settings } from '@/settings';
import type { Strategy } from '@/store/records/strategies';
import { selectStrategy } from '@/store/selectStrategy';
import { initialFilters, setSelectedFilters, setSelectedPlayersFilters } from '@/store/slices/appGeneral';
import { logout, setCredentials } from '@/store/slices/auth';
import { setAllPlayersFollowed } from '@/store/slices/news';
import {
  setAllPlayersTargets,
  setBrvTeam,
  setCreditsPreference,
  setData,
  setSeason,
} from '@/store/slices/persisted';
import { setSeasonTeams } from '@/store/slices/season';
import { setSimulazione } from '@/store/slices/simulazione';
import { setPlayerStrategy } from '@/store/slices/strategy';
import { store } from '@/store/store';
import { authEventService } from './authEvents';
import { getAuthPhase, updateAuthState } from './authPhase';
import { authService } from './authService';
import { EMAIL_TAKEN, WRONG_CREDENTIALS } from './messages';
import { restoreSignIn } from './restoreSignIn';
import { getUser, storeSession } from './session';
import { handleSignIn } from './signInCompletion';
import { signOut } from './signOut';
import { useSignInCompletion } from './useSignInCompletion';

jest.mock('@/api/realtime');
jest.mock('@/platform/googleSignIn');
jest.mock('@/platform/push');

const anna = { sub: '5a1d', email: 'anna@brivolo.example', email_verified: true };
/** The least that the services tell of her. */
const recordOfAnna = { user_id: anna.sub, role: 'user' };
const bruno = { sub: '77c0', email: 'bruno@brivolo.example', email_verified: true };

function tokensOf(person: typeof anna, mark = '') {
  const jwt = `h.${Buffer.from(JSON.stringify({ ...person, mark })).toString('base64url')}.s`;
  return {
    access_token: `access-${person.sub}${mark}`,
    id_token: jwt,
    refresh_token: `refresh-${person.sub}${mark}`,
  };
}

const strategy = (strategy_id: string, changes: Partial<Strategy> = {}): Strategy => ({
  strategy_id,
  strategy_name: strategy_id,
  season: 's_25_26',
  strategy_type: 'classic',
  credits: 500,
  ...changes,
});

/** Answers by the end of the path; what is not named is accepted. */
const byPath = (answers: Record<string, (call: Call) => Answer | Promise<Answer>>) =>
  serve((call) => Object.entries(answers).find(([end]) => call.path.endsWith(end))?.[1](call) ?? [200, {}]);

const paths = (calls: Call[]) => calls.map(({ path }) => path);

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
    // Only the status of a registration counts.
    const calls = byPath({ '/register': () => [201, ''], '/login': () => [200, tokens] });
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

  test.each(['access_token', 'id_token', 'refresh_token'])(
    'a reply without %s is no sign-in',
    async (name) => {
      serve(() => [200, { ...tokensOf(anna), [name]: undefined }]);
      const announced = jest.fn();
      authEventService.subscribe('signIn', announced);
      await expect(authService.loginWithEmail('a@b.it', 'segreta1')).rejects.toThrow();
      authEventService.unsubscribe('signIn', announced);
      expect(announced).not.toHaveBeenCalled();
    },
  );

  test('an address that is taken lets in whoever knows its password: the reply to his registration was lost', async () => {
    const tokens = tokensOf(anna);
    byPath({ '/register': () => 409, '/login': () => [200, tokens] });
    expect(await authService.registerWithEmail(anna.email, 'segreta1')).toEqual(tokens);
    byPath({ '/register': () => 409, '/login': () => 401 });
    await expect(authService.registerWithEmail(anna.email, 'segreta2')).rejects.toThrow(EMAIL_TAKEN);
    byPath({ '/register': () => 409, '/login': () => [403, { message: 'Conferma il tuo indirizzo' }] });
    await expect(authService.registerWithEmail(anna.email, 'segreta1')).rejects.toThrow(/Conferma/);
  });

  test.each<[string, () => Answer | Promise<Answer>]>([
    ['a dead connection', () => Promise.reject(new TypeError('Network request failed'))],
    ["the page of a hotel's network", () => [200, '<html>Wi-Fi</html>']],
  ])('%s is told in words that a person understands', async (_case, answer) => {
    serve(answer);
    await expect(authService.loginWithEmail('a@b.it', 'segreta1')).rejects.toThrow(
      translation.t('start_failed_text'),
    );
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
});

describe('Google', () => {
  test('what Google vouches with becomes a sign-in like any other', async () => {
    jest.mocked(askGoogle).mockResolvedValue('google-token');
    const tokens = tokensOf(anna);
    const calls = byPath({ '/google/callback': () => [200, tokens] });
    const announced = jest.fn();
    authEventService.subscribe('signIn', announced);
    expect(await authService.signInWithGoogle()).toEqual(tokens);
    authEventService.unsubscribe('signIn', announced);
    expect(calls.map(({ body }) => JSON.parse(body))).toEqual([{ access_token: 'google-token' }]);
    expect(announced).toHaveBeenCalledWith(tokens);
  });

  test.each([
    ['a refusal', [401, 'Chiave sconosciuta'], 'Failed to exchange token with backend: Chiave sconosciuta'],
    ['a reply without a usable ID token', [200, { access_token: 'a' }], 'Invalid token format'],
  ] as const)('%s is no sign-in', async (_case, answer, message) => {
    jest.mocked(askGoogle).mockResolvedValue('google-token');
    serve(() => [...answer]);
    await expect(authService.signInWithGoogle()).rejects.toThrow(message);
  });

  test('nothing is asked for when the person picks no account', async () => {
    jest.mocked(askGoogle).mockResolvedValue(undefined);
    const calls = serve(() => 200);
    expect(await authService.signInWithGoogle()).toBeUndefined();
    expect(calls).toEqual([]);
  });
});

describe('a fresh sign-in', () => {
  test('opens the app with its bearer, and not once its pages have gone', async () => {
    byPath({ '/login': () => [200, tokensOf(anna)], '/sign-in': () => [200, recordOfAnna] });
    const pages = renderHook(useSignInCompletion);
    for (const phase of ['loggedIn', 'loggedOut']) {
      updateAuthState('loggedOut');
      await authService.loginWithEmail(anna.email, 'segreta1');
      expect(getAuthPhase()).toBe(phase);
      expect(store.getState().auth.token !== null).toBe(phase === 'loggedIn');
      pages.unmount();
      store.dispatch(logout());
    }
  });

  test('the bearer is in place at once, the person after the service has answered', async () => {
    byPath({
      '/sign-in': () => [200, { ...recordOfAnna, username: 'Anna', state: 'active' }],
    });
    const completion = handleSignIn(tokensOf(anna));
    expect(store.getState().auth).toMatchObject({ token: tokensOf(anna).id_token, user: null });
    await completion;
    expect(store.getState().auth.user).toMatchObject({ uid: anna.sub, username: 'Anna', state: 'active' });
    expect((await getUser())?.attributes).toEqual(anna);
  });

  test.each(['/sign-in', '/strategy/create'])(
    'what answers after somebody else signed in changes nothing: %s',
    async (slow) => {
      const reply = { ...recordOfAnna, created: true };
      const calls = byPath({
        '/sign-in': () => [200, reply],
        [slow]: () => {
          store.dispatch(setCredentials({ token: tokensOf(bruno).id_token }));
          return [200, reply];
        },
      });
      await handleSignIn(tokensOf(anna));
      expect(store.getState().auth.user).toBeNull();
      expect(store.getState().strategy.strategy).toBeFalsy();
      expect(paths(calls).at(-1)).toContain(slow);
    },
  );

  test('a newcomer finds a strategy and a league with one player sold to each team', async () => {
    const fantateams = Array.from({ length: 8 }, (_, place) => ({ fantateam_id: `team-${place}` }));
    const calls = byPath({
      '/sign-in': () => [200, { ...recordOfAnna, created: true }],
      '/strategy/create': ({ body }) => [200, JSON.parse(body)],
      '/fantaleague/fetch': ({ body }) => [200, { ...JSON.parse(body), fantateams, db: 7 }],
    });
    await handleSignIn(tokensOf(anna));
    const sent = (end: string) => JSON.parse(calls.find(({ path }) => path.endsWith(end))?.body ?? 'null');

    const { strategy, appGeneral } = store.getState();
    expect(sent('/strategy/create')).toMatchObject({ cloned: settings.demoStrategyId, season: 's_25_26' });
    expect(strategy.strategy?.strategy_name).toBe('Strategia Demo');
    expect(appGeneral).toMatchObject({ mod: 'no_mod', participants: '10' });

    const league = sent('/fantaleague/create');
    expect(league.fanta_teams.map((team: { fantateam_name: string }) => team.fantateam_name)).toEqual([
      'Tuo Team',
      ...[2, 3, 4, 5, 6, 7, 8].map((place) => `Team #${place}`),
    ]);
    const [path, purchases, db] = jest.mocked(update).mock.lastCall ?? [];
    expect([path, db]).toEqual([`purchases/${league.fantaleague_id}`, 7]);
    expect(Object.values(purchases ?? {})).toHaveLength(8);
    expect(Object.values(purchases ?? {})[0]).toMatchObject({
      fantateam_id: 'team-0',
      price: 46,
      price_percentage: 0.092,
      user_id: anna.sub,
    });
  });

  test('a newcomer is signed in although his strategy could not be made', async () => {
    byPath({ '/sign-in': () => [200, { ...recordOfAnna, created: true }], '/strategy/create': () => 400 });
    await handleSignIn(tokensOf(anna));
    expect(store.getState().auth.user?.uid).toBe(anna.sub);
  });

  test('the last person’s things are gone before anything is asked, and the own latest strategy opens', async () => {
    selectStrategy(strategy('di-anna', { strategy_type: 'mantra', participants: '8', mod: 'mod_classic' }));
    const traces = [
      setPlayerStrategy({ p1: { player_id: 'p1', strategy_id: 'di-anna' } }),
      setSimulazione({ strategy_id: 'di-anna', simulazione: {} as never }),
      setAllPlayersTargets(['p1']),
      setCreditsPreference({ strategy_id: 'di-tutti', credits: 750 }),
      setSeason({ season_id: 'lega-di-anna' } as never),
      setSeasonTeams([{ season_team_id: 't1' } as never]),
      setAllPlayersFollowed(['p1']),
      setSelectedFilters({ ...initialFilters, playerSelection: 'svincolati' }),
      setSelectedPlayersFilters(['p1']),
      setData({ key: 'creatorIs', data: 'di-anna' }),
    ];
    for (const action of traces) store.dispatch(action);

    byPath({
      '/sign-in': () => [200, { ...recordOfAnna, created: false }],
      '/v2/strategy': () => [
        200,
        [
          strategy('vecchia', { last_update: '2025-01-01' }),
          strategy('nuova', { last_update: '2025-02-01', strategy_type: 'mantra' }),
        ],
      ],
    });
    const completion = handleSignIn(tokensOf(bruno));
    const { strategy: plans, persisted, season, news, simulazione, appGeneral } = store.getState();
    expect(persisted).toMatchObject({ season: null, allPlayersTargets: [] });
    expect(plans.strategyType).toBe('classic');
    expect(appGeneral.selectedFilters).toEqual(initialFilters);
    const left = [
      plans.strategy,
      plans.playerStrategy?.p1,
      simulazione.simulations?.['di-anna'],
      persisted.creditsPreference?.['di-tutti'],
      season.seasonTeams?.[0],
      news.allPlayerFollowed?.[0],
      appGeneral.selectedPlayersFilters?.[0],
      persisted.creatorIs,
    ];
    expect(left.filter(Boolean)).toEqual([]);

    await completion;
    await waitFor(() => expect(store.getState().strategy.strategy?.strategy_id).toBe('nuova'));
    expect(store.getState().strategy.strategyType).toBe('mantra');
    expect(store.getState().appGeneral).toMatchObject({ mod: 'no_mod', participants: '10' });
  });
});

test('whoever signs in again finds what only this device has of him', async () => {
  storeSession(tokensOf(anna), anna);
  store.dispatch(setBrvTeam(['p1', null]));
  store.dispatch(setCreditsPreference({ strategy_id: 'di-tutti', credits: 750 }));
  store.dispatch(setSimulazione({ strategy_id: 'di-anna', simulazione: {} as never }));
  byPath({ '/sign-in': () => [200, recordOfAnna], '/refresh': () => 400 });
  await tokenService.refreshToken().catch(() => undefined);
  expect(await restoreSignIn()).toBe(false);

  await handleSignIn(tokensOf(anna, '2'));
  const { persisted, simulazione } = store.getState();
  expect(persisted).toMatchObject({ brvTeam: ['p1', null], creditsPreference: { 'di-tutti': 750 } });
  expect(simulazione.simulations).toHaveProperty('di-anna');

  await handleSignIn(tokensOf(bruno));
  expect(store.getState().persisted).toMatchObject({ brvTeam: [], creditsPreference: {} });
});

describe('a start of the app', () => {
  test('renews an expired sign-in and puts the person in place, with a kept referral code', async () => {
    storeSession(tokensOf(anna), anna);
    await asyncStorage.setItem('ref_2024', 'AMICO');
    const renewed = tokensOf(anna, '2');
    const calls = byPath({
      '/sign-in': ({ bearer }) =>
        bearer === `Bearer ${renewed.id_token}` ? [200, { ...recordOfAnna, referral: null }] : 401,
      '/refresh': () => [200, renewed],
    });
    expect(await restoreSignIn()).toBe(true);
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
    expect(await restoreSignIn()).toBe(false);
    expect(calls).toEqual([]);
    expect(tokenService.getTokens()).toBeNull();
    expect(storage.getString('user_id')).toBeUndefined();
  });

  test('a refused refresh ends the sign-in; a service that is down only postpones it', async () => {
    storeSession(tokensOf(anna), anna);
    byPath({ '/sign-in': () => 401, '/refresh': () => 503 });
    await expect(restoreSignIn()).rejects.toMatchObject({ status: 401 });
    expect(tokenService.getTokens()).toEqual(tokensOf(anna));

    byPath({ '/sign-in': () => 401, '/refresh': () => [400, { message: 'Scaduta' }] });
    expect(await restoreSignIn()).toBe(false);
    expect(store.getState().auth.token).toBeNull();
  });
});

test('signing out ends on this device although no service answers, and forgets what was loaded', async () => {
  storeSession(tokensOf(anna), anna);
  store.dispatch(setCredentials({ token: tokensOf(anna).id_token }));
  selectStrategy(strategy('di-anna'));
  byPath({ '/user': () => [200, { username: 'Anna' }] });
  await store.dispatch(generalApi.endpoints.getUserInfo.initiate());
  updateAuthState('loggedIn');

  serve(() => Promise.reject(new TypeError('Network request failed')));
  const unregister = jest.mocked(unregisterFromPush).mockReturnValue(new Promise(() => {}));
  await signOut();
  expect(unregister).toHaveBeenCalled();
  expect(getAuthPhase()).toBe('loggedOut');
  expect(store.getState().auth).toMatchObject({ user: null, token: null });
  expect(await getUser()).toBeNull();
  expect(store.getState().strategy.strategy).toBeFalsy();
  expect(generalApi.endpoints.getUserInfo.select()(store.getState()).data).toBeUndefined();
});

test.each([
  ['this device', 'here', [{ token: null }]],
  ['another one by now', 'there', []],
])(
  'who signs out of a device stops getting notifications there: they come to %s',
  async (_case, token, sent) => {
    jest.mocked(checkPushPermission).mockResolvedValue('granted');
    jest.mocked(registerForPush).mockResolvedValue('here');
    jest.mocked(unregisterFromPush).mockResolvedValue();
    const calls = byPath({
      '/sign-in': () => [200, { ...recordOfAnna, token: 'here' }],
      '/user': () => [200, { ...recordOfAnna, username: 'Anna', state: 'active', token }],
    });
    await handleSignIn(tokensOf(anna));
    await signOut();
    const changes = calls.filter(({ path }) => path.endsWith('/user/update'));
    expect(changes.map(({ body }) => JSON.parse(body))).toEqual(sent);
    expect(changes.every(({ bearer }) => bearer === `Bearer ${tokensOf(anna).id_token}`)).toBe(true);
  },
);
