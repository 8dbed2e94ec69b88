/*
 * Runs browser tests on the clubs that are chosen for the keeper rows: two tabs of one browser
 * context that share their storage, and a storage that refuses to be written. Both tests open the
 * keeper page, choose a club through the dialog and read the result back from the accessible name
 * of the row.
 */
import type { Page } from '@playwright/test';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

const openKeepers = (page: Page) => page.getByRole('button', { name: 'Abbinamenti', exact: true }).click();
const club = (page: Page, row: number) => page.getByTestId(`keeper-club-${row}`);

async function choose(page: Page, row: number, name: string) {
  await page.bringToFront();
  await club(page, row).click();
  const dialog = page.getByRole('dialog', { name: 'Scegli Squadra' });
  await dialog.getByRole('radio', { name }).click();
  await expect(dialog).toBeHidden();
}

test('two tabs keep what is chosen in either of them', async ({ page, context }) => {
  await openSignedIn(page);
  const other = await context.newPage();
  await other.goto('/');
  for (const tab of [page, other]) {
    await tab.bringToFront();
    await openKeepers(tab);
  }
  await choose(page, 3, 'Juventus');
  // The second tab shows row 3 without a reload. Waiting for it also means that its own choice is
  // made on top of this one, so that both can be expected later.
  await expect(club(other, 3)).toHaveAccessibleName(/Juventus/);
  await choose(other, 1, 'Verona');

  await page.bringToFront();
  await page.reload();
  await openKeepers(page);
  await expect(club(page, 1)).toHaveAccessibleName(/Verona/);
  await expect(club(page, 3)).toHaveAccessibleName(/Juventus/);
});

test('a choice that a full storage cannot keep is said to be lost', async ({ page }) => {
  await openSignedIn(page);
  await openKeepers(page);
  await page.evaluate(() => {
    const { setItem } = Storage.prototype;
    Storage.prototype.setItem = function (key, value) {
      // Writes to other keys still go through, with `this` passed on so that they reach the
      // storage they were meant for.
      if (key === 'root') throw new DOMException('Full', 'QuotaExceededError');
      setItem.call(this, key, value);
    };
  });
  // It is said with the first thing that would be kept, and goes by itself.
  await Promise.all([page.getByText(/non c'è più spazio/).waitFor(), choose(page, 3, 'Juventus')]);
  // The choice holds in the open page although it could not be written.
  await expect(club(page, 3)).toHaveAccessibleName(/Juventus/);
});
