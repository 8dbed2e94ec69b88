import { once } from 'node:events';
import type { IncomingMessage } from 'node:http';
import { WebSocket } from 'ws';
import type { NextMatches } from '@/api/main/calendar';
import type { CalendarMatch, LiveMatchRecord } from '@/store/records/matches';
import type { NextMatch } from '@/store/records/seasons';
import { openSandbox, type TestSandbox } from '../testing';
import { mayControl } from './guard';

let sandbox: TestSandbox;
beforeAll(async () => {
  sandbox = await openSandbox();
});
beforeEach(() => sandbox.call('/control/reset'));
afterAll(() => sandbox.close());

const event = '/serverless/production/message';
const plan = (next: object) => sandbox.call('/control/next-calls', { path: event, ...next });
const events = async () =>
  (await sandbox.call('/control/analytics', undefined, { method: 'GET' })).body.events;

test('the next calls of a path are refused or answered as planned, the ones after them as ever', async () => {
  await plan({ status: 503, body: { message: 'Chiuso' }, times: 2 });
  await plan({ text: '<html>' });
  expect(await sandbox.call(event, {})).toMatchObject({ status: 503, body: { message: 'Chiuso' } });
  expect((await sandbox.call(event, {})).status).toBe(503);
  expect(await sandbox.call(event, {})).toMatchObject({ status: 200, text: '<html>' });
  expect(await events()).toEqual([]);

  expect((await sandbox.call(event, { event: 'app_aperta' })).body).toEqual({});
  expect(await events()).toEqual([{ event: 'app_aperta' }]);
  const counts = await sandbox.call('/control/calls', undefined, { method: 'GET' });
  expect(counts.body).toEqual({ [event]: 4 });
});

test('a call waits as long as planned and is then carried out', async () => {
  await plan({ waitMs: 200 });
  const start = performance.now();
  await sandbox.call(event, { event: 'tardi' });
  expect(performance.now() - start).toBeGreaterThan(190);
  expect(await events()).toEqual([{ event: 'tardi' }]);
});

test.each([
  { breakOff: 'request', carriedOut: [] },
  { breakOff: 'reply', carriedOut: [{ event: 'app_aperta' }] },
])('a connection breaks off at the $breakOff', async ({ breakOff, carriedOut }) => {
  await plan({ breakOff });
  await expect(sandbox.call(event, { event: 'app_aperta' })).rejects.toThrow('fetch failed');
  expect(await events()).toEqual(carriedOut);
});

test('an open app receives links and push notifications', async () => {
  const app = new WebSocket(`${sandbox.address.replace('http', 'ws')}/control/events`);
  await once(app, 'open');
  const received = once(app, 'message');
  expect((await sandbox.call('/control/link', JSON.stringify('brivolo://refer?ref=A'))).body).toEqual({
    apps: 1,
  });
  const [message] = await received;
  expect(JSON.parse(String(message))).toEqual({ type: 'link', payload: 'brivolo://refer?ref=A' });
  app.close();
});

test('the realtime database is on the same address and can be cut off', async () => {
  const client = new WebSocket(`${sandbox.address.replace('http', 'ws')}/.ws?v=5&ns=brivolo-match`);
  const [greeting] = await once(client, 'message');
  expect(JSON.parse(String(greeting)).d.d.v).toBe('5');
  const closed = once(client, 'close');
  expect((await sandbox.call('/control/realtime/cut', { instance: 'brivolo-match' })).body).toEqual({
    cut: 1,
  });
  await closed;
});

test.each([
  ['127.0.0.1', 'localhost:8090', undefined, true],
  ['::ffff:127.0.0.1', '127.0.0.1:8090', 'http://localhost:8081', true],
  ['192.168.1.7', 'localhost:8090', undefined, false],
  ['127.0.0.1', 'localhost:8090', 'https://elsewhere.example', false],
  ['127.0.0.1', 'localhost:8090', 'null', false],
  // A foreign name that has been pointed at this machine.
  ['127.0.0.1', 'elsewhere.example:8090', undefined, false],
])('from %s to %s with the origin %s the door opens: %s', (remoteAddress, host, origin, opens) => {
  expect(mayControl({ socket: { remoteAddress }, headers: { host, origin } } as IncomingMessage)).toBe(opens);
});

test('a page from elsewhere cannot reset the sandbox', async () => {
  await sandbox.call(event, {});
  const headers = { Origin: 'https://elsewhere.example' };
  expect((await sandbox.call('/control/reset', undefined, { headers })).status).toBe(403);
  expect(await events()).toHaveLength(1);
});

test('a match day is played live: its results count, and the next one follows', async () => {
  const ask = async (path: string) => (await sandbox.call(`/main/${path}`, {})).body;
  const live = async (day: number, { home_team, away_team }: NextMatch) => {
    const path = encodeURIComponent(`day-matches/2024/${day}/${home_team}-${away_team}`);
    const at = `/control/realtime?instance=brivolo-match&path=${path}`;
    return (await sandbox.call(at, undefined, { method: 'GET' })).body.value as LiveMatchRecord;
  };
  const { day, nextMatches }: NextMatches = await ask('calendario/next-matches');
  const states = async () =>
    (await Promise.all(nextMatches.map((match) => live(day, match)))).map(({ status }) => status).join('');
  expect(await states()).toBe('0000060000');

  await sandbox.call('/control/match-day/kick-off', { place: 1, minutesAgo: 50 });
  expect(await states()).toBe('4220060000');
  expect((await ask('calendario/next-matches')).day).toBe(day);

  await sandbox.call('/control/match-day/play', { seconds: 0.5 });
  const followsUp = async (): Promise<NextMatches> => {
    const next = await ask('calendario/next-matches');
    return next.day === day ? followsUp() : next;
  };
  const next = await followsUp();
  expect(next.day).toBe(day + 1);
  expect((await live(next.day, next.nextMatches[0] as NextMatch)).status).toBe(0);
  expect(await states()).toBe('4444464444');

  const played: CalendarMatch[] = await ask('calendar/played-matches');
  for (const match of nextMatches.filter(({ state }) => state !== 'postponed')) {
    const { goalHome, goalAway } = await live(day, match);
    const result = played.find(({ calendar_match_id }) => calendar_match_id === match.calendar_match_id);
    expect(result).toMatchObject({ home_result: goalHome, away_result: goalAway });
  }
});
