import type { Page } from '@playwright/test';
import type { Control } from './support/control';
import { openSignedIn, register } from './support/signIn';
import { expect, test } from './support/test';

const selected = (page: Page) => page.getByTestId('strategy-select');
const nameField = (page: Page) => page.getByTestId('action-bar-name');
const creditsField = (page: Page) => page.getByTestId('action-bar-credits');
const confirm = (page: Page) => page.getByTestId('action-bar-action-btn');

/** Nothing in the app leads to the page with the strategies: a notification does. */
async function openStrategies(page: Page, sandbox: Control) {
  await openSignedIn(page);
  await sandbox.push({ type: 'navigate', where: 'Strategie' });
  await page.getByTestId('welcome-start').click();
}

async function openSetting(page: Page, entry: string) {
  await page.getByTestId('strategy-settings').click();
  await page.getByTestId(entry).click();
}

async function expectCredits(page: Page, credits: string) {
  await openSetting(page, 'change-credits');
  await expect(creditsField(page)).toHaveValue(credits);
  await page.getByTestId('action-bar-x-close-btn').click();
  await page.getByTestId('settings-list-x-close-btn').click();
}

async function choose(page: Page, name: string) {
  await selected(page).click();
  await page.getByText(name, { exact: true }).last().click();
}

async function createStrategy(page: Page, name: string) {
  await page.getByTestId('create-strategy').click();
  await page.getByTestId('new-strategy-name').fill(name);
  await page.getByTestId('confirm-new-strategy').click();
  await expect(page.getByTestId('confirm-new-strategy')).toBeHidden();
  await page.goBack();
  await expect(selected(page)).toContainText(name);
}

test('whoever has strategies is not told that he has none, and has one open once they are loaded', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_FAILED/);
  const list = '**/main/v2/strategy';
  await page.route(list, (route) => route.abort());
  await openStrategies(page, sandbox);
  const retry = page.getByTestId('load-retry').filter({ visible: true });
  await expect(retry).toBeVisible();
  await expect(selected(page)).toContainText('Seleziona Strategia');
  await page.unroute(list);
  await retry.click();
  await expect(selected(page)).toContainText('Lega degli amici');
});

test('a strategy is created, gets another name and credits, is copied and deleted', async ({
  page,
  sandbox,
}) => {
  await openStrategies(page, sandbox);
  await createStrategy(page, 'Prima');

  await openSetting(page, 'rename-strategy');
  await expect(nameField(page)).toHaveValue('Prima');
  await nameField(page).fill('Bagni Nord');
  await confirm(page).click();
  await expect(selected(page)).toContainText('Bagni Nord');

  await openSetting(page, 'change-credits');
  await creditsField(page).fill('1000');
  await confirm(page).click();
  await expect(confirm(page)).toBeHidden();

  await openSetting(page, 'copy-strategy');
  await confirm(page).click();
  await expect(confirm(page)).toBeHidden();
  await expect(selected(page)).toHaveAccessibleName('Bagni Nord');
  await choose(page, 'Bagni Nord copia');
  await expectCredits(page, '1000');

  await openSetting(page, 'delete-strategy');
  await confirm(page).click();
  await expect(selected(page)).toContainText('Seleziona Strategia');
  await selected(page).click();
  await expect(page.getByText('Bagni Nord', { exact: true })).toBeVisible();
  await expect(page.getByText('Bagni Nord copia')).toBeHidden();
});

test('a refused change gives back the old values and says so', async ({ page, sandbox, expectedErrors }) => {
  expectedErrors.push(/status of 400/);
  await openStrategies(page, sandbox);

  await sandbox.planReply('/main/v2/strategy/update', { status: 400, times: 3 });
  await openSetting(page, 'change-credits');
  const credits = await creditsField(page).inputValue();
  await creditsField(page).fill('900');
  await confirm(page).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await page.getByTestId('action-bar-x-close-btn').click();
  await page.getByTestId('settings-list-x-close-btn').click();
  await expectCredits(page, credits);

  await sandbox.planReply('/main/v2/strategy/update', { status: 400, times: 3, waitMs: 700 });
  await openSetting(page, 'rename-strategy');
  const name = await nameField(page).inputValue();
  await nameField(page).fill('Rifiutata');
  await confirm(page).click();
  await expect(selected(page)).toContainText('Rifiutata');
  await expect(selected(page)).toHaveAccessibleName(name);
});

test('a strategy whose creation was never confirmed is there once', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_EMPTY_RESPONSE|ERR_CONNECTION|ERR_FAILED/);
  await openStrategies(page, sandbox);
  await sandbox.planReply('/main/v2/strategy/create', { breakOff: 'reply', waitMs: 500 });
  await createStrategy(page, 'Una sola');
  expect((await sandbox.countCalls())['/main/v2/strategy/create']).toBe(1);
  await selected(page).click();
  await expect(page.getByRole('radio', { name: 'Una sola' })).toHaveCount(1);
});

