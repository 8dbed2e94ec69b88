import type { Page } from '@playwright/test';
import { openSignedIn } from './support/signIn';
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
  await page.getByRole('link', { name: 'Le Tue Aste' }).click();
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
