/*
 * Follows the probable line-ups from both sides: a reader moves between clubs, indexes and match
 * days, and a creator gives advice and a forecast which a follower then sees on another phone.
 * Clubs, players and advice are recognised by their accessible names, read from the page at run
 * time, so the tests hold no fixed fixtures. Refused savings are mixed in to show that the page
 * returns to the last saved value.
 */
import type { Page } from '@playwright/test';
import type { ProbableLineups } from '@/store/records/seasons';
import { settings } from '../sandbox/settings';
import { post } from './support/evening';
import { signIn } from './support/signIn';
import { expect, test } from './support/test';

const creator = { email: 'ziapalmira@brivolo.example', password: settings.demo.password };

async function openLineups(page: Page, credentials?: typeof creator) {
  await page.goto('/');
  await signIn(page, credentials);
  await page.getByRole('button', { name: 'Probabili' }).click();
  await expect(starters(page)).toBeVisible();
}

/**
 * openLineups may use this although it is declared further down, because it is called only after
 * the whole module has loaded.
 */
const starters = (page: Page) => page.getByTestId('titolari');
const index = (page: Page, place: number) => page.getByTestId(`index-chip-${place}-CF`);
const card = (page: Page) => page.getByTestId('creator-forecast');

/** Presses a club of the match day, and tells its name. */
async function chooseClub(page: Page, button: string): Promise<string> {
  const club = page.getByTestId(button);
  await club.click();
  return (await club.getAttribute('aria-label')) ?? '';
}

test('from club to club, with the forecasts of whoever is followed, into the next match day', async ({
  page,
  sandbox,
}) => {
  await openLineups(page);
  const heading = (name: string) => page.getByRole('heading', { name, exact: true });
  // Kept until the end, where the next match day must put another club in this place.
  const first = (await page.getByTestId('team1-0').getAttribute('aria-label')) ?? '';
  await expect(heading(first)).toBeVisible();

  const second = await chooseClub(page, 'team2-1');
  await expect(heading(second)).toBeVisible();
  await expect(heading(first)).toBeHidden();

  await expect(card(page)).toBeHidden();
  // The forecast card depends on the chosen index: place 2 brings up the creator's card, place 0
  // takes it away.
  await index(page, 2).click();
  await expect(card(page)).toContainText('Zia Palmira');
  await index(page, 0).click();
  await expect(card(page)).toBeHidden();

  await sandbox.setMatchDay(settings.matchDay + 1);
  // Moving the match day changes only the sandbox. This event imitates the return to the app, the
  // moment at which it looks for news.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange', { bubbles: true })));
  const next = page.getByTestId('team1-0');
  await expect(next).not.toHaveAccessibleName(first);
  await expect(next).toBeChecked();
  const club = (await next.getAttribute('aria-label')) ?? '';
  await expect(heading(club)).toBeVisible();
  // Asked of the service after the change of day, so the rows are compared with the new line-ups.
  const lineups: ProbableLineups = await post(sandbox, '/main/exp-lineups', {});
  for (const entry of lineups[club]?.starters ?? []) {
    await expect(starters(page).getByTestId(`row-${entry?.player_id}`)).toBeVisible();
  }
});

test('a creator advises and forecasts, whatever index he looks at, and his followers see what was saved', async ({
  page,
  newPhone,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/deployability\/update/, /update-match/);
  await openLineups(page, creator);
  // The lookbehind drops names that end in advice already given: "Consigli X" matches, "Consigli X
  // up" does not.
  const withoutAdvice = starters(page).getByRole('button', { name: /^Consigli .*(?<! (up|down|bet))$/ });
  // The locator above stops matching once advice is given. The label is therefore read first, and
  // the next locator finds the same button by that part of its name in either state.
  const label = (await withoutAdvice.first().getAttribute('aria-label')) ?? '';
  const advice = starters(page).getByRole('button', { name: label });
  await advice.click();
  await expect(advice).toHaveAccessibleName(`${label} up`);
  // The second press would move the advice on from "up". Once the saving has failed, "up" must be
  // back.
  await sandbox.planReply('/main/deployability/update', { status: 400, times: 3 });
  await advice.click();
  await expect(page.getByText('Modifica non salvata')).toBeVisible();
  await expect(advice).toHaveAccessibleName(`${label} up`);

  const goals = card(page).getByTestId('forecast-home');
  await goals.fill('14');
  await goals.press('Enter');
  // Waits until 14 has reached the service, since the two rejected entries below must fall back to
  // it.
  await expect.poll(async () => (await sandbox.countCalls())['/main/calendar/update-match']).toBe(1);
  // Text that is no number is dropped on leaving the field.
  await goals.fill('tanti');
  await goals.press('Tab');
  await expect(goals).toHaveValue('14');
  await sandbox.planReply('/main/calendar/update-match', { status: 400, times: 3 });
  await goals.fill('15');
  await goals.press('Tab');
  await expect(goals).toHaveValue('14');

  const follower = await newPhone();
  await openLineups(follower);
  await index(follower, 2).click();
  // The home goals are the 14 that was saved, not the refused 15; the dash stands where no away
  // goals were entered.
  await expect(card(follower)).toContainText('Pronostico14-');
  const player = label.replace('Consigli ', '');
  await expect(card(follower).getByRole('button', { name: player })).toBeVisible();
});
