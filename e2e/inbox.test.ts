/*
 * Follows one article from the moment its player is followed until he is dropped again. The count
 * of unread news ties the steps together: it is read once at the start, rises by one when the
 * player is followed and falls back when the article is read. Restarts in between show that both
 * the reading and the following are kept beyond the running app.
 */
import type { Page } from '@playwright/test';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

const home = (page: Page) => page.getByTestId('home-read-all-news');
const article = (page: Page) => page.getByRole('button', { name: /a battere i rigori/ });
const unfollow = (page: Page) => page.getByRole('button', { name: 'Rimuovi il giocatore' });

async function openFollowed(page: Page) {
  await page.getByTestId('inbox-follow').click();
  await expect(page.getByTestId('follow-search')).toBeInViewport();
}

/** Starts the app anew, as a tapped notification does. Once the news are counted, the followed players are known. */
async function restartInInbox(page: Page, count: number) {
  const notification = { type: 'navigate', where: 'newsInboxPage', text: 'Novità per te' };
  await page.goto(`/?notification=${encodeURIComponent(JSON.stringify(notification))}`);
  await expect(page.getByTestId('inbox-new')).toHaveText(`Nuove${count}`);
  await expect(page.getByRole('heading', { name: 'AGGIORNAMENTI' })).toBeInViewport();
}

test('news about a followed player count until they are read, and stand in the archive then', async ({
  page,
}) => {
  await openSignedIn(page);
  await expect(home(page)).toHaveText(/\d$/);
  // The match is an array with one text, which Number converts as it would the text itself: a
  // label ending in 12 gives 12. The line above waits for the digit, as the label can appear
  // before the count.
  const count = Number((await home(page).innerText()).match(/\d+$/));
  await home(page).click();
  // The first line of the article is the player's name, so the test follows whoever the news is
  // about.
  const [player = ''] = (await article(page).innerText()).split('\n');

  await openFollowed(page);
  await page.getByTestId('follow-search').click();
  await page.getByTestId('search-player-CTM').fill(player);
  await page.getByTestId(/^row-/).filter({ hasText: player }).click();
  await expect(unfollow(page)).toBeVisible();
  await page.getByTestId('follow-close').click();
  // Following him makes this one article count as new.
  await expect(page.getByTestId('inbox-new')).toHaveText(`Nuove${count + 1}`);

  await article(page).click();
  await expect(page.getByText(`la scelta è caduta su ${player}`)).toBeInViewport();
  await expect(page.getByTestId('inbox-new')).toHaveText(`Nuove${count}`);
  await page
    .getByTestId(/^navigationID-/)
    .last()
    .click();
  // Reading it brings the count back to where it began, on the home as well as in the inbox.
  await expect(home(page)).toHaveText(`Leggi Tutte${count}`);

  await restartInInbox(page, count);
  // After the restart the article is missing from the new ones and is found in the archive.
  await expect(article(page)).toBeHidden();
  await page.getByTestId('inbox-archived').click();
  await expect(article(page)).toBeVisible();

  await openFollowed(page);
  // The button disappears before the reply is there. Restarting without waiting for the reply
  // could cut the request off, and the player would still be followed.
  const saved = page.waitForResponse(/player\/unfollow$/);
  await unfollow(page).click();
  await expect(unfollow(page)).toBeHidden();
  await saved;
  await restartInInbox(page, count);
  await openFollowed(page);
  // Still gone after a fresh start, so the change was saved and not just shown.
  await expect(unfollow(page)).toBeHidden();
});
