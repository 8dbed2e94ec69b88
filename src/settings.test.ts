const { env } = process;
afterEach(() => {
  process.env = env;
  Object.assign(globalThis, { __DEV__: true });
});

test.each([
  ['while it is developed', true, true, {}],
  ['as a release without addresses', false, false, {}],
  ['as a release with some of them', false, false, { EXPO_PUBLIC_MAIN_API_URL: 'https://api.example/' }],
  ['as a release for a sandbox', true, false, { EXPO_PUBLIC_SANDBOX_URL: 'https://sandbox.example' }],
])('a phone app %s starts: %p', (_case, starts, isDeveloped, settings) => {
  process.env = { ...env, ...settings };
  Object.assign(globalThis, { __DEV__: isDeveloped });
  const load = () => jest.isolateModules(() => require('./settings'));
  if (starts) expect(load).not.toThrow();
  else expect(load).toThrow(/lacks the address/);
});
