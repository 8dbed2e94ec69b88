/*
 * Checks what the app opens from what it has kept. The first test visits squad and planner with a
 * line, lets ten minutes pass on an installed clock, cuts the line and opens both again. The
 * second chooses last year's strategy and reloads, after which the current one has to be selected.
 */
import { openPlanner, plannedPlayers } from './support/planner';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

test('planner and squad open without a line long after they were left', async ({
  page,
  context,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_/);
  await page.clock.install();
  await openSignedIn(page);
  await openPlanner(page, sandbox);
  await page.goBack();
  await page.getByTestId('home-auction_tab').click();
  const openSquad = () =>
    page
      .getByRole('button', { name: /Simula/ })
      .first()
      .click();
  await openSquad();
  const place = page.getByTestId('slot-P-0-player');
  await expect(place).toBeVisible();
  await page.goBack();

  await page.clock.fastForward('10:00');
  await context.setOffline(true);
  await openSquad();
  await expect(place).toBeVisible();
  await page.goBack();
  await page.getByRole('button', { name: 'Lega degli amici' }).click();
  await expect(plannedPlayers(page).first()).toBeVisible();
});

test('a start in a new season leaves last year’s strategy', async ({ page, sandbox }) => {
  await openSignedIn(page);
  await sandbox.push({ type: 'navigate', where: 'Strategie' });
  await page.getByTestId('welcome-start').click();
  const selected = page.getByTestId('strategy-select');
  await selected.click();
  await page.getByText('Asta dell’anno scorso', { exact: true }).last().click();
  await expect(selected).toContainText('Asta dell’anno scorso');
  // The stored root holds its strategy entry as a JSON string of its own, hence two parses. The
  // poll below waits until the choice is written; a reload before that would pass without having
  // had anything to leave behind.
  const kept = () => page.evaluate(() => JSON.parse(JSON.parse(localStorage.root).strategy).strategy);
  await expect.poll(async () => (await kept()).strategy_name).toBe('Asta dell’anno scorso');

  await page.reload();
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
  await sandbox.push({ type: 'navigate', where: 'Strategie' });
  await expect(selected).toContainText('Lega degli amici');
});
