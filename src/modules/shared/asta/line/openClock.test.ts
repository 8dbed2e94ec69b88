/** @jest-environment node */
import type { DataSnapshot } from '@/api/realtime';
import { setIsConnected } from '@/store/slices/auth';
import { readLeague } from '../records/readLeague';
import { openClock } from './openClock';
import { openPhone } from './testing/openPhone';

jest.mock('@/analytics', () => ({ trackEvent: jest.fn(), mixpanel_events: {} }));

/** The device runs so far ahead. */
const LEAD_MS = 4000;
const league = readLeague({ fantaleague_id: 'league' });

let writeMs: number;
let writes: number;
/** What the server stores; a test may put something else there. */
let stamp: () => unknown;

function open() {
  const { store, client } = openPhone({ name: 'anna', uid: 'anna', league, server: 'ws://127.0.0.1:1' });
  store.dispatch(setIsConnected({ connected: true }));
  const serverClient = {
    ...client,
    async update() {
      writes += 1;
      await new Promise((resolve) => setTimeout(resolve, writeMs));
    },
    get: async () => ({ val: () => ({ time: stamp() }) }) as DataSnapshot,
  };
  const onSilence = jest.fn();
  const clock = openClock({ client: serverClient, league, store, uid: 'anna' }, onSilence);
  return { clock, onSilence, offset: () => store.getState().persisted.offset };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  writeMs = 0;
  writes = 0;
  stamp = () => Date.now() - LEAD_MS;
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a probe that has waited for the connection is dropped and made again', async () => {
  writeMs = 5000;
  const { clock, onSilence, offset } = open();
  await jest.advanceTimersByTimeAsync(4000);
  expect(clock.isKnown()).toBe(false);
  writeMs = 40;
  await jest.advanceTimersByTimeAsync(1099);
  expect(offset()).toBe(0);
  await jest.advanceTimersByTimeAsync(60);
  expect(offset()).toBe(LEAD_MS - 40);
  expect(clock.isKnown()).toBe(true);
  expect(onSilence).not.toHaveBeenCalled();
  writeMs = 60_000;
  await jest.advanceTimersByTimeAsync(21_000);
  expect(onSilence).toHaveBeenCalledTimes(1);
  clock.close();
});

test('the stored lead serves after 5 s, and no odd answer replaces it', async () => {
  stamp = () => 'soon';
  const { clock, offset } = open();
  await jest.advanceTimersByTimeAsync(5000);
  expect([writes, clock.isKnown(), offset()]).toEqual([1, false, 0]);
  await jest.advanceTimersByTimeAsync(1);
  expect(clock.isKnown()).toBe(true);
  clock.close();
  clock.measure();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(offset()).toBe(0);
});