test('a creator’s strategy becomes one’s own', async ({ page, sandbox }) => {
  await openStrategies(page, sandbox);
  await page.getByTestId('import-creator-banner').click();
  await page.getByText('Radio Rigorino').filter({ visible: true }).click();
  await page.getByTestId('new-strategy-name').fill('Dalla radio');
  await page.getByText('Importa Strategia').click();
  await expect(page.getByTestId('new-strategy-name')).toBeHidden();
  await page.goBack();
  await expect(selected(page)).toContainText('Dalla radio');
  await openSetting(page, 'rename-strategy');
  await expect(nameField(page)).toHaveValue('Dalla radio');
});

test('the planner’s settings change the open strategy, and delete it', async ({ page, sandbox }) => {
  await openStrategies(page, sandbox);
  await page.getByTestId('create-strategy').click();
  await page.getByTestId('new-strategy-name').fill('Di prova');
  await page.getByTestId('confirm-new-strategy').click();
  const chip = page.getByTestId('strategy-settings-chip');
  await chip.click();
  await page.getByTestId('mantra-strategy').filter({ visible: true }).click();
  await page.getByTestId('strategy-credits').fill('800');
  await page.getByTestId('strategy-settings-dialog-action-btn').click();
  await expect(chip).toContainText(/800.*Mantra/i);

  await page.reload();
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
  await sandbox.push({ type: 'navigate', where: 'Strategia' });
  await expect(chip).toContainText(/800.*Mantra/i);
  await chip.click();
  await page.getByTestId('delete-strategy-row').click();
  await page.getByTestId('strategy-deletion-action-btn').click();
  await expect(page.getByText('Di prova')).toBeHidden();
  await expect(chip).toContainText(/500.*Classic/i);
});

test('a tier that was removed and a league that was renamed are so, though the replies were lost', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_EMPTY_RESPONSE/);
  const failure = page.getByText(/^Operazione non riuscita/);
  await openSignedIn(page);
  await sandbox.push({ type: 'navigate', where: 'Strategia' });
  await page.getByTestId('strategy-settings-chip').click();
  await page.getByTestId('tier-names-section').click();
  await page.getByTestId('add-tier').click();
  await page.getByTestId('tier-name-6').fill('Scommesse');
  await sandbox.planReply('/main/strategy/remove_fascia', { breakOff: 'reply' });
  await page.getByTestId('remove-tier-6').click();
  await expect(page.getByTestId('tier-name-6')).toBeHidden();
  await expect(failure).toBeHidden();
  await page.getByTestId('strategy-settings-dialog-x-close-btn').click();

  await sandbox.push({ type: 'navigate', where: 'Leghe' });
  await page.getByTestId('open-settings-SL').click();
  await page.getByTestId('update-league-name').click();
  await page.getByTestId('league-name-input').fill('Lega del Martedì');
  await sandbox.planReply('/main/season/update', { breakOff: 'reply' });
  await page.getByTestId('league-name-action-btn').click();
  await expect(page.getByTestId('league-select')).toContainText('Lega del Martedì');
  await expect(page.getByTestId('league-name-input')).toBeHidden();
});

test('a strategy that was deleted on another phone makes way for the latest one', async ({
  page,
  newPhone,
  sandbox,
  expectedErrors,
}) => {
  // What the first phone asks before it knows.
  expectedErrors.push(/status of 404/);
  const other = await newPhone();
  await Promise.all([openSignedIn(page), openSignedIn(other)]);
  await other.getByText('Fasce Giocatori').click();
  await other.getByTestId('strategy-settings-chip').click();
  await other.getByTestId('delete-strategy-row').click();
  await other.getByTestId('strategy-deletion-action-btn').click();
  await expect(other.getByText('Lega degli amici')).toBeHidden();

  await sandbox.push({ type: 'navigate', where: 'Simulazione', text: 'Apri' });
  await expect(page.getByText('“Lega degli amici” è stata eliminata')).toBeVisible();
  await expect(page.getByTestId('slot-P-0-player')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Mantra in ufficio' })).toHaveAttribute(
    'aria-pressed',
    'true',
  );
  await expect(page.getByRole('button', { name: 'Lega degli amici' })).toBeHidden();
});

test('a newcomer’s first tap leads to the strategy that is still being made for him', async ({
  page,
  sandbox,
}) => {
  for (const path of ['sign-in', 'v2/strategy', 'v2/strategy/create']) {
    await sandbox.planReply(`/main/${path}`, { waitMs: 700, times: 5 });
  }
  await page.goto('/');
  await register(page, { email: 'nuovo@brivolo.example', password: 'Prova-123456' });
  await page.getByText('Fasce Giocatori').click();
  await expect(page.getByText('Strategia Demo')).toBeVisible();
});

test('a start in a new season leaves last year’s strategy', async ({ page, sandbox }) => {
  await openSignedIn(page);
  await sandbox.push({ type: 'navigate', where: 'Strategie' });
  await page.getByTestId('welcome-start').click();
  const selected = page.getByTestId('strategy-select');
  await selected.click();
  await page.getByText('Asta dell’anno scorso', { exact: true }).last().click();
  await expect(selected).toContainText('Asta dell’anno scorso');
  const kept = () => page.evaluate(() => JSON.parse(JSON.parse(localStorage.root).strategy).strategy);
  await expect.poll(async () => (await kept()).strategy_name).toBe('Asta dell’anno scorso');

  await page.reload();
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
  await sandbox.push({ type: 'navigate', where: 'Strategie' });
  await expect(selected).toContainText('Lega degli amici');
});
