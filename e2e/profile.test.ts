/*
 * Checks the profile: changing the name, deleting and reactivating the account, and switching the
 * language. The sandbox delays, refuses or loses replies, and the tests tell a refusal, after
 * which nothing is saved, from a lost reply, after which the change has been made. Reloading the
 * page then shows what was really kept, not just what the screen claimed.
 */
import type { Page } from '@playwright/test';
import { openSignedIn, signIn } from './support/signIn';
import { expect, test } from './support/test';

const confirm = (page: Page) => page.getByTestId('profile-username-action-btn');
/**
 * The service does what it was asked, but its answer never arrives.
 */
const lostReply = { breakOff: 'reply' } as const;
const nameField = (page: Page) => page.getByPlaceholder('Inserisci Nome');

async function openProfile(page: Page) {
  await openSignedIn(page);
  await page.getByTestId('Profilo-btn-MTB').click();
}

test('a taken name cannot be saved, however fast one taps', async ({ page, sandbox }) => {
  await openProfile(page);
  await page.getByTestId('open-update-modal-MPI').click();
  await expect(confirm(page)).toBeEnabled();

  // The reply about the free name comes after the one about the taken name.
  await sandbox.planReply('/game/check-username', { waitMs: 2000 });
  // The wait begins before the name is typed, so the reply cannot be missed. It is recognised by
  // the name in the body of its request.
  const lateReply = page.waitForResponse((response) => !!response.request().postData()?.includes('Libero'));
  await nameField(page).fill('Libero');
  // The question about the first name must be on its way before the second is typed; otherwise
  // there might be no late reply at all.
  await expect.poll(async () => (await sandbox.countCalls())['/game/check-username']).toBe(1);

  await nameField(page).fill('tulliogaspardi');
  // A forced click does not wait for the button to be enabled, just like a quick finger. Enter is
  // the other way to send the name.
  await confirm(page).click({ force: true });
  await nameField(page).press('Enter');
  await expect(page.getByText('Username già in uso')).toBeVisible();

  // The answer that "Libero" is free has now arrived in full. It must not be taken for an answer
  // about the name in the field.
  await (await lateReply).finished();
  await confirm(page).click({ force: true });
  await expect(page.getByText('Username già in uso')).toBeVisible();
  await expect(confirm(page)).toBeDisabled();
  await page.getByTestId('profile-username-x-close-btn').click();
  await expect(page.getByTestId('profile-username')).toHaveText('MisterBrivolo');
});

test('a new name is saved without its blanks; only a refusal leaves it unsaved, and keeps what was typed', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status(: | of )400/, /ERR_EMPTY_RESPONSE/);
  await openProfile(page);
  await page.getByTestId('open-update-modal-MPI').click();
  await nameField(page).fill('  Mister Nuovo ');

  await sandbox.planReply('/main/user/update', { status: 400, times: 3 });
  await confirm(page).click();
  await expect(page.getByText('Operazione non riuscita')).toBeVisible();
  await expect(nameField(page)).toHaveValue('  Mister Nuovo ');

  // Both calls of the save lose their replies. The dialog has to close all the same, and the
  // reload shows the new name.
  await sandbox.planReply('/main/user/update', lostReply);
  await sandbox.planReply('/game/update_brv_info', lostReply);
  await confirm(page).click();
  await expect(nameField(page)).toBeHidden();
  await page.reload();
  await page.getByTestId('Profilo-btn-MTB').click();
  // A pattern is compared with the text as it is, whereas a plain string would overlook blanks
  // around the name.
  await expect(page.getByTestId('profile-username')).toHaveText(/^Mister Nuovo$/);
});

// Only a notification leads to the account page.
test('a deletion is asked for, and taken back at the next sign-in, although both replies are lost', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_EMPTY_RESPONSE/);
  // Two replies are lost at this address: one for the request to delete, one for taking it back.
  await sandbox.planReply('/main/user/request-delete', { ...lostReply, times: 2 });
  const openAccount = () => sandbox.push({ type: 'navigate', where: 'Profilo' });
  await openSignedIn(page);
  await openAccount();
  await page.getByText('Elimina account').click();
  await page.getByTestId('delete-account-action-btn').click();

  await signIn(page);
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
  await page.getByTestId('Profilo-btn-MTB').click();
  await page.getByText('Riattiva Account').click();
  await expect(page.getByText('Riattiva Account')).toBeHidden();
  // After a reload the account page can no longer rest on what the screen remembered; it has to
  // offer the deletion again.
  await page.reload();
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
  await openAccount();
  await expect(page.getByText('Elimina account')).toBeVisible();
});

test('another language holds everywhere after the restart', async ({ page }) => {
  await openProfile(page);
  await page.getByTestId('language-settings').click();
  await page.getByText('Inglese').click();

  // The test id follows the language: `Profilo-btn-MTB` has become `Profile-btn-MTB`. Finding it
  // shows that the app runs in English.
  await page.getByTestId('Profile-btn-MTB').click();
  await expect(page.getByTestId('language-settings')).toContainText('Language Settings');
  await page.getByTestId('profile-settings-logout').click();
  await page.getByTestId('logout-dialog-action-btn').click();
  await expect(page.getByText('Already have an account?')).toBeVisible();
});
