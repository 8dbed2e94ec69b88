/*
 * Drives the strategy planner through its table, bar, dialogs and player sheet, both on its own
 * and inside an auction room. Rows are found by the test id that readFirstPlayer returns, and a
 * price is read from the accessible name of its button, such as "Prezzo 11". A reload stands for a
 * restart of the app, and the sandbox delays, refuses and counts the calls. In the tests with two
 * phones one of them changes the plan, and comeBack is repeated on the other until it has caught
 * up.
 */
import type { Page } from '@playwright/test';
import { playerOverridable } from '../src/store/records/playerOverridable';
import { enterRoomAs } from './support/auctions';
import { enterPrice, openPlanner, plannedPlayers, plannedPrice, readFirstPlayer } from './support/planner';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

const UPDATE = '/main/v2/player-strategy/update';
const REFUSED = /^Modifica non salvata/;

const strategy = (page: Page, name: string) => page.getByRole('button', { name });
/**
 * Exact, because one role's name can be part of another's: "P" would also find "Pc".
 */
const role = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const rows = plannedPlayers;
const price = plannedPrice;

/** Those on the screen, from top to bottom. */
async function readNames(page: Page): Promise<string[]> {
  // The order in the document need not be that on the screen, so the rows are sorted by their
  // upper edge. Positions and names are read in one go and belong to the same moment.
  const shown = await rows(page).evaluateAll((found) =>
    found.map((row) => ({
      top: row.getBoundingClientRect().top,
      // The second button shows the club and the name.
      name: row.querySelectorAll('[role=button]')[1]?.lastElementChild?.textContent ?? '',
    })),
  );
  return shown.sort((one, other) => one.top - other.top).map(({ name }) => name);
}

/**
 * Does not wait for the price to show, so that two prices can be typed in quick succession and a
 * refused one can be followed back. Callers check the result themselves.
 */
async function setPrice(page: Page, player: string, credits: number) {
  await price(page, player).click();
  await enterPrice(page, credits);
}

test('the planner opens the strategy that was chosen last, however slowly the list comes', async ({
  page,
  sandbox,
}) => {
  await openSignedIn(page);
  await openPlanner(page, sandbox);
  await strategy(page, 'Lega degli amici').click();
  await page.getByRole('radio', { name: 'Mantra in ufficio' }).click();
  await page.getByTestId('select-strategy-action-btn').click();
  await role(page, 'Pc').click();
  await expect(rows(page).first()).toContainText('Pc');

  await page.reload();
  // Holds the list back for 1.5 seconds, so that the planner opens before it is there. Falling
  // back to another strategy meanwhile would lose the "Pc" tab that is checked next.
  await sandbox.planReply('/main/v2/strategy', { waitMs: 1500 });
  await openPlanner(page, sandbox);
  await expect(role(page, 'Pc')).toHaveAttribute('aria-selected', 'true');
  await strategy(page, 'Mantra in ufficio').click();
  await page.getByRole('radio', { name: 'Lega degli amici' }).click();
  await page.getByTestId('select-strategy-action-btn').click();
  // The chosen tab does not carry over to another strategy; the planner is back at "P".
  await expect(role(page, 'P')).toHaveAttribute('aria-selected', 'true');
});

test('a price and a tier stand after a restart', async ({ page, sandbox }) => {
  await openSignedIn(page);
  await openPlanner(page, sandbox);
  const player = await readFirstPlayer(page);
  await setPrice(page, player, 11);
  await expect(price(page, player)).toHaveAccessibleName('Prezzo 11');
  // The share of the 500 credits: 11 / 500 = 2.2%.
  await expect(page.getByTestId(player)).toContainText('2.2%');
  await page.getByTestId(player).getByRole('button', { name: 'Top' }).click();
  await page.getByRole('radio', { name: 'Semi-Top' }).click();
  await expect(page.getByTestId(player)).toContainText('Semi-Top');

  await page.reload();
  await openPlanner(page, sandbox);
  await expect(price(page, player)).toHaveAccessibleName('Prezzo 11');
  await expect(page.getByTestId(player)).toContainText('Semi-Top');
});

