/*
 * Tests what becomes of a planned price when the request that saves it hangs, is cut off or loses
 * its reply. Each test opens the planner, plans the fault for the update path and then sets prices
 * for the first player, so the fault has to be planned before the price that it should hit. The
 * outcome is read in a new tab, after a reload or a new sign-in, or from the warning at sign-out.
 */
import type { Page } from '@playwright/test';
import type { Control } from './support/control';
import { enterPrice, openPlanner, plannedPrice, readFirstPlayer } from './support/planner';
import { openSignedIn, signIn, signOut } from './support/signIn';
import { expect, test } from './support/test';

const UPDATE = '/main/v2/player-strategy/update';

async function openFirstPlayer(page: Page, sandbox: Control): Promise<string> {
  await openSignedIn(page);
  await openPlanner(page, sandbox);
  return readFirstPlayer(page);
}

async function setPrice(page: Page, player: string, credits: number) {
  await plannedPrice(page, player).click();
  await enterPrice(page, credits);
  // This can pass while the server has not answered yet, so it tells what the page shows and not
  // what is saved.
  await expect(plannedPrice(page, player)).toHaveAccessibleName(`Prezzo ${credits}`);
}

test('of two quick prices the second stands, though the page was closed at once', async ({
  page,
  context,
  sandbox,
}) => {
  const player = await openFirstPlayer(page, sandbox);
  await sandbox.planReply(UPDATE, { waitMs: 20_000, breakOff: 'request' });
  await setPrice(page, player, 41);
  await setPrice(page, player, 42);
  // Two prices, but one call: 42 waits behind the hanging request for 41, so at this moment it
  // exists in the browser alone.
  expect((await sandbox.countCalls())[UPDATE]).toBe(1);
  // With `runBeforeUnload` the call to close returns before the page is gone. The event is
  // therefore listened for first and awaited afterwards.
  const isClosed = page.waitForEvent('close');
  await page.close({ runBeforeUnload: true });
  await isClosed;

  const next = await context.newPage();
  await next.goto('/');
  await openPlanner(next, sandbox);
  await expect(plannedPrice(next, player)).toHaveAccessibleName('Prezzo 42');
});

test('a price whose reply was lost ends as the server has it, without a word', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_/);
  const player = await openFirstPlayer(page, sandbox);
  // Here the change reaches the server and only the answer is lost, which is why 43 is expected to
  // stand after the reload as well.
  await sandbox.planReply(UPDATE, { waitMs: 500, breakOff: 'reply' });
  await setPrice(page, player, 43);
  // A second reading of the plan shows that the page has asked the server again. Without this
  // wait, the next line could pass on the price that was just typed.
  await expect.poll(async () => (await sandbox.countCalls())['/main/v2/player-strategy']).toBeGreaterThan(1);
  await expect(plannedPrice(page, player)).toHaveAccessibleName('Prezzo 43');
  await expect(page.getByText(/^Modifica non salvata/)).toBeHidden();
  await page.reload();
  await openPlanner(page, sandbox);
  await expect(plannedPrice(page, player)).toHaveAccessibleName('Prezzo 43');
});

test('who signs out before his price is saved finds it when he is back', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_/);
  const player = await openFirstPlayer(page, sandbox);
  await sandbox.planReply(UPDATE, { waitMs: 30_000, breakOff: 'request' });
  await setPrice(page, player, 44);
  // 45 is set while the request for 44 may hang for 30 seconds, so the sign-out comes before
  // either of them is saved.
  await setPrice(page, player, 45);
  await page.goBack();
  await signOut(page);
  await signIn(page);
  await openPlanner(page, sandbox);
  await expect(plannedPrice(page, player)).toHaveAccessibleName('Prezzo 45');
});

test('whoever signs out while his price hangs reads that it is lost before he leaves', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_/);
  const player = await openFirstPlayer(page, sandbox);
  // Nine planned faults of a minute each keep the price unsaved during both clicks on the logout
  // button, even if the request is repeated.
  await sandbox.planReply(UPDATE, { times: 9, waitMs: 60_000, breakOff: 'request' });
  await setPrice(page, player, 46);
  await page.goBack();
  await page.getByTestId('Profilo-btn-MTB').click();
  await page.getByTestId('profile-settings-logout').click();
  const leave = page.getByTestId('logout-dialog-action-btn');
  // The first click brings up the warning and leaves the dialog open; the second one signs out.
  await leave.click();
  await expect(page.getByText(/se esci, vanno perse/)).toBeVisible();
  await leave.click();
  await expect(page.getByTestId('login-screen-btn')).toBeVisible();
});
