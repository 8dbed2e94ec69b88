import type { Page } from '@playwright/test';
import { createStrategy, friends } from './support/auctions';
import { openSignedIn, signIn } from './support/signIn';
import { expect, test } from './support/test';

const inRoom = (page: Page) => expect(page.getByTestId('room-tab-strategy')).toBeInViewport();
const team = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });
const join = (page: Page) => page.getByTestId('join-league').click();

/** Creates an auction as a person does, and gives the link to it. */
async function createAuction(page: Page): Promise<string> {
  await openSignedIn(page);
  await page.getByTestId('home-auction_tab').click();
  await page.getByTestId('new-auction').click();
  await page.getByTestId('create-from-scratch').click();
  await page.getByTestId('confirm-new-auction').click();
  await inRoom(page);
  await page.getByTestId('settings-btn-asta-AV').click();
  await page.getByTestId('auction-menu-invite').click();
  return page.getByTestId('invitation-link-text').innerText();
}

async function followLink(page: Page, friend: Parameters<typeof signIn>[1], link: string) {
  await page.goto('/');
  await signIn(page, friend);
  await page.getByTestId('home-auction_tab').click();
  await page.getByTestId('join-with-link').click();
  await page.getByTestId('join-by-link-text').fill('Ci vediamo stasera');
  await page.getByTestId('join-by-link-action-btn').click();
  await expect(page.getByText('Invito non valido')).toBeVisible();
  await page.getByTestId('join-by-link-text').fill(`Ci vediamo stasera: ${link} !`);
  await page.getByTestId('join-by-link-action-btn').click();
}

test('friends follow the link to a new auction, tap the same team, and end in the room with two', async ({
  page,
  newPhone,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/fantaleague\/join/);
  const link = await createAuction(page);
  const [first, second] = [await newPhone(), await newPhone()];
  await followLink(first, friends[1], link);
  await followLink(second, friends[2], link);
  const wanted = await first.getByRole('radio').first().innerText();
  await team(first, wanted).click();
  await team(second, wanted).click();

  await join(first);
  await createStrategy(first);
  await inRoom(first);

  await join(second);
  await expect(second.getByText('Questa squadra è appena stata presa')).toBeVisible();
  await expect(team(second, wanted)).toBeHidden();
  await second.getByRole('radio').first().click();
  // Done, although the phone never hears of it.
  await sandbox.planReply('/main/fantaleague/join', { breakOff: 'reply' });
  await join(second);
  await createStrategy(second);
  await inRoom(second);

  // The room has replaced the invitation, which is used up.
  await second.reload();
  await second.getByTestId('home-auction_tab').click();
  await expect(second.getByTestId('new-auction')).toBeInViewport();
  await expect.poll(() => second.evaluate(() => localStorage.getItem('redirect'))).toBeNull();
});
