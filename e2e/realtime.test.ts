/*
 * Tests the app's realtime module directly, without any screen. `open` loads the module into the
 * running page, and the tests call it there through `window.app`. What the subscriptions report is
 * collected in `window.seen`, whose last entry is polled, because values arrive in their own time.
 */
import type { Page } from '@playwright/test';
import type * as realtime from '../src/api/realtime';
import { addAppCode } from './support/appCode';
import { expect, test } from './support/test';

type TestWindow = typeof globalThis & { app: typeof realtime; seen: unknown[] };
declare const window: TestWindow;

async function open(page: Page) {
  await page.goto('/');
  // The code is added after the page has loaded, since going to another page would throw it away.
  await addAppCode(page, "export * from '@/api/realtime'");
  return page;
}

test('two phones see each other’s writes, and none is lost when both change one value at once', async ({
  page,
  newPhone,
}) => {
  const phones = [await open(page), await open(await newPhone())] as const;
  await phones[0].evaluate(() => {
    window.seen = [];
    window.app.onValue('auction/7', (snapshot) => window.seen.push(snapshot.val()), 3);
  });
  // The undefined `leader` must be left out and not spoil the write. The time is filled in by the
  // server, so the other phone receives a number.
  await phones[1].evaluate(() =>
    window.app.set(
      'auction/7',
      { price: 12, leader: undefined, last_bid_time: window.app.serverTimestamp() },
      '3',
    ),
  );
  await expect
    .poll(() => phones[0].evaluate(() => window.seen.at(-1)))
    .toEqual({ price: 12, last_bid_time: expect.any(Number) });

  // Runs in the page. The update may first be tried on null when the value is not known there yet,
  // and is repeated if another write came first.
  const raise = () =>
    Promise.all(
      Array.from({ length: 50 }, () =>
        window.app.transact<number>('auction/7/price', (price) => (price ?? 0) + 1, 3),
      ),
    );
  // Both phones raise the price 50 times at once: 12 + 2 × 50 = 112. A lower number would mean
  // that a write was lost.
  await Promise.all(phones.map((phone) => phone.evaluate(raise)));
  await expect.poll(() => phones[0].evaluate(() => window.seen.at(-1))).toMatchObject({ price: 112 });
});

test('a socket that failed once is tried again: the page lets in no scripts in its place', async ({
  page,
}) => {
  await open(page);
  await page.evaluate(() => {
    // What the client remembers of the last visit.
    localStorage.setItem('firebase:previous_websocket_failure', 'true');
    // The mark is set before this further client is made, so that the client starts with the
    // memory of a failure.
    window.seen = [];
    // The services' own addresses begin with "https", and leave it to the client how to connect.
    const client = window.app.createRealtimeClient({ name: 'later', server: location.origin });
    client.onValue('.info/connected', (snapshot) => window.seen.push(snapshot.val()));
  });
  await expect.poll(() => page.evaluate(() => window.seen.at(-1))).toBe(true);
});
