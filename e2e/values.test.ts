import type { Page } from '@playwright/test';
import type { Control } from './support/control';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

async function openPlanner(page: Page, sandbox: Control) {
  await expect(page.getByTestId('Home-btn-MTB')).toBeInViewport();
  await sandbox.push({ type: 'navigate', where: 'Strategia', text: 'Prepara l’asta' });
  await expect(page.getByTestId(/^player-/).first()).toBeVisible();
}

/** The rows of two players without notes; they move when their tier changes. */
async function playersWithoutNotes(page: Page) {
  const rows = page.getByTestId(/^player-/).filter({ has: page.getByText('agg. note') });
  const ids = await rows.evaluateAll((found) => found.map((row) => row.getAttribute('data-testid') ?? ''));
  const [first = '', second = ''] = ids;
  return [page.getByTestId(first), page.getByTestId(second)] as const;
}

const confirm = (page: Page) => page.getByRole('dialog').getByRole('button', { name: 'Conferma' });
const tag = (page: Page, name: string) => page.getByRole('checkbox', { name });

test('a price, a tier and notes stand after a restart, each with its own player', async ({
  page,
  sandbox,
}) => {
  await openSignedIn(page);
  await openPlanner(page, sandbox);
  const [player, other] = await playersWithoutNotes(page);
  const notes = (row: typeof player) => row.getByRole('button', { name: 'agg. note' });

  await notes(player).click();
  await tag(page, 'rigorista').click();
  await tag(page, 'titolarissimo').click();
  await tag(page, 'rigorista').click();
  await confirm(page).click();
  await expect(player.getByText('agg. note')).toBeHidden();
  await notes(other).click();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(0);
  await page.getByTestId('notes-dialog-x-close-btn').click();
  await expect(other.getByText('agg. note')).toBeVisible();

  await player.getByRole('button', { name: 'Prezzo' }).click();
  const price = Number(await page.getByRole('dialog').getByRole('button', { name: /^\d+$/ }).textContent());
  await page.getByRole('button', { name: '+' }).click();
  await confirm(page).click();
  await expect(player.getByRole('button', { name: 'Prezzo' })).toHaveAccessibleName(`Prezzo ${price + 1}`);

  await player.getByRole('button', { name: 'Top' }).click();
  await page.getByRole('radio', { name: 'Terza' }).click();
  await expect(player).toContainText('Terza');

  await page.reload();
  await openPlanner(page, sandbox);
  await expect(player).toContainText('Terza');
  await expect(player.getByRole('button', { name: 'Prezzo' })).toHaveAccessibleName(`Prezzo ${price + 1}`);
  await notes(player).click();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveAccessibleName(/titolarissimo/i);
});
