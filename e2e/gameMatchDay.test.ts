import type { Page } from '@playwright/test';
import type { NextMatches } from '@/api/main/calendar';
import { settings } from '../sandbox/settings';
import type { Control } from './support/control';
import { signIn } from './support/signIn';
import { expect, test } from './support/test';

/** Somebody who plays the manager game. */
const manager = { email: 'ornella.bravetti@brivolo.example', password: settings.demo.password };

const open = (sandbox: Control, where: string) => sandbox.push({ type: 'navigate', where, text: '' });

/** For both sides: the points on the page, and what players and bonuses on the page add up to. */
async function pointsOn(page: Page) {
  const shown = await page.getByTestId('match-result').getByText(/^Pts/).allTextContents();
  const counted = ['home', 'away'].map(async (side) => {
    const figures = page.getByTestId(`score-${side}`).or(page.getByTestId(`bonus-${side}`));
    // The formation and whoever has no rating are worth nothing.
    const values = (await figures.allTextContents()).map((text) => Number(text) || 0);
    return `Pts. ${values.reduce((sum, value) => sum + value, 0)}`;
  });
  return { shown, counted: await Promise.all(counted) };
}

async function expectSum(page: Page) {
  await expect(async () => {
    const { shown, counted } = await pointsOn(page);
    expect(shown).toHaveLength(2);
    expect(counted).toEqual(shown);
  }).toPass({ timeout: 30_000 });
}

test('a match day is followed to its end, and every point on the page has its player', async ({
  page,
  sandbox,
}) => {
  const reply = await fetch(`${sandbox.address}/main/calendario/next-matches`, {
    method: 'POST',
    body: '{}',
  });
  const { day, nextMatches } = (await reply.json()) as NextMatches;
  const last = nextMatches.length - 1;

  // With the first whistle, whoever has chosen no creator gets one.
  await sandbox.setKickOff(0, 30);
  await page.goto('/');
  await signIn(page, manager);
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
  await open(sandbox, 'Match Day');
  await expect(page.getByTestId('votes-starters').getByRole('timer')).not.toHaveCount(0);
  await expect(page).toHaveTitle(/^Partita/);
  await expectSum(page);

  await sandbox.setKickOff(last, 100);
  await expect(page.getByTestId('votes-starters').getByRole('timer')).toHaveCount(0);
  await expectSum(page);

  // The page stays with its day. The game settles it by the players' statistics.
  const opponents = await page.getByRole('tab').allTextContents();
  await sandbox.setKickOff(last, 120);
  await expect(page.getByTestId('serie-a-live')).toHaveCount(0);
  await expectSum(page);
  expect(await page.getByRole('tab').allTextContents()).toEqual(opponents);
  const { shown: result } = await pointsOn(page);

  await page.reload();
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
  await open(sandbox, 'Calendario');
  // Days that are over can be opened once the app knows which they are.
  await expect(async () => {
    await page.getByTestId(`calendar-day-${day}`).click({ timeout: 5000 });
    await expect(page.getByTestId('match-result')).toBeVisible({ timeout: 5000 });
  }).toPass();
  await expectSum(page);
  expect((await pointsOn(page)).shown).toEqual(result);
});
