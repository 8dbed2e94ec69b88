/*
 * Tests questions about a line-up between the person who asks and the creators who answer, each on
 * a phone of his own. The tests cover two answers to one public question, a live session with
 * questions in a row, and a match day that changes while both sides are still writing. Where the
 * asker has to wait for news, the test moves his browser's clock forward instead of waiting.
 */
import type { Page } from '@playwright/test';
import { settings } from '../sandbox/settings';
import { openSignedIn, signIn } from './support/signIn';
import { expect, test } from './support/test';

const openAdvice = (page: Page) => page.getByText('Consigli', { exact: true }).click();

/** Signed in as a creator, with what he is asked in front of him. */
async function openDesk(phone: Page, creator: string) {
  await phone.goto('/');
  await signIn(phone, { email: `${creator}@brivolo.example`, password: settings.demo.password });
  await openAdvice(phone);
}

/** The demo person's two defenders in doubt. */
async function askAbout(page: Page, comment: string) {
  await page.getByTestId('advice-type-ballottaggio').click();
  await page.getByTestId('advice-comment').fill(comment);
  await page.getByTestId('create-advice-action-btn').click();
}

/**
 * The player is chosen by his place among those shown, 0 being the first. The comment may be
 * empty.
 */
async function answer(desk: Page, player: number, comment: string) {
  await desk
    .getByTestId(/^advice-player-/)
    .nth(player)
    .click();
  await desk.getByTestId('advice-comment').fill(comment);
  await desk.getByTestId('advice-action-btn').click();
}

const entries = (page: Page) => page.getByTestId('advice-entry');
/** In the browser's time: people's phones ask for news every 20 s. */
const nextNews = (page: Page) => page.clock.fastForward(20_000);

test('two creators answer one question at the same time, and the asker reads both', async ({
  page,
  newPhone,
}) => {
  // The clock is installed before the app loads, so that the timers it starts obey the later
  // jumps.
  await page.clock.install();
  await openSignedIn(page);
  await openAdvice(page);
  const askEverybody = page.getByTestId('ask-everybody-btn');
  await askEverybody.click();
  await askAbout(page, 'Chi gioca di più?');
  await expect(entries(page)).toHaveText(/Pubblica/);
  // While his public question is open, the asker cannot put another one to everybody.
  await expect(askEverybody).toBeDisabled();

  // Both creators have the question open before either answers; otherwise the first answer could
  // take it off the other's list.
  const desks = await Promise.all(
    ['ziapalmira', 'radiorigorino'].map(async (creator) => {
      const desk = await newPhone();
      await openDesk(desk, creator);
      await desk.getByText('Pubbliche').click();
      await entries(desk).click();
      await expect(desk.getByText('Chi gioca di più?')).toBeVisible();
      return desk;
    }),
  );
  const words = ['Il primo, senza dubbi', 'Per noi il secondo'];
  await entries(page).click();
  // Each desk picks the player its words speak of: desk 0 the first, desk 1 the second.
  await Promise.all(desks.map((desk, place) => answer(desk, place, words[place] ?? '')));
  // An answered question leaves the list of the creator who answered it.
  for (const desk of desks) await expect(entries(desk)).toHaveCount(0);

  // Who waits in front of his question reads the first answer there.
  await nextNews(page);
  // Either answer may have come first, so the pattern accepts both texts, but just one of them may
  // be on show.
  await expect(page.getByText(new RegExp(words.join('|')))).toHaveCount(1);
  await page.getByTestId('advice-x-close-btn').click();
  await expect(entries(page)).toHaveCount(2);
  // The names stand in the same order as the desks above, so the place finds the words that each
  // creator wrote.
  for (const [place, creator] of ['Zia Palmira', 'Radio Rigorino'].entries()) {
    await entries(page).filter({ hasText: creator }).click();
    await expect(page.getByText(words[place] ?? '')).toBeVisible();
    await page.getByTestId('advice-x-close-btn').click();
  }
});

test('a creator goes live, is asked by who sees it, and answers one question after the other', async ({
  page,
  newPhone,
}) => {
  await page.clock.install();
  await openSignedIn(page);
  await openAdvice(page);
  const card = page.getByTestId('ask-ziapalmira');
  await expect(card).toContainText('Offline');

  const desk = await newPhone();
  await openDesk(desk, 'ziapalmira');
  await desk.getByText('Vai in Live').click();
  await expect(desk.getByText('Termina Live')).toBeVisible();

  // The asker's page learns that the creator is live only when it next asks for news.
  await nextNews(page);
  await expect(card).toContainText('In Live Ora');
  await card.getByText('Chiedi in Live').click();
  await askAbout(page, 'Una in diretta');
  await expect(card).toContainText('Attendi');
  // After a live question the card makes the asker wait. Five minutes on his clock are enough for
  // it to let him ask again.
  await page.clock.fastForward('05:00');
  await card.getByText('Chiedi in Live').click();
  await askAbout(page, 'Un’altra in diretta');

  await expect(entries(desk)).toHaveCount(2);
  // Only the first question is opened by hand. After its answer the second must appear by itself,
  // as the check below expects.
  await entries(desk).first().click();
  await expect(desk.getByText('Una in diretta')).toBeVisible();
  await answer(desk, 0, '');
  await expect(desk.getByText('Un’altra in diretta')).toBeVisible();
  await answer(desk, 1, '');
  await expect(entries(desk)).toHaveCount(0);
});

test('the next match day takes neither a half-written answer nor a half-written question', async ({
  page,
  newPhone,
  sandbox,
}) => {
  await openSignedIn(page);
  await openAdvice(page);
  await page.getByTestId('ask-everybody-btn').click();
  await askAbout(page, 'Chi gioca?');
  await expect(entries(page)).toHaveCount(1);
  // The form for a private question is opened and left unsent, to see whether it outlives the
  // change of day.
  await page.getByTestId('ask-ziapalmira').getByText('Chiedi in Privato').click();

  const desk = await newPhone();
  await openDesk(desk, 'ziapalmira');
  await desk.getByText('Pubbliche').click();
  await entries(desk).click();
  // The answer has its comment but no player yet, so it is half-written when the day changes.
  await desk.getByTestId('advice-comment').fill('Sempre il primo');

  await sandbox.setMatchDay(settings.matchDay + 1);
  // The wait for the new calendar starts before the event that makes the page fetch it. Going on
  // without the reply could test the old match day.
  const read = desk.waitForResponse('**/calendario/next-matches');
  await desk.evaluate(() => document.dispatchEvent(new Event('visibilitychange', { bubbles: true })));
  await read;
  await desk
    .getByTestId(/^advice-player-/)
    .first()
    .click();
  await expect(desk.getByTestId('advice-comment')).toHaveValue('Sempre il primo');
  await desk.getByTestId('advice-action-btn').click();
  // The button goes once the answer has been sent, so the count below comes after the call.
  await expect(desk.getByTestId('advice-action-btn')).toBeHidden();
  expect((await sandbox.countCalls())['/main/advice-response/create']).toBe(1);

  // This fills in the form that was opened before the day changed; nothing opens it again.
  await askAbout(page, 'E domenica?');
  // The check needs exactly one entry, so the public question of the day before is no longer
  // listed beside the new one.
  await expect(entries(page)).toHaveText(/Premium/);
  // A private question reaches the creator under another tab than the public ones.
  await desk.getByText('Abbonati').click();
  await entries(desk).click();
  await expect(desk.getByText('E domenica?')).toBeVisible();
});
