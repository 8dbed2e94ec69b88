/*
 * Drives the player search in a browser, opened from the home or, in the last test, from an
 * auction room. The tests open the list, find players through test ids beginning with `row-`, and
 * check it when players come late, filters change, the window shrinks or rows are measured slowly.
 * Names are read from the rows on screen, so no particular player has to exist.
 */
import { enterRoom, enterRoomAs } from './support/auctions';
import { holdBack } from './support/holdBack';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

test('players that load late appear in the open search, where each filter starts at the top', async ({
  page,
}) => {
  const load = await holdBack(page, '**/content/players/**');
  await openSignedIn(page);
  await page.getByTestId('home-search').click();
  await expect(page.getByTestId('search-player-CTM')).toBeInViewport();
  const rows = page.getByTestId(/^row-/);
  await expect(rows).toHaveCount(0);
  load();
  await expect(rows.first()).toBeInViewport();

  const forwards = page.getByTestId('toggle-btn-A');
  await forwards.click();
  await expect(rows.filter({ hasNotText: /^A/ })).toHaveCount(0);
  // The test id stands for one forward, so the same player can be looked for after the filter has
  // been off and on again.
  const first = page.getByTestId((await rows.first().getAttribute('data-testid')) ?? '');
  await forwards.click();
  await expect(first).toHaveCount(0);
  // The wheel turns what lies under the pointer, hence the hover. Were the scroll position kept,
  // the filter would open far below `first`.
  await rows.first().hover();
  await page.mouse.wheel(0, 5000);
  await forwards.click();
  await expect(first).toBeInViewport();
});

test('after an auction with other rules the search goes by the open strategy again', async ({ page }) => {
  await openSignedIn(page);
  await page.getByTestId('Aste-btn-MTB').click();
  await page.getByRole('button', { name: 'Mantra in ufficio' }).click();
  await expect(page.getByTestId('strategy-settings-chip')).toContainText(/mantra/i);
  await page.goBack();
  await enterRoom(page, 'Asta degli amici');
  await page.goBack();
  await page.getByTestId('Home-btn-MTB').click();
  await page.getByTestId('home-search').click();
  await expect(page.getByTestId('toggle-btn-Por')).toBeInViewport();
});

test('beside an open keyboard the filters make way for the players, also for the one who is pressed', async ({
  page,
}) => {
  await openSignedIn(page);
  await page.getByTestId('home-search').click();
  const filter = page.getByTestId('toggle-btn-A');
  await expect(filter).toBeInViewport();
  // What a keyboard leaves of the window.
  await page.setViewportSize({ width: 390, height: 510 });
  await page.getByTestId('search-player-CTM').click();
  await expect(filter).toBeHidden();
  // He stands where the filters come back.
  const player = page.getByTestId(/^row-/).nth(4);
  // The name is the rest of the line after the label: "Nome" above "Abc" gives "Abc". Without a
  // match, `nobody` makes the last check fail.
  const [, name = 'nobody'] = (await player.innerText()).match(/Nome\s+(.+)/) ?? [];
  // The press lasts 200 ms, which gives the filters time to come back and move the rows before it
  // ends.
  await player.click({ delay: 200 });
  await expect(page.getByTestId('player-sheet')).toContainText(name, { ignoreCase: true });
});

/** The phone is too busy to hear at once how high a row is. */
function tellSizesLate() {
  // The real timer is taken before it is replaced, or the new one would call itself for ever. A
  // missing or zero delay becomes 1500 ms, while 200 stays 200.
  const { setTimeout } = window;
  window.setTimeout = ((act: () => void, ms?: number) => setTimeout(act, ms || 1500)) as typeof setTimeout;
}

test('a search may leave out players whose rows are still being measured', async ({ page }) => {
  await openSignedIn(page);
  await page.getByTestId('home-search').click();
  const row = page.getByTestId(/^row-/).nth(8);
  await expect(row).toBeVisible();
  const [, name = 'nobody'] = (await row.innerText()).match(/Nome\s+(.+)/) ?? [];
  const search = page.getByTestId('search-player-CTM');
  await search.fill('nessuno');
  await expect(row).toBeHidden();

  await page.evaluate(tellSizesLate);
  await search.fill('');
  await expect(row).toBeVisible();
  // `row` is the ninth place in the list, not a player: it is hidden once fewer than nine rows are
  // left.
  await search.fill(name);
  await expect(row).toBeHidden();
  // The sizes have been told by then.
  await page.evaluate(() => new Promise<void>((resolve) => setTimeout(resolve, 0)));
});

test('whoever picks the next player with the keyboard goes on from there', async ({ page }) => {
  await enterRoomAs(page);
  await page.getByTestId('call-player').press('Enter');
  await page.getByTestId(/^row-/).first().press('Enter');
  await expect(page.getByRole('button', { name: /^Apri Giocatore/ })).toBeFocused();
});