test('a refused price goes back with a word; of two quick ones the later stands', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status(: | of )400/);
  await openSignedIn(page);
  await openPlanner(page, sandbox);
  const player = await readFirstPlayer(page);
  const before = (await price(page, player).getAttribute('aria-label')) ?? '';
  // Three refusals, so that trying the call again does not rescue the 99.
  await sandbox.planReply(UPDATE, { status: 400, times: 3 });
  await setPrice(page, player, 99);
  await expect(page.getByText(REFUSED)).toBeVisible();
  await expect(price(page, player)).toHaveAccessibleName(before);

  // Tried again, the first of the two would arrive after the second.
  await sandbox.planReply(UPDATE, { status: 400, waitMs: 2500 });
  await setPrice(page, player, 98);
  await setPrice(page, player, 97);
  await expect(price(page, player)).toHaveAccessibleName('Prezzo 97');
  // Three of the six calls go to the refused 99, which leaves three for 98 and 97, so one of these
  // was sent twice. The reload has to wait for that, since a late repeat is what could overwrite
  // the 97.
  await expect.poll(async () => (await sandbox.countCalls())[UPDATE]).toBe(6);
  await page.reload();
  await openPlanner(page, sandbox);
  await expect(price(page, player)).toHaveAccessibleName('Prezzo 97');
});

test('the bar narrows the table to a search or to the targets, and quick typing does it no harm', async ({
  page,
  sandbox,
}) => {
  await openSignedIn(page);
  await openPlanner(page, sandbox);
  // Keys and screen readers come to the bar first, which stands below the table.
  await expect(page.getByRole('tablist').or(rows(page)).first()).toHaveRole('tablist');
  await expect(page.getByRole('tablist')).toBeInViewport({ ratio: 1 });
  // Without a text, not even an empty one, a picture's file name is read out.
  await expect(page.locator('img:not([alt])')).toHaveCount(0);
  await role(page, 'D').click();
  const targets = page.getByRole('button', { name: 'Obiettivi' });
  await targets.click();
  await expect(rows(page)).toHaveCount(2);
  await targets.click();
  // More than five rows are enough to tell the full table from the two targets.
  await expect.poll(() => rows(page).count()).toBeGreaterThan(5);

  await page.getByRole('button', { name: 'cerca' }).click();
  const field = page.getByPlaceholder('Cerca Giocatore');
  await expect(field).toBeFocused();
  // Each word replaces the one before, key by key and without a pause. A late result for
  // "atalanta" or "juve" would put rows where the notice for "zzz" has to stand.
  for (const typed of ['atalanta', 'juve', 'zzz']) {
    await field.press('ControlOrMeta+A');
    await field.pressSequentially(typed);
  }
  await expect(page.getByText('Nessun giocatore')).toBeVisible();
  // Capitals and half a club's name: the search ignores case, takes parts of words and looks at
  // clubs, too.
  await field.fill('ATALAN');
  // Has to come before the next check, which an empty table would pass as well.
  await expect(rows(page).first()).toContainText('Atalanta');
  await expect(rows(page).filter({ hasNotText: 'Atalanta' })).toHaveCount(0);
  await page.getByRole('button', { name: 'Chiudi' }).click();
  await expect(rows(page).filter({ hasNotText: 'Atalanta' })).not.toHaveCount(0);
  await expect(role(page, 'D')).toHaveAttribute('aria-selected', 'true');
});

test('an order of one’s own survives a restart, which leads back to the current season', async ({
  page,
  sandbox,
}) => {
  await openSignedIn(page);
  await openPlanner(page, sandbox);
  // The order before anything is chosen, to which Reset has to lead back.
  const byTier = await readNames(page);
  const openOrder = () => page.getByRole('button', { name: 'Scegli Ordinamento' }).click();
  const first = page.getByRole('group', { name: 'Primo Ordinamento' });

  await openOrder();
  await first.getByRole('button', { name: 'Nome' }).click();
  await first.getByRole('radio', { name: 'Discendente' }).click();
  await page.getByRole('button', { name: 'Anno Statistiche, 24/25' }).click();
  await page.getByText('22/23', { exact: true }).click();
  await page.getByTestId('sort-dialog-action-btn').click();
  // Waits for the table to change. Names read at once could still be in the old order.
  await expect.poll(() => readNames(page)).not.toEqual(byTier);
  const byName = await readNames(page);
  // toSorted works on a copy. With sort, both sides would be the same reordered array, and the
  // check could not fail.
  expect(byName).toEqual(byName.toSorted().reverse());

  await page.reload();
  await openPlanner(page, sandbox);
  await openOrder();
  await expect(first.getByRole('button', { name: 'Nome' })).toHaveAttribute('aria-pressed', 'true');
  // The order has been kept but the year has not: 22/23 was chosen, and 24/25 is offered again.
  await expect(page.getByRole('button', { name: 'Anno Statistiche, 24/25' })).toBeVisible();
  await page.getByRole('button', { name: 'Reset' }).click();
  await expect.poll(() => readNames(page)).toEqual(byTier);
});

