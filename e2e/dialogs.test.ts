/*
 * Checks how a dialog copes with slow or lost code, and how it returns to the long list from which
 * it was opened. The first test intercepts the request for the code, and the second fills the
 * purchases before the room is entered.
 */
import { worldPlayers } from '../sandbox/world/players';
import { seededId } from '../sandbox/world/random';
import { enterRoomAs } from './support/auctions';
import { holdBack } from './support/holdBack';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

/**
 * The star stands for the part of the file name that changes with the build.
 */
const CODE = '**/PlayerInfoDialog-*.js';

test('a dialog’s code comes while the app is idle; lost, it is fetched when it is asked for, and slow, it says so', async ({
  page,
  expectedErrors,
}) => {
  expectedErrors.push(/PlayerInfoDialog/);
  let fetches = 0;
  await page.route(CODE, (route) => {
    fetches += 1;
    return route.abort();
  });
  await openSignedIn(page);
  // One fetch has been tried before any player is tapped, so the code is asked for ahead of need.
  await expect.poll(() => fetches).toBe(1);
  await page.getByTestId('home-search').click();
  const player = page.getByTestId(/^row-/).first();
  const sheet = page.getByTestId('player-sheet');
  await player.click();
  await expect(page.getByRole('status')).toHaveText('Questa finestra non si apre. Riprova tra poco.');

  await page.unroute(CODE);
  // Holds the code until load is called, which gives the loading sign time to be seen.
  const load = await holdBack(page, CODE);
  await player.click();
  await expect(page.getByTestId('dialog-loading')).toBeVisible();
  load();
  await expect(sheet).toBeInViewport();
  await expect(page.getByTestId('dialog-loading')).toBeHidden();
});

test('a question asked from a long list names its row, and leaves the list where it was', async ({
  page,
  sandbox,
}) => {
  const fantaleague_id = seededId('league/demo');
  const fantateam_id = seededId(`team/${fantaleague_id}/0`);
  // The time falls with the place: 0, -1, -2. That makes sale-0 the newest.
  const sales = worldPlayers.slice(0, 90).map(({ player_id }, place) => {
    const purchase_id = `sale-${place}`;
    return [
      purchase_id,
      { purchase_id, player_id, fantaleague_id, fantateam_id, price: 1, created_at: -place },
    ];
  });
  const room = { instance: 'brivolo-asta-0' };
  await sandbox.writeRealtime(`purchases/${fantaleague_id}`, Object.fromEntries(sales), room);
  await enterRoomAs(page);
  await page.getByTestId('room-tab-historic').click();
  const rows = page.getByTestId(/^history-sale/);
  await rows.first().hover();
  const bin = (place: number) => page.getByTestId(`history-delete-sale-${place}`);
  // Turns the wheel a little at a time until row 43 is in view, which brings the rows deleted
  // below within reach.
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await expect(bin(43)).toBeInViewport({ timeout: 200 });
  }).toPass();

  for (const place of [40, 41, 42]) {
    const next = bin(place + 1);
    await bin(place).click();
    const question = page.getByRole('dialog', { name: 'Rimuovi Acquisto' });
    await expect(question).toContainText(worldPlayers[place]?.name ?? 'nobody', { ignoreCase: true });
    await question.getByRole('button', { name: 'Annulla' }).click();
    // Cancelling gives the focus back to the same bin, so Enter asks the same question again.
    await expect(bin(place)).toBeFocused();
    await page.keyboard.press('Enter');
    await question.getByRole('button', { name: 'Conferma' }).click();
    await expect(question).toBeHidden();
    await expect(bin(place)).toHaveCount(0);
    // The next row still being in view shows that the list has not jumped.
    await expect(next).toBeInViewport();
    // No other bin may take over the focus, or a further Enter would ask about a neighbouring
    // purchase.
    await expect(page.locator('[data-testid^=history-delete]:focus')).toHaveCount(0);
  }
});
