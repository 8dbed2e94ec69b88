/*
 * Checks which environment variables app.config accepts and what Expo config it makes of them.
 * Each test goes through configWith, which swaps process.env, loads the config module afresh and
 * calls its default export. Where an error is expected, that call sits inside a function handed to
 * expect, so the throw can be caught.
 */
import { readFileSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';

const settings = { UPDATE_SERVER_URL: 'https://updates.example', UPDATE_CERTIFICATE: 'certificate.pem' };

function configWith(given: Record<string, string>): ExpoConfig {
  // Update settings from the surrounding shell must not reach the tests. Its other variables pass
  // through unless given overrides them.
  const { UPDATE_SERVER_URL: _url, UPDATE_CERTIFICATE: _certificate, ...others } = process.env;
  jest.replaceProperty(process, 'env', { ...others, ...given });
  // Only a start value: TypeScript cannot see that the callback below assigns read before it is
  // called.
  let read = () => ({}) as ExpoConfig;
  // With its own module registry the config runs again on each call; a cached module would keep
  // what it read from an earlier environment.
  jest.isolateModules(() => {
    read = require('../app.config').default;
  });
  return read();
}

const updatesWith = (given: Partial<typeof settings>) => configWith(given).updates;

// Also puts back the real process.env that configWith replaced.
afterEach(() => jest.restoreAllMocks());

test('only signed code is taken from the update server', () => {
  expect(updatesWith(settings)).toMatchObject({
    enabled: true,
    url: settings.UPDATE_SERVER_URL,
    codeSigningCertificate: settings.UPDATE_CERTIFICATE,
  });
});

test.each([
  ['no certificate', { UPDATE_CERTIFICATE: '' }],
  ['no address', { UPDATE_SERVER_URL: '' }],
  ['an address that anybody on the way can answer', { UPDATE_SERVER_URL: 'http://updates.example' }],
])('settings for updates with %s stop a build', (_case, lacking) => {
  // The message has to name UPDATE_SERVER_URL in every case, even where the certificate is what
  // differs.
  expect(() => updatesWith({ ...settings, ...lacking })).toThrow('UPDATE_SERVER_URL');
});

test('updates are off without their settings', () => {
  expect(updatesWith({})).toEqual({ enabled: false, checkAutomatically: 'NEVER' });
});

describe('a build for the real services', () => {
  // Read from the source, so a setting added there is covered here without a change. The path
  // counts from the working directory.
  const names = readFileSync('src/settings.ts', 'utf8').match(/EXPO_PUBLIC_\w+/g) ?? [];
  const given = {
    ...Object.fromEntries(names.map((name) => [name, 'given'])),
    EXPO_PUBLIC_APPLE_CLIENT: 'true',
    GOOGLE_SERVICES_FILE: 'google-services.json',
    APP_VERSION: '1.2.0',
    BUILD_NUMBER: '42',
  };

  test.each([
    ["a setting would be the sandbox's", { EXPO_PUBLIC_SEASON: '' }, 'EXPO_PUBLIC_SEASON'],
    ['the version would be that of the first release', { APP_VERSION: '' }, 'APP_VERSION'],
    ['the stores would know its number', { BUILD_NUMBER: '' }, 'BUILD_NUMBER'],
    ['Android would get no notifications', { GOOGLE_SERVICES_FILE: '' }, 'GOOGLE_SERVICES_FILE'],
    [
      "iPhones would ask Google's client alone",
      { EXPO_PUBLIC_APPLE_CLIENT: '' },
      'EXPO_PUBLIC_APPLE_CLIENT=true',
    ],
  ])('stops while %s', (_case, lacking, name) => {
    // Shows first that the full set passes, so the failure below can only come from the overridden
    // entry. The second call builds on the environment the first one left, so a case has to
    // override a variable; leaving it out would keep the old value.
    expect(() => configWith(given)).not.toThrow();
    // The $ ties the name to the end of the message: no second setting may be listed after it.
    expect(() => configWith({ ...given, ...lacking })).toThrow(new RegExp(`settings:\n${name}$`));
  });

  test("needs no client of Apple's without Google's", () => {
    const without = { EXPO_PUBLIC_APPLE_CLIENT: '', EXPO_PUBLIC_GOOGLE_CLIENT_ID_IOS: '' };
    expect(() => configWith({ ...given, ...without })).not.toThrow();
  });
});

test.each([
  ['a release without an address', false, { NODE_ENV: 'production' }],
  ['a release whose settings are yet to be read', true, { NODE_ENV: 'production', __EXPO_ENV_LOADED: '' }],
  [
    'a release for a sandbox',
    true,
    { NODE_ENV: 'production', EXPO_PUBLIC_SANDBOX_URL: 'https://sandbox.example' },
  ],
  [
    "the sandbox's own page",
    true,
    { NODE_ENV: 'production', EXPO_PUBLIC_DEVICE_EVENTS_URL: '/control/events' },
  ],
  ['an app in development', true, { NODE_ENV: 'development' }],
])('%s is built: %p', (_case, isBuilt, given) => {
  // given comes last so that a case can replace the loaded marker too.
  const read = () => configWith({ __EXPO_ENV_LOADED: '[]', ...given });
  if (isBuilt) expect(read).not.toThrow();
  else expect(read).toThrow(/lacks the address/);
});

test('both stores get the version and the number of the build', () => {
  // The same number is text for iOS and an integer for Android.
  expect(configWith({ APP_VERSION: '1.2.0', BUILD_NUMBER: '42' })).toMatchObject({
    version: '1.2.0',
    ios: { buildNumber: '42' },
    android: { versionCode: 42 },
  });
});

test.each([
  ['BUILD_NUMBER', 'abc'],
  ['BUILD_NUMBER', '0'],
  ['BUILD_NUMBER', '1.5'],
  ['APP_VERSION', '2'],
  ['APP_VERSION', 'v1.2.0'],
])('a build that no store takes stops: %s=%s', (name, value) => {
  expect(() => configWith({ [name]: value })).toThrow(name);
});
