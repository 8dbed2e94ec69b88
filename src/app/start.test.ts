import { renderHook, waitFor } from '@testing-library/react-native';
import { type Answer, serve } from '@/api/testing/fakeServer';
import { asyncStorage } from '@/platform/asyncStorage';
import * as authBrowser from '@/platform/authBrowser';
import * as links from '@/platform/links';
import * as opener from '@/platform/openExternalLink';
import { setLoginInBrowser } from '@/store/slices/persisted';
import { store } from '@/store/store';
import { urlOpener } from './urlOpener';
import { useAppLinks } from './useAppLinks';

jest.mock('@/platform/links');
jest.mock('@/platform/openExternalLink');
jest.mock('@/platform/authBrowser');
const { getLaunchUrl, onUrl } = jest.mocked(links);
const { openExternalLink } = jest.mocked(opener);
const { isAuthBrowserAvailable, openAuthPage } = jest.mocked(authBrowser);

beforeEach(async () => {
  jest.clearAllMocks();
  for (const method of ['log', 'error', 'warn'] as const) jest.spyOn(console, method).mockImplementation();
  await asyncStorage.clear();
});

describe('links at the first start', () => {
  const attribution = (answer: Answer) =>
    serve(({ path }) => (path.endsWith('check-attribution') ? answer : 200));

  test('the link that started the app counts before the one that led to the installation', async () => {
    getLaunchUrl.mockResolvedValue('brivolo://refer?ref=LINK');
    attribution([200, { data: { ref: 'STORE' } }]);
    renderHook(useAppLinks);
    await waitFor(async () => expect(Number(await asyncStorage.getItem('first_open'))).toBeGreaterThan(0));
    expect(await asyncStorage.getItem('ref_2024')).toBe('LINK');
  });

  test('later links are followed whatever the services answer; without an answer the next start asks again', async () => {
    getLaunchUrl.mockResolvedValue(null);
    serve(() => Promise.reject(new TypeError('Network request failed')));
    const stop = jest.fn();
    onUrl.mockReturnValue(stop);
    const { unmount } = renderHook(useAppLinks);
    expect(onUrl).toHaveBeenCalled();
    await waitFor(() => expect(console.log).toHaveBeenCalledWith('Attribution failed:', expect.any(Error)));
    expect(await asyncStorage.getItem('first_open')).toBeNull();
    unmount();
    expect(stop).toHaveBeenCalled();
  });
});

test.each([
  { loginInBrowser: true, available: true, page: '/login', opened: ['https://id/login'], where: 'browser' },
  {
    loginInBrowser: false,
    available: false,
    page: '/login',
    opened: ['https://id/login'],
    where: 'browserInAppNotAvailable',
  },
  {
    loginInBrowser: false,
    available: true,
    page: '/login',
    opened: ['brivolo://?code=1'],
    where: 'inAppBrowser',
  },
  {
    loginInBrowser: false,
    available: true,
    page: '/logout',
    opened: ['brivolo://?code=1'],
    where: undefined,
  },
])('a hosted page opens where it can be used: $page, $where', async (given) => {
  store.dispatch(setLoginInBrowser(given.loginInBrowser));
  isAuthBrowserAvailable.mockResolvedValue(given.available);
  openAuthPage.mockResolvedValue('brivolo://?code=1');
  const calls = serve(() => 200);
  await urlOpener(`https://id${given.page}`, 'brivolo://');
  expect(openExternalLink.mock.calls.flat()).toEqual(given.opened);
  await waitFor(() =>
    expect(calls.map(({ body }) => JSON.parse(body).props.where)).toEqual(given.where ? [given.where] : []),
  );
});
