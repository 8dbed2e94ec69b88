/*
 * Changes a lineup in the editor and follows it to the server and back, through lost replies,
 * refusals, kick-off and a second phone. Each test starts signed in, opens the editor by a pushed
 * message, and swaps players by emptying a place and filling it again. Whether the save button is
 * enabled, disabled or gone serves as the sign of what state the editor is in. Names are read from
 * the cards before anything moves, because the tests do not fix which players the team has.
 */
import type { Page } from '@playwright/test';
import { settings } from '../sandbox/settings';
import type { Control } from './support/control';
import { signIn } from './support/signIn';
import { expect, test } from './support/test';

const manager = { ...settings.demo, email: 'ornella.bravetti@brivolo.example' };
const SAVE = '/game/save-brv-lineup';

const place = (page: Page, position: number) => page.getByTestId(`player-index-${position}`);
const saveButton = (page: Page) => page.getByTestId('save-formation-LV');

async function openLineup(page: Page, sandbox: Control) {
  // The message goes to the sandbox and not to one page, so with two phones signed in both open
  // the editor.
  await sandbox.push({ type: 'navigate', where: 'BRV Formazione', text: 'Schiera la squadra' });
  // An enabled button shows that the lineup has arrived; nameIn reads once and would not wait for
  // it.
  await expect(saveButton(page)).toBeEnabled();
}

/** The card begins with the name. */
const nameIn = async (page: Page, position: number) =>
  (await place(page, position).innerText()).split('\n')[0] ?? '';

/** Into a free place. */
async function put(page: Page, position: number, name: string) {
  // Only a free place has this label. The caller must have emptied it first, and this waits until
  // that is done.
  await expect(place(page, position)).toHaveAccessibleName(/^Seleziona giocatore/);
  await place(page, position).click();
  await page.getByTestId('CTM').getByText(name).click();
  await expect(place(page, position)).toContainText(name);
  // The list has to be gone before the next click on the pitch.
  await expect(page.getByTestId('CTM')).toBeHidden();
}

test.beforeEach(async ({ page }) => {
  await page.goto('/');
  await signIn(page, manager);
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
});

test('a lineup that the server has kept counts as saved, also when its reply is lost', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/save-brv-lineup/);
  await openLineup(page, sandbox);
  const forward = await nameIn(page, 24);
  const midfielder = await nameIn(page, 18);

  // A click on a taken place empties it, which put needs.
  await place(page, 10).click();
  await put(page, 10, forward);
  // The player has moved and not been doubled: his former place no longer shows him.
  await expect(place(page, 24)).not.toContainText(forward);
  await page.getByTestId('pitch-module').click();
  await page.getByText('4-4-2', { exact: true }).click();
  // The new formation leaves place 8 free, and an incomplete lineup cannot be saved.
  await expect(saveButton(page)).toBeDisabled();
  await put(page, 8, midfielder);

  // The server carries out the save and the answer is lost. The editor must still close as after a
  // success.
  await sandbox.planReply(SAVE, { breakOff: 'reply' });
  await saveButton(page).click();
  await expect(saveButton(page)).toBeHidden();

  // Reloading drops what the page held in memory, so the checks below see the lineup the server
  // kept.
  await page.reload();
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
  await openLineup(page, sandbox);
  await expect(page.getByTestId('pitch-module')).toContainText('4-4-2');
  await expect(place(page, 8)).toContainText(midfielder);
  await expect(place(page, 10)).toContainText(forward);
});

