import { randomUUID } from 'node:crypto';
import type { Page } from '@playwright/test';
import { settings } from '../sandbox/settings';
import type { Control } from './support/control';
import { choosePlayer, openEvening, playerOf, post } from './support/evening';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

const SAVE = '/main/simulation/update';
/** A refused request is tried twice more. */
const refusal = { status: 400, times: 3 };
const changeRefused = /^Modifica non salvata/;

const player = (page: Page, slot: string) => page.getByTestId(`slot-${slot}-player`);
const openPage = (sandbox: Control, where: string) => sandbox.push({ type: 'navigate', where, text: 'Apri' });

async function openSquad(page: Page, sandbox: Control) {
  await openSignedIn(page);
  await openPage(sandbox, 'Simulazione');
  await expect(player(page, 'P-0')).toBeVisible();
}

/** Puts the list's player of that number into a slot, and gives his name. */
async function fillSlot(page: Page, slot: string, number: number): Promise<string> {
  await player(page, slot).click();
  const choice = page.getByRole('radio').nth(number);
  const name = (await choice.textContent()) ?? '';
  await choice.click();
  await expect(player(page, slot)).toHaveAccessibleName(name);
  return name;
}

test('an empty squad is completed within its credits, and few tiers are worth a warning', async ({
  page,
  sandbox,
}) => {
  await openSquad(page, sandbox);
  await expect(page.getByTestId('spending-total')).toContainText(/(^|\D)0\.0%/);
  await page.getByTestId('complete-squad').click();
  await expect(player(page, 'A-0')).not.toHaveAccessibleName('Seleziona giocatore');
  const spent = Number.parseFloat((await page.getByTestId('spending-total').innerText()).replace(/^\D+/, ''));
  expect(spent).toBeGreaterThan(50);
  expect(spent).toBeLessThanOrEqual(100);

  await page.getByRole('button', { name: 'Appena cominciata' }).click();
  await expect(page.getByTestId('spending-total')).toContainText(/(^|\D)0\.0%/);
  await page.getByTestId('complete-squad').click();
  await page.getByRole('button', { name: 'Procedi comunque' }).click();
  await expect(player(page, 'P-0')).not.toHaveAccessibleName('Seleziona giocatore');
});

test('edits behind a slow and a refused save all arrive, each with a request of its own', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 400/);
  await openSquad(page, sandbox);
  await sandbox.planReply(SAVE, { ...refusal, waitMs: 1500 });
  const names = [
    await fillSlot(page, 'P-0', 3),
    await fillSlot(page, 'P-1', 5),
    await fillSlot(page, 'D-2', 7),
  ];
  await expect.poll(async () => (await sandbox.countCalls())[SAVE]).toBe(refusal.times + 2);
  await expect(page.getByText(changeRefused)).toBeHidden();

  await page.reload();
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
  await openPage(sandbox, 'Simulazione');
  for (const [place, slot] of ['P-0', 'P-1', 'D-2'].entries()) {
    await expect(player(page, slot)).toHaveAccessibleName(names[place] ?? '');
  }
  await sandbox.planReply(SAVE, refusal);
  await page.getByTestId('clear-squad').click();
  await page.getByTestId('squad-clearing-action-btn').click();
  await expect(page.getByText(changeRefused)).toBeVisible();
  await expect(player(page, 'P-0')).toHaveAccessibleName(names[0] ?? '');
});

test('a role’s share grows by what another one gives up, and comes back if it is not saved', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 400/);
  await openSignedIn(page);
  await openPage(sandbox, 'Budget');
  const moreKeepers = page.getByTestId('budget-P-add');
  await expect(moreKeepers).toBeDisabled();
  await page.getByTestId('budget-A-remove').click();
  await moreKeepers.click();
  await expect(moreKeepers).toBeDisabled();
  await expect(page.getByRole('button', { name: '58 %' })).toBeVisible();

  const save = '/main/v2/strategy/update';
  await expect.poll(async () => (await sandbox.countCalls())[save]).toBe(2);
  await sandbox.planReply(save, refusal);
  await page.getByTestId('budget-D-remove').click();
  await expect(page.getByText(changeRefused)).toBeVisible();
  await expect(page.getByRole('button', { name: '11 %' })).toBeVisible();
});

test('in the auction room whom the team buys takes his place in the squad', async ({ page, sandbox }) => {
  const [seat] = await openEvening(sandbox, [page] as const, {});
  await page.getByTestId('room-tab-simulate').click();
  const planned = await fillSlot(page, 'P-0', 2);
  await page.getByTestId('room-tab-simulate').click();

  const bought = playerOf('P', 0);
  await choosePlayer(page, bought);
  await page.getByTestId('asta-assign').click();
  await page.getByTestId(`assign-to-${seat.fantateam_id}`).click();
  await page.getByTestId('asta-confirmAssignment').click();
  await page.getByTestId('room-tab-simulate').click();
  await expect(player(page, 'P-0')).toHaveAccessibleName(new RegExp(bought.name, 'i'));
  await expect(player(page, 'P-0')).toBeDisabled();
  await expect(page.getByRole('button', { name: planned, exact: true })).toBeHidden();
});

test('what one phone has planned is seen on the other, and stays when that completes the squad', async ({
  page,
  newPhone,
  sandbox,
}) => {
  const other = await newPhone();
  await openSignedIn(other);
  await openSquad(page, sandbox);
  await expect(player(other, 'P-0')).toBeVisible();
  const first = await fillSlot(page, 'P-0', 3);
  await expect.poll(async () => (await sandbox.countCalls())[SAVE]).toBe(1);
  await fillSlot(other, 'P-1', 5);
  await expect(player(other, 'P-0')).toHaveAccessibleName(first);

  await expect.poll(async () => (await sandbox.countCalls())[SAVE]).toBe(2);
  const last = await fillSlot(page, 'D-7', 9);
  await expect.poll(async () => (await sandbox.countCalls())[SAVE]).toBe(3);
  await other.getByTestId('complete-squad').click();
  await expect(player(other, 'A-0')).not.toHaveAccessibleName('Seleziona giocatore');
  await expect(player(other, 'D-7')).toHaveAccessibleName(last);
});

test('a strategy with a long name leaves room for those behind it', async ({ page, sandbox }) => {
  const strategy_name = 'Strategia per la lega dei colleghi del secondo piano, copia';
  const { id_token } = await post(sandbox, '/gateway/prod/auth/email/login', settings.demo);
  const strategy = { strategy_id: randomUUID(), strategy_name, credits: 500 };
  await post(sandbox, '/main/v2/strategy/create', strategy, id_token);
  await openSquad(page, sandbox);
  await expect(page.getByRole('button', { name: strategy_name })).toBeInViewport({ ratio: 1 });
  await expect(page.getByRole('button', { name: 'Lega degli amici' })).toBeInViewport({ ratio: 1 });
});
