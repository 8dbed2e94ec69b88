/**
 * Checks that a browser build takes links, notifications, permissions and updates from the page's
 * address and a socket only when it is made for the sandbox. Each case loads the modules anew,
 * after the environment and the browser's globals have been replaced.
 */
const sandbox = { EXPO_PUBLIC_DEVICE_EVENTS_URL: '/control/events' };

const address =
  'https://app.brivolo.example/?link=brivolo://smart-link&notification={"where":"Aste"}&permission=askable&update=mandatory';

const opened = jest.fn();
const replaceState = jest.fn();
const { env } = process;
const { location, history, WebSocket } = globalThis;

beforeEach(() => {
  opened.mockClear();
  replaceState.mockClear();
  Object.assign(globalThis, {
    location: new URL(address),
    history: { state: null, replaceState },
    WebSocket: class {
      /**
       * Only notes the address: this socket never opens, closes or brings a message.
       */
      constructor(url: URL) {
        opened(String(url));
      }
    },
  });
});
afterEach(() => {
  process.env = env;
  Object.assign(globalThis, { location, history, WebSocket });
});

// The third build has the sandbox's address for events as well, but a main API beside it, and that
// must be enough to shut other pages out.
test.each([
  ['for the sandbox', true, sandbox],
  ['without settings', false, {}],
  ['for real services', false, { ...sandbox, EXPO_PUBLIC_MAIN_API_URL: 'https://api.brivolo.example/' }],
])('a build %s lets other pages play the phone: %p', async (_, plays, settings) => {
  process.env = { ...env, ...settings };
  await jest.isolateModulesAsync(async () => {
    const links = require('./links.web');
    const push = require('./push.web');
    const updates = require('./updates.web');
    links.onUrl(jest.fn());
    push.onNotificationOpened(jest.fn());
    // Two listeners were added, yet one socket is expected, as they share it. Its address begins
    // with `wss` because only the `http` of `https` is replaced.
    expect([
      await links.getLaunchUrl(),
      push.takeLaunchNotification(),
      await push.checkPushPermission(),
      await updates.findUpdate(),
      opened.mock.calls,
    ]).toEqual(
      plays
        ? [
            'brivolo://smart-link',
            { where: 'Aste' },
            'askable',
            { mandatory: true },
            [['wss://app.brivolo.example/control/events']],
          ]
        : [null, undefined, 'blocked', undefined, []],
    );
    // Else each reload would follow the link again.
    const left = replaceState.mock.calls.map(([, , url]) => [...url.searchParams.keys()]);
    // Only `link` leaves the address; the other three names stay.
    expect(left).toEqual(plays ? [['notification', 'permission', 'update']] : []);
  });
});
