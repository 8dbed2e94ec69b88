/*
 * Follows a visitor through the creators: to the list, a creator's videos and documents, and the
 * import of a strategy. A second test puts odd entries into the sandbox's answers and checks that
 * they end in a refusal, or in no button at all, while the page stays as it is.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

/**
 * Takes only cards that can be seen, so copies on hidden pages do not make the match ambiguous.
 */
const creator = (page: Page, name: string) =>
  page.getByTestId(/^creator-/).filter({ hasText: name, visible: true });

test('a creator’s page shows his latest videos, gives his documents, and leads to his strategy', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 400/);
  await openSignedIn(page);
  await page.getByTestId('Creators-btn-MTB').click();
  await expect(creator(page, 'Radio Rigorino')).toBeInViewport({ ratio: 1 });
  await expect(creator(page, 'Redazione')).toHaveCount(0);
  // The plan ends after three refusals, so the tap on the retry button can get the videos.
  await sandbox.planReply('/main/creator/public-video', { status: 400, times: 3 });
  await creator(page, 'Zia Palmira').click();
  await page.getByTestId('load-retry').click();

  const video = (place: number) => page.getByTestId(`public-video-${place}`);
  // Scrolls down video by video. The fifth is the last, so there must be no place 5.
  for (const place of [0, 1, 2, 3, 4]) await video(place).scrollIntoViewIfNeeded();
  await expect(video(4)).toContainText('Quanto vale un assist');
  await expect(video(5)).toHaveCount(0);
  await expect(video(4).frameLocator('iframe').locator('.play')).toBeInViewport();

  // The wait starts before the tap, or the download could begin unnoticed.
  const download = page.waitForEvent('download');
  await page.getByText('Scarica').click();
  expect((await download).suggestedFilename()).toBe('Scaletta dell asta.csv');
  expect(await readFile(await (await download).path(), 'utf8')).toContain('Chi chiamare');

  await page.getByText('Leggi', { exact: true }).click();
  const note = page.getByRole('dialog', { name: 'Promemoria per la serata' });
  await expect(note).toContainText('Chiama presto chi non ti interessa');
  await page.getByTestId('creator-note-x-close-btn').click();

  await page.getByText('Importa Strategia di Zia Palmira').click();
  await page.getByTestId('new-strategy-name').fill('Come la zia');
  await page.getByTestId('confirm-new-strategy').click();
  await expect(page.getByText('Come la zia').filter({ visible: true })).toBeInViewport();
});

test('whatever a creator has written leads to pages and nothing else', async ({ page, context, sandbox }) => {
  // Three odd entries: none at all, a name that every plain JavaScript object inherits as a
  // property, and an empty link. Only the second gets a button, and its telephone link is refused
  // when tapped.
  const socials = [null, { name: 'constructor', link: 'tel:+39000' }, { name: 'website', link: '' }];
  await sandbox.planReply('/main/experts', {
    times: 100,
    body: [{ expert_id: 'odd', name: 'Senza Foto', socials }],
  });
  await sandbox.planReply('/main/creator/private-docs', {
    times: 2,
    body: [{ id: 'd', title: 'Guida', link: 'javascript:document.title="run"' }],
  });
  await openSignedIn(page);
  await page.getByTestId('Creators-btn-MTB').click();
  await creator(page, 'Senza Foto').click();

  const refusal = page.getByText('Operazione non riuscita').filter({ visible: true });
  await expect(page.getByRole('button', { name: /^immagine social/ })).toHaveCount(1);
  await page.getByRole('button', { name: 'immagine social constructor' }).click();
  await expect(refusal).toBeVisible();
  // The first refusal must be gone before the document is tapped, or it would be taken for the
  // second one.
  await expect(refusal).toBeHidden();
  await page.getByText('Scarica').click();
  await expect(refusal).toBeVisible();
  expect(context.pages()).toHaveLength(1);
  // The document's link is a script that sets the title to "run", so another title shows that it
  // was not carried out.
  await expect(page).not.toHaveTitle('run');
});