test('an auction room, which has a column more, shows the table up to its last one', async ({ page }) => {
  await enterRoomAs(page);
  await page.getByTestId('room-tab-strategy').click();
  await role(page, 'A').click();
  const player = rows(page).first();
  // The wheel turns whatever lies under the mouse, so the pointer is put on a row first.
  await player.hover({ position: { x: 200, y: 30 } });
  // The wheel call does not wait for the scrolling to end, so scrolling and looking are repeated
  // together until the whole last column is in view.
  await expect(async () => {
    await page.mouse.wheel(2000, 0);
    await expect(player.getByText('Esp.')).toBeInViewport({ ratio: 1, timeout: 1000 });
  }).toPass();
});

/** The person puts the phone away and takes it up again. */
async function comeBack(page: Page) {
  // The page is hidden first, so that becoming visible is a real change. Afterwards it stays
  // visible.
  for (const state of ['hidden', 'visible']) {
    await page.evaluate((visibilityState) => {
      // The browser's own visibilityState cannot be assigned, so a property on the document covers
      // it. It must be configurable, or the second round could not define it again.
      Object.defineProperty(document, 'visibilityState', { configurable: true, value: visibilityState });
      document.dispatchEvent(new Event('visibilitychange', { bubbles: true }));
    }, state);
  }
}

test('a typed price stands, though another phone has changed the credits since', async ({
  page,
  newPhone,
  sandbox,
}) => {
  const other = await newPhone();
  for (const phone of [page, other]) await openSignedIn(phone);
  await openPlanner(page, sandbox);
  const player = await readFirstPlayer(page);
  const settings = (phone: Page) => phone.getByTestId('strategy-settings-chip');
  await settings(other).click();
  await other.getByTestId('strategy-credits').fill('1000');
  await other.getByTestId('strategy-settings-dialog-action-btn').click();
  // The price follows the credits: 116 of 1000 is the same share as 58 of 500.
  await expect(price(other, player)).toHaveAccessibleName('Prezzo 116');

  // This phone still reckons with 500, so the 50 is typed against an outdated figure. Saved as 10%
  // of 500 it would turn into 100 once the 1000 arrive, yet it has to stay 50.
  await expect(settings(page)).toContainText('500');
  await setPrice(page, player, 50);
  await expect(settings(page)).toContainText('1000');
  await expect(price(page, player)).toHaveAccessibleName('Prezzo 50');
  // A look taken before the save has arrived would find the old price, hence the repeated returns.
  await expect(async () => {
    await comeBack(other);
    await expect(price(other, player)).toHaveAccessibleName('Prezzo 50', { timeout: 1000 });
  }).toPass();
});

test('in an auction room table, sheet and banner plan in the league’s credits', async ({ page, sandbox }) => {
  await openSignedIn(page);
  await openPlanner(page, sandbox);
  const player = await readFirstPlayer(page);
  await page.getByTestId('strategy-settings-chip').click();
  await page.getByTestId('strategy-credits').fill('100');
  await page.getByTestId('strategy-settings-dialog-action-btn').click();
  await setPrice(page, player, 14);
  await expect(price(page, player)).toHaveAccessibleName('Prezzo 14');
  await page.goBack();

  await page.getByTestId('home-auction_tab').click();
  await page.getByRole('button', { name: 'Asta degli amici' }).click();
  await page.getByTestId('room-tab-strategy').click();
  // The plan has 100 credits, so 14 are 14%. The league has 500, and 14% of them are 70.
  await expect(price(page, player)).toHaveAccessibleName('Prezzo 70');
  await setPrice(page, player, 61);
  await expect(price(page, player)).toHaveAccessibleName('Prezzo 61');
  await page.getByTestId(player).getByRole('checkbox').click();
  // Leaves out labelled elements that declare a role, such as buttons, which can bear the same
  // label as the banner.
  const banner = (label: string) => page.locator(`[aria-label="${label}"]:not([role])`);
  await expect(banner('Prezzo 61')).toBeAttached();
  // Read outside the sheet, to be compared with the figure in it once "PMA " is cut off.
  const average = await page.locator('[aria-label^="PMA "]').getAttribute('aria-label');

  await page.getByTestId(player).getByRole('button').nth(1).click();
  const sheet = page.getByTestId('player-sheet');
  await expect(sheet.getByRole('button', { name: 'Prezzo impostato 61' })).toBeVisible();
  await expect(sheet.getByText(average?.replace('PMA ', '') ?? '', { exact: true })).toBeVisible();
  await sheet.getByRole('button', { name: 'Prezzo impostato 61' }).click();
  await enterPrice(page, 85);
  await expect(banner('Prezzo 85')).toBeAttached();

  await page.getByTestId('player-sheet-close').click();
  await page.getByTestId('room-tab-guida').click();
  await page
    .getByTestId('guide-ATA')
    .getByTestId(/^guide-player-/)
    .first()
    .click();
  await sheet.getByRole('button', { name: /^Prezzo impostato/ }).click();
  // The wait starts before the price is typed; started afterwards, it could miss the request.
  const saving = page.waitForRequest((request) => request.url().endsWith(UPDATE));
  await enterPrice(page, 50);
  // What is saved is a percentage of the league's credits: 50 of 500 is 10. By the plan's own 100
  // credits it would be 50.
  expect((await saving).postDataJSON()).toMatchObject({ perc_price: 10 });
});

