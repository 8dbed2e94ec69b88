/*
 * Drives the strategy picker of the planner in a real browser, both for taking an archived
 * strategy back and for cloning a creator's strategy. The tests reach the planner through one
 * shared helper and plan a bad answer for an endpoint just before the click that calls it. A
 * refusal must leave the dialog usable for a second try, while an answer lost after the work was
 * done must look like success.
 */
import type { Page } from '@playwright/test';
import type { Control } from './support/control';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

/**
 * A string name matches as a substring, so the chip is found by the strategy it currently shows.
 * After a selection the same button has to be looked up under the new name.
 */
const chip = (page: Page, strategy: string) => page.getByRole('button', { name: strategy });
const confirm = (page: Page, dialog: string) => page.getByTestId(`${dialog}-action-btn`);
/**
 * The anchored pattern wants digits after the word, so "Prezzo 12" matches and a dialog title such
 * as "Scegli Prezzo" does not.
 */
const firstPrice = (page: Page) => page.getByRole('button', { name: /^Prezzo \d+$/ }).first();

async function openPlanner(page: Page, sandbox: Control) {
  await openSignedIn(page);
  await sandbox.push({ type: 'navigate', where: 'Strategia' });
  // A visible price shows that the planner has loaded; without this wait the next steps could run
  // against the previous screen.
  await expect(firstPrice(page)).toBeVisible();
}

test('a strategy of last season is taken back, also after a refusal', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 400/);
  await openPlanner(page, sandbox);
  await chip(page, 'Lega degli amici').click();
  await expect(page.getByRole('radio', { name: 'Asta dell’anno scorso' })).toBeHidden();
  await page.getByRole('button', { name: 'Archiviate' }).click();

  // All three planned refusals have to be used up by the first confirmation, since the second one
  // below is expected to get through.
  await sandbox.planReply('/main/v2/strategy/unarchive', { status: 400, times: 3 });
  await page.getByRole('button', { name: 'Disarchivia Asta dell’anno scorso' }).click();
  await confirm(page, 'confirm-unarchive').click();
  await expect(page.getByText('Errore nel disarchiviare la strategia')).toBeVisible();
  // The refusal leaves the dialog open, so the same button is pressed again without choosing the
  // strategy anew.
  await confirm(page, 'confirm-unarchive').click();
  await expect(page.getByRole('dialog')).toBeHidden();

  await chip(page, 'Lega degli amici').click();
  await expect(page.getByRole('button', { name: 'Archiviate' })).toBeHidden();
  await page.getByRole('radio', { name: 'Asta dell’anno scorso' }).click();
  await confirm(page, 'select-strategy').click();
  await expect(chip(page, 'Asta dell’anno scorso')).toBeVisible();
});

test('a strategy that was taken back is not called failed, though the phone never hears of it', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_EMPTY_RESPONSE/);
  await openPlanner(page, sandbox);
  await chip(page, 'Lega degli amici').click();
  await page.getByRole('button', { name: 'Archiviate' }).click();
  await sandbox.planReply('/main/v2/strategy/unarchive', { breakOff: 'reply' });
  await page.getByRole('button', { name: 'Disarchivia Asta dell’anno scorso' }).click();
  await confirm(page, 'confirm-unarchive').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByText('Errore nel disarchiviare la strategia')).toBeHidden();
  // Opening the picker again shows that the strategy is now listed among the ordinary ones, which
  // a closed dialog alone would not prove.
  await chip(page, 'Lega degli amici').click();
  await expect(page.getByRole('radio', { name: 'Asta dell’anno scorso' })).toBeVisible();
});

test('whoever wants to change a creator’s strategy gets a copy; a refused one can be tried again', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 400/);
  await openPlanner(page, sandbox);
  await chip(page, 'Lega degli amici').click();
  await page.getByRole('button', { name: 'Il Calcolatore' }).click();
  await expect(page.getByRole('radio', { name: 'Prezzo giusto o niente' })).toBeChecked();
  await confirm(page, 'select-strategy').click();
  await expect(chip(page, 'Prezzo giusto o niente')).toBeVisible();

  // Read before cloning, because the copy's price is compared with it. Removing the non-digits
  // turns "Prezzo 40" into 40.
  const originalPrice = Number((await firstPrice(page).getAttribute('aria-label'))?.replace(/\D/g, ''));
  await firstPrice(page).click();
  await expect(page.getByTestId('clone-name')).toHaveValue('Strategia Il Calcolatore');
  await expect(page.getByTestId('clone-credits')).toHaveValue('1000');
  // A fraction of a credit must block the clone; the whole number filled in next unlocks it.
  await page.getByTestId('clone-credits').fill('12.5');
  await expect(confirm(page, 'clone')).toBeDisabled();
  await page.getByTestId('clone-credits').fill('500');
  await page.getByTestId('clone-name').fill('A modo mio');

  await sandbox.planReply('/main/v2/strategy/create', { status: 400, times: 3 });
  await confirm(page, 'clone').click();
  await expect(page.getByText(/^Operazione non riuscita/)).toBeVisible();
  await expect(page.getByTestId('clone-name')).toHaveValue('A modo mio');
  await confirm(page, 'clone').click();
  await expect(chip(page, 'A modo mio')).toBeVisible();

  // The budget goes from 1000 to 500, so prices halve and are rounded: 40 becomes 20, and 41 gives
  // 20.5, shown as 21.
  await expect(firstPrice(page)).toHaveAccessibleName(`Prezzo ${Math.round(originalPrice / 2)}`);
  // The same press that opened the clone dialog on the creator's strategy opens the price dialog
  // on the person's own copy.
  await firstPrice(page).click();
  await expect(page.getByRole('dialog', { name: 'Scegli Prezzo' })).toBeVisible();
});
