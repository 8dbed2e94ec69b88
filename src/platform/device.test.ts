/*
 * Checks what becomes of the store's answer about an installation, and which platform a browser
 * counts as. The first test relies on iOS being the platform that the test run starts with.
 */
import { getInstallReferrerAsync } from 'expo-application';
import { device, getInstallReferrer } from './device';

jest.mock('expo-application', () => ({ getInstallReferrerAsync: jest.fn(), nativeBuildVersion: '114' }));

describe('the install referrer', () => {
  const storeAnswer = jest.mocked(getInstallReferrerAsync);
  const failure = (code: string) => Object.assign(new Error(code), { code });

  test('is not asked for on iOS', async () => {
    expect(await getInstallReferrer()).toBeNull();
    expect(storeAnswer).not.toHaveBeenCalled();
  });

  test('is absent on an Android phone without the store, but a store that fails is a failure', async () => {
    // `getInstallReferrer` looks at `device.platform` on each call, so it is enough to replace the
    // property.
    const android = jest.replaceProperty(device, 'platform', 'android');
    storeAnswer.mockResolvedValueOnce('utm_source=amici');
    expect(await getInstallReferrer()).toBe('utm_source=amici');
    storeAnswer.mockRejectedValueOnce(failure('ERR_APPLICATION_INSTALL_REFERRER_UNAVAILABLE'));
    expect(await getInstallReferrer()).toBeNull();
    // Unlike a missing store, a lost connection says nothing about the referrer, so it must not
    // pass for null.
    storeAnswer.mockRejectedValueOnce(failure('ERR_APPLICATION_INSTALL_REFERRER_SERVICE_DISCONNECTED'));
    await expect(getInstallReferrer()).rejects.toThrow('DISCONNECTED');
    android.restore();
  });
});

// The same Macintosh text means an iPad with 5 touch points and a Mac with 0. A desktop counts as
// Android, since there are only two names to choose from.
test.each([
  ['Mozilla/5.0 (iPhone; CPU iPhone OS 18_1 like Mac OS X) Safari/604.1', 5, 'ios'],
  ['Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) Safari/605.1.15', 5, 'ios'],
  ['Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) Safari/605.1.15', 0, 'android'],
  ['Mozilla/5.0 (Linux; Android 15; Pixel 9) Chrome/130.0 Mobile', 5, 'android'],
  ['Mozilla/5.0 (X11; Linux x86_64) Chrome/130.0', 0, 'android'],
])('the browser %s with %i touch points counts as %s', (userAgent, maxTouchPoints, platform) => {
  const own = Object.getOwnPropertyDescriptor(globalThis, 'navigator');
  Object.defineProperty(globalThis, 'navigator', {
    value: { userAgent, maxTouchPoints },
    configurable: true,
  });
  // The module reads `navigator` while it loads, so each case needs a fresh copy, loaded after the
  // replacement.
  jest.isolateModules(() => expect(require('./device.web').device.platform).toBe(platform));
  if (own) Object.defineProperty(globalThis, 'navigator', own);
});
