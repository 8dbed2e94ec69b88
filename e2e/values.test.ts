import type { Page } from '@playwright/test';
import { holdBack } from './support/holdBack';
import { openPlanner, plannedPlayers } from './support/planner';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

const ENTRIES = '/main/v2/player-strategy';
const UPDATE = '/main/v2/player-strategy/update';

async function playersWithoutNotes(page: Page) {
  const rows = plannedPlayers(page).filter({ has: page.getByText('agg. note') });
  const ids = await rows.evaluateAll((found) => found.map((row) => row.getAttribute('data-testid') ?? ''));
  const [first = '', second = ''] = ids;
  return [page.getByTestId(first), page.getByTestId(second)] as const;
}

const notesOf = (row: ReturnType<Page['getByTestId']>) => row.getByRole('button', { name: 'agg. note' });
const tag = (page: Page, name: string) => page.getByRole('checkbox', { name });
const chosenTags = (page: Page) => page.getByRole('checkbox', { checked: true });
const confirmTags = (page: Page) => page.getByTestId('notes-dialog-action-btn').click();

test('notes stand after a restart, each with its own player', async ({ page, sandbox }) => {
  await openSignedIn(page);
  await openPlanner(page, sandbox);
  const [player, other] = await playersWithoutNotes(page);

  // The lower half of the row, well beside the words.
  const { width = 0, height = 0 } = (await notesOf(player).boundingBox()) ?? {};
  await notesOf(player).click({ position: { x: width - 4, y: height - 4 } });
  await tag(page, 'rigorista').click();
  await tag(page, 'titolarissimo').click();
  await tag(page, 'rigorista').click();
  await confirmTags(page);
  await expect(player.getByText('agg. note')).toBeHidden();
  await notesOf(other).click();
  await expect(chosenTags(page)).toHaveCount(0);
  await page.getByTestId('notes-dialog-x-close-btn').click();
  await expect(other.getByText('agg. note')).toBeVisible();

  await page.reload();
  await openPlanner(page, sandbox);
  await notesOf(player).click();
  await expect(chosenTags(page)).toHaveAccessibleName(/titolarissimo/i);
});

test('notes survive a slow plan, another phone and a refusal', async ({
  page,
  newPhone,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status(: | of )400/);
  await openSignedIn(page);
  await openPlanner(page, sandbox);
  const [player] = await playersWithoutNotes(page);
  const [, name = ''] = (await player.getByRole('button').nth(1).innerText()).split('\n');
  const phone = await newPhone();
  await openSignedIn(phone);
  await openPlanner(phone, sandbox);
  await notesOf(player).click();
  await tag(page, 'rigorista').click();
  await confirmTags(page);
  await expect(player.getByText('agg. note')).toBeHidden();
  await expect.poll(async () => (await sandbox.countCalls())[UPDATE]).toBe(1);

  // The other phone's table is older than that tag.
  const sameRow = phone.getByTestId((await player.getAttribute('data-testid')) ?? '');
  await sandbox.planReply(UPDATE, { status: 400, times: 3 });
  await notesOf(sameRow).click();
  await tag(phone, 'esca').click();
  await confirmTags(phone);
  await expect(phone.getByText(/^Modifica non salvata/)).toBeVisible();
  await expect(tag(phone, 'esca')).toBeChecked();
  await confirmTags(phone);
  await expect(chosenTags(phone)).toHaveCount(0);
  await expect.poll(async () => (await sandbox.countCalls())[UPDATE]).toBe(5);

  const bringPlan = await holdBack(page, `**${ENTRIES}`);
  await page.reload();
  await page.getByTestId('home-search').click();
  await page.getByTestId('search-player-CTM').fill(name);
  await page.getByTestId(/^row-/).first().click();
  await page.getByRole('tab', { name: 'Asta' }).click();
  await expect(page.getByText('STATISTICHE', { exact: true })).toBeVisible();
  await expect(page.getByTestId('player-notes')).toBeHidden();
  bringPlan();
  await expect(page.getByTestId('player-notes').getByRole('button')).toHaveText([
    /rigorista/i,
    /esca/i,
    /nota/i,
  ]);

  await sandbox.planReply(UPDATE, { status: 400, times: 3 });
  const comment = page.getByRole('dialog', { name: 'Scrivi una nota' });
  await page.getByTestId('player-comment').click();
  await comment.getByRole('textbox').fill('Solo se resta');
  await comment.getByRole('button', { name: 'Conferma' }).click();
  await expect(page.getByText(/^Modifica non salvata/)).toBeVisible();
  await expect(comment.getByRole('textbox')).toHaveValue('Solo se resta');
  await comment.getByRole('button', { name: 'Conferma' }).click();
  await expect(page.getByTestId('player-comment')).toHaveText('Solo se resta');
});
