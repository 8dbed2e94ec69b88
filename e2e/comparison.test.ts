/*
 * Checks the page that compares players in pairs: a season chosen for one player must leave the
 * other alone, and a trade must be judged and remembered for the league in which it was put
 * together. The leagues are switched by signing out, planning another answer for the seasons, and
 * signing in again.
 */
import type { Page } from '@playwright/test';
import { openSignedIn, signIn, signOut } from './support/signIn';
import { expect, test } from './support/test';

/** The choosers of the pairs from the top, the left one of each first. */
const choosers = (page: Page) => page.getByTestId(/^compared-[01]$/);
const rating = (page: Page) => page.getByTestId('trade-rating');

async function openTrades(page: Page) {
  await page.getByRole('button', { name: 'Scambi' }).click();
  // A name in capitals shows that a player has been filled in, so the choosers are ready for use.
  await expect(choosers(page).first()).toHaveAccessibleName(/^[A-Z]+$/);
}

/**
 * Places count through the pairs: 0 and 1 are the first pair, 2 and 3 the second.
 */
async function pick(page: Page, place: number, name: string) {
  await choosers(page).nth(place).click();
  await page.getByTestId('search-player-CTM').fill(name);
  await page.getByTestId(/^row-/).getByText(name).click();
  await expect(choosers(page).nth(place)).toHaveAccessibleName(name);
}

/** In how many matches each of two players was rated, with the words between. */
const BOTH_COUNTS = /^\d+\D+\d+$/;

test('a person looks at another season of one player, and judges trades league by league', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  await openSignedIn(page);
  await openTrades(page);
  const share = page.getByRole('button', { name: /^Titolarità [\d.]+ % partite a voto$/ });
  await share.first().click();
  await expect(page.getByText('% partite a voto')).toBeVisible();
  // The labels of both players are kept, to tell later which of them changed.
  const shares = await share.evaluateAll((all) => all.map((one) => one.getAttribute('aria-label')));
  await page.getByRole('radio', { name: 'GENERALI' }).first().click();
  const row = page.getByTestId('compared-presenze').first();
  await expect(row).toHaveText(BOTH_COUNTS);
  const before = await row.innerText();
  await page
    .getByRole('button', { name: /24\/25$/ })
    .first()
    .click();
  await page.getByText('22/23').click();
  // The text read from the screen has line breaks between its parts, but the text compared here
  // has none, so they are taken out. Otherwise the check would pass without any change.
  await expect(row).not.toHaveText(before.replaceAll('\n', ''));
  await expect(row).toHaveText(BOTH_COUNTS);
  // The last line is the right player's count: "30", a label and "28" would give 28. Only the left
  // player's season was changed, so it must stay.
  expect((await row.innerText()).split('\n').at(-1)).toBe(before.split('\n').at(-1));

  await expect(share.first()).not.toHaveAccessibleName(shares[0] ?? '');
  await expect(share.nth(1)).toHaveAccessibleName(shares[1] ?? '');

  await pick(page, 2, 'GRANSASSI');
  await pick(page, 3, 'LIDORENSI');
  await expect(rating(page)).toHaveText('Scambio Svantaggioso');
  await page.getByTestId('navigationID-Home').click();
  await signOut(page);

  // The league that this person used last is another one now, of which the sandbox has no teams.
  expectedErrors.push(/404.*season\/teams/);
  const colleagues = { season_id: 'colleghi', name: 'Colleghi', season_type: 'mantra' };
  await sandbox.planReply('/main/seasons', { body: [colleagues], times: 100 });
  await signIn(page);
  await openTrades(page);
  await expect(choosers(page)).toHaveCount(4);
  // The same two players the other way round must get the opposite verdict.
  await pick(page, 2, 'LIDORENSI');
  await pick(page, 3, 'GRANSASSI');
  await expect(rating(page)).toHaveText('Scambio Vantaggioso');
  await page.getByTestId('navigationID-Home').click();
  await signOut(page);

  await sandbox.forgetPlans();
  await signIn(page);
  await openTrades(page);
  // Back in the first league its own trade returns, not the one just made in the other.
  await expect(choosers(page).nth(2)).toHaveAccessibleName('GRANSASSI');
  await expect(rating(page)).toHaveText('Scambio Svantaggioso');
});
