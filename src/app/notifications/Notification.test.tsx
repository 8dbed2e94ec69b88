/*
 * Drives the notification dialog with the real store, a fake server, and mocks for the push
 * service and the app settings. A test sets the permission and the answers, calls open to sign a
 * user in and render, then flips switches or presses the button. What counts afterwards is which
 * requests went out, with which token, and what the store holds. The store outlives each test, so
 * the hooks set its starting state and empty the query caches.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import { Provider } from 'react-redux';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { type Answer, serve } from '@/api/testing/fakeServer';
import { translation } from '@/i18n';
import { navigationRef } from '@/navigation';
import * as appSettings from '@/platform/appSettings';
import { device } from '@/platform/device';
import * as push from '@/platform/push';
import { setShowNotificationModal } from '@/store/slices/appGeneral';
import { type AuthUser, logout, selectCurrentUser, setCredentials, setUser } from '@/store/slices/auth';
import { setNotificationModalShow } from '@/store/slices/persisted';
import { store } from '@/store/store';
import { Notification } from './Notification';

jest.mock('@/platform/push');
jest.mock('@/platform/appSettings');
// The mock is required inside the factory because jest lifts this call above the imports, where
// nothing imported is available yet.
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

const { checkPushPermission, requestPushPermission, registerForPush } = jest.mocked(push);
const openAppSettings = jest.mocked(appSettings.openAppSettings);

/**
 * Has no push token, so an account that already has a device must say so, as in open({ token:
 * 'known' }).
 */
const bruno: AuthUser = {
  email: 'bruno@brivolo.example',
  uid: 'b7',
  role: 'user',
  image: null,
  username: 'Bruno',
  creator_id: null,
  brv: true,
};
/**
 * The choices that are switched on for somebody who has none stored. The order matters, since the
 * saved lists are compared in sequence.
 */
const usual = ['general', 'lineup', 'bonus_made', 'day_calc', 'news_players'];
const log = jest.spyOn(console, 'log');

