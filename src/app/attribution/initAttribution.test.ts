import { asyncStorage } from '@/platform/asyncStorage';
import { device } from '@/platform/device';
import { settings } from '@/settings';
import { initAttribution } from './initAttribution';

jest.mock('expo-device', () => ({
  ...jest.requireActual('expo-device'),
  manufacturer: 'Apple',
  modelName: 'iPad Air',
  osVersion: '18.1',
  platformApiLevel: null,
}));

const CHECK = `${settings.serverlessUrl}production/analytics/check-attribution`;
const LOG = `${settings.serverlessUrl}production/analytics/save-attribution-log`;
const found = { ref: 'ABC', id: '5e-af', campaign: 'estate' };

const fetchMock = jest.spyOn(globalThis, 'fetch');
jest.spyOn(console, 'log').mockImplementation();
const warn = jest.spyOn(console, 'warn').mockImplementation();

const sent = () => fetchMock.mock.calls.map(([url, init]) => [url, JSON.parse(String(init?.body))]);

function serve(replies: Record<string, () => Response>) {
  fetchMock.mockImplementation(async (url) => {
    const reply = replies[String(url)];
    if (!reply) throw new TypeError('Network request failed');
    return reply();
  });
}
const answer = (body: unknown) => () => new Response(JSON.stringify(body));

beforeEach(async () => {
  await asyncStorage.clear();
  jest.clearAllMocks();
});

test('asks with the facts of the device, logs the answer and returns it whole', async () => {
  const tablet = jest.replaceProperty(device, 'isTablet', true);
  serve({ [CHECK]: answer({ data: found }), [LOG]: answer({}) });
  expect(await initAttribution()).toEqual(found);

  const id = await asyncStorage.getItem('prov_id_2024');
  expect(id).toMatch(/^[0-9a-f-]{36}$/);
  expect(sent()).toEqual([
    [
      CHECK,
      {
        id,
        manufacturer: 'Apple',
        model: 'iPad Air',
        os_version: '18.1',
        apiLevel: null,
        platform: 'ios',
        device_type: 'tablet',
        screen_width: expect.any(Number),
        referrer: null,
      },
    ],
    [LOG, { id, platform: 'ios', data: found }],
  ]);
  tablet.restore();
});

test('the two calls of a first start, and later ones, send one install id', async () => {
  serve({ [CHECK]: answer({}), [LOG]: answer({}) });
  await Promise.all([initAttribution(), initAttribution()]);
  await initAttribution();
  expect(new Set(sent().map(([, { id }]) => id)).size).toBe(1);
  expect(sent()).toHaveLength(6);
});

test.each([{}, { data: null }])('the answer %j is logged without data and returns nothing', async (body) => {
  serve({ [CHECK]: answer(body), [LOG]: answer({}) });
  expect(await initAttribution()).toBeUndefined();
  expect(sent()[1]?.[1]).not.toHaveProperty('data');
});

test('an answer that could not be logged is returned all the same', async () => {
  serve({ [CHECK]: answer({ data: found }) });
  expect(await initAttribution()).toEqual(found);
  expect(warn).toHaveBeenCalledTimes(1);
});

test('a failed check reaches the caller, and nothing is logged', async () => {
  serve({ [CHECK]: () => new Response('{}', { status: 503 }), [LOG]: answer({}) });
  await expect(initAttribution()).rejects.toMatchObject({ status: 503 });
  expect(sent().map(([url]) => url)).toEqual([CHECK]);
});
