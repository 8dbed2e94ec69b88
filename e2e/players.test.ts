/*
 * Checks how the app gets its players, keeps them for the next start and copes when they cannot be
 * had. The first tests read the app's own store through a handle: `openApp` starts the app and
 * finds the store, and `expectPlayers` polls it until season, count and match day fit. The last
 * two tests sign in and look at the screens instead. A new start in the same page keeps what the
 * browser has stored, and several tests rely on that.
 */
import type { JSHandle, Page } from '@playwright/test';
import type { store } from '../src/store/store';
import { holdBack } from './support/holdBack';
import { plannedPlayers } from './support/planner';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

type AppStore = typeof store;

/** Of React's own tree. */
interface Part {
  /**
   * Only what the search for the store needs: the props of the last render and the first child.
   */
  memoizedProps?: { store?: AppStore };
  child?: Part;
}
interface Container {
  /**
   * React keeps two versions of its tree; `current` is the one now in place.
   */
  stateNode: { current: Part };
}

/** No screen shows players yet, so this is the running app's own store. */
async function openApp(page: Page): Promise<JSHandle<AppStore>> {
  await page.goto('/');
  // This is repeated in the page until it gives a store. The store itself stays there, and the
  // test holds a mere handle, so it is used through `evaluate`.
  const store = await page.waitForFunction(() => {
    const root = document.getElementById('root') as unknown as Record<string, Container> | null;
    // React ends this key with random characters, so it can be found by its beginning alone.
    const mark = Object.keys(root ?? {}).find((name) => name.startsWith('__reactContainer')) ?? '';
    let part: Part | undefined = root?.[mark]?.stateNode.current;
    // The walk goes down first children only, so whatever holds the store must lie on that line.
    // If it ends without one, the result is undefined and the page is asked again.
    while (part && !part.memoizedProps?.store) part = part.child;
    return part?.memoizedProps?.store;
  });
  return store as JSHandle<AppStore>;
}

/** Waits until a season has so many players, as they were after the given match day. */
const expectPlayers = (
  app: JSHandle<AppStore>,
  expected: { season?: string; count?: number; afterDay: number },
) =>
  expect
    .poll(() =>
      app.evaluate((store, season) => {
        // A season not loaded yet counts 0 players and has no match day, so the poll goes on
        // instead of breaking.
        const players = store.getState().player.allPlayers[season] ?? [];
        return { season, count: players.length, afterDay: players[0]?.giornate };
      }, expected.season ?? 's_24_25'),
    )
    .toEqual({ season: 's_24_25', count: 580, ...expected });

/**
 * Matched by a part of the path, so the page itself can still load while the services are cut off.
 */
const services = /\/(main|game|serverless|gateway|content|remote-config)\//;

test('players are there after a start, and after the next one even without any service', async ({
  page,
  expectedErrors,
}) => {
  const app = await openApp(page);
  // Only the day is given here, so season `s_24_25` and 580 players are expected.
  await expectPlayers(app, { afterDay: 23 });
  const past = { season: 's_23_24', afterDay: 38 };
  await app.evaluate(({ dispatch }, { season }) => {
    dispatch({ type: 'persisted/setSeasonSelected', payload: { season } });
  }, past);
  await expectPlayers(app, past);

  expectedErrors.push(/ERR_FAILED/);
  await page.route(services, (route) => route.abort());
  const next = await openApp(page);
  // This start has only what the first one stored: still 580 players for this season, but 575 for
  // the past one, which is 580 less five.
  await expectPlayers(next, { afterDay: 23 });
  // Five are in no file: only the services know them.
  await expectPlayers(next, { ...past, count: 575 });
});

test('whoever starts for the first time without a network has players soon after it is back', async ({
  page,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_FAILED/);
  // The clock has to be in place before the app starts, or the app's timers would run on real time
  // and could not be wound forward.
  await page.clock.install();
  await page.route(services, (route) => route.abort());
  const failed = (path: string) =>
    page.waitForEvent('requestfailed', (request) => request.url().endsWith(path));
  // The listeners are set before the start, since a failure that came earlier would be missed.
  // Waiting for both makes sure that the app has tried in vain before the network returns.
  const bothFailed = Promise.all([failed('/players/version_new'), failed('/calendario/next-matches')]);
  const app = await openApp(page);
  await bothFailed;

  await page.unroute(services);
  // Thirty-five seconds pass at once, so that the app's next attempt falls due without a real
  // wait.
  await page.clock.fastForward('00:35');
  await expectPlayers(app, { afterDay: 23 });
  await expect
    .poll(() => app.evaluate((store) => store.getState().player.allPlayers.s_24_25?.[0]?.next_match))
    .toMatch(/^[A-Z]{3} – [A-Z]{3}$/);
});

