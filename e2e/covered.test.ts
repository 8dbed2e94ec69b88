/*
 * Checks that what is covered is out of reach but not lost. Two helpers look at the page as the
 * Tab key and a screen reader meet it, and the tests compare their findings before, during and
 * after something lies on top. The other tests follow the scroll position, typed text, focus,
 * title and way back through the same opening and closing.
 */
import type { Page } from '@playwright/test';
import { enterRoomAs } from './support/auctions';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

/** Goes once around with the Tab key, and names what has the focus although something else lies over it. */
async function coveredStops(page: Page): Promise<string[]> {
  const covered: string[] = [];
  // Forty presses are the limit of the round, and an empty result speaks only for the stops
  // reached within them.
  for (let stop = 0; stop < 40; stop += 1) {
    await page.keyboard.press('Tab');
    const name = await page.evaluate(() => {
      const focused = document.activeElement;
      // Between two rounds the focus can rest on the body, which is no stop.
      if (!focused || focused === document.body) return undefined;
      const { left, top, width, height } = focused.getBoundingClientRect();
      // Asks what is topmost in the middle of the focused element: at left 20, top 40, width 100
      // and height 30 that is the point 70, 55.
      const shown = document.elementFromPoint(left + width / 2, top + height / 2);
      // The topmost element may be an icon inside the focused one or a wrapper around it, and both
      // count as seen. Outside the window there is no element at the point, so a stop off the
      // screen counts as covered.
      const isSeen = focused.contains(shown) || shown?.contains(focused);
      // The start of the markup is returned so that a failed comparison shows which element it
      // was.
      return isSeen ? undefined : focused.outerHTML.slice(0, 200);
    });
    if (name) covered.push(name);
  }
  return covered;
}

/** The names of the buttons in the tree that the browser gives to screen readers. */
async function heardButtons(page: Page): Promise<string[]> {
  // The tree comes over Chromium's DevTools protocol, so this helper needs a Chromium browser. The
  // session is closed again after each reading.
  const session = await page.context().newCDPSession(page);
  const { nodes } = await session.send('Accessibility.getFullAXTree');
  await session.detach();
  const buttons = nodes.filter(({ ignored, role }) => !ignored && role?.value === 'button');
  return buttons.map(({ name }) => name?.value);
}

test('the Tab key and screen readers reach neither the other tabs nor what a sheet covers', async ({
  page,
}) => {
  const search = 'Cerca Giocatore';
  await openSignedIn(page);
  await page.getByTestId('Profilo-btn-MTB').click();
  // The profile must have been heard once. Only then does the missing Logout further down mean
  // that the tab is hidden, and not that it was never drawn.
  await expect.poll(() => heardButtons(page)).toContain('Logout');
  await page.getByTestId('Home-btn-MTB').click();
  await expect(page.getByTestId('home-search')).toBeInViewport({ ratio: 1 });
  await expect.poll(() => heardButtons(page)).toContain(search);
  expect(await heardButtons(page)).not.toContain('Logout');
  expect(await coveredStops(page)).toEqual([]);

  await page.getByTestId('home-search').click();
  const player = page.getByTestId(/^row-/).first();
  await expect(player).toBeInViewport();
  // The label holds changing values, so it is matched by pattern. That works with toContainEqual,
  // while toContain would compare by identity.
  const foundPlayer = expect.stringMatching(/Nome .+ Fmv/);
  expect(await heardButtons(page)).toContainEqual(foundPlayer);
  expect(await heardButtons(page)).not.toContain(search);
  expect(await coveredStops(page)).toEqual([]);

  await player.click();
  const closeSheet = page.getByTestId('player-sheet-close');
  await expect(closeSheet).toBeInViewport();
  expect(await heardButtons(page)).not.toContainEqual(foundPlayer);
  expect(await coveredStops(page)).toEqual([]);

  await closeSheet.click();
  // Closing the sheet must give the list back to screen readers, and closing the search the home
  // page.
  await expect.poll(() => heardButtons(page)).toContainEqual(foundPlayer);
  await page.getByTestId('close-btn-BM').click();
  await expect.poll(() => heardButtons(page)).toContain(search);
});

