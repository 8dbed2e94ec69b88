import type { ExpoConfig } from 'expo/config';

const settings = { UPDATE_SERVER_URL: 'https://updates.example', UPDATE_CERTIFICATE: 'certificate.pem' };

function updatesWith(given: Partial<typeof settings>): ExpoConfig['updates'] {
  const { UPDATE_SERVER_URL: _url, UPDATE_CERTIFICATE: _certificate, ...others } = process.env;
  jest.replaceProperty(process, 'env', { ...others, ...given });
  let config: ExpoConfig | undefined;
  jest.isolateModules(() => {
    config = require('../app.config').default;
  });
  return config?.updates;
}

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
