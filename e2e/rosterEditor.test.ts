/*
 * Checks how an organiser corrects rosters and deletes purchases while an auction is running. The
 * sales lie in the room's realtime database, the credits with the services, so one correction
 * needs two writes and can stop between them. The tests put sales straight into the room, break
 * off the call to the services, and compare the credits on screen with the prices left in the
 * room. An unfinished correction has to be announced and completed later, also after a restart.
 */
import type { Page } from '@playwright/test';
import { worldPlayers } from '../sandbox/world/players';
import { seededId } from '../sandbox/world/random';
import { enterRoom, enterRoomAs } from './support/auctions';
import type { Control } from './support/control';
import { expect, test } from './support/test';

/**
 * Seeds like these give the same ids as in the sandbox's world, so the records can be addressed
 * without looking them up.
 */
const league = seededId('league/demo');
const purchases = `purchases/${league}`;
/**
 * The instance that holds this room. Reads, writes and cuts have to name it to reach the same data
 * as the app.
 */
const room = { instance: 'brivolo-asta-0' };
const [team, otherTeam] = [0, 1].map((place) => seededId(`team/${league}/${place}`));
const forwards = worldPlayers.filter(({ role }) => role === 'A');

/** The forwards sold so far: each one's `purchase_id` is his place among them. */
const sale = (place: number, price: number, fantateam_id = team) => ({
  purchase_id: `sale-${place}`,
  player_id: forwards[place]?.player_id,
  fantaleague_id: league,
  fantateam_id,
  price,
  created_at: Date.parse('2025-09-01T21:30:00+02:00') + place * 60_000,
});
/**
 * Writes sales into the room as if they had just happened there, without a call to the services.
 * Selling the same place again replaces its record.
 */
const sell = (sandbox: Control, ...sold: ReturnType<typeof sale>[]) =>
  Promise.all(
    sold.map((record) => sandbox.writeRealtime(`${purchases}/${record.purchase_id}`, record, room)),
  );
/**
 * Gives the price by purchase id, such as `{ 'sale-1': 35 }`. When no purchase is left the
 * database holds null, which becomes an empty object.
 */
const pricesIn = async (sandbox: Control) => {
  const held = (await sandbox.readRealtime(purchases, room)) as Record<string, { price: number }> | null;
  return Object.fromEntries(Object.entries(held ?? {}).map(([id, { price }]) => [id, price]));
};

/**
 * The auction menu has to be open already. The release rules are confirmed as they stand.
 */
async function openEditor(page: Page) {
  await page.getByTestId('auction-menu-releases').click();
  await page.getByTestId('release-rules-action-btn').click();
  await page.getByTestId(`edit-team-${team}`).click();
}

test('rosters are corrected while a sale arrives and a save breaks off, and no credit is lost', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/fantaleague\/update/);
  await sell(sandbox, sale(0, 20), sale(1, 30), sale(2, 10, otherTeam));
  await enterRoomAs(page);
  await page.getByTestId('settings-btn-asta-AV').click();
  await openEditor(page);
  const left = page.getByTestId(`credits-left-${team}`);
  const confirm = page.getByTestId('edit-teams-action-btn');
  // Of 500 credits the team has spent 20 + 30. The third sale belongs to the other team and does
  // not count.
  await expect(left).toHaveValue('450');

  await page.getByTestId('release-sale-0').click();
  await page.getByRole('button', { name: /^\d+$/ }).click();
  // The refund is 7 and not the price of 20, so the credits rise from 450 to 457 and 13 stay lost.
  await page.getByTestId('release-refund').fill('7');
  await page.getByTestId('release-player-action-btn').click();
  await expect(left).toHaveValue('457');

  await page.getByTestId('price-sale-1').click();
  const price = page.getByTestId('price-entry-sale-1');
  // A price that is negative, zero or missing is not counted, so the player goes on costing 30.
  for (const refused of ['-50', '0', '']) {
    await price.fill(refused);
    await expect(left).toHaveValue('457');
  }
  // The player now costs 35 instead of 30: 457 - 5 = 452.
  await price.fill('35');
  await expect(left).toHaveValue('452');

  // This sale comes in while the corrections are still unsaved. It takes 452 - 52 = 400, and the
  // planned release must survive it.
  await sell(sandbox, sale(3, 52));
  await expect(left).toHaveValue('400');
  await expect(page.getByTestId('release-sale-0')).toContainText('Annulla');

  // The first half of the save is done by then.
  await sandbox.planReply('/main/fantaleague/update', { breakOff: 'request' });
  await confirm.click();
  await expect(page.getByText(/Operazione non riuscita/)).toBeVisible();
  expect(await pricesIn(sandbox)).toEqual({ 'sale-1': 35, 'sale-2': 10, 'sale-3': 52 });
  await page.getByTestId('edit-teams-x-close-btn').click();
  // Another team's sale disappears before the save is repeated. Finishing the save must not write
  // it back from an older state.
  await sandbox.writeRealtime(`${purchases}/sale-2`, null, room);
  await page.getByTestId('auction-menu-releases').click();
  await expect(page.getByText(/non è finito/)).toBeVisible();
  await sandbox.planReply('/main/fantaleague/update', { breakOff: 'reply' });
  await confirm.click();
  await expect(confirm).toBeHidden();

  await openEditor(page);
  // The sales alone would leave 500 - 35 - 52 = 413. The 13 credits not refunded are missing too,
  // which gives 400.
  await expect(left).toHaveValue('400');
  await expect(page.getByTestId('roster-row-sale-0')).toBeHidden();
  expect(await pricesIn(sandbox)).toEqual({ 'sale-1': 35, 'sale-3': 52 });
});

