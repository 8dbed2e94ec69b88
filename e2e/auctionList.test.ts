import type { Page } from '@playwright/test';
import { friends } from './support/auctions';
import { openSignedIn, signIn } from './support/signIn';
import { expect, test } from './support/test';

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
  await sandbox.planReply('/main/fantaleague/update', { breakOff: 'reply' });
  await confirm.click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(auction(page, 'Asta del molo')).toBeVisible();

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

  await tile(page).click();
  await expect(closed).toBeVisible();
  await page.goBack();
  await expect(tile(page, 'Lega del Lunedì')).toBeVisible();
  await expect(tile(page)).toBeHidden();

  const ended = { fantaleague_id: 'ended', fantaleague_name: 'Asta della notte', num_teams: 8 };
  await sandbox.planReply('/main/fantaleagues/live', { body: [ended] });
  await page.getByTestId('live-auctions').click();
  await tile(page, 'Asta della notte').click();
  await expect(closed).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Nessuna asta live in corso')).toBeVisible();
});
