const sandbox = { EXPO_PUBLIC_DEVICE_EVENTS_URL: '/control/events' };

const opened = jest.fn();
const { env } = process;
const { location, WebSocket } = globalThis;

beforeEach(() => {
  opened.mockClear();
  Object.assign(globalThis, {
    location: {
      origin: 'https://app.brivolo.example',
      search: '?link=brivolo://smart-link&notification={"where":"Aste"}&permission=blocked&update=mandatory',
    },
    WebSocket: class {
      constructor(address: URL) {
        opened(String(address));
      }
    },
  });
});
afterEach(() => {
  process.env = env;
  Object.assign(globalThis, { location, WebSocket });
});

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
            'blocked',
            { mandatory: true },
            [['wss://app.brivolo.example/control/events']],
          ]
        : [null, undefined, 'granted', undefined, []],
    );
  });
});
