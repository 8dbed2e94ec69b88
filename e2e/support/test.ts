import path from 'node:path';
import { type BrowserContext, test as base, expect, type Page } from '@playwright/test';
import { startSandbox } from '../../sandbox/sandbox';
import { webFolder } from '../../scripts/lib/webApp';
import { type Control, openControl } from './control';
import { seenFirstPages } from './signIn';

interface TestFixtures {
  /** Begins each test with a world of its own. */
  sandbox: Control;
  /** Errors in the browser's console fail a test unless it has put a matching pattern in here. */
  expectedErrors: RegExp[];
  watchErrors: (context: BrowserContext) => void;
  /** Another phone beside `page`, for what several people do together. */
  newPhone: () => Promise<Page>;
}

interface WorkerFixtures {
  /** One for each worker: a test that sets the clock or refuses a call disturbs no other. */
  sandboxAddress: string;
}

export const test = base.extend<TestFixtures, WorkerFixtures>({
  sandboxAddress: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names of the fixtures from it
    async ({}, use, { project, workerIndex }) => {
      const dataFolder = path.join(project.outputDir, `sandbox-${workerIndex}`);
      const sandbox = await startSandbox({ port: 0, dataFolder, webFolder, log: () => {} });
      await use(sandbox.address);
      await sandbox.close();
    },
    { scope: 'worker' },
  ],
  sandbox: [
    async ({ sandboxAddress }, use) => {
      const control = openControl(sandboxAddress);
      await control.reset();
      await use(control);
    },
    { auto: true },
  ],
  baseURL: ({ sandboxAddress }, use) => use(sandboxAddress),

  storageState: ({ sandboxAddress }, use) => use(seenFirstPages(sandboxAddress)),

  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names of the fixtures from it
  expectedErrors: ({}, use) => use([]),
  watchErrors: async ({ expectedErrors }, use) => {
    const errors: string[] = [];
    await use((context) => {
      context.on('console', (message) => {
        if (message.type() === 'error') errors.push(`${message.text()} ${message.location().url}`);
      });
      context.on('weberror', (webError) => errors.push(String(webError.error().stack)));
    });
    const unexpected = errors.filter((error) => !expectedErrors.some((pattern) => pattern.test(error)));
    expect(unexpected, 'errors in the console').toEqual([]);
  },
  context: async ({ context, watchErrors }, use) => {
    watchErrors(context);
    await use(context);
  },
  page: async ({ page }, use) => {
    await use(page);
    // A reply that the test makes itself may still be under way.
    if (!page.isClosed()) await page.unrouteAll({ behavior: 'ignoreErrors' });
  },
  newPhone: async ({ browser, storageState, watchErrors }, use) => {
    const contexts: BrowserContext[] = [];
    await use(async () => {
      const context = await browser.newContext({ storageState });
      contexts.push(context);
      watchErrors(context);
      return context.newPage();
    });
    for (const context of contexts) await context.close();
  },
});

export { expect };
