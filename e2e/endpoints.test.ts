/*
 * Asks the endpoints listed in three method tables from inside a signed-in page and checks that
 * each request goes out as its row says. One test is generated per service; it puts the app's own
 * modules on window.app, dispatches an endpoint's initiate there, and picks the resulting request
 * out of the page's traffic by a probe named after the row. Path, HTTP method, argument, bearer
 * token and answer are then compared with the row.
 */
import type { Request } from '@playwright/test';
import { gameMethodsMap } from '../src/api/game/gameMethodsMap';
import { methodsMap } from '../src/api/main/methodsMap';
import { lambdaMethodsMap } from '../src/api/serverless/lambdaMethodsMap';
import { addAppCode } from './support/appCode';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

interface Client {
  endpoints: Record<string, { initiate(argument: unknown): unknown }>;
}
declare const window: typeof globalThis & {
  app: {
    store: { dispatch(action: unknown): void };
    clients: Record<string, Client>;
    tokenService: { getIdToken(): string };
    setCredentials(credentials: { token: string }): unknown;
  };
};

const tables = [
  { client: 'main', root: '/main/', table: methodsMap },
  { client: 'game', root: '/game/', table: gameMethodsMap },
  { client: 'serverless', root: '/serverless/production/', table: lambdaMethodsMap },
];

for (const { client, root, table } of tables) {
  test(`every endpoint of the ${client} service is asked as its row says, and answers`, async ({
    page,
    expectedErrors,
  }) => {
    // Nonsense is refused, which the browser notes.
    expectedErrors.push(/status of 4\d\d/);
    await openSignedIn(page);
    await addAppCode(
      page,
      `import { generalApi } from '@/api/main/generalApi';
       import { gameApi } from '@/api/game/gameApi';
       import { lambdaApi } from '@/api/serverless/lambdaApi';
       export { store } from '@/store/store';
       export { tokenService } from '@/api/tokenService';
       export { setCredentials } from '@/store/slices/auth';
       export const clients = { main: generalApi, game: gameApi, serverless: lambdaApi };`,
    );
    // The store needs the token before the first endpoint is initiated, since each request is
    // expected to carry it.
    await page.evaluate(() => {
      const { store, setCredentials, tokenService } = window.app;
      store.dispatch(setCredentials({ token: tokenService.getIdToken() }));
    });

    for (const [name, { url, method = 'POST' }] of Object.entries<{ url: string; method?: string }>(table)) {
      // The root already ends in a slash, so one leading slash is dropped: "/teams" and "teams"
      // below "/main/" both give "/main/teams".
      const path = root + url.replace(/^\//, '');
      // The name keeps probes apart within a table. The accent, spaces and ampersand survive a
      // query string only when they are encoded; a bare ampersand would cut the value short.
      const argument = { probe: `è & ${name}` };
      // Listening starts before the dispatch and is awaited after it, otherwise a quick request
      // could pass unseen.
      const asked = page.waitForRequest((request) => sentArgument(request)?.probe === argument.probe);
      await page.evaluate(
        ({ client, name, argument }) => {
          const endpoint = window.app.clients[client]?.endpoints[name];
          if (!endpoint) throw new Error(`${name} is missing`);
          window.app.store.dispatch(endpoint.initiate(argument));
        },
        { client, name, argument },
      );
      const request = await asked;
      const response = await request.response();

      // Soft expectations let the loop go on, so one run reports every row that differs, labelled
      // with its name.
      expect.soft(new URL(request.url()).pathname, name).toBe(path);
      expect.soft(request.method(), name).toBe(method);
      expect.soft(sentArgument(request), name).toEqual(argument);
      expect.soft(request.headers().authorization, name).toMatch(/^Bearer .+\..+\./);
      expect.soft(response?.status(), name).toBeLessThan(500);
      expect.soft(await response?.text(), name).not.toContain('No such endpoint');
    }
  });
}

function sentArgument(request: Request): { probe?: string } | undefined {
  if (request.method() === 'GET') return Object.fromEntries(new URL(request.url()).searchParams);
  try {
    // A body that is not JSON throws here; the undefined returned then matches no probe, so the
    // wait simply continues.
    return request.postDataJSON();
  } catch {
    return undefined;
  }
}
