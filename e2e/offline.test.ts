/*
 * Checks what becomes of planner edits that are typed while the browser context has no network.
 * Most tests begin with planOffline, which types one price with a line and then cuts it, so that
 * later edits have to wait in the browser. They then bring the line back and look for those edits
 * in another place: on a second phone, in a new page of the same context, or in the number of
 * update calls that the sandbox has counted. Pages of one context share localStorage, so a new
 * page can find what a closed one has left.
 */
import type { Page } from '@playwright/test';
import { friends } from './support/auctions';
import type { Control } from './support/control';
import { enterPrice, openPlanner, plannedPlayers, plannedPrice, readFirstPlayer } from './support/planner';
import { openSignedIn, signIn } from './support/signIn';
import { expect, test } from './support/test';

/**
 * Looks within the one player's row, so that a mark on another row cannot satisfy a check.
 */
const waiting = (page: Page, player: string) => page.getByTestId(player).getByText('In attesa di rete');

/**
 * Returns once the row shows the new price. That happens without a line as well, so it says
 * nothing about the server having the price.
 */
async function setPrice(page: Page, player: string, credits: number) {
  await plannedPrice(page, player).click();
  await enterPrice(page, credits);
  await expect(plannedPrice(page, player)).toHaveAccessibleName(`Prezzo ${credits}`);
}

/** Cuts the line of somebody who is planning. Returns the row that he has edited. */
async function planOffline(page: Page, sandbox: Control): Promise<string> {
  await openSignedIn(page);
  await openPlanner(page, sandbox);
  const player = await readFirstPlayer(page);
  // By then the dialog's code is there.
  await setPrice(page, player, 60);
  // Cuts the line for the whole context, other pages in it included. The 60 typed before is the
  // first of the update calls that some tests count.
  await page.context().setOffline(true);
  return player;
}

test('prices typed without a line are marked, stay, and are saved when it is back', async ({
  page,
  context,
  newPhone,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_/);
  const player = await planOffline(page, sandbox);
  await setPrice(page, player, 61);
  await expect(page.getByText('Senza connessione')).toBeVisible();
  await setPrice(page, player, 62);
  await page.getByTestId(player).getByRole('button', { name: 'Top' }).click();
  await page.getByRole('radio', { name: 'Semi-Top' }).click();
  // The notice goes away although the line is still cut. What lasts is the mark on the row.
  await expect(page.getByText('Senza connessione')).toBeHidden();
  await expect(waiting(page, player)).toBeVisible();
  await expect(plannedPrice(page, player)).toHaveAccessibleName('Prezzo 62');

  await context.setOffline(false);
  await expect(waiting(page, player)).toBeHidden();
  await expect(page.getByText(/^Modifica non salvata/)).toBeHidden();
  // The first page showed 62 before anything could be sent, so it proves nothing. Only what
  // another phone loads shows that price and tier were saved.
  const other = await newPhone();
  await openSignedIn(other);
  await openPlanner(other, sandbox);
  await expect(plannedPrice(other, player)).toHaveAccessibleName('Prezzo 62');
  await expect(other.getByTestId(player)).toContainText('Semi-Top');
});

test('a price typed without a line is saved at the app’s next start, on whatever page', async ({
  page,
  context,
  newPhone,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_/);
  const player = await planOffline(page, sandbox);
  await setPrice(page, player, 63);
  await expect(waiting(page, player)).toBeVisible();
  // Closed while the line is still cut, so from here on the 63 exists only in what the browser has
  // stored.
  await page.close();

  await context.setOffline(false);
  const next = await context.newPage();
  // The planner is not opened in this page, so the sending must not depend on it.
  await next.goto('/');
  // Two calls: 60 from planOffline, while there was a line, and 63 from this start.
  await expect.poll(async () => (await sandbox.countCalls())['/main/v2/player-strategy/update']).toBe(2);
  await expect(next.getByText('Senza connessione')).toBeHidden();
  const other = await newPhone();
  await openSignedIn(other);
  await openPlanner(other, sandbox);
  await expect(plannedPrice(other, player)).toHaveAccessibleName('Prezzo 63');
});

test('what two tabs have edited without a line is saved at the next start', async ({
  page,
  context,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_/);
  await openSignedIn(page);
  await openPlanner(page, sandbox);
  const other = await context.newPage();
  // No sign-in is needed here, since this tab shares the storage of the first one.
  await other.goto('/');
  await openPlanner(other, sandbox);
  const ids = await plannedPlayers(page).evaluateAll((rows) => rows.map((row) => row.dataset.testid ?? ''));
  const [first = '', second = ''] = ids;
  await page.bringToFront();
  await setPrice(page, first, 50);
  await other.bringToFront();
  await setPrice(other, second, 51);
  await context.setOffline(true);
  // The tabs now edit in turn, the second one first. If the first tab wrote back a whole list that
  // it had read earlier, its 70 would wipe out this 71.
  await setPrice(other, second, 71);
  await expect(waiting(other, second)).toBeVisible();
  await page.bringToFront();
  await setPrice(page, first, 70);
  await expect(waiting(page, first)).toBeVisible();
  await page.close();
  await other.close();

  await context.setOffline(false);
  const next = await context.newPage();
  await next.goto('/');
  await openPlanner(next, sandbox);
  await expect(plannedPrice(next, first)).toHaveAccessibleName('Prezzo 70');
  await expect(plannedPrice(next, second)).toHaveAccessibleName('Prezzo 71');
  // Four calls: 50 and 51 went out with a line, 70 and 71 at the new start.
  await expect.poll(async () => (await sandbox.countCalls())['/main/v2/player-strategy/update']).toBe(4);
});

