/*
 * Checks the sheet of a single player, opened from the home's search and from the planner's table.
 * Both the sheet and the table show the planned price in the accessible name of a button, so the
 * tests compare these names after a change, a refusal and a reload. A price or note entered in the
 * sheet has to be found again in both places where it is shown, and only for its own player.
 */
import type { Page } from '@playwright/test';
import { enterPrice, openPlanner, plannedPlayers, plannedPrice, readFirstPlayer } from './support/planner';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

const UPDATE = '/main/v2/player-strategy/update';

const sheet = (page: Page) => page.getByTestId('player-sheet');
/**
 * The name goes on with the price, as in "Prezzo impostato 33", so only its beginning is matched
 * here.
 */
const ownPrice = (page: Page) => sheet(page).getByRole('button', { name: /^Prezzo impostato/ });
const close = (page: Page) => page.getByTestId('player-sheet-close').click();

/**
 * `player` is the test id of a row in the planner, and the second button in that row opens the
 * sheet. Waiting for the price lets callers use the sheet at once.
 */
async function openSheet(page: Page, player: string) {
  await page.getByTestId(player).getByRole('button').nth(1).click();
  await expect(ownPrice(page)).toBeVisible();
}

test('the home’s search finds a player, whose sheet lies above it', async ({ page }) => {
  await openSignedIn(page);
  await page.getByTestId('home-search').click();
  const rows = page.getByTestId(/^row-/);
  await expect(rows.first()).toBeVisible();
  await page.getByTestId('toggle-btn-A').click();
  await page.getByTestId('search-player-CTM').fill('ARE');
  // An empty list would pass this too; reading the name from the first row below rules that out.
  await expect(rows.filter({ hasNotText: /are/i })).toHaveCount(0);
  const found = rows.first();
  const name = (await found.getByText(/are/i).innerText()).toLowerCase();
  await found.click();

  await expect(sheet(page).getByText(name)).toBeInViewport();
  await expect(sheet(page).getByRole('tab', { name: 'Stats' })).toHaveAttribute('aria-selected', 'true');
  await close(page);
  await expect(sheet(page)).toBeHidden();
  await expect(found).toBeInViewport();
  await page.getByTestId('close-btn-BM').click();
  await expect(found).toBeHidden();
});

test('the sheet and the planner’s table show one plan, also after a refusal and a restart', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status(: | of )400/);
  await openSignedIn(page);
  await openPlanner(page, sandbox);
  const player = await readFirstPlayer(page);
  await openSheet(page, player);
  await ownPrice(page).click();
  await enterPrice(page, 33);
  await expect(ownPrice(page)).toHaveAccessibleName('Prezzo impostato 33');

  // A client that tries again is refused as well, up to three times. The price must then fall back
  // from 99 to 33, the last one that was saved.
  await sandbox.planReply(UPDATE, { status: 400, times: 3 });
  await ownPrice(page).click();
  await enterPrice(page, 99);
  await expect(page.getByText(/^Modifica non salvata/)).toBeVisible();
  await expect(ownPrice(page)).toHaveAccessibleName('Prezzo impostato 33');

  await page.getByTestId('player-comment').click();
  await page.getByRole('dialog', { name: 'Scrivi una nota' }).getByRole('textbox').fill('Solo se resta');
  await page
    .getByRole('dialog', { name: 'Scrivi una nota' })
    .getByRole('button', { name: 'Conferma' })
    .click();
  await expect(page.getByTestId('player-comment')).toHaveText('Solo se resta');
  await close(page);
  await expect(plannedPrice(page, player)).toHaveAccessibleName('Prezzo 33');

  await page.reload();
  await openPlanner(page, sandbox);
  await expect(plannedPrice(page, player)).toHaveAccessibleName('Prezzo 33');
  await openSheet(page, player);
  await expect(page.getByTestId('player-comment')).toHaveText('Solo se resta');
  await close(page);
  // The note has to belong to one player alone, so the sheet of some other planned player is
  // opened for comparison.
  const ids = await plannedPlayers(page).evaluateAll((rows) => rows.map((row) => row.dataset.testid ?? ''));
  await openSheet(page, ids.find((id) => id !== player) ?? '');
  await expect(page.getByTestId('player-comment')).not.toHaveText('Solo se resta');
});
