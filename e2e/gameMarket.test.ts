/*
 * Trades players on the market page and checks that credits, daily drops and cards agree with what
 * the server has accepted. A trade pairs an old card with a new one in the same place; it stays a
 * draft until it is confirmed in two steps. The tests refuse a save, lose its reply, move the
 * clock over the deadline, or let trades of another phone come in. Prices and names are read from
 * the page, so no test depends on a particular player.
 */
import type { Page } from '@playwright/test';
import { settings } from '../sandbox/settings';
import type { Control } from './support/control';
import { signIn } from './support/signIn';
import { expect, test } from './support/test';

const hour = 3_600_000;
const manager = { email: 'ornella.bravetti@brivolo.example', password: settings.demo.password };

async function openMarket(page: Page, sandbox: Control) {
  // With a special event the app would soon ask whether it may send notifications.
  await sandbox.planReply('/game/get-event', { body: {}, times: 9 });
  await page.goto('/');
  await signIn(page, manager);
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
  await sandbox.push({ type: 'navigate', where: 'Brivolo Manager', text: 'Mercato' });
  await page.getByTestId('tile-market_title').click();
  await expect(page.getByTestId('market-open')).toBeVisible();
}

const left = (page: Page) => page.getByTestId('credits-left');
/**
 * Reads once and does not wait; to follow a change, compare the locator itself with toHaveText.
 */
const creditsLeft = async (page: Page) => Number(await left(page).innerText());
/**
 * Places count from 0. The old side is the player who leaves, the new side the one who comes.
 */
const card = (page: Page, place: number, side: 'old' | 'new') =>
  page.getByTestId(`transfer-${place}-${side}`);
/**
 * Takes the number at the very end of the card, so digits further up do not matter. A card without
 * a price gives NaN, which makes the sum of credits fail.
 */
const priceOn = async (page: Page, place: number, side: 'old' | 'new') =>
  Number((await card(page, place, side).innerText()).match(/\d+\s*$/)?.[0]);

/** Takes the player in that row of the list, and tells his name. */
async function pick(page: Page, place: number, side: 'old' | 'new', row: number): Promise<string> {
  await card(page, place, side).click();
  const name = page
    .getByTestId('market-CTM')
    .getByRole('button', { name: /^Apri Giocatore/ })
    .nth(row);
  // The label carries the full name behind a fixed prefix; without the prefix it is the text that
  // take looks for.
  const label = (await name.getAttribute('aria-label')) ?? '';
  const player = label.replace('Apri Giocatore ', '');
  await take(page, player);
  return player;
}
async function take(page: Page, player: string) {
  const rows = page.getByTestId('market-CTM');
  // The whole text must match, so a name contained in a longer one is not taken for it. Dots are
  // escaped because they would match any character, and case is ignored.
  await rows.getByText(new RegExp(`^${player.replaceAll('.', '\\.')}$`, 'i')).click();
  // The list closes after the choice, whether or not the player is accepted.
  await expect(rows).toHaveCount(0);
}

async function confirm(page: Page) {
  await page.getByTestId('confirm-transfers').click();
  await page.getByText('Conferma', { exact: true }).click();
}

