import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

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
  await expect.poll(() => fetches).toBe(1);
  await page.getByTestId('home-search').click();
  const player = page.getByTestId(/^row-/).first();
  const sheet = page.getByTestId('player-sheet');
  await player.click();
  await expect(page.getByRole('status')).toHaveText('Questa finestra non si apre. Riprova tra poco.');

  let load = () => {};
  const loading = new Promise<void>((resolve) => {
    load = resolve;
  });
  await page.unroute(CODE);
  await page.route(CODE, async (route) => {
    await loading;
    await route.continue();
  });
  await player.click();
  await expect(page.getByTestId('dialog-loading')).toBeVisible();
  load();
  await expect(sheet).toBeInViewport();
  await expect(page.getByTestId('dialog-loading')).toBeHidden();
});