/** Answers by the end of the path; everything else is accepted. */
function open(user: Partial<AuthUser>, answers: Record<string, Answer> = {}) {
  // The first ending that fits wins. '/notific' does not fit '/notific/update', so reading and
  // saving can be answered differently. The lookup runs on every request, which lets a test change
  // its answers midway.
  const calls = serve(({ path }) => Object.entries(answers).find(([end]) => path.endsWith(end))?.[1] ?? 200);
  store.dispatch(setUser({ user: { ...bruno, ...user } }));
  const { unmount } = render(
    <Provider store={store}>
      <Notification />
    </Provider>,
  );
  return {
    unmount,
    // Reads the calls at the moment it is asked. Bodies that start with a brace are parsed;
    // others, such as the bare token for '/token/update', stay as they are.
    sentTo: (end: string) =>
      calls
        .filter(({ path }) => path.endsWith(end))
        .map(({ body }) => (/^{/.test(body) ? JSON.parse(body) : body)),
  };
}

const isOpen = () => Boolean(store.getState().appGeneral.showNotificationModal);
const press = () => fireEvent.press(screen.getByTestId('notifications-action-btn'));
/**
 * Passes no new value along, so the dialog has to work out the new state from its own.
 */
const flip = (id: string) => fireEvent(screen.getByTestId(`notification-${id}`), 'valueChange');

beforeEach(() => {
  // Forgets the calls but keeps the implementations, which is why the usual answers are set again
  // below.
  jest.clearAllMocks();
  for (const method of ['error', 'warn'] as const) jest.spyOn(console, method).mockImplementation();
  log.mockImplementation();
  checkPushPermission.mockResolvedValue('granted');
  registerForPush.mockResolvedValue('device-secret');
  openAppSettings.mockResolvedValue();
  // Three parts joined by dots, like a JWT; the middle one names the same uid as bruno.
  store.dispatch(setCredentials({ token: `h.${btoa(JSON.stringify({ sub: bruno.uid }))}.s` }));
  store.dispatch(setShowNotificationModal(true));
});
afterEach(() => {
  resetQueryCaches(store.dispatch);
  jest.useRealTimers();
});

test('who allows notifications gets them as chosen when the system has asked, and the reward once', async () => {
  // Becomes the promise's resolve two lines on, so the test decides when the system's question is
  // answered.
  let allow = (_: 'granted') => {};
  checkPushPermission.mockResolvedValue('askable');
  requestPushPermission.mockReturnValue(new Promise((resolve) => (allow = resolve)));
  const { sentTo } = open({});
  flip('news_players');
  press();
  await waitFor(() => expect(requestPushPermission).toHaveBeenCalled());
  // Flipped while the question is still open: the list that is saved must contain this choice too.
  flip('transfer_open');
  await act(async () => allow('granted'));

  await waitFor(() => expect(isOpen()).toBe(false));
  expect(sentTo('/user/update')).toEqual([{ token: 'device-secret' }]);
  // The usual five without news_players, and transfer_open added at the end.
  expect(sentTo('/notific/update')).toEqual([
    { pref: ['general', 'lineup', 'bonus_made', 'day_calc', 'transfer_open'], token: 'device-secret' },
  ]);
  expect(sentTo('/check-notif-eligibility')).toHaveLength(1);
  expect(selectCurrentUser(store.getState())?.token).toBe('device-secret');
  expect(JSON.stringify(log.mock.calls)).not.toContain('device-secret');
});

test('a choice that is not saved stays in the open dialog, and costs nobody the reward', async () => {
  const { sentTo } = open({}, { '/notific/update': 400, '/notific': [200, []] });
  press();
  await screen.findByText(translation.t('action_failed_text'), undefined, { timeout: 4000 });
  expect(isOpen()).toBe(true);
  // The reward is asked for although the server refused the choices.
  expect(sentTo('/check-notif-eligibility')).toHaveLength(1);
  const kept = usual.map((id) => screen.getByTestId(`notification-${id}`).props.value);
  expect(kept).toEqual(usual.map(() => true));
  // Throws if the label is missing, so it checks that the button still offers to save.
  screen.getByText(translation.t('save_preferences_label'));
});

test('choices that cannot be read are not replaced by the usual ones: one asks again', async () => {
  const answers: Record<string, Answer> = { '/notific': 400 };
  const { sentTo } = open({ token: 'known' }, answers);
  const retry = await screen.findByTestId('load-retry');
  // Without switches and button, nothing can be saved over choices that nobody has seen.
  expect([
    screen.queryByTestId('notification-lineup'),
    screen.queryByTestId('notifications-action-btn'),
  ]).toEqual([null, null]);
  answers['/notific'] = [200, ['general', 'transfer_open']];
  fireEvent.press(retry);
  await screen.findByTestId('notification-lineup');
  flip('lineup');
  press();
  await waitFor(() =>
    expect(sentTo('/notific/update')).toEqual([
      { pref: ['general', 'transfer_open', 'lineup'], token: 'known' },
    ]),
  );
  await waitFor(() => expect(isOpen()).toBe(false));

  // Meanwhile another phone has chosen. What is flipped then is not saved.
  answers['/notific'] = [200, ['general']];
  const show = (isShown: boolean) => act(() => void store.dispatch(setShowNotificationModal(isShown)));
  // The first round shows that the list is read anew, the second that the flip of the first was
  // dropped on closing.
  for (const _opening of ['first', 'second']) {
    show(true);
    expect((await screen.findByTestId('notification-lineup')).props.value).toBe(false);
    flip('lineup');
    show(false);
  }
});

test.each([
  { check: 'askable', answer: 'blocked', asked: 1, settings: 0 },
  { check: 'blocked', answer: 'blocked', asked: 0, settings: 1 },
] as const)(
  'a permission that is $check: asked $asked times, settings opened $settings times',
  async (given) => {
    checkPushPermission.mockResolvedValue(given.check);
    requestPushPermission.mockResolvedValue(given.answer);
    const { sentTo } = open({});
    press();
    await waitFor(() => expect(isOpen()).toBe(false));
    expect(requestPushPermission).toHaveBeenCalledTimes(given.asked);
    expect(openAppSettings).toHaveBeenCalledTimes(given.settings);
    expect(sentTo('/user/update')).toEqual([]);
  },
);

test('a new device of somebody with notifications asks, and takes them over at the second try, too', async () => {
  checkPushPermission.mockResolvedValue('askable');
  // After the consent the check reports it too, as a device would; the second press then needs no
  // further question.
  requestPushPermission.mockImplementation(async () => {
    checkPushPermission.mockResolvedValue('granted');
    return 'granted';
  });
  const answers: Record<string, Answer> = { '/notific': [200, ['general']], '/user/update': 400 };
  const { sentTo } = open({ token: 'last phone' }, answers);
  await screen.findByTestId('notification-lineup');
  press();
  await screen.findByText(translation.t('action_failed_text'), undefined, { timeout: 4000 });
  answers['/user/update'] = 200;
  press();
  await waitFor(() => expect(isOpen()).toBe(false));
  expect(requestPushPermission).toHaveBeenCalledTimes(1);
  // One entry for two presses: the failed first try saved no choices, and the second used the new
  // device's token.
  expect(sentTo('/notific/update')).toEqual([{ pref: ['general'], token: 'device-secret' }]);
});

test.each(['askable', 'blocked', 'granted'] as const)(
  'a device whose permission is %s, and not given now, leaves the other one its notifications',
  async (permission) => {
    checkPushPermission.mockResolvedValue(permission);
    requestPushPermission.mockResolvedValue('blocked');
    const { sentTo } = open({ token: 'last phone' }, { '/notific': [200, ['general']] });
    await screen.findByTestId('notification-lineup');
    press();
    await waitFor(() => expect(isOpen()).toBe(false));
    // The choices are saved under the other device's token, which stays the account's.
    expect(sentTo('/notific/update')).toEqual([{ pref: ['general'], token: 'last phone' }]);
    expect(sentTo('/user/update')).toEqual([]);
    expect(openAppSettings).not.toHaveBeenCalled();
  },
);

test('whoever leaves while the push service answers leaves no token behind', async () => {
  let answer = (_: string) => {};
  registerForPush.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const { sentTo, unmount } = open({});
  press();
  await waitFor(() => expect(registerForPush).toHaveBeenCalled());
  // Order matters: the dialog and the user are gone before the push service answers. A token
  // written then would show up as a request or as a user in the store.
  unmount();
  store.dispatch(logout());
  await act(async () => answer('device-secret'));
  expect(sentTo('/user/update')).toEqual([]);
  expect(selectCurrentUser(store.getState())).toBeNull();
});

const derby = { event_id: 'derby', expert: { name: 'Radio' }, brvInfo: { userItem: { item_id: 'ground' } } };

test.each([
  { event: derby, token: null, opens: true },
  { event: {}, token: null, opens: false },
  { event: derby, token: 'known', opens: false },
] as const)(
  'after 20 s the dialog opens by itself: $opens with the event $event and the token $token',
  async (given) => {
    // Comes before open, so that the dialog's timer already starts on the fake clock.
    waitForInvitation();
    open({ token: given.token }, { '/get-event': [200, given.event] });
    // Stops at 19.9 s with the dialog closed; the next step reaches 20.1 s and passes the limit.
    await act(() => jest.advanceTimersByTimeAsync(19_900));
    expect(isOpen()).toBe(false);
    await act(() => jest.advanceTimersByTimeAsync(200));
    expect(isOpen()).toBe(given.opens);
    expect(Boolean(store.getState().persisted.notificationModalShow)).toBe(given.opens);
  },
);

test('the dialog waits while somebody types, and while he has an auction room, under another page too', async () => {
  waitForInvitation();
  const typing = jest.spyOn(TextInput.State, 'currentlyFocusedInput');
  const pages = jest.spyOn(navigationRef, 'getRootState');
  const after20s = () => act(() => jest.advanceTimersByTimeAsync(20_000));
  const show = (...names: string[]) =>
    pages.mockReturnValue({ routes: names.map((name) => ({ key: name, name })) } as never);
  // The room lies below Dati, so looking at the top page alone would miss it.
  show('HomeSkeleton', 'Asta', 'Dati');
  open({}, { '/get-event': [200, derby] });
  await after20s();
  show('HomeSkeleton');
  typing.mockReturnValue({} as never);
  await after20s();
  // After 40 s, one period with a room and one with a focused input, the dialog is still closed.
  // The third period opens it, so waiting does not use the invitation up.
  expect(isOpen()).toBe(false);
  typing.mockReturnValue(null as never);
  await after20s();
  expect(isOpen()).toBe(true);
});

/**
 * Undoes the open dialog of beforeEach and reports an empty stack, so that no room stands in the
 * way.
 */
function waitForInvitation() {
  store.dispatch(setShowNotificationModal(false));
  store.dispatch(setNotificationModalShow(0));
  jest.useFakeTimers();
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes: [] } as never);
}

