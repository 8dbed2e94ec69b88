import { readFileSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';

const settings = { UPDATE_SERVER_URL: 'https://updates.example', UPDATE_CERTIFICATE: 'certificate.pem' };

function configWith(given: Record<string, string>): ExpoConfig | undefined {
  const { UPDATE_SERVER_URL: _url, UPDATE_CERTIFICATE: _certificate, ...others } = process.env;
  jest.replaceProperty(process, 'env', { ...others, ...given });
  let config: ExpoConfig | undefined;
  jest.isolateModules(() => {
    config = require('../app.config').default;
  });
  return config;
}

const updatesWith = (given: Partial<typeof settings>) => configWith(given)?.updates;

afterEach(() => jest.restoreAllMocks());

test('only signed code is taken from the update server', () => {
  expect(updatesWith(settings)).toMatchObject({
    enabled: true,
    url: settings.UPDATE_SERVER_URL,
    codeSigningCertificate: settings.UPDATE_CERTIFICATE,
  });
});

test.each([
  ['no settings', {}],
  ['no certificate', { UPDATE_SERVER_URL: settings.UPDATE_SERVER_URL }],
  ['no address', { UPDATE_CERTIFICATE: settings.UPDATE_CERTIFICATE }],
  [
    'an address that anybody on the way can answer',
    { ...settings, UPDATE_SERVER_URL: 'http://updates.example' },
  ],
])('updates stay off with %s', (_case, given) => {
  expect(updatesWith(given)).toMatchObject({ enabled: false });
  expect(updatesWith(given)).not.toHaveProperty('url');
});

test("a build for the real services stops while a setting would be the sandbox's", () => {
  const names = readFileSync('src/settings.ts', 'utf8').match(/EXPO_PUBLIC_\w+/g) ?? [];
  const given = Object.fromEntries(names.map((name) => [name, 'given']));
  expect(() => configWith(given)).not.toThrow();
  expect(() => configWith({ ...given, EXPO_PUBLIC_SEASON: '' })).toThrow(/settings:\nEXPO_PUBLIC_SEASON$/);
});

test("both stores get the build's number", () => {
  const config = configWith({ BUILD_NUMBER: '42' });
  expect(config).toMatchObject({ ios: { buildNumber: '42' }, android: { versionCode: 42 } });
});