test('two phones of one person end with one plan, which has what was changed on either', async ({
  page,
  newPhone,
  sandbox,
}) => {
  const other = await newPhone();
  for (const phone of [page, other]) await openSignedIn(phone);
  await openPlanner(page, sandbox);
  await expect(rows(other).first()).toBeVisible();
  const player = await readFirstPlayer(page);
  const settings = (phone: Page) => phone.getByTestId('strategy-settings-chip');
  const confirm = (phone: Page) => phone.getByTestId('strategy-settings-dialog-action-btn').click();
  // Needs the settings dialog to be open. The name is saved only when the dialog is confirmed.
  const nameTier = async (phone: Page, fascia: number, name: string) => {
    await phone.getByTestId('tier-names-section').click();
    await phone.getByTestId(`tier-name-${fascia}`).fill(name);
  };

  await settings(other).click();
  await other.getByTestId('strategy-credits').fill('1000');
  await nameTier(other, 1, 'Re');
  await confirm(other);
  await setPrice(other, player, 111);

  // This phone has heard of nothing yet.
  await expect(settings(page)).toContainText('500');
  // The dialog opens on the old state, with 500 credits and the old name of the first tier. If
  // confirming sent everything it shows, and not just what was changed here, it would undo the
  // other phone's 1000 and "Re".
  await settings(page).click();
  await page.getByTestId('strategy-name').fill('Bagni Nord');
  await nameTier(page, 2, 'Fanti');
  await confirm(page);
  await expect(strategy(page, 'Bagni Nord')).toBeVisible();

  // The name comes from one phone, credits and price from the other, so each phone has to show
  // something that it did not type.
  for (const phone of [page, other]) {
    await expect(async () => {
      await comeBack(phone);
      await expect(strategy(phone, 'Bagni Nord')).toBeVisible({ timeout: 1000 });
      await expect(settings(phone)).toContainText('1000', { timeout: 1000 });
      await expect(price(phone, player)).toHaveAccessibleName('Prezzo 111', { timeout: 1000 });
    }).toPass();
    // The player's tier bears the new name given on one phone, and the choice it opens lists the
    // one given on the other, so neither renaming has replaced the other.
    await phone.getByTestId(player).getByRole('button', { name: 'Re', exact: true }).click();
    await expect(phone.getByRole('radio', { name: 'Fanti' })).toBeVisible();
  }
});

test('targets and roles follow the other phone, too', async ({ page, newPhone, sandbox }) => {
  const other = await newPhone();
  for (const phone of [page, other]) await openSignedIn(phone);
  await openPlanner(page, sandbox);
  await expect(rows(other).first()).toBeVisible();
  const targets = (phone: Page) => phone.getByRole('button', { name: 'Obiettivi' });
  await targets(page).click();
  await expect(rows(page)).toHaveCount(2);

  await rows(other).nth(3).getByRole('button').nth(1).click();
  await other.getByRole('button', { name: 'Obiettivo', exact: true }).click();
  await expect(other.getByRole('button', { name: 'Rimuovi Obiettivo' })).toBeVisible();
  await other.getByTestId('player-sheet-close').click();
  await other.getByTestId('strategy-settings-chip').click();
  await other.getByTestId('player-roles-section').click();
  // Takes the first entry of the record. Its switch moves the player to "C", where he is looked
  // for at the end.
  const [defender] = Object.values(playerOverridable);
  await other.getByTestId(`role-switch-${defender?.player_id}`).click();
  await other.getByTestId('strategy-settings-dialog-action-btn').click();
  await expect(other.getByTestId('strategy-settings-dialog')).toBeHidden();

  await expect(async () => {
    await comeBack(page);
    // The two targets from before and the one added on the other phone. The filter on this page
    // has stayed on all the while.
    await expect(rows(page)).toHaveCount(3, { timeout: 1000 });
  }).toPass();
  // Switches the filter off, as it would hide the player whose role has changed if he is no
  // target.
  await targets(page).click();
  await role(page, 'C').click();
  await page.getByRole('button', { name: 'cerca' }).click();
  await page.getByPlaceholder('Cerca Giocatore').fill(defender?.name ?? '');
  await expect(page.getByTestId(`player-${defender?.player_id}`)).toBeVisible();
});
