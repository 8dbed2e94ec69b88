import { waitFor } from '@testing-library/react-native';
import { type Answer, serve } from '@/api/testing/fakeServer';
import { translation } from '@/i18n';
import { asyncStorage } from '@/platform/asyncStorage';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { setUser } from '@/store/slices/auth';
import { store } from '@/store/store';
import { runPendingActions } from './pendingActions';

const user = {
  uid: 'me',
  email: 'ada.traversa@brivolo.example',
  username: 'Ada',
  role: 'user',
  image: null,
  creator_id: null,
};
const accepted = translation.t('friendship_accepted_text');
const openPage = jest.fn();
const run = (isReturn = false) => runPendingActions({ openPage, isReturn });

const shown = () => store.getState().appGeneral.showSnackbar;
const snackbar = (message: string) => expect.objectContaining({ message, withMargin: true });

/** The requests and the acceptances that reach the services, which answer each request so. */
function serveFriends(answer: () => Answer | Promise<Answer>) {
  const calls = serve(({ path }) => (path.endsWith('create-friend-request') ? answer() : 200));
  const bodies = (end: string) =>
    calls.filter(({ path }) => path.endsWith(end)).map(({ body }) => JSON.parse(body));
  return {
    requests: () => bodies('create-friend-request'),
    acceptances: () =>
      bodies('production/message').filter(({ event }) => event === 'gioco_richiesta_amicizia_accettata'),
  };
}

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  openPage.mockClear();
  await asyncStorage.clear();
  await asyncStorage.setItem('friend', '{"user_id":"bice"}');
  store.dispatch(setUser({ user }));
  store.dispatch(setShowSnackbar(false));
});
afterEach(() => jest.restoreAllMocks());

test.each<[string, Answer, string | false, boolean]>([
  ['accepted', [200, {}], accepted, false],
  ['already there', [200, { alreadyExists: 'Siete già amici' }], 'Siete già amici', false],
  ['refused', [200, { errorCode: 4, errorText: 'Lista amici piena' }], 'Lista amici piena', false],
  ['out of reach', 400, false, true],
])('a friendship that is %s', async (_case, answer, message, isKept) => {
  const { requests, acceptances } = serveFriends(() => answer);
  await run(true);
  expect(requests()[0]).toEqual({ user_two: 'bice', user_two_name: 'Ada', invitation: 'link' });
  expect(shown()).toEqual(message && snackbar(message));
  expect((await asyncStorage.getItem('friend')) !== null).toBe(isKept);
  await waitFor(() => expect(acceptances()).toHaveLength(message === accepted ? 1 : 0));
});

test('a friendship whose answer was lost is accepted', async () => {
  serve(async ({ path }) => {
    if (path.endsWith('create-friend-request')) throw new TypeError('offline');
    return [200, [{ user_one: 'me', user_two: 'bice', status: 'accepted' }]];
  });
  await run();
  expect(shown()).toEqual(snackbar(accepted));
  expect(await asyncStorage.getItem('friend')).toBeNull();
});

test('somebody without a name does not give his address away', async () => {
  store.dispatch(setUser({ user: { ...user, username: '' } }));
  const { requests } = serveFriends(() => 200);
  await run();
  expect(requests()).toMatchObject([{ user_two_name: 'ada.traversa' }]);
});

test('two passes at once send one friend request', async () => {
  const { requests } = serveFriends(async () => [200, requests().length > 1 ? { alreadyExists: 'Già' } : {}]);
  await Promise.all([run(true), run()]);
  await run();
  expect(requests()).toHaveLength(1);
  expect(shown()).toEqual(snackbar(accepted));
});

test('somebody’s own link waits for another person', async () => {
  await asyncStorage.setItem('friend', '{"user_id":"me"}');
  const { requests } = serveFriends(() => 200);
  await run();
  expect(requests()).toEqual([]);
  expect(await asyncStorage.getItem('friend')).not.toBeNull();
});

test('invitations open their pages, which take them', async () => {
  await asyncStorage.multiSet([
    ['redirect', 'invitation'],
    ['league', '42'],
  ]);
  serveFriends(() => 200);
  await run();
  expect(openPage.mock.calls).toEqual([
    ['Join Asta', { from: 'Home' }],
    ['Join League', { from: 'Home' }],
  ]);
  expect(await asyncStorage.getItem('redirect')).toBe('invitation');
});
