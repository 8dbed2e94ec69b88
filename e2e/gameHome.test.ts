import { settings } from '../sandbox/settings';
import { signIn } from './support/signIn';
import { expect, test } from './support/test';

test("the home scrolls down to the manager's buildings", async ({ page, sandbox }) => {
  await page.goto('/');
  await signIn(page, { ...settings.demo, email: 'ornella.bravetti@brivolo.example' });
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
  await sandbox.push({ type: 'navigate', where: 'Brivolo Manager', text: '' });
  await page.getByTestId('tile-rules_title').hover();
  await expect(async () => {
    await page.mouse.wheel(0, 5000);
    await expect(page.getByTestId('structure-stadium')).toBeInViewport({ timeout: 500 });
  }).toPass();
});

test('the next match day begins on the open home, and nothing of the old one stays', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/get-brv-(previous-)?matches/);
  await sandbox.setKickOff(0, 60);
  await page.goto('/');
  await signIn(page, { ...settings.demo, email: 'ornella.bravetti@brivolo.example' });
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
  await sandbox.push({ type: 'navigate', where: 'Brivolo Manager', text: '' });
  const before = page.getByTestId('previous-results');
  const liveScore = page.getByTestId('live-score');
  await expect(liveScore).toHaveText(/\d$/);
  const oldResults = await before.innerText();

  for (const path of ['/game/get-brv-matches', '/game/get-brv-previous-matches']) {
    await sandbox.planReply(path, { status: 500, times: 4 });
  }
  await sandbox.setMatchDay(settings.matchDay + 1);
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange', { bubbles: true })));
  await expect(liveScore).toHaveCount(0);
  await expect(before).toHaveCount(0);

  await expect(page.getByTestId('open-lineup')).toBeVisible({ timeout: 40_000 });
  await expect(before).toBeVisible();
  expect(await before.innerText()).not.toBe(oldResults);
});