test('a covered list comes back where it was, and so do the tabs beside the open one', async ({
  page,
  sandbox,
}) => {
  await openSignedIn(page);
  await page.getByTestId('home-data_label').click();
  await page.getByTestId('Listone-btn-MTB').click();
  const list = page.getByTestId('list-players');
  const rows = list.getByTestId(/^row-/);
  await expect(rows.first()).toBeInViewport();
  // Each row is noted with its distance from the top, so two readings are equal only if the same
  // rows stand in the same places.
  const places = () =>
    rows.evaluateAll((all) =>
      all.map((row) => [row.getAttribute('data-testid'), row.getBoundingClientRect().top]),
    );
  const start = await places();
  await list.hover();
  await page.mouse.wheel(0, 3000);
  let before = start;
  // Reads the places again and again until two readings agree and differ from the start. The
  // scrolling has then begun and come to rest, and before holds the place to return to.
  await expect(async () => {
    const last = before;
    before = await places();
    expect(before).toEqual(last);
    expect(before).not.toEqual(start);
  }).toPass();

  const coverAndReturn = async () => {
    await sandbox.push({ type: 'navigate', where: 'Serie A' });
    await expect(page.getByRole('heading', { name: 'Classifica', exact: true })).toBeInViewport({ ratio: 1 });
    await expect(list).toBeHidden();
    await page.goBack();
    await expect(page.getByTestId('Listone-btn-MTB')).toBeInViewport();
  };
  await coverAndReturn();
  expect(await places()).toEqual(before);

  // The text is typed in one tab, which is then left for another before the cover comes. The
  // unopened tab must keep its state too.
  await page.getByTestId('list-players-search').fill('are');
  await page.getByTestId('Ranking-btn-MTB').click();
  await coverAndReturn();
  await page.getByTestId('Listone-btn-MTB').click();
  await expect(page.getByTestId('list-players-search')).toHaveValue('are');
});

test('the focus goes with what opens and comes back with what closes, and a page says its name', async ({
  page,
  sandbox,
}) => {
  await openSignedIn(page);
  await expect(page).toHaveTitle('Home – Brivolo');
  const search = page.getByTestId('home-search');
  // The key press also puts the focus on the button, which is where it has to return when the
  // search closes.
  await search.press('Enter');
  const close = page.getByTestId('close-btn-BM');
  await expect(close).toBeInViewport();
  await expect(page.getByRole('slider')).toHaveCount(0);
  await close.press('Enter');
  await expect(search).toBeFocused();

  await sandbox.push({ type: 'navigate', where: 'Serie A' });
  // A new page takes the focus as a whole, so that its name is the first thing heard.
  await expect(page.getByRole('main', { name: 'Serie A' })).toBeFocused();
  await expect(page).toHaveTitle('Serie A – Brivolo');
  await page.goBack();
  await expect(search).toBeFocused();
  await expect(page).toHaveTitle('Home – Brivolo');
});

test('the way back leaves the open page, and not the sheet of a room that it covers', async ({
  page,
  sandbox,
}) => {
  await enterRoomAs(page);
  await page.getByTestId('room-tab-strategy').click();
  const plan = page.getByTestId(/^player-[\da-f]{8}-/).first();
  await expect(plan).toBeInViewport();
  await sandbox.push({ type: 'navigate', where: 'Serie A' });
  const table = page.getByRole('heading', { name: 'Classifica', exact: true });
  await expect(table).toBeInViewport({ ratio: 1 });
  await page.goBack();
  await expect(table).toHaveCount(0);
  await expect(plan).toBeInViewport();
  // This step back closes the sheet without leaving the page. No navigation follows, so the call
  // is expected to run into its one-second limit and reject.
  await expect(page.goBack({ timeout: 1000 }), 'the page stays').rejects.toThrow();
  await expect(plan).not.toBeInViewport();
  await expect(page.getByTestId('room-tab-strategy')).toBeInViewport();
});
