/*
 * Checks that the app stays usable when something in it cannot be drawn. Each test breaks one
 * thing, namely a server reply, the document or the saved state, and then looks for a way on:
 * another page, a retry or a fresh start. The two tests that break drawing also list the error
 * they provoke as expected.
 */
import type { Page } from '@playwright/test';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

const message = (page: Page) => page.getByText('Qualcosa è andato storto.');

test('a page that cannot draw what it got leaves the way back, and draws what it gets next', async ({
  page,
  expectedErrors,
}) => {
  expectedErrors.push(/trim is not a function/);
  // The route below reads this flag on each request, so changing it mid-test heals the next reply
  // without a new route.
  let isOdd = true;
  await page.route('**/main/v2/strategy', async (route) => {
    const response = await route.fetch();
    const strategies = await response.json();
    // The name is an object where the app expects text, so its call of trim throws while the page
    // is drawn.
    const custom_fasce = { 1: { name: { it: 'Prima scelta' } } };
    await route.fulfill({
      response,
      json: isOdd ? strategies.map((strategy: object) => ({ ...strategy, custom_fasce })) : strategies,
    });
  });
  await openSignedIn(page);
  await page.getByTestId('home-strategies').click();
  await expect(message(page)).toBeInViewport();
  await page.getByRole('button', { name: 'Home' }).click();
  await page.getByTestId('Profilo-btn-MTB').click();
  await expect(page.getByTestId('profile-email')).toBeInViewport();

  // The replies are still odd, so coming back fails in the same way. Only after the flag changes
  // can the retry fetch something that can be drawn.
  await page.getByTestId('Home-btn-MTB').click();
  await page.getByTestId('home-strategies').click();
  await expect(message(page)).toBeInViewport();
  isOdd = false;
  await page.getByRole('button', { name: 'Riprova' }).click();
  await expect(page.getByText('Semi-Top').first()).toBeInViewport();
});

test('an app that cannot be drawn at all still takes newer code, and starts again', async ({
  page,
  expectedErrors,
}) => {
  expectedErrors.push(/odd/);
  // The root names the document, which fails here until a new start has taken the search from the address.
  await page.addInitScript(() => {
    if (!location.search) return;
    // An own property on the document hides the inherited title, so that setting the title throws.
    Object.defineProperty(document, 'title', {
      set() {
        throw new Error('odd');
      },
    });
  });
  await page.goto('/?update=optional');
  // The offer of an update can be answered although the app behind it fails.
  await page.getByText('Ignora').click();
  await expect(message(page)).toBeInViewport();
  // The retry loads the address without its search, so the script above returns early and the
  // login appears.
  await page.getByRole('button', { name: 'Riprova' }).click();
  await expect(page.getByTestId('login-screen-btn')).toBeVisible();
});

test('with a broken record of saved data the home can be used', async ({ page }) => {
  await openSignedIn(page);
  // Waits until the app has saved its state once; an earlier replacement could be overwritten by
  // that first save.
  await page.waitForFunction(() => localStorage.getItem('root')?.includes('Lega degli amici'));
  await page.evaluate(() => {
    // Each entry is valid JSON of the wrong kind: null, a text, and a strategy that is a name
    // where an object belongs. Parsing succeeds, so the app has to cope with the values
    // themselves.
    const strategy = JSON.stringify({ strategyType: null, strategy: 'Lega degli amici', playerStrategy: [] });
    localStorage.setItem('root', JSON.stringify({ persisted: 'null', simulazione: '"text"', strategy }));
  });
  await page.reload();
  await page.getByTestId('home-strategies').click();
  await expect(page.getByText('Semi-Top').first()).toBeInViewport();
});
