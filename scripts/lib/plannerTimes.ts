/*
 * Measures in a real browser how quickly the planner shows its players, once after it is opened
 * and once after each change of role. Each round opens the planner through a pushed message, goes
 * through the roles and reloads the page, so that the next round starts from the home page again.
 * Start and end are both read from the page's own clock, which makes their difference meaningful.
 */
import type { Browser, Page } from '@playwright/test';
import { median } from '../../bench/median';
import { openControl } from '../../e2e/support/control';
import { openSignedIn, seenFirstPages } from '../../e2e/support/signIn';
import config from '../../playwright.config';

const rounds = 9;
const roles = ['D', 'C', 'A'];

/** When the first frame came in which a player of the planner's table can be seen, on the page's clock. */
async function firstPlayers(page: Page): Promise<number> {
  // The function runs again on each animation frame while it returns false. With a visible row it
  // returns the time instead, a number above zero, which ends the waiting and is the result.
  const seen = await page.waitForFunction(
    () =>
      Array.from(document.querySelectorAll('[data-testid^="player-"]')).some((row) =>
        row.checkVisibility({ opacityProperty: true, visibilityProperty: true }),
      ) && performance.now(),
  );
  return Number(await seen.jsonValue());
}

async function changeRole(page: Page, role: string): Promise<number> {
  // Reading the clock and clicking in one call keeps the way between Node and the browser out of
  // the measured time.
  const start = await page.evaluate((name) => {
    const now = performance.now();
    const tabs = Array.from(document.querySelectorAll<HTMLElement>('[role=tab]'));
    tabs.find((tab) => tab.textContent === name)?.click();
    return now;
  }, role);
  return (await firstPlayers(page)) - start;
}

/** In ms: how long a signed-in person waits for the planner, and there for the players of another role. */
export async function plannerTimes(browser: Browser, address: string) {
  const phone = { ...config.use, baseURL: address, storageState: seenFirstPages(address) };
  const context = await browser.newContext(phone);
  const page = await context.newPage();
  const control = openControl(address);
  const openings: number[] = [];
  const changes: number[] = [];
  await openSignedIn(page);
  for (let round = 0; round < rounds; round += 1) {
    // Read anew in each round, because a reload sets the page's clock back to zero.
    const start = await page.evaluate(() => performance.now());
    await control.push({ type: 'navigate', where: 'Strategia', text: 'Prepara l’asta' });
    openings.push((await firstPlayers(page)) - start);
    for (const role of roles) changes.push(await changeRole(page, role));
    await page.reload();
    await page.getByTestId('Home-btn-MTB').waitFor();
  }
  await context.close();
  // Nine rounds with three roles give 9 openings and 27 changes; a median keeps a single slow
  // round from moving the result much.
  return { opening: median(openings), change: median(changes) };
}
