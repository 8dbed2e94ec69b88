/*
 * Drives the manager home in a browser against a sandbox server whose clock, match day and replies
 * the tests control. Most tests plan replies or shift time first, then open a page through a
 * pushed message and check what the page shows. Where an answer is lost or a request broken off,
 * the checks also cover how often the app asked and whether a failure appeared. Replies have to be
 * planned before the action that uses them up, and errors that a test provokes are announced in
 * expectedErrors.
 */
import type { Page } from '@playwright/test';
import { settings } from '../sandbox/settings';
import { watchFailures } from './support/failures';
import { openSignedIn, signIn } from './support/signIn';
import { expect, test } from './support/test';

const HOUR = 3_600_000;

/**
 * Waiting for the home button shows that the sign-in is through, so a message pushed afterwards
 * meets a running app.
 */
async function enter(page: Page) {
  await page.goto('/');
  await signIn(page, { ...settings.demo, email: 'ornella.bravetti@brivolo.example' });
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
}

test("the home scrolls down to the manager's buildings", async ({ page, sandbox }) => {
  await enter(page);
  await sandbox.push({ type: 'navigate', where: 'Brivolo Manager', text: '' });
  // The wheel acts where the mouse is, so the pointer must first be over the page that is to
  // scroll.
  await page.getByTestId('tile-rules_title').hover();
  // A single turn of the wheel may come before the content has its full height. Scrolling is
  // therefore repeated until the stadium comes into view, with a short wait in each round.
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
  await enter(page);
  await sandbox.push({ type: 'navigate', where: 'Brivolo Manager', text: '' });
  const before = page.getByTestId('previous-results');
  const liveScore = page.getByTestId('live-score');
  // innerText below reads once and does not wait, so the score must be there before the old
  // results are noted.
  await expect(liveScore).toHaveText(/\d$/);
  const oldResults = await before.innerText();

  for (const path of ['/game/get-brv-matches', '/game/get-brv-previous-matches']) {
    // Both reads fail four times, so the new day cannot be had at once. In that gap the old score
    // and results must go rather than stand in for the new ones.
    await sandbox.planReply(path, { status: 500, times: 4 });
  }
  await sandbox.setMatchDay(settings.matchDay + 1);
  // Tells the app that its visibility has changed, which makes it look again without a reload.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange', { bubbles: true })));
  await expect(liveScore).toHaveCount(0);
  await expect(before).toHaveCount(0);

  // The long timeout leaves room for the app to get past the planned failures by asking again.
  await expect(page.getByTestId('open-lineup')).toBeVisible({ timeout: 40_000 });
  await expect(before).toBeVisible();
  expect(await before.innerText()).not.toBe(oldResults);
});

test('the home asks again for what a bad line has kept from it', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_EMPTY_RESPONSE/);
  await enter(page);
  // Two requests are cut off, so the digit below can come only from a later one that the app sends
  // by itself.
  await sandbox.planReply('/game/get-medals', { breakOff: 'request', times: 2 });
  await sandbox.push({ type: 'navigate', where: 'Brivolo Manager', text: '' });
  await expect(page.getByTestId('game-medals')).toHaveText(/\d/);
});

test('a badge is the manager’s although nobody answers, and the last of several counts', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_EMPTY_RESPONSE/);
  await enter(page);
  const hasFailed = await watchFailures(page);
  // A path that has not been called yet has no entry, and counts as 0.
  const calls = async (name: string) => (await sandbox.countCalls())[`/game/${name}`] ?? 0;

  await sandbox.push({ type: 'navigate', where: 'Seleziona Badge' });
  const badge = (place: number) => page.getByRole('radio').nth(place);
  await expect(badge(0)).not.toBeChecked();
  const readBefore = await calls('get-badges');
  // The choice reaches the server and only its answer is lost, so the app has to read the badges
  // to learn what holds.
  await sandbox.planReply('/game/update_brv_info', { breakOff: 'reply' });
  // The network that has lost the answer loses the next ones, too.
  await sandbox.planReply('/game/get-badges', { breakOff: 'request', times: 2 });
  await badge(0).click();
  // Requests that are broken off count as well: two lost and one answered make three. With 1 read
  // before, the count must come to 4.
  await expect.poll(() => calls('get-badges')).toBe(readBefore + 3);
  await expect(badge(0)).toBeChecked();

  // However long the first choice takes.
  await sandbox.planReply('/game/update_brv_info', { waitMs: 1000 });
  // The answer to this choice takes a second, so the next click falls while it is still under way.
  await badge(1).click();
  await badge(2).click();
  // One call for each of the three clicks: the choice whose answer was lost is not sent again.
  await expect.poll(() => calls('update_brv_info')).toBe(3);
  await page.goBack();
  await sandbox.push({ type: 'navigate', where: 'Seleziona Badge' });
  await expect(badge(2)).toBeChecked();
  expect(await hasFailed()).toBe(false);
});