test('whoever signs in after somebody whose sign-in ran out gets none of his edits', async ({
  page,
  context,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_/, /status of 40[01]/, /Token refresh failed/);
  const player = await planOffline(page, sandbox);
  await setPrice(page, player, 65);
  await expect(waiting(page, player)).toBeVisible();
  await page.close();

  await context.setOffline(false);
  await sandbox.expireTokens();
  // The expired tokens have to be refreshed, and the refresh is refused, so the start can only end
  // at the sign-in. Both must be arranged before the page loads.
  await sandbox.planReply('/gateway/prod/auth/token/refresh', { status: 400 });
  const next = await context.newPage();
  await next.goto('/');
  await signIn(next, friends[1]);
  await expect(next.getByTestId('Home-btn-MTB')).toBeInViewport();
  // Looks for the keys themselves, so a key that stays behind with an emptied value fails, too.
  const kept = () =>
    next.evaluate(() => Object.keys(localStorage).filter((key) => /waiting_edits/.test(key)));
  await expect.poll(kept).toEqual([]);
  await expect(next.getByText(/^Modifica non salvata/)).toBeHidden();
  // The one call is the 60 that was typed with a line. A second one would be the 65, sent after
  // somebody else has signed in.
  expect((await sandbox.countCalls())['/main/v2/player-strategy/update']).toBe(1);
});

test('a start without the services warns whoever logs out of what he loses, and lets him go then', async ({
  page,
  context,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_/, /status of 503/);
  const player = await planOffline(page, sandbox);
  await setPrice(page, player, 66);
  await expect(waiting(page, player)).toBeVisible();
  await page.close();

  await context.setOffline(false);
  // The many repeats keep the refusal in force if the app tries again, so that it does not get
  // past the splash screen.
  await sandbox.planReply('/main/sign-in', { status: 503, times: 100 });
  const next = await context.newPage();
  await next.goto('/');
  // The first tap brings only the warning. The second, with the warning on the screen, logs out.
  await next.getByTestId('splash-logout').click();
  await expect(next.getByText(/se esci, vanno perse/)).toBeVisible();
  await next.getByTestId('splash-logout').click();
  await expect(next.getByTestId('login-screen-btn')).toBeVisible();
});

test('planner and squad open without a line, long after they were left', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_/);
  // The clock has to be installed before the app loads, so that its timers and dates run on the
  // clock that is moved on below.
  await page.clock.install();
  await openSignedIn(page);
  await openPlanner(page, sandbox);
  await page.goBack();
  const squad = page.getByTestId('slot-P-0-player');
  await sandbox.push({ type: 'navigate', where: 'Simulazione', text: 'Apri' });
  await expect(squad).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('Home-btn-MTB')).toBeInViewport();

  // The sandbox still opens the pages.
  await page.route(/\/main\//, (route) => route.abort());
  // Ten minutes pass. The calls are blocked before, so nothing that falls due in that time can
  // renew the data.
  await page.clock.fastForward('10:00');
  await openPlanner(page, sandbox);
  await page.goBack();
  await sandbox.push({ type: 'navigate', where: 'Simulazione', text: 'Apri' });
  await expect(squad).toBeVisible();
});

test('new credits wait until the prices typed without a line are saved, and then move them, too', async ({
  page,
  context,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_/);
  const player = await planOffline(page, sandbox);
  await setPrice(page, player, 70);
  await page.getByTestId('strategy-settings-chip').click();
  await page.getByTestId('strategy-credits').fill('1000');
  const confirm = page.getByTestId('strategy-settings-dialog-action-btn');
  await confirm.click();
  // While the 70 is still waiting, the credits are not taken. The dialog stays open and keeps the
  // 1000, so the same button can be tapped again later.
  await expect(page.getByRole('alert').filter({ hasText: 'Controlla la connessione' })).toBeVisible();
  await expect(page.getByTestId('strategy-credits')).toHaveValue('1000');

  await context.setOffline(false);
  await confirm.click();
  await expect(page.getByTestId('strategy-credits')).toBeHidden();
  // Prices move with the credits: from 500 to 1000 they double, and 70 becomes 140. Had the
  // credits been changed before the 70 was saved, it would have missed the doubling.
  await expect(plannedPrice(page, player)).toHaveAccessibleName('Prezzo 140');
  await page.reload();
  await openPlanner(page, sandbox);
  await expect(plannedPrice(page, player)).toHaveAccessibleName('Prezzo 140');
});
