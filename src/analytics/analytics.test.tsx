import { renderHook } from '@testing-library/react-native';
import { asyncStorage } from '@/platform/asyncStorage';
import { settings } from '@/settings';
import { type AuthUser, setCredentials, setUser } from '@/store/slices/auth';
import { store } from '@/store/store';
import { configTracking, getDeviceId, setUserProperties, trackEvent, useTrackPage } from '.';

jest.mock('expo-device', () => ({
  ...jest.requireActual('expo-device'),
  brand: 'Apple',
  modelName: 'iPhone 15',
}));

const UUID = /^[0-9a-f-]{36}$/;
const deviceProps = {
  mobile: true,
  android: false,
  ios: true,
  osName: 'ios',
  desktop: false,
  deviceType: 'mobile',
  mobileVendor: 'Apple',
  mobileModel: 'iPhone 15',
};
const user: AuthUser = {
  uid: 'u-7',
  email: 'nives@example.com',
  role: 'user',
  image: null,
  username: 'nives',
  creator_id: null,
};

const fetchMock = jest.spyOn(globalThis, 'fetch');
const sentBodies = () => fetchMock.mock.calls.map(([, init]) => JSON.parse(String(init?.body)));

beforeEach(async () => {
  await asyncStorage.clear();
  store.dispatch(setUser({ user: null }));
  fetchMock.mockReset().mockImplementation(async () => new Response('{}'));
});

test('an event carries its properties under the fixed device facts, and the user only when signed in', async () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(1_725_000_000_999);
  await trackEvent('news_aperta', { where: 'home', osName: 'mine', mobile: false });
  store.dispatch(setUser({ user }));
  await trackEvent('news_aperta');
  clock.mockRestore();

  const [signedOut, signedIn] = sentBodies();
  const common = { event: 'news_aperta', time: 1_725_000_000, id: expect.stringMatching(UUID) };
  const device_id = await asyncStorage.getItem('deviceId');
  expect(signedOut).toEqual({ ...common, device_id, props: { where: 'home', ...deviceProps } });
  expect(signedIn).toEqual({ ...common, device_id, user_id: 'u-7', props: deviceProps });
  expect(signedIn.id).not.toBe(signedOut.id);

  const [url, init] = fetchMock.mock.calls[0] ?? [];
  expect(url).toBe(`${settings.serverlessUrl}production/message`);
  expect(init).toMatchObject({ method: 'POST', headers: { 'Content-Type': 'application/json' } });
  expect(init?.headers).not.toHaveProperty('authorization');
});

test('callers that overlap at first start share one device id, which then stays', async () => {
  const ids = await Promise.all([getDeviceId(), getDeviceId(), getDeviceId()]);
  expect(new Set([...ids, await asyncStorage.getItem('deviceId'), await getDeviceId()]).size).toBe(1);
  expect(ids[0]).toMatch(UUID);
});

test('neither a dead network, nor a reply that lets itself wait, nor a broken store reaches the caller', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  fetchMock.mockRejectedValueOnce(new TypeError('Network request failed'));
  await trackEvent('app_aperta');
  let answer = (_: Response) => {};
  fetchMock.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  await trackEvent('app_aperta');
  expect(log).not.toHaveBeenCalled();
  answer(new Response('{}'));

  jest.mocked(asyncStorage.getItem).mockRejectedValueOnce(new Error('disk full'));
  await trackEvent('app_aperta');
  expect(log).toHaveBeenCalledTimes(1);
  expect(fetchMock).toHaveBeenCalledTimes(2);

  await trackEvent('app_aperta');
  expect(fetchMock).toHaveBeenCalledTimes(3);
});

test("the user's record goes to the main service with the bearer token", () => {
  store.dispatch(setCredentials({ token: 'id-token' }));
  setUserProperties(user);
  const [url, init] = fetchMock.mock.calls[0] ?? [];
  expect(url).toBe(`${settings.mainApiUrl}user/set`);
  expect(init?.headers).toEqual({ authorization: 'Bearer id-token', 'Content-Type': 'application/json' });
  expect(sentBodies()).toEqual([user]);
});

test('nothing leaves the app while tracking is off', async () => {
  const on = jest.replaceProperty(configTracking, 'mixpanelEnabled', false);
  await trackEvent('app_aperta');
  setUserProperties(user);
  expect(fetchMock).not.toHaveBeenCalled();
  on.restore();
});

test('a page records one view, whatever its path becomes later', async () => {
  const page = renderHook(({ path }: { path: string }) => useTrackPage(path), {
    initialProps: { path: '/crea-asta' },
  });
  page.rerender({ path: '/crea-lega' });
  await getDeviceId();
  await Promise.resolve();
  expect(sentBodies()).toMatchObject([{ event: 'page_view', props: { page: '/crea-asta' } }]);
});