/**
 * The ways in which the download of a new file goes wrong. The last one names no status: there it
 * is the text that is no player file.
 */
const failures = [
  { name: 'breaks off', reply: { breakOff: 'reply' } },
  { name: 'is refused', reply: { status: 500 } },
  { name: 'is an error page', reply: { text: '<html>Torniamo subito</html>' } },
] as const;

for (const { name, reply } of failures) {
  test(`a new player file that ${name} leaves the last good one, until the next comes whole`, async ({
    page,
    sandbox,
    expectedErrors,
  }) => {
    expectedErrors.push(/ERR_EMPTY_RESPONSE|status of 50/);
    await expectPlayers(await openApp(page), { afterDay: 23 });
    await sandbox.setMatchDay(25);
    const file = '/content/players/serie_a/2025/version_25.gz';
    // The first call only asks whether the file is there.
    await sandbox.planReply(file, {});
    // Planned replies are used in their order: the empty plan serves the question, this one the
    // download.
    await sandbox.planReply(file, reply);
    await expectPlayers(await openApp(page), { afterDay: 23 });
    // The old players would also be there if nothing had been tried yet. Two calls show that the
    // download was really attempted.
    await expect.poll(async () => (await sandbox.countCalls())[file]).toBe(2);

    await sandbox.planReply('/main/players/version_new', { status: 503, times: 3 });
    // This start is refused the version, so it shows what the phone has kept: still the players
    // after day 23, not the spoilt file.
    await expectPlayers(await openApp(page), { afterDay: 23 });
    // No bad reply is planned any more. With match day 25 set, the new file holds the players as
    // they were after day 24.
    await expectPlayers(await openApp(page), { afterDay: 24 });
  });
}

test('the home does not wait for players whose file was there, though it turns out unreadable', async ({
  page,
  expectedErrors,
}) => {
  expectedErrors.push(/A file could not be read/);
  await openSignedIn(page);
  await expect(page.getByTestId('home-news')).toBeVisible();
  // A file remains under the expected name, but its content is not gzip, so the next start finds
  // it and learns only by reading that it is of no use.
  await page.evaluate(async () => {
    const documents = await caches.open('documents');
    await documents.put('/players.gz', new Response('spoilt'));
    await documents.delete('/players.gz.json');
  });
  const load = await holdBack(page, '**/content/players/**');
  await page.reload();
  // Without the rest of what it needs the home would open after 15 seconds.
  await page.getByTestId('home-search').click({ timeout: 12_000 });
  await expect(page.getByTestId('search-player-CTM')).toBeInViewport();
  // While the download is held back the list must not claim that there are no players.
  await expect(page.getByText('Nessun giocatore')).toHaveCount(0);
  load();
  await expect(page.getByTestId(/^row-/).first()).toBeInViewport({ timeout: 60_000 });
});

test('players that cannot be had are no endless wait, nor are others shown in their place', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_FAILED|status of 500/);
  const retry = page.getByTestId('load-retry').filter({ visible: true });
  const file = /\/content\/players\//;
  await page.route(file, (route) => route.abort());
  await openSignedIn(page);
  await page.getByTestId('home-search').click();
  await expect(retry).toBeVisible();
  await page.getByTestId('close-btn-BM').click();

  // The planner is asked for while the files still fail, because its own retry button is to bring
  // the players.
  await sandbox.push({ type: 'navigate', where: 'Strategia' });
  await page.unroute(file);
  await retry.click();
  await expect(plannedPlayers(page).first()).toBeVisible();

  await page.getByRole('button', { name: 'Lega degli amici' }).click();
  await page.getByTestId('select-strategy-create').click();
  await page.getByTestId('euro-players').click();
  // This has to be planned before the strategy is confirmed, as the app then asks for these
  // players. Only one call is refused, so the retry below succeeds.
  await sandbox.planReply('/main/euroleghe_players', { status: 500, waitMs: 1500 });
  await page.getByTestId('confirm-new-strategy').click();
  await expect(page.getByTestId('confirm-new-strategy')).toBeHidden();
  await expect(retry).toBeVisible();
  // The Serie A players are loaded by now, yet must not fill a planner for other leagues.
  await expect(plannedPlayers(page)).toHaveCount(0);
  await retry.click();
  await expect(plannedPlayers(page).first()).toBeVisible();

  // Pages that come over that planner are about Serie A.
  await sandbox.push({ type: 'navigate', where: 'Dati' });
  await page.getByTestId('ranking').getByTestId(/^row-/).first().click();
  await expect(page.getByTestId('player-sheet').getByRole('tab', { name: 'Stats' })).toBeVisible();
  await page.getByTestId('player-sheet-close').click();
  await expect(page.getByTestId('player-sheet')).toHaveCount(0);
  await page.goBack();
  await expect(plannedPlayers(page).first()).toBeVisible();
});