test('a refused lineup stays as it was made, and once the first match has begun none can be saved', async ({
  page,
  sandbox,
}) => {
  await openLineup(page, sandbox);
  const forward = await nameIn(page, 24);
  await place(page, 10).click();
  await put(page, 10, forward);
  // The refusal comes in the body of an ordinary reply, so no expected error has to be announced.
  await sandbox.planReply(SAVE, { body: { errorCode: 'LATE', errorText: 'Troppo tardi' } });
  await saveButton(page).click();
  const dialog = page.getByRole('dialog', { name: 'Errore' });
  await expect(dialog).toContainText('Troppo tardi');
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
  await expect(place(page, 10)).toContainText(forward);
  // The lineup is still unsaved and can be sent again.
  await expect(saveButton(page)).toBeEnabled();

  // Puts the first match one minute past its kick-off; the event below makes the open editor
  // notice.
  await sandbox.setKickOff(0, 1);
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange', { bubbles: true })));
  await expect(page.getByText('Le partite della giornata sono già iniziate')).toBeVisible();
  await expect(saveButton(page)).toHaveCount(0);
  // Nobody is asked to stay with what cannot be saved any more.
  await page.goBack();
  await expect(page.getByTestId('pitch-module')).toHaveCount(0);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('whoever is on another page by then hears there that his lineup was refused', async ({
  page,
  sandbox,
}) => {
  await openLineup(page, sandbox);
  const refusal = { errorCode: 'LATE', errorText: 'Troppo tardi' };
  // Three seconds are enough to leave the editor before the refusal arrives.
  await sandbox.planReply(SAVE, { body: refusal, waitMs: 3000 });
  await saveButton(page).click();
  await sandbox.push({ type: 'navigate', where: 'Amici' });
  await expect(page.getByTestId('friends')).toBeInViewport();
  // Away from the editor the refusal shows as a status message, not as a dialog that would block
  // the other page.
  await expect(page.getByRole('status')).toHaveText('Troppo tardi');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.goBack();
  await expect(saveButton(page)).toBeEnabled();
  // What was already told on the other page is not told a second time.
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('two phones never undo each other’s lineup', async ({ page, newPhone, sandbox }) => {
  const other = await newPhone();
  await other.goto('/');
  await signIn(other, manager);
  await expect(other.getByTestId('Home-btn-MTB')).toBeVisible();
  await openLineup(page, sandbox);
  await expect(saveButton(other)).toBeEnabled();

  // Read before either phone changes anything; the player from place 9 is needed again at the end.
  const [first, second, forward] = [await nameIn(page, 24), await nameIn(page, 23), await nameIn(page, 9)];
  // This phone changes place 10 and the first one place 9, so the two changes can be told apart
  // afterwards.
  await place(other, 10).click();
  await put(other, 10, first);
  await saveButton(other).click();
  await expect(saveButton(other)).toBeHidden();

  // This one has not been to the background: it hears of it when it saves.
  await place(page, 9).click();
  await put(page, 9, second);
  await saveButton(page).click();
  const dialog = page.getByRole('dialog', { name: 'Errore' });
  await expect(dialog).toContainText('su un altro dispositivo');
  await page.keyboard.press('Escape');
  // After the refusal the editor holds both changes: place 10 from the other phone, place 9 from
  // this one. The second save therefore undoes neither.
  await expect(place(page, 10)).toContainText(first);
  await expect(place(page, 9)).toContainText(second);
  await saveButton(page).click();
  await expect(saveButton(page)).toBeHidden();

  // An editor that was left open follows; one that is opened waits for the lineup as it is now.
  await other.goBack();
  await expect(place(other, 9)).toContainText(second);
  await other.goBack();
  await page.goBack();
  await place(page, 9).click();
  await put(page, 9, forward);
  await saveButton(page).click();
  await expect(saveButton(page)).toBeHidden();
  // Slow replies hold the current lineup back, so an editor that showed its old copy meanwhile
  // would be caught.
  await sandbox.planReply('/game/get-last-lineup', { waitMs: 1500, times: 2 });
  await sandbox.push({ type: 'navigate', where: 'BRV Formazione', text: 'Schiera la squadra' });
  await expect(saveButton(other)).toBeEnabled();
  // Read once, without waiting: as soon as saving is enabled, the latest player must be there, not
  // the one seen before.
  expect(await nameIn(other, 9)).toBe(forward);
});
