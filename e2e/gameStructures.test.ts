/*
 * Buys and selects stadiums, and checks that the name on the page follows what the game has
 * decided. A selection shows at once and is taken back if the server refuses it; a lost answer
 * must count as carried out. Calls to the sandbox are counted to prove that nothing was sent
 * twice, or that nothing was sent at all. The steps of the long test build on each other, since
 * each starts from the stadium that the one before has left.
 */
import type { Page } from '@playwright/test';
import { settings } from '../sandbox/settings';
import type { Control } from './support/control';
import { signIn } from './support/signIn';
import { expect, test } from './support/test';

/**
 * The name is the part of the address before the @, so a test can sign in as a manager or as a
 * creator.
 */
async function openStadium(page: Page, sandbox: Control, name: string) {
  await page.goto('/');
  await signIn(page, { email: `${name}@brivolo.example`, password: settings.demo.password });
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
  await sandbox.push({ type: 'navigate', where: 'Strutture' });
  await page.getByTestId('open-stadium').click();
}

const confirm = (page: Page) => page.getByTestId('dialog-action-btn').click();

test('a stadium is bought once, and a move that the game refuses is taken back', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_EMPTY_RESPONSE/);
  const chosen = page.getByTestId('structure-name');
  const budget = async () => {
    const text = await page.getByText('Acquistando questo livello').textContent();
    // The text gives the price first and the credits second: 30 and 100 are read as a price of 30
    // out of 100. A missing number becomes 0.
    const [price, credits] = text?.match(/\d+/g)?.map(Number) ?? [];
    return { price: price ?? 0, credits: credits ?? 0 };
  };

  await openStadium(page, sandbox, 'ornella.bravetti');
  await page.getByTestId('level-3').click();
  await page.getByRole('radio', { name: 'Parco Lanterna' }).click();
  // Noted before any attempt, so the comparison below covers the refused purchase as well.
  const before = await budget();
  await sandbox.planReply('/game/buy-structure', {
    body: { errorCode: 'CLOSED', errorText: 'Cantiere chiuso' },
  });
  await confirm(page);
  await expect(page.getByText('Cantiere chiuso')).toBeVisible();
  await page.getByTestId('problem-x-close-btn').click();
  await expect(page.getByText('Cantiere chiuso')).toBeHidden();
  // The refused purchase has left the former stadium in place.
  await expect(chosen).toHaveText('Campo di quartiere');

  // The purchase goes through on the server, so the new stadium must appear and no dialog may
  // remain.
  await sandbox.planReply('/game/buy-structure', { breakOff: 'reply' });
  await confirm(page);
  await expect(chosen).toHaveText('Parco Lanterna');
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.getByTestId('level-4').click();
  await page.getByRole('radio', { name: 'Harbour Lane' }).click();
  // Paid exactly once: with 100 credits and a price of 30 there must be 70, where a second payment
  // would leave 40.
  expect((await budget()).credits).toBe(before.credits - before.price);
  await page.keyboard.press('Escape');

  await page.getByTestId('level-1').click();
  const meadow = page.getByRole('radio', { name: 'Prato delle Oche' });
  const refusal = { errorCode: 'LATE', errorText: 'Oggi non si trasloca' };
  // The delay of a second keeps the refusal away long enough for the new name to be seen first.
  await sandbox.planReply('/game/select-structure', { body: refusal, waitMs: 1000 });
  await meadow.click();
  await confirm(page);
  await expect(chosen).toHaveText('Prato delle Oche');
  await expect(page.getByText('Oggi non si trasloca')).toBeVisible();
  // After the refusal the name returns to the stadium that was chosen before.
  await expect(chosen).toHaveText('Parco Lanterna');
  // No reply is planned for this attempt, so the game itself answers and the move holds.
  await meadow.click();
  await confirm(page);
  await expect(chosen).toHaveText('Prato delle Oche');
  // The refused move and the accepted one; buying a stadium has not sent a selection of its own.
  await expect.poll(async () => (await sandbox.countCalls())['/game/select-structure']).toBe(2);

  // Carried out, though the app never hears of it: nobody is told that it has failed.
  await expect(page.getByRole('status')).toHaveCount(0);
  await page.getByTestId('level-3').click();
  const reads = async () => (await sandbox.countCalls())['/game/get-brv-info'] ?? 0;
  const readBefore = await reads();
  await sandbox.planReply('/game/select-structure', { breakOff: 'reply' });
  await page.getByRole('radio', { name: 'Parco Lanterna' }).click();
  await confirm(page);
  // The app reads the manager's data again after the lost answer. Waiting for that matters: the
  // check for a message would otherwise pass before one could appear.
  await expect.poll(reads).toBeGreaterThan(readBefore);
  await expect(page.getByRole('status')).toHaveCount(0);
  await expect(chosen).toHaveText('Parco Lanterna');
});

test('a creator neither chooses nor buys another stadium', async ({ page, sandbox }) => {
  // This account belongs to a creator, whose stadium is fixed.
  await openStadium(page, sandbox, 'gemelliturnover');
  await page.getByTestId('level-1').click();
  await page.getByRole('radio', { name: 'Campo del Mulino' }).click();
  await confirm(page);
  await expect(page.getByText('I creators non possono cambiare il proprio stadio')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByTestId('level-4').click();
  await page.getByTestId('structure-surprise').click();
  await confirm(page);
  await expect(page.getByText('I creators non possono cambiare il proprio stadio')).toBeVisible();
  const calls = await sandbox.countCalls();
  // A path without calls has no entry, so undefined on both sides proves that the app itself
  // turned the creator down and sent nothing.
  expect([calls['/game/buy-structure'], calls['/game/select-structure']]).toEqual([undefined, undefined]);
});
