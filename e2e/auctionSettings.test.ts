/*
 * Covers the form that creates an auction and the dialog that changes its settings: what they
 * refuse, what they keep, and what they send. The tests act on the page, make the sandbox fail or
 * delay, and compare the screen with the update requests that changesFrom collects. That
 * collection must start before the change it is to see. The realtime data is written directly
 * where a player has to be in play.
 */
import type { Page } from '@playwright/test';
import { worldPlayers } from '../sandbox/world/players';
import { seededId } from '../sandbox/world/random';
import { enterRoomAs } from './support/auctions';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

const settings = (page: Page) => page.getByTestId('auction-settings-action-btn');

/**
 * The menu stays there beneath the settings. After they close, the tests therefore tap its entry
 * alone to open them again.
 */
async function openSettings(page: Page) {
  await page.getByTestId('settings-btn-asta-AV').click();
  await page.getByTestId('auction-menu-settings').click();
}

/** What the services are sent from now on to change the league. */
function changesFrom(page: Page) {
  // The caller gets this very array and the listener goes on filling it. It may still be empty
  // right after a tap, which is why expected changes are polled for.
  const changes: unknown[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/fantaleague/update')) changes.push(request.postDataJSON());
  });
  return changes;
}

/** As a busy phone hears them: one right after the other. */
async function tapAtOnce(page: Page, ...testIds: string[]) {
  // All places are measured before the first tap. A usual click would first wait until its target
  // is ready, and so give the page time to catch up between two taps.
  const boxes = await Promise.all(testIds.map((testId) => page.getByTestId(testId).boundingBox()));
  for (const box of boxes) {
    if (!box) throw new Error('Not everything that is to be tapped is there');
    // Taps the middle: a box at x 100 that is 40 wide is tapped at 120.
    await page.touchscreen.tap(box.x + box.width / 2, box.y + box.height / 2);
  }
}

test('an auction that cannot be created says why, and keeps what was typed', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/fantaleague/);
  await openSignedIn(page);
  await sandbox.push({ type: 'navigate', where: 'Crea Asta Da Zero' });

  const name = page.getByTestId('auction-name');
  const defenders = page.getByTestId('roster-D');
  const create = page.getByTestId('confirm-new-auction');
  const alert = page.getByRole('alert');

  // A single space counts as no name. The name and the limit are both wrong here, and the last
  // alert speaks of the name first.
  await name.fill(' ');
  await defenders.fill('');
  await create.click();
  await expect(alert.last()).toHaveText('Scrivi un nome');
  await name.fill('Asta del molo');
  // The message changes without another tap on the button: once a fault is shown, the form judges
  // again as one types.
  await expect(alert.last()).toHaveText('Scrivi un numero intero in ogni limite');
  await defenders.fill('9');
  await expect(alert).toHaveCount(0);
  await page.getByTestId('team-name-2').fill(' ');
  await create.click();
  await expect(alert.last()).toHaveText('Nome Squadra 2: Inserisci Nome');
  await page.getByTestId('team-name-2').fill('Lampare FC');

  // The request is lost, so nothing is created, and the form must still hold what was typed for
  // the next attempt.
  await sandbox.planReply('/main/fantaleague/create', { breakOff: 'request' });
  await create.click();
  await expect(alert).toContainText('Operazione non riuscita');
  await expect(name).toHaveValue('Asta del molo');
  // Done, although the phone never hears of it.
  await sandbox.planReply('/main/fantaleague/create', { breakOff: 'reply' });
  await create.click();
  await expect(page.getByTestId('room-tab-strategy')).toBeInViewport();
  await openSettings(page);
  // Reading the limit back in the room's settings shows that the typed 9 has reached the auction,
  // not just the form.
  await expect(page.getByTestId('roster-D')).toHaveValue('9');
});

test('whoever leaves while his auction is created stays where he is, and hears only that it was refused', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/fantaleague/);
  const form = page.getByTestId('create-from-scratch');
  // No name is typed in this test, so this pattern looks for the one the form gives by itself.
  const created = page.getByText(/^Asta \d/);
  await openSignedIn(page);
  await page.getByTestId('home-auction_tab').click();
  await page.getByTestId('new-auction').click();

  // The wait is set up before the tap so that the request cannot slip by, and the way back is
  // taken only once the request has left. Otherwise nothing would be under way when the form
  // closes.
  async function leaveWhileCreating() {
    await form.click();
    const sent = page.waitForRequest('**/fantaleague/create');
    await page.getByTestId('confirm-new-auction').click();
    await sent;
    await page.goBack();
  }
  // The half second keeps the answer away until the form has been left. The refusal must then be
  // told on the page he went back to.
  await sandbox.planReply('/main/fantaleague/create', { status: 409, waitMs: 500, times: 3 });
  await leaveWhileCreating();
  await expect(page.getByText('Operazione non riuscita')).toBeVisible();
  await expect(created).toHaveCount(0);

  await sandbox.forgetPlans();
  await sandbox.planReply('/main/fantaleague/create', { waitMs: 500 });
  await leaveWhileCreating();
  // The new auction joins the list, but the page must not jump into its room: the way to the form
  // is still in view.
  await expect(created).toBeAttached();
  await expect(form).toBeInViewport();

  // A room opens in the place of all that led to it.
  await form.click();
  await page.getByTestId('confirm-new-auction').click();
  // Going back from the room leads to the start of the auctions, not to the form that was just
  // sent.
  await page.getByTestId('auction-navigationID-Aste').click();
  await expect(page.getByTestId('new-auction')).toBeInViewport();
});

