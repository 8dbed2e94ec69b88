/*
 * Covers the scout and the training, two actions that take time and whose outcome the sandbox
 * decides. Each test signs in through open, which installs a controllable clock in the page and
 * then navigates by a pushed message. The page's clock and the sandbox's clock are separate, so a
 * test can let time pass on the phone alone. Replies are refused, broken off or delayed to check
 * that the app neither repeats an action nor reports a failure wrongly.
 */
import type { Page } from '@playwright/test';
import { settings } from '../sandbox/settings';
import type { Control } from './support/control';
import { watchFailures } from './support/failures';
import { signIn } from './support/signIn';
import { expect, test } from './support/test';

const hour = 3_600_000;
const manager = { email: 'ornella.bravetti@brivolo.example', password: settings.demo.password };

/**
 * The clock has to be installed before the first load, so that the timers the app sets are already
 * under the test's control. The push waits for the home, because the app must be running to
 * receive it.
 */
async function open(page: Page, sandbox: Control, where: string) {
  // With a special event the app would soon ask whether it may send notifications.
  await sandbox.planReply('/game/get-event', { body: {}, times: 9 });
  await page.clock.install();
  await page.goto('/');
  await signIn(page, manager);
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
  await sandbox.push({ type: 'navigate', where, text: where });
}

test('a scout comes back after a day and brings somebody for the collection', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  // The sign-in has run out meanwhile, and is renewed.
  expectedErrors.push(/start-scout/, /status of 401/);
  await open(page, sandbox, 'Scouting');
  const start = page.getByTestId('start-scouting');
  await expect(start).toHaveText('Inizia Osservazione 24h');
  await page.getByTestId('direction-role').click();
  await page.getByRole('radio', { name: 'D', exact: true }).click();
  // Choosing a direction lengthens the search from one day to two, and the other direction is
  // locked meanwhile.
  await expect(start).toHaveText('Inizia Osservazione 2g');
  await expect(page.getByTestId('direction-price')).toBeDisabled();

  // He has left, although nobody said so.
  await sandbox.planReply('/game/start-scout', { breakOff: 'reply' });
  await start.click();
  await expect(page.getByRole('timer')).toBeVisible();
  await expect(page.getByText('Errore', { exact: true })).toHaveCount(0);
  expect((await sandbox.countCalls())['/game/start-scout']).toBe(1);

  // His time is up on this phone's clock alone.
  await page.clock.fastForward(49 * hour);
  const callBack = page.getByTestId('end-scouting');
  await callBack.click();
  await expect(page.getByText('Il tuo osservatore sta ancora cercando')).toBeVisible();
  await page.keyboard.press('Escape');
  // Now the sandbox's clock follows, and the same button brings the scout home.
  await sandbox.setClock(Date.now() + 49 * hour);
  await callBack.click();

  const card = page.getByTestId('found-card');
  await expect(page.getByTestId('accept-scouting')).not.toBeInViewport();
  // It never stands still.
  await card.click({ force: true, position: { x: 115, y: 40 } });
  await page.getByTestId('accept-scouting').click();
  // The chosen direction has outlasted the search, otherwise the label would say 24h again.
  await expect(start).toHaveText('Inizia Osservazione 2g');
});

test('a training is revealed player by player, and can be had once a match day', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/end-training/);
  await open(page, sandbox, 'Allenamento');
  const complete = page.getByTestId('complete-training');
  // The first attempt is refused with a text of its own. The training must not count as used, so
  // the same button is pressed again below.
  await sandbox.planReply('/game/end-training', { body: { errorCode: 'NO', errorText: 'Non si può' } });
  await complete.click();
  await expect(page.getByText('Non si può')).toBeVisible();
  await page.keyboard.press('Escape');

  await sandbox.planReply('/game/end-training', { breakOff: 'reply' });
  await complete.click();
  const next = page.getByTestId('training-next');
  const verdicts: string[] = [];
  // Three players are revealed in turn, and the last label closes the view. The button is locked
  // while a verdict is being revealed, and 6 seconds on the page's clock are enough to release it.
  for (const label of ['Prossimo', 'Prossimo', 'Chiudi']) {
    await expect(next).toHaveText(label);
    await expect(next).toBeDisabled();
    await page.clock.fastForward(6000);
    verdicts.push(await page.getByTestId('verdict').last().innerText());
    await next.click();
  }
  await expect(complete).toHaveText('Allenamento Completato');
  await expect(complete).toBeDisabled();
  for (const verdict of verdicts) await expect(page.getByText(verdict)).toBeVisible();
  // Three different texts show that each step revealed something new and did not repeat the last
  // verdict.
  expect(new Set(verdicts).size).toBe(3);
});

test('whoever leaves while his training ends hears of no failure, and finds it ended', async ({
  page,
  sandbox,
}) => {
  await open(page, sandbox, 'Allenamento');
  const hasFailed = await watchFailures(page);
  const complete = page.getByTestId('complete-training');
  await sandbox.planReply('/game/end-training', { waitMs: 500 });
  // The wait is set up before the click, so the reply cannot slip by. Half a second of delay
  // leaves room to go back while the request is still open.
  const reply = page.waitForResponse('**/game/end-training');
  await complete.click();
  await page.goBack();
  await reply;
  await sandbox.push({ type: 'navigate', where: 'Allenamento', text: '' });
  await expect(complete).toHaveText('Allenamento Completato');
  // Read at the end, so that a failure reported after the page was left counts too.
  expect(await hasFailed()).toBe(false);
});