test('the special event is accepted although nobody answers', async ({ page, sandbox, expectedErrors }) => {
  expectedErrors.push(/update-match/);
  await enter(page);
  await sandbox.push({ type: 'navigate', where: 'Scegli Creator' });
  await page.getByTestId('creator-level-1').click();
  await page.getByTestId('extract-creator').click();
  await expect(page.getByTestId('drawn-creator')).toBeVisible();

  await sandbox.push({ type: 'navigate', where: 'Brivolo Manager' });
  const invitation = page.getByTestId('challenge-event');
  await invitation.click();
  // Watching starts once the invitation is open, just before the answer that gets lost.
  const hasFailed = await watchFailures(page);
  await sandbox.planReply('/game/update-match', { breakOff: 'reply' });
  await page.getByTestId('challenge-action-btn').click();
  await expect(invitation).toHaveCount(0);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await hasFailed()).toBe(false);
});

test('whoever has no team is led to where he makes one, and back to the home', async ({ page, sandbox }) => {
  await openSignedIn(page);
  const welcome = page.getByRole('heading', { name: 'Benvenuto Coach!' });
  for (const where of ['Brivolo Manager', 'Game', 'Quests', 'Rosa', 'Recap Giornata', 'CapoPalestra']) {
    await sandbox.push({ type: 'navigate', where });
    // The page's name is passed as the message, so a failure tells which round of the loop it was.
    await expect(welcome, where).toBeInViewport();
    await page.getByTestId('navigationID-Home').click();
    await expect(page.getByTestId('home-news')).toBeInViewport();
    // The heading must be gone before the next round, or that round could pass on the old one.
    await expect(welcome).toHaveCount(0);
  }
});

test('a phone that has slept over the deadline wakes up after it', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  // The sign-in has run out meanwhile, and is renewed.
  expectedErrors.push(/status of 401/);
  // The clock has to be in place before the page loads, so that the app's timers run on it.
  await page.clock.install();
  await enter(page);
  await page.getByTestId('BRV-btn-MTB').click();
  await expect(page.getByTestId('open-lineup')).toBeInViewport();

  // The server moves first. When the page wakes, both sides are three hours on and agree that the
  // deadline is over.
  await sandbox.setClock(Date.now() + 3 * HOUR);
  // Time goes by, and no timer hears of it.
  await page.clock.setSystemTime(Date.now() + 3 * HOUR);
  // With no timer fired, this event is what tells the app to look at the time again.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange', { bubbles: true })));
  await expect(page.getByTestId('open-live')).toBeInViewport();
  await expect(page.getByTestId('open-lineup')).toHaveCount(0);
  await expect(page.getByTestId('live-score')).toHaveText(/\d$/);
});

test('a phone whose clock is three hours fast has as much time as all others', async ({ page }) => {
  await page.clock.install({ time: Date.now() + 3 * HOUR });
  await enter(page);
  await page.getByTestId('BRV-btn-MTB').click();
  // One or two hours are left by the server's time. Reckoned by the phone's own clock, three hours
  // ahead, the deadline would already have passed.
  await expect(page.getByTestId('open-lineup')).toHaveText(/0[12]h/);
  await page.getByTestId('tile-market_title').click();
  await expect(page.getByTestId('market-open')).toBeVisible();
  await expect(page.getByTestId('navigationID-BRV')).toBeVisible();
});