test('no rule changes while a player is in play', async ({ page, sandbox }) => {
  // The ids are computed from the same seeds as the demo league's, so the writes below reach the
  // room that the page enters.
  const league = seededId('league/demo');
  // Puts a player into play by writing the auction's state, and takes him out again when given
  // null.
  const show = (player_id: string | null) =>
    sandbox.writeRealtime(
      `auction/${league}`,
      { player_id, price: 1, next_turn: seededId(`team/${league}/0`), last_bid_time: Date.now() },
      { instance: 'brivolo-asta-0' },
    );
  await enterRoomAs(page);
  const changes = changesFrom(page);
  await openSettings(page);
  await page.getByTestId('later-timer-add').click();
  await show(worldPlayers[0]?.player_id ?? null);
  // This entry is there only while a player is in play, so it tells that the write has reached the
  // page. Saving earlier would test nothing.
  const ofPlayer = page.getByTestId('auction-menu-cancel');
  await expect(ofPlayer).toBeAttached();
  await settings(page).click();
  await expect(page.getByText("Puoi modificare le impostazioni solo se l'asta non è in corso")).toBeVisible();
  expect(changes).toEqual([]);
  await show(null);
  await expect(ofPlayer).not.toBeAttached();
  await settings(page).click();
  await expect(settings(page)).toBeHidden();
  // The change made before the refusal was kept, and the second tap sends it without its being
  // entered again.
  await expect.poll(() => changes).toMatchObject([{ counter_time: 11 }]);

  await show(worldPlayers[0]?.player_id ?? null);
  await expect(ofPlayer).toBeVisible();
  // With a player already in play the settings do not open at all, and a dialog says why.
  await page.getByTestId('auction-menu-settings').click();
  await expect(page.getByRole('dialog', { name: 'Asta in corso' })).toContainText('Puoi modificare');
  await expect(settings(page)).toBeHidden();
});

test('settings are asked for before they are lost, and only the changed ones are sent', async ({ page }) => {
  await enterRoomAs(page);
  const changes = changesFrom(page);
  await openSettings(page);
  // One step up and one down end at the old value, so closing has nothing to ask about.
  await page.getByTestId('later-timer-add').click();
  await page.getByTestId('later-timer-remove').click();
  await page.getByTestId('auction-settings-x-close-btn').click();
  await expect(settings(page)).toBeHidden();

  await page.getByTestId('auction-menu-settings').click();
  await page.getByTestId('later-timer-add').click();
  await page.getByTestId('roster-A').fill('');
  await settings(page).click();
  await expect(page.getByRole('alert').last()).toHaveText('Scrivi un numero intero in ogni limite');
  // Typing the old limit again makes it unchanged. The exact comparison below would fail if the
  // roster were sent along with the timer.
  await page.getByTestId('roster-A').fill('6');
  await page.getByTestId('auction-settings-x-close-btn').click();
  await page.getByTestId('unsaved-action-btn').click();
  await expect(settings(page)).toBeHidden();
  await expect
    .poll(() => changes)
    .toEqual([{ fantaleague_id: expect.any(String), type: 'fantaleague', counter_time: 11 }]);

  await page.getByTestId('auction-menu-settings').click();
  // tapAtOnce fails on anything without a box, so the dialog has to be visible first.
  await expect(page.getByTestId('raise-option-ordered')).toBeVisible();
  // The close button is hit right after the option. The question must still come, so the choice
  // has to count before the page has had time to settle.
  await tapAtOnce(page, 'raise-option-ordered', 'auction-settings-x-close-btn');
  await page.getByText('Non salvare').click();
  await expect(settings(page)).toBeHidden();
  expect(changes).toHaveLength(1);

  await page.getByTestId('auction-menu-settings').click();
  await expect(page.getByTestId('raise-option-ordered')).toBeVisible();
  await tapAtOnce(page, 'raise-option-ordered', 'auction-settings-action-btn');
  await expect(settings(page)).toBeHidden();
  // The empty object matches the first change, whatever is in it. The array must have this length,
  // so the discarded choice was not sent and the saved one was sent once.
  await expect.poll(() => changes).toMatchObject([{}, { raise_mode: 'ordered' }]);
});
