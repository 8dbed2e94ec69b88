/*
 * Plays one evening on five browser pages: one creates an auction and hands out its link, two
 * friends paste the link after signing in, two newcomers open it before they have an account. The
 * link travels as a plain string from createAuction to the other helpers. Order matters: both
 * friends pick the same team before either joins, and all five are in the room before a player is
 * called. The sale at the end and the stored redirect show whether the phones agree and the
 * invitation is spent.
 */
import type { Page } from '@playwright/test';
import { createStrategy, friends } from './support/auctions';
import { callPlayer, playerOf } from './support/evening';
import { register, signIn } from './support/signIn';
import { expect, test } from './support/test';

const inRoom = (page: Page) => expect(page.getByTestId('room-tab-strategy')).toBeInViewport();
const team = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });
const join = (page: Page) => page.getByTestId('join-league').click();
const newcomer = (name: string) => ({ email: `${name}@brivolo.example`, password: 'nuova-password' });

/** Creates an auction as a person does, and gives the link to it. */
async function createAuction(page: Page): Promise<string> {
  await page.getByTestId('home-auction_tab').click();
  await page.getByTestId('new-auction').click();
  await page.getByTestId('create-from-scratch').click();
  await page.getByTestId('confirm-new-auction').click();
  await inRoom(page);
  await page.getByTestId('settings-btn-asta-AV').click();
  await page.getByTestId('auction-menu-invite').click();
  const link = await page.getByTestId('invitation-link-text').innerText();
  // Escape closes one layer at a time, the link first and the menu after it. Waiting for each to
  // vanish keeps the second press from hitting a layer that is still closing.
  for (const closed of ['invitation-link-text', 'auction-menu']) {
    await page.keyboard.press('Escape');
    await expect(page.getByTestId(closed)).toBeHidden();
  }
  return link;
}

async function pasteLink(page: Page, friend: Parameters<typeof signIn>[1], link: string) {
  await page.goto('/');
  await signIn(page, friend);
  await page.getByTestId('home-auction_tab').click();
  await page.getByTestId('join-with-link').click();
  // Text without a link must be refused. The field is then filled again with the link between
  // other words and a trailing " !", so the app has to pick it out of the message.
  await page.getByTestId('join-by-link-text').fill('Ci vediamo stasera');
  await page.getByTestId('join-by-link-action-btn').click();
  await expect(page.getByText('Invito non valido')).toBeVisible();
  await page.getByTestId('join-by-link-text').fill(`Ci vediamo stasera: ${link} !`);
  await page.getByTestId('join-by-link-action-btn').click();
}

/** Opens the link itself, before having an account. */
async function openLink(page: Page, name: string, link: string, wanted: string) {
  await page.goto(link);
  await register(page, newcomer(name));
  await team(page, wanted).click();
  await join(page);
  await inRoom(page);
}

// Five phones.
test.slow();

test('four friends follow the link to a new auction, two tap the same team, and all see the first sale', async ({
  page,
  newPhone,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/fantaleague\/join/);
  await page.goto('/');
  await register(page, newcomer('capo'));
  const link = await createAuction(page);
  const [first, second, third, fourth] = [
    await newPhone(),
    await newPhone(),
    await newPhone(),
    await newPhone(),
  ];
  await Promise.all([
    pasteLink(first, friends[1], link),
    pasteLink(second, friends[2], link),
    openLink(third, 'terza', link, 'Team #7'),
    openLink(fourth, 'quarto', link, 'Team #8'),
  ]);
  // Both friends select this team before either joins, so the second one's choice goes stale while
  // it is still on screen.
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
  // The service has carried out this join, so the friend must still get into the room and not be
  // told that the team is taken.
  await join(second);
  await createStrategy(second);
  await inRoom(second);

  await callPlayer(page, playerOf('P', 0));
  // The fourth phone plays Team #8, chosen in openLink. Its raised offer is the one confirmed, and
  // each screen must then show the same 497 for that team.
  await fourth.getByTestId('asta-amount-add').click();
  await fourth.getByTestId('asta-offer').click();
  await page.getByTestId('asta-confirmPurchase').click();
  for (const phone of [page, first, second, third, fourth])
    await expect(phone.getByRole('button', { name: 'Team #8' })).toContainText('497');

  // The room has replaced the invitation, which is used up.
  for (const phone of [second, fourth]) {
    await phone.reload();
    await phone.getByTestId('home-auction_tab').click();
    await expect(phone.getByTestId('new-auction')).toBeInViewport();
    // Polled, because the entry may be removed a moment after the page is drawn.
    await expect.poll(() => phone.evaluate(() => localStorage.getItem('redirect'))).toBeNull();
  }
});
