import type { Page } from '@playwright/test';
import { openPlanner, plannedPlayers } from './support/planner';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

async function playersWithoutNotes(page: Page) {
  const rows = plannedPlayers(page).filter({ has: page.getByText('agg. note') });
  const ids = await rows.evaluateAll((found) => found.map((row) => row.getAttribute('data-testid') ?? ''));
  const [first = '', second = ''] = ids;
  return [page.getByTestId(first), page.getByTestId(second)] as const;
}

const tag = (page: Page, name: string) => page.getByRole('checkbox', { name });

test('notes stand after a restart, each with its own player', async ({ page, sandbox }) => {
  await openSignedIn(page);
  await openPlanner(page, sandbox);
  const [player, other] = await playersWithoutNotes(page);
  const notes = (row: typeof player) => row.getByRole('button', { name: 'agg. note' });

  await notes(player).click();
  await tag(page, 'rigorista').click();
  await tag(page, 'titolarissimo').click();
  await tag(page, 'rigorista').click();
  await page.getByTestId('notes-dialog-action-btn').click();
  await expect(player.getByText('agg. note')).toBeHidden();
  await notes(other).click();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(0);
  await page.getByTestId('notes-dialog-x-close-btn').click();
  await expect(other.getByText('agg. note')).toBeVisible();

  await page.reload();
  await openPlanner(page, sandbox);
  await notes(player).click();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveAccessibleName(/titolarissimo/i);
});
