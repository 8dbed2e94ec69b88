/*
 * Plays through the timed and paid decisions of the manager game: renewing players at the season's
 * end, confirming choices that cost credits, and replacing quests. The sandbox is told which match
 * day it is and which answers to refuse or break off, and the tests check that a refusal leaves
 * the choice open and that a lost answer does not count it twice. Time runs on two clocks, the
 * sandbox's and the browser's, and each test moves the one it needs.
 */
import type { Page } from '@playwright/test';
import { settings } from '../sandbox/settings';
import type { Control } from './support/control';
import { signIn } from './support/signIn';
import { expect, test } from './support/test';

const WEEK = 7 * 24 * 3_600_000;
const manager = { email: 'ornella.bravetti@brivolo.example', password: settings.demo.password };

async function enter(page: Page) {
  await page.goto('/');
  await signIn(page, manager);
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
}

/**
 * The role may appear more than once on the page, so the last match is clicked, and then the first
 * row offered. The final check waits until the place shows the role.
 */
async function choosePlayer(page: Page, place: number, role: string) {
  await page.getByTestId(`renewal-${place}`).click();
  await page.getByText(role, { exact: true }).last().click();
  await page.getByTestId(/^row-/).first().click();
  await expect(page.getByTestId(`renewal-${place}`)).toContainText(role);
}

const save = (page: Page) => page.getByTestId('save-renewals').click();

/** After the season's last match day. */
async function endSeason(sandbox: Control) {
  await sandbox.setMatchDay(38);
  // One and a half weeks from now are ten and a half days.
  await sandbox.setClock(Date.now() + 1.5 * WEEK);
}

test('two phones renew for the same manager, and nothing is lost', async ({
  page,
  newPhone,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_EMPTY_RESPONSE/);
  await endSeason(sandbox);
  const other = await newPhone();
  await enter(page);
  await enter(other);
  await sandbox.push({ type: 'navigate', where: 'Brivolo Manager' });
  // Both phones choose for the same place before either saves, so the first page later saves from
  // a state that is already out of date.
  await choosePlayer(page, 0, 'A');
  await choosePlayer(other, 0, 'D');
  await save(other);
  await expect(other.getByTestId('save-renewals')).toBeDisabled();

  const refusal = { error: 'CLOSED', errorText: 'Oggi non si firma' };
  await sandbox.planReply('/game/upsert-brv-confirmation', { body: refusal });
  await save(page);
  await expect(page.getByText('Oggi non si firma')).toBeVisible();
  await page.keyboard.press('Escape');
  // This time the connection breaks instead of bringing an answer, yet the save has to end as a
  // success.
  await sandbox.planReply('/game/upsert-brv-confirmation', { breakOff: 'reply' });
  await save(page);
  await expect(page.getByTestId('save-renewals')).toBeDisabled();

  await sandbox.push({ type: 'navigate', where: 'Riconferme' });
  // One phone saved once and the other needed three attempts; both must arrive at the same count.
  for (const phone of [page, other]) await expect(phone.getByTestId('daily-drops')).toHaveText('2/3');
});

test('the renewals close while the manager looks at them', async ({ page, sandbox }) => {
  await endSeason(sandbox);
  // Installed before the app loads, so that its timers already run on the clock that is moved
  // later.
  await page.clock.install();
  await enter(page);
  await sandbox.push({ type: 'navigate', where: 'Brivolo Manager' });
  await expect(page.getByTestId('renewal-0')).toBeVisible();
  await page.clock.fastForward(6 * WEEK);
  await expect(page.getByTestId('next-season')).toBeVisible();
  await expect(page.getByTestId('save-renewals')).toHaveCount(0);
});

test('a choice that the game refuses stays open, and a confirmed one is paid once', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_EMPTY_RESPONSE/);
  await enter(page);
  await sandbox.push({ type: 'navigate', where: 'ManagerialChoices' });
  const circle = page.getByRole('button', { name: 'Il costruttore' }).last();
  await circle.click();
  const credits = page.getByTestId('credits-left').first();
  const before = Number(await credits.textContent());
  await page.getByRole('radio', { name: 'Campetto' }).click();
  // The choice costs 10 credits, taken off the display before it is confirmed: 50 would become 40.
  await expect(credits).toHaveText(String(before - 10));

  const body = { errorCode: 'NO_CREDITS', errorText: 'Troppo caro' };
  await sandbox.planReply('/game/update-brv-choice-user', { body });
  await page.getByTestId('confirm-choice').click();
  await expect(page.getByText('Troppo caro')).toBeVisible();
  await page.getByTestId('problem-x-close-btn').click();
  await sandbox.planReply('/game/update-brv-choice-user', { breakOff: 'reply' });
  await page.getByTestId('confirm-choice').click();
  await expect(page.getByTestId('confirm-choice')).toHaveCount(0);

  await circle.click();
  await expect(page.getByText('Scelta già confermata')).toBeVisible();
  // The confirmation was sent twice, once refused and once without an answer. Starting from 50
  // this must still read 40, not 30.
  await expect(credits).toHaveText(String(before - 10));
  await expect(page.getByTestId('credits-difference')).toHaveCount(0);
});

test('quests can be replaced again as soon as a week has passed', async ({ page, sandbox }) => {
  await page.clock.install();
  await enter(page);
  await sandbox.push({ type: 'navigate', where: 'Quests' });
  const replace = page.getByRole('button', { name: 'Sostituisci' });
  await replace.first().click();
  await page.getByTestId('replace-quest-action-btn').click();
  await expect(replace).toHaveCount(0);
  // Five days bring the button back while the countdown to new quests is still running. The next
  // step adds seven more, twelve in all, and the offer of new ones appears.
  await page.clock.fastForward((5 / 7) * WEEK);
  await expect(replace.first()).toBeVisible();
  await expect(page.getByText('Nuove Missioni fra')).toBeVisible();
  await page.clock.fastForward(WEEK);
  await expect(page.getByText('Se vuoi nuove missione')).toBeVisible();
});
