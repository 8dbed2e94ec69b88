/*
 * Checks that the list of auctions agrees with what has happened to them elsewhere: renaming,
 * leaving, closing and changing credits. The changes are made from the list's own menu, from a
 * second phone or inside the room, and the result is read wherever the auction appears. Lost
 * answers and a planned live list stand for moments when the phone knows less than the server.
 */
import type { Page } from '@playwright/test';
import { enterRoomAs, friends } from './support/auctions';
import { choosePlayer, playerOf } from './support/evening';
import { openSignedIn, signIn } from './support/signIn';
import { expect, test } from './support/test';

/**
 * The name must match exactly, because the settings button beside it contains the same auction
 * name, as in "impostazioni: Asta degli amici".
 */
const auction = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function choose(page: Page, name: string, entry: string) {
  await page.getByRole('button', { name: `impostazioni: ${name}` }).click();
  await page.getByTestId(entry).click();
}

test('an auction is renamed and left from the list, although the phone never hears that it was done', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/fantaleague\/(update|unjoin)/);
  const confirm = page.getByTestId('action-bar-action-btn');
  const refusal = page.getByText('Operazione non riuscita');
  await openSignedIn(page);
  await page.getByTestId('home-auction_tab').click();
  await page.getByRole('button', { name: 'Le Tue Aste' }).click();
  await page.getByRole('button', { name: 'Ok Iniziamo' }).click();

  await choose(page, 'Asta degli amici', 'rename-auction');
  await page.getByTestId('action-bar-name').fill('Asta del molo');
  // The answer is cut off, so the dialog has to close and the list has to show the new name
  // without having been told of success.
  await sandbox.planReply('/main/fantaleague/update', { breakOff: 'reply' });
  await confirm.click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(auction(page, 'Asta del molo')).toBeVisible();

  // The menu is now looked up under the new name, so this half depends on the rename having
  // worked.
  await choose(page, 'Asta del molo', 'leave-auction');
  await sandbox.planReply('/main/fantaleague/unjoin', { breakOff: 'reply' });
  await confirm.click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(auction(page, 'Asta del molo')).toBeHidden();
  await expect(refusal).toBeHidden();
});

test('auctions that somebody has found closed are no longer offered to him', async ({
  page,
  newPhone,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/fantaleague\/fetch/);
  const tile = (phone: Page, name = 'Asta degli amici') => phone.getByRole('button', { name });
  const closed = page.getByText('Questa asta non c’è più');
  // Both phones sign in as the same friend, so what one leaves is still on the other's screen
  // until that one loads it again.
  const other = await newPhone();
  for (const phone of [page, other]) {
    await phone.goto('/');
    await signIn(phone, friends[1]);
    await phone.getByTestId('home-auction_tab').click();
    await expect(tile(phone)).toBeVisible();
  }
  await other.getByRole('button', { name: 'Le Tue Aste' }).click();
  await other.getByRole('button', { name: 'Ok Iniziamo' }).click();
  await choose(other, 'Asta degli amici', 'leave-auction');
  await other.getByTestId('action-bar-action-btn').click();
  await expect(auction(other, 'Asta degli amici')).toBeHidden();

  // This screen has not heard of the departure and still offers the tile; opening it is how the
  // person finds out.
  await tile(page).click();
  await expect(closed).toBeVisible();
  await page.goBack();
  // The other auction must be visible first, since a list that is still empty would also pass the
  // check for a hidden tile.
  await expect(tile(page, 'Lega del Lunedì')).toBeVisible();
  await expect(tile(page)).toBeHidden();

  // An auction that appears in the planned live list only: the tile is offered, but opening it
  // finds it closed.
  const ended = { fantaleague_id: 'ended', fantaleague_name: 'Asta della notte', num_teams: 8 };
  await sandbox.planReply('/main/fantaleagues/live', { body: [ended] });
  await page.getByTestId('live-auctions').click();
  await tile(page, 'Asta della notte').click();
  await expect(closed).toBeVisible();
  await page.goBack();
  // Going back must not offer the closed auction again, so the live list has to be empty.
  await expect(page.getByText('Nessuna asta live in corso')).toBeVisible();
});

test('a league’s credits are the same in its room, on its teams and in the list, wherever they are changed', async ({
  page,
  newPhone,
}) => {
  const member = await newPhone();
  await Promise.all([enterRoomAs(page), enterRoomAs(member, friends[1])]);
  await choosePlayer(page, playerOf('D', 3));
  const average = page.getByLabel(/^PMA \d+$/);
  // Drops the four characters "PMA " from the label, so "PMA 34" becomes 34.
  const figure = async () => Number((await average.getAttribute('aria-label'))?.slice(4));
  const before = await figure();
  await page.getByTestId('settings-btn-asta-AV').click();
  await page.getByTestId('auction-menu-names').click();
  const steppers = page.getByTestId(/^team-credits-\d+-add$/);
  for (let place = 1; place <= (await steppers.count()); place += 1) {
    // The number is looked for in the parent of its add button, because the same 500 stands beside
    // other teams too. Clicking it opens the field that is filled next.
    await page.getByTestId(`team-credits-${place}-add`).locator('..').getByText('500').click();
    // The half credit is dropped; the list's dialog further down has to show exactly 1000.
    await page.getByTestId(`team-credits-${place}-edit`).fill('1000,5');
  }
  await page.getByTestId('team-names-action-btn').click();
  const team = member.getByRole('button', { name: 'Brivido Caldo' });
  await expect(team).toContainText('1000');
  // Twice the budget should double the average, but both figures are rounded. An average of 17.4
  // reads 17 and its double 34.8 reads 35, one away from 34, so a difference of 1 is accepted. The
  // block is repeated until the new figure has arrived.
  await expect(async () => expect(Math.abs((await figure()) - 2 * before)).toBeLessThan(2)).toPass();

  await page.goto('/');
  await page.getByTestId('home-auction_tab').click();
  await page.getByRole('button', { name: 'Le Tue Aste' }).click();
  await page.getByRole('button', { name: 'Ok Iniziamo' }).click();
  await choose(page, 'Asta degli amici', 'change-auction-credits');
  const credits = page.getByTestId('action-bar-credits');
  await expect(credits).toHaveValue('1000');
  await credits.fill('600');
  await page.getByTestId('action-bar-action-btn').click();
  // The member never left the room, so his board has to follow a change made from the list.
  await expect(team).toContainText('600');
});
