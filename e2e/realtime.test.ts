import type { Page } from '@playwright/test';
import { build } from 'esbuild';
import { expect, test } from './support/test';

type Realtime = typeof import('../src/api/realtime');
declare global {
  interface Window {
    realtime: Realtime;
    seen: unknown[];
  }
}

let script: string;
test.beforeAll(async () => {
  const { outputFiles } = await build({
    entryPoints: ['src/api/realtime.ts'],
    bundle: true,
    write: false,
    format: 'iife',
    globalName: 'realtime',
    define: { 'process.env': '{}' },
  });
  script = outputFiles[0]?.text ?? '';
});

/** No screen writes to the realtime database by itself, so the page gets the app's own access to it. */
async function open(page: Page) {
  await page.goto('/');
  await page.addScriptTag({ content: script });
  return page;
}

test('two phones see each other’s writes, and none is lost when both change one value at once', async ({
  page,
  newPhone,
}) => {
  const phones = [await open(page), await open(await newPhone())] as const;
  await phones[0].evaluate(() => {
    window.seen = [];
    window.realtime.onValue('auction/7', (snapshot) => window.seen.push(snapshot.val()), 3);
  });
  await phones[1].evaluate(() =>
    window.realtime.set(
      'auction/7',
      { price: 12, leader: undefined, last_bid_time: window.realtime.serverTimestamp() },
      '3',
    ),
  );
  await expect
    .poll(() => phones[0].evaluate(() => window.seen.at(-1)))
    .toEqual({ price: 12, last_bid_time: expect.any(Number) });

  const raise = () =>
    Promise.all(
      Array.from({ length: 50 }, () =>
        window.realtime.transact<number>('auction/7/price', (price) => (price ?? 0) + 1, 3),
      ),
    );
  await Promise.all(phones.map((phone) => phone.evaluate(raise)));
  await expect.poll(() => phones[0].evaluate(() => window.seen.at(-1))).toMatchObject({ price: 112 });
});