test('credits follow a day of trades through a refusal and a lost reply', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/save-transfers/);
  await openMarket(page, sandbox);
  const start = await creditsLeft(page);
  await pick(page, 0, 'old', 1);
  const bought = await pick(page, 0, 'new', 6);
  // Selling adds and buying subtracts: with 10 credits, a sale at 8 and a purchase at 12 leave 6.
  const afterOne = start + (await priceOn(page, 0, 'old')) - (await priceOn(page, 0, 'new'));
  await expect(left(page)).toHaveText(String(afterOne));

  // The draft must outlast a visit to the list of players.
  await page.getByText('Listone', { exact: true }).click();
  await expect(page.getByTestId('market-list')).toBeVisible();
  await page.getByRole('tab', { name: 'Mercato' }).click();
  await expect(left(page)).toHaveText(String(afterOne));

  // He is taken already, and half a trade cannot be confirmed.
  await card(page, 1, 'new').click();
  await take(page, bought);
  // The card still shows its empty label, so the same player was not entered twice.
  await expect(card(page, 1, 'new')).toHaveText('Acquisto');
  await pick(page, 1, 'old', 2);
  await expect(page.getByTestId('confirm-transfers')).toBeDisabled();
  // A click on a filled card empties it again, and the credits return to those after the first
  // trade.
  await card(page, 1, 'old').click();
  await expect(left(page)).toHaveText(String(afterOne));

  // A refused save must leave the draft and its credits as they were.
  await sandbox.planReply('/game/save-transfers', { body: { errorCode: 'NO', errorText: 'Non si può' } });
  await confirm(page);
  await expect(page.getByText('Non si può')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(left(page)).toHaveText(String(afterOne));
  await expect(card(page, 0, 'new')).toContainText(new RegExp(bought, 'i'));

  const matchReads = async () => (await sandbox.countCalls())['/game/get-brv-matches'] ?? 0;
  const readBefore = await matchReads();
  // This time the server keeps the trade and the app does not hear of it. It must still end up on
  // the home with the new credits.
  await sandbox.planReply('/game/save-transfers', { breakOff: 'reply' });
  await confirm(page);
  await expect(page.getByTestId('game-credits')).toHaveText(String(afterOne));
  // The new player is in the day's lineup.
  await expect.poll(matchReads).toBeGreaterThan(readBefore);
  await page.getByTestId('tile-market_title').click();
  // One of the three daily drops is used up, although the reply that would have said so was lost.
  await expect(page.getByTestId('daily-drops')).toHaveText('2/3');
  await expect(left(page)).toHaveText(String(afterOne));
  // The trade is no longer a draft: no difference is pending, and its card cannot be changed.
  await expect(page.getByTestId('credits-difference')).toHaveCount(0);
  await expect(card(page, 0, 'new')).toHaveAttribute('aria-disabled', 'true');
});

test('the market closes and opens again while its page is open', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  // The sign-in has run out meanwhile, and is renewed.
  expectedErrors.push(/status of 401/);
  // Sets the first kick-off an hour ahead, which is the deadline reckoned below.
  await sandbox.setKickOff(0, -60);
  await page.clock.install();
  await openMarket(page, sandbox);
  await pick(page, 0, 'old', 0);

  const deadline = Date.now() + hour;
  // Server and page must move equally far: deadline plus one hour is two hours from now, as is the
  // jump of the page. Unlike a mere change of the time, fastForward also fires the timers that
  // fall due.
  await sandbox.setClock(deadline + hour);
  await page.clock.fastForward(2 * hour);
  await expect(page.getByTestId('market-closed')).toBeVisible();

  // Again both agree: 1 + 100 hours for the server, 2 + 99 for the page.
  await sandbox.setClock(deadline + 100 * hour);
  await page.clock.fastForward(99 * hour);
  await expect(page.getByTestId('market-open')).toBeVisible();
  // The trade from before the deadline was not confirmed, so it costs no drop, and its card is
  // empty again.
  await expect(page.getByTestId('daily-drops')).toHaveText('3/3');
  await expect(card(page, 0, 'old')).toHaveText('Svincolo');
});

test('a refusal stays on the screen although it brings the trades of another phone', async ({
  page,
  sandbox,
}) => {
  await openMarket(page, sandbox);
  await pick(page, 0, 'old', 1);
  await pick(page, 0, 'new', 6);
  await sandbox.planReply('/game/save-transfers', { body: { errorCode: 'NO', errorText: 'Non si può' } });
  // Nine replies are planned so that the other phone's trade remains however often the app reads.
  await sandbox.planReply('/game/get-current-transfer', {
    body: { old_players: ['elsewhere'], new_players: ['there'] },
    times: 9,
  });
  await confirm(page);
  // This comes first: it proves that the other trade has arrived, so the next check sees the
  // refusal outlast it.
  await expect(page.getByTestId('daily-drops')).toHaveText('2/3');
  await expect(page.getByText('Non si può')).toBeVisible();
});
