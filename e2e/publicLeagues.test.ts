/*
 * Follows public leagues from the board where strangers find them to the auction. Several phones
 * run side by side against one sandbox, so what one of them does has to show on the others without
 * a reload. `openBoard` brings them all to the same starting point. Calls are broken off either
 * before the service hears of them or after it has acted, and the app has to end in the right
 * state in both cases.
 */
import type { Page } from '@playwright/test';
import { settings } from '../sandbox/settings';
import type { Control } from './support/control';
import { signIn } from './support/signIn';
import { expect, test } from './support/test';

/**
 * A card is found by any text it contains, and the default is the league that most of these steps
 * are about.
 */
const card = (page: Page, name = 'Sei amici e un pallone') =>
  page.getByTestId('league-card').filter({ hasText: name });
const members = (page: Page) => page.getByTestId('league-member');
const confirm = (page: Page) => page.getByRole('dialog').getByRole('button', { name: 'Conferma' });

/**
 * Takes pairs of a phone and the part of the email address before the @. The phones sign in one
 * after another.
 */
async function openBoard(sandbox: Control, ...phones: [Page, string][]) {
  for (const [phone, name] of phones) {
    await phone.goto('/');
    await signIn(phone, { email: `${name}@brivolo.example`, password: settings.demo.password });
    await expect(phone.getByTestId('Home-btn-MTB')).toBeVisible();
  }
  // One push opens the board on all these phones, so it may go out only when the last of them is
  // signed in.
  await sandbox.push({ type: 'navigate', where: 'Trova Revidazurid' });
  for (const [phone] of phones) await expect(card(phone)).toBeVisible();
}

test('strangers become a league: one joins, they talk, its organiser closes it, and the auction opens', async ({
  page: ivo,
  sandbox,
  newPhone,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_EMPTY_RESPONSE|ERR_CONNECTION|findfanta\/join/);
  const demo = await newPhone();
  await openBoard(sandbox, [ivo, 'ivo.soldarelli'], [demo, 'demo']);

  await card(demo).click();
  // The service never gets this request, so the phone has to show an error and let him try again.
  await sandbox.planReply('/main/findfanta/join', { breakOff: 'request' });
  await demo.getByTestId('join-league').click();
  await expect(demo.getByRole('alert')).toBeVisible();
  // Done, although the phone never hears of it.
  await sandbox.planReply('/main/findfanta/join', { breakOff: 'reply' });
  // The service has now let him in, but the phone gets no answer. That the chat opens shows that
  // the app found out by itself.
  await demo.getByTestId('join-league').click();
  await demo.getByTestId('league-tab-chat').click();
  await demo.getByTestId('chat-text').fill('Ciao a tutti');
  await demo.getByTestId('chat-send').click();

  await card(ivo).click();
  // The newcomer is the third member, and he is listed once although he pressed the button twice.
  await expect(members(ivo)).toHaveCount(3);
  await expect(ivo.getByTestId('unseen-messages')).toHaveText('1');
  await ivo.getByTestId('league-tab-chat').click();
  await expect(ivo.getByText('Ciao a tutti')).toBeVisible();
  await expect(ivo.getByTestId('unseen-messages')).toBeHidden();

  await ivo.getByTestId('league-tab-info').click();
  // The newcomer stands last. The name in the dialog confirms that it is he who will be removed.
  await members(ivo).last().getByTestId('remove-member').click();
  await expect(ivo.getByRole('dialog')).toContainText('Team #3');
  await confirm(ivo).click();
  // He did not ask for anything.
  await expect(demo.getByTestId('chat-text')).toBeHidden();
  await expect(demo.getByText('Non fai più parte di questa lega')).toBeVisible();
  // The organiser himself cannot enter the auction either until the league is confirmed.
  await expect(ivo.getByTestId('access-league')).toBeDisabled();
  await ivo.getByTestId('confirm-league').click();
  // The dialog has to stay open with its message, because the second attempt is made from the same
  // dialog.
  await sandbox.planReply('/main/findfanta/confirm-league', { breakOff: 'request' });
  await confirm(ivo).click();
  await expect(ivo.getByRole('dialog').getByText('Operazione non riuscita')).toBeVisible();
  await sandbox.planReply('/main/findfanta/confirm-league', { breakOff: 'reply' });
  await confirm(ivo).click();
  await expect(ivo.getByRole('dialog')).toBeHidden();
  await expect(ivo.getByTestId('confirm-league')).toHaveText('Lega Confermata', { ignoreCase: true });
  // The sheet still offers him to join, but the league is closed by now. He has to be told this
  // reason, not just that something failed.
  await demo.getByTestId('join-league').click();
  await expect(demo.getByRole('alert')).toHaveText('Questa lega non accetta più iscritti');
  await ivo.getByTestId('access-league').click();
  await expect(ivo.getByTestId('league-info')).not.toBeInViewport();
});