test('an app that ends between the sales and the credits of corrected rosters says so, and finishes them', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/fantaleague\/update/);
  await sell(sandbox, sale(0, 20), sale(1, 30));
  await enterRoomAs(page);
  await page.getByTestId('settings-btn-asta-AV').click();
  await openEditor(page);
  const left = page.getByTestId(`credits-left-${team}`);
  const confirm = page.getByTestId('edit-teams-action-btn');
  await page.getByTestId('release-sale-0').click();
  await page.getByRole('button', { name: /^\d+$/ }).click();
  await page.getByTestId('release-refund').fill('7');
  await page.getByTestId('release-player-action-btn').click();
  await expect(left).toHaveValue('457');

  await sandbox.planReply('/main/fantaleague/update', { breakOff: 'request' });
  await confirm.click();
  await expect(page.getByText(/Operazione non riuscita/)).toBeVisible();
  expect(await pricesIn(sandbox)).toEqual({ 'sale-1': 30 });
  // The room is corrected but the credits are not. The restart removes whatever the app held only
  // in memory.
  await page.reload();
  await page.getByTestId('home-auction_tab').click();
  await enterRoom(page, 'Asta degli amici');

  const notice = page.getByText(/non è finito/);
  await expect(notice).toBeVisible();
  await page.getByTestId('settings-btn-asta-AV').click();
  await page.getByTestId('auction-menu-releases').click();
  // The notice may stand in the room as well as in the menu, so the last one is looked at.
  await expect(notice.last()).toBeVisible();
  await page.getByTestId(`edit-team-${team}`).click();
  // The sales in the room would give 500 - 30 = 470. Only the kept correction knows of the 13
  // credits that were not refunded.
  await expect(left).toHaveValue('457');
  await confirm.click();
  await expect(confirm).toBeHidden();

  await openEditor(page);
  await expect(left).toHaveValue('457');
  await expect(notice).toBeHidden();
});

test('a purchase goes from the history when the services and the room have let it go', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/purchase\/delete/, /WebSocket/);
  // The second player found no buyer: he is recorded with `no_one` as his team and a price of 0.
  await sell(sandbox, sale(0, 20), sale(1, 0, 'no_one'));
  await enterRoomAs(page);
  await page.getByTestId('room-tab-historic').click();
  const [sold, unsold] = [page.getByTestId('history-sale-0'), page.getByTestId('history-sale-1')];
  await expect(sold).toContainText('21:30');
  await expect(sold).toContainText('acquistato da Brivido Caldo a 20');
  await expect(unsold).toContainText('non acquistato');

  const confirm = page.getByTestId('delete-purchase-action-btn');
  const failure = page.getByText(/Operazione non riuscita/);
  await page.getByTestId('history-delete-sale-0').click();
  // Repeated attempts fail too, up to four calls. As long as the services have not deleted the
  // purchase, the room has to keep it.
  await sandbox.planReply('/main/purchase/delete', { breakOff: 'request', times: 4 });
  await confirm.click();
  await expect(failure).toBeVisible();
  expect(await pricesIn(sandbox)).toHaveProperty('sale-0');

  // Without the room the deletion could be done only by half. The number of calls stays the same,
  // so the app does not even ask the services.
  await sandbox.cutRealtime({ ...room, forMs: 4000 });
  const calls = (await sandbox.countCalls())['/main/purchase/delete'];
  await confirm.click();
  await expect(failure).toBeVisible();
  expect((await sandbox.countCalls())['/main/purchase/delete']).toBe(calls);

  // Done, although the phone never hears of it.
  await sandbox.planReply('/main/purchase/delete', { breakOff: 'reply' });
  // The room may still be cut off at first. The short timeouts let an attempt fail quickly, and
  // the whole step is repeated until the purchase is gone.
  await expect(async () => {
    await confirm.click({ timeout: 1000 });
    await expect(sold).toBeHidden({ timeout: 1000 });
  }).toPass();
  await expect(confirm).toBeHidden();
  await expect(unsold).toBeVisible();
  expect(await pricesIn(sandbox)).toEqual({ 'sale-1': 0 });
});
