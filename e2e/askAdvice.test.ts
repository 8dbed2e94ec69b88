/*
 * Asks a creator for private advice in a second league and checks that the question survives a
 * switch of league, a refusal and a lost answer. The second league is imported through direct
 * requests that borrow the page's own token, and a reload lets the app find it. The players chosen
 * after the switch are remembered and compared with the request that finally arrives.
 */
import type { Page } from '@playwright/test';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

const CREATE = '/main/advice-request/create';

/** As the person does on another phone. This one knows of it when it is opened again. */
async function importLeague(page: Page, lega: string) {
  // The wait starts before the reload, or the request carrying the token could pass unnoticed.
  const sent = page.waitForRequest((request) => !!request.headers().authorization);
  await page.reload();
  const { authorization = '' } = (await sent).headers();
  const ask = async (path: string, data: object) =>
    (await page.request.post(`/main/season/${path}`, { headers: { authorization }, data })).json();
  // Takes the first team entry of the answer, with its id and its list of teams, and the import
  // then selects the first of those.
  const [{ id: competition_id, teams }] = (await ask('get-base-info-lega', { lega })).teams;
  await ask('import-league', { lega, competition_id, selectedTeam: teams[0] });
  await page.reload();
}

/**
 * A locator is evaluated anew at each use, so this one follows the selection as it changes.
 */
const chosenPlayers = (page: Page) =>
  page.getByTestId(/^row-/).filter({ has: page.getByRole('checkbox', { checked: true }) });

test('a question asked in another league keeps all that was typed until it arrives, once', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/403/, /ERR_EMPTY_RESPONSE/);
  await openSignedIn(page);
  await importLeague(page, 'lega-dei-cugini');
  await page.getByText('Consigli', { exact: true }).click();
  await page.getByTestId('ask-ziapalmira').getByText('Chiedi in Privato').click();
  await page.getByTestId('advice-type-ballottaggio').click();
  await page.getByTestId('advice-comment').fill('Chi gioca?');
  await page.getByTestId(/^row-/).nth(2).click();
  await expect(chosenPlayers(page)).toHaveCount(3);
  const before = await chosenPlayers(page).allTextContents();

  await page
    .getByTestId(/^league-chip/)
    .and(page.getByRole('button', { pressed: false }))
    .click();
  await expect(chosenPlayers(page)).toHaveCount(2);
  const asked = await chosenPlayers(page).allTextContents();
  // Fails if all the players now chosen were already chosen before the switch; at least one has to
  // be new.
  expect(before).not.toEqual(expect.arrayContaining(asked));

  const confirm = page.getByTestId('create-advice-action-btn');
  await sandbox.planReply(CREATE, { status: 403, times: 3 });
  await confirm.click();
  await expect(page.getByRole('alert').filter({ hasText: 'Operazione non riuscita' })).toBeVisible();
  await expect(page.getByTestId('advice-comment')).toHaveValue('Chi gioca?');
  await sandbox.planReply(CREATE, { breakOff: 'reply' });
  await confirm.click();
  await expect(confirm).toBeHidden();

  // A click needs exactly one matching element, so a question stored twice would make this step
  // fail.
  await page.getByTestId('advice-entry').click();
  await expect(page.getByText('Chi gioca?')).toBeVisible();
  await expect(page.getByTestId(/^advice-player-/)).toHaveCount(asked.length);
});