test('who leaves a closed league finds neither its chat nor its auction any more', async ({
  page: ivo,
  sandbox,
  newPhone,
  expectedErrors,
}) => {
  expectedErrors.push(/remove-user-from-league/);
  const tullio = await newPhone();
  await openBoard(sandbox, [ivo, 'ivo.soldarelli'], [tullio, 'tullio.gaspardi']);
  await card(tullio).click();
  await expect(tullio.getByRole('heading', { name: 'Sei amici e un pallone' })).toBeInViewport();
  await expect(tullio.getByTestId('access-league')).toBeDisabled();
  // What surrounds the disabled button explains it. A forced click on the button would not wait for the sheet to rest.
  await tullio.getByTestId('access-league').locator('..').click();
  await expect(tullio.getByRole('tooltip')).toHaveText(/solo se la lega è confermata/);
  await tullio.keyboard.press('Escape');
  await card(ivo).click();
  await ivo.getByTestId('confirm-league').click();
  await confirm(ivo).click();
  await expect(ivo.getByTestId('access-league')).toBeEnabled();
  // Nothing was pressed on this phone: the confirmation made on the other one unlocks the button
  // here.
  await expect(tullio.getByTestId('access-league')).toBeEnabled();
  // A click needs exactly one match, so a member who is not the organiser sees this button once,
  // and it removes him.
  await tullio.getByTestId('remove-member').click();
  // He is out although the reply is lost, so dialog, sheet and card have to disappear as after a
  // normal answer.
  await sandbox.planReply('/main/remove-user-from-league', { breakOff: 'reply' });
  await confirm(tullio).click();
  await expect(tullio.getByRole('dialog')).toBeHidden();
  await expect(tullio.getByTestId('league-info')).toBeHidden();
  await expect(card(tullio)).toBeHidden();
});

test('an invitation to a public league is shown once and leads into it', async ({ page, sandbox }) => {
  await openBoard(sandbox, [page, 'demo']);
  await card(page, 'Lega Ultimo Minuto').click();
  const link = await page.getByTestId('league-link').textContent();
  await page.getByTestId('league-sheet-close').click();
  await expect(page.getByTestId('league-link')).toBeHidden();

  await page.getByTestId('open-league-link').click();
  // The link stands in the middle of a message, as people pass it on, and the app has to pick it
  // out.
  await page.getByTestId('join-by-link-text').fill(`Vieni anche tu: ${link}`);
  await page.getByTestId('join-by-link-action-btn').click();
  await expect(page.getByTestId('league-rules')).toBeInViewport();
  await expect(page.getByRole('heading', { name: 'Lega Ultimo Minuto' })).toBeInViewport();
  // This only asks that the text exists, since it may lie further down than the sheet shows.
  await expect(page.getByText('Asta veloce, rilanci liberi')).toBeAttached();
  await page.getByTestId('join-league').click();
  await expect(page.getByTestId('open-league-link')).toBeInViewport();
  // An invitation left under this key could be shown again, though it has been dealt with.
  expect(await page.evaluate(() => localStorage.getItem('league'))).toBeNull();
});

test('filter and search narrow the leagues of others alone', async ({ page, sandbox }) => {
  await openBoard(sandbox, [page, 'demo']);
  await page.getByTestId('open-league-filter').click();
  await page.getByTestId('filter-type').click();
  // The exact match passes over longer texts such as "Mantra per pazienti". Of those that remain,
  // the last one in the page is taken.
  await page.getByText('Mantra', { exact: true }).last().click();
  await page.getByTestId('league-filter-action-btn').click();
  await expect(card(page)).toBeHidden();
  await expect(card(page, 'Mantra per pazienti')).toBeVisible();
  await page.getByTestId('search-league').fill('nessuna così');
  await expect(page.getByText('Nessuna lega trovata')).toBeVisible();
  // This league stays although neither its name nor anything else was searched for: the search is
  // meant for the leagues of others.
  await expect(card(page, 'Lega Ultimo Minuto')).toBeVisible();
  // The search is emptied first, or it would still hide the card after the filter has been reset.
  await page.getByTestId('search-league').fill('');
  await page.getByTestId('open-league-filter').click();
  await page.getByRole('button', { name: 'Reset Filtri' }).click();
  await expect(card(page)).toBeVisible();
});