// A device that registers does not always tell the server: with an old token iOS sends nothing,
// while Android passes the new one on. Without a token, iOS registers only if choices are stored.
test.each([
  { platform: 'android', token: 'old', permission: 'granted', registers: true, tells: ['device-secret'] },
  { platform: 'ios', token: 'old', permission: 'granted', registers: true, tells: [] },
  { platform: 'ios', token: 'old', permission: 'blocked', registers: false, tells: [] },
  { platform: 'ios', token: null, permission: 'granted', registers: false, tells: [] },
  {
    platform: 'ios',
    token: null,
    permission: 'granted',
    chosen: ['general'],
    registers: true,
    tells: ['device-secret'],
  },
] as const)(
  'after a sign-in on $platform with the token $token and $chosen, $permission: registers $registers, tells $tells',
  async (given) => {
    jest.replaceProperty(device, 'platform', given.platform);
    checkPushPermission.mockResolvedValue(given.permission);
    // Only one row has chosen; the cast lets the others fall back to an empty list.
    const { chosen = [] } = given as { chosen?: readonly string[] };
    const { sentTo } = open({ token: given.token }, { '/notific': [200, [...chosen]] });
    // Lets pending work finish first; otherwise the rows that expect no registration would pass
    // before anything could happen.
    await act(async () => {});
    await waitFor(() => expect(registerForPush).toHaveBeenCalledTimes(given.registers ? 1 : 0));
    await waitFor(() => expect(sentTo('/token/update')).toEqual(given.tells));
    expect(sentTo('/user/update')).toEqual(given.tells.map((token) => ({ token })));
    expect(selectCurrentUser(store.getState())?.token).toBe(given.tells[0] ?? given.token);
  },
);
