/*
 * Walks through the rankings as a manager with a team, from the home over the tutorial to the
 * division, its stages and the general table. The second test takes the division's matches away
 * and expects the general table to work all the same. A first visit shows the tutorial, so it has
 * to be read through before anything else on the page is used.
 */
import type { Page } from '@playwright/test';
import { settings } from '../sandbox/settings';
import { signIn } from './support/signIn';
import { expect, test } from './support/test';

/**
 * The row of the signed-in manager is the one marked as current.
 */
const own = (page: Page) => page.locator('[aria-current="true"]');

/** As somebody who has a team. */
async function openAsManager(page: Page) {
  await page.goto('/');
  await signIn(page, { ...settings.demo, email: 'ornella.bravetti@brivolo.example' });
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
}

async function readTutorial(page: Page) {
  for (const title of ['LA NUOVA CLASSIFICA', 'COME FUNZIONA', 'E IL PUNTEGGIO TOTALE?']) {
    // Each title must be in view before going forward, or a quick click could skip a step.
    await expect(page.getByText(title)).toBeInViewport();
    await page.getByTestId('ranking-tutorial-forward').click();
  }
}

test('from the home to the last stage’s table, its matches and the place among all managers', async ({
  page,
  sandbox,
}) => {
  await openAsManager(page);
  await sandbox.push({ type: 'navigate', where: 'Brivolo Manager', text: 'Gioca' });
  await page.getByTestId('ranking-preview').click();
  await readTutorial(page);

  const firstRow = page.getByTestId('division-row-1').last();
  // The character before the 0 must not be a digit, so 10 or 20 points do not pass for none.
  await expect(firstRow).toContainText(/\D0 Pt\./);
  await page.getByTestId('stage-21').click();
  await expect(firstRow).toContainText(/[1-9]\d* Pt\./);
  await page.getByTestId('calendar-more-21').click();
  // Fifteen results, each with one digit a side; a match without a score would not count.
  await expect(page.getByTestId('calendar-day-21').getByText(/^\d - \d$/)).toHaveCount(15);

  await page.getByTestId('ranking-tab-general').click();
  await expect(own(page)).toBeInViewport();
  // The table opens at the manager's own row, far enough down that the first is out of sight.
  await expect(page.getByTestId('ranking-row-1')).not.toBeInViewport();
  await page.getByTestId('ranking-to-top').click();
  await expect(page.getByTestId('ranking-row-1')).toBeInViewport();

  await page
    .getByTestId(/^navigationID-/)
    .last()
    .click();
  // On the second visit the division comes at once, without the tutorial.
  await page.getByTestId('ranking-preview').click();
  await expect(page.getByTestId('division-card')).toBeInViewport();
});

test('whoever’s division cannot be had still finds all managers', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 503/);
  // Fifty failures outlast the app's own attempts, so the retry button has to appear.
  await sandbox.planReply('/game/get-division-matches', { status: 503, times: 50 });
  await openAsManager(page);
  await sandbox.push({ type: 'navigate', where: 'BRV Ranking', text: 'Gioca' });
  await readTutorial(page);
  await expect(page.getByTestId('load-retry')).toBeVisible();
  await page.getByTestId('ranking-tab-general').click();
  await expect(own(page)).toContainText('OrnellaBravetti');
});
