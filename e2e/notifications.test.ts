/*
 * Checks that a notification brings its screen to the front from wherever the person is, and that
 * the choice of notifications is saved honestly. Notifications arrive in three ways: pushed to the
 * open app, carried in the address that starts it, or tapped in a list on a second page. Most
 * tests first put something in the way, such as a dialog, a sheet or the preferences, and then
 * require it to be gone as well as the named screen to be visible. The preference tests plan
 * failures before pressing the button and reload to read what was really stored.
 */
import type { Page } from '@playwright/test';
import { openPlanner } from './support/planner';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

const lostReply = { breakOff: 'reply' } as const;
const action = (page: Page) => page.getByTestId('notifications-action-btn');
const preference = (page: Page, name: string) => page.getByRole('switch', { name });

async function openPreferences(page: Page) {
  await page.getByTestId('Profilo-btn-MTB').click();
  await page.getByTestId('notifications-PS').click();
}

test('a notification opens the screen that it names, in the open app and from a closed one', async ({
  page,
  sandbox,
}) => {
  const openedScreen = page.getByText('Domande Frequenti');
  const notification = { type: 'navigate', where: 'Contattaci', text: 'Scrivici' };
  await openSignedIn(page);
  // An unknown screen name must leave the app where it is, still usable for the next push.
  await sandbox.push({ ...notification, where: 'Nessuna pagina' });
  await expect(page.getByTestId('Home-btn-MTB')).toBeInViewport();
  await sandbox.push(notification);
  await expect(openedScreen).toBeInViewport();
  await sandbox.push({ ...notification, where: 'Home' });
  // Zero elements, not merely hidden ones: going Home has to take the earlier screen away, or it
  // could satisfy the check after the restart.
  await expect(openedScreen).toHaveCount(0);
  await expect(page.getByTestId('home-news')).toBeInViewport();

  // The whole notification travels in the address as encoded JSON and starts the app anew, as a
  // tap does when the app is closed.
  await page.goto(`/?notification=${encodeURIComponent(JSON.stringify(notification))}`);
  await expect(openedScreen).toBeInViewport();

  const opened = (await sandbox.readAnalytics()).events
    .map((event) => event as { event: string; props: Record<string, unknown> })
    .filter(({ event }) => event === 'notification_open');
  // Each opening is recorded once and in order, even the one that named no page. Only the one that
  // started the app carries the initial mark.
  expect(opened.map(({ props }) => [props.where_redirect, props.initial])).toEqual([
    ['Nessuna pagina', undefined],
    ['Contattaci', undefined],
    ['Home', undefined],
    ['Contattaci', true],
  ]);
});

test('no dialog hides the screen that a notification names', async ({ page, sandbox }) => {
  await openSignedIn(page);
  const dialog = page.getByRole('dialog');
  // Two dialogs of the planner, each with a round of its own. The reload at the end of a round
  // brings the app back to its start for the next one.
  for (const opensDialog of ['Prezzo', 'Lega degli amici']) {
    await openPlanner(page, sandbox);
    await page.getByRole('button', { name: opensDialog }).first().click();
    await expect(dialog).toBeVisible();
    // Sent without a text, unlike most others, so the screen must open on the name alone.
    await sandbox.push({ type: 'navigate', where: 'Contattaci' });
    await expect(page.getByText('Domande Frequenti')).toBeInViewport();
    await expect(dialog).toBeHidden();
    await page.reload();
  }
  await page.getByTestId('home-read-all-news').click();
  await page.getByRole('button', { name: /a battere i rigori/ }).click();
  await page.getByTestId('news-open-player').click();
  // The sheet has to be seen open first; otherwise its absence at the end would prove nothing.
  await expect(page.getByTestId('player-sheet')).toBeVisible();
  await sandbox.push({ type: 'navigate', where: 'Contattaci', text: 'Scrivici' });
  await expect(page.getByText('Domande Frequenti')).toBeInViewport();
  await expect(page.getByTestId('player-sheet')).toBeHidden();
});

test('the game’s rules do not hide the screen that a notification names', async ({ page, sandbox }) => {
  await openSignedIn(page);
  await sandbox.push({ type: 'navigate', where: 'BRV Crea' });
  // The rules are opened from a screen that was itself reached by a push, so two layers lie under
  // the next notification.
  await page.getByTestId('team-rules').click();
  await expect(page.getByTestId('game-rules')).toBeInViewport();
  await sandbox.push({ type: 'navigate', where: 'Tutorial' });
  await expect(page.getByText('Tutorial Brivolo')).toBeInViewport();
  await expect(page.getByTestId('game-rules')).toBeHidden();
});

test('a notification for the page that is open closes what lies over it', async ({ page, sandbox }) => {
  await openSignedIn(page);
  await page.getByTestId('home-read-all-news').click();
  await page.getByTestId('inbox-follow').click();
  await expect(page.getByTestId('follow-search')).toBeInViewport();
  // The named page is already open beneath the search, so arriving there changes no page and the
  // search has to be closed all the same.
  await sandbox.push({ type: 'navigate', where: 'newsInboxPage' });
  await expect(page.getByTestId('follow-search')).toHaveCount(0);
  await expect(page.getByTestId('inbox-new')).toBeInViewport();

  await page.reload();
  await openPlanner(page, sandbox);
  await page.getByRole('button', { name: 'Lega degli amici' }).first().click();
  await expect(page.getByRole('dialog')).toBeVisible();
  // The same case with a dialog: the planner is the page named and also the one underneath.
  await sandbox.push({ type: 'navigate', where: 'Strategia' });
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a tap in the phone’s list of notifications opens its page in the app, over the open preferences too', async ({
  page,
  context,
}) => {
  // A second page of the same browser context, so it shares storage with the app as the phone's
  // own list would.
  const list = await context.newPage();
  await list.goto('/control/notifications');
  /** As on a phone, only what is in front is drawn. */
  const tap = async (title: string, answer: string) => {
    await list.bringToFront();
    await list.getByRole('button', { name: title }).click();
    await expect(list.getByText(answer)).toBeVisible();
    await page.bringToFront();
  };
  // The app's page has not been loaded yet, so the tap finds nobody to answer it.
  await tap('Notizie dalla tua rosa', 'Nessuna app è aperta');

  await openSignedIn(page);
  await openPreferences(page);
  await expect(action(page)).toBeVisible();
  // The answer in the list only says that the tap was delivered. The two checks that follow show
  // that the app moved and that the preferences no longer cover it.
  await tap('Notizie dalla tua rosa', 'Aperta nell’app');
  await expect(page.getByTestId('inbox-new')).toBeInViewport();
  await expect(action(page)).toBeHidden();
  // A second tap, now from the inbox, shows that the first one did not use up the app's readiness
  // to follow.
  await tap('Lega importata', 'Aperta nell’app');
  await expect(page.getByRole('heading', { name: 'Gestione Stagione' })).toBeInViewport();
});

test('chosen notifications are saved; when they cannot be, the dialog says so and keeps the choice', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  // The first pattern fits both "status: 400" and "status of 400".
  expectedErrors.push(/status(: | of )400/, /ERR_EMPTY_RESPONSE/);
  await openSignedIn(page);
  await openPreferences(page);
  await preference(page, 'Notifica quando apre il mercato').click();

  // Saving involves two calls. One is done but unheard, the other is refused on all three tries,
  // so the dialog must report failure and stay.
  await sandbox.planReply('/main/user/update', lostReply);
  await sandbox.planReply('/main/notific/update', { status: 400, times: 3 });
  await action(page).click();
  await expect(page.getByText('Operazione non riuscita')).toBeVisible();
  await expect(action(page)).toContainText('Salva Preferenze');
  await expect(preference(page, 'Notifica quando apre il mercato')).toBeChecked();
  // Now the service stores the choice and only its answer is lost, which has to count as saved:
  // the dialog closes.
  await sandbox.planReply('/main/notific/update', lostReply);
  await action(page).click();
  await expect(action(page)).toBeHidden();

  // A reload drops what the page remembers, so the switches show what was stored.
  await page.reload();
  await openPreferences(page);
  await expect(action(page)).toContainText('Salva Preferenze');
  await expect(preference(page, 'Notifica quando apre il mercato')).toBeChecked();
  // A switch nobody touched must not have been turned on along with the other.
  await expect(preference(page, 'News sui giocatori che osservi')).not.toBeChecked();
});

test('whoever refuses the permission stays without notifications and can ask again', async ({
  page,
  sandbox,
}) => {
  await openSignedIn(page);
  await page.goto('/?permission=askable,blocked');
  await openPreferences(page);
  await action(page).click();
  await expect(action(page)).toBeHidden();
  // Opened again, the dialog must still offer to enable notifications and not treat the refusal as
  // a saved choice.
  await page.getByTestId('notifications-PS').click();
  await expect(action(page)).toContainText('Abilita Notifiche');
  // A path that was never called has no entry, hence undefined and not 0: no preference may be
  // sent without permission.
  expect((await sandbox.countCalls())['/main/notific/update']).toBeUndefined();
});

test('an update that breaks off half-way leaves the app usable', async ({ page }) => {
  await openSignedIn(page);
  await page.goto('/?update=broken');
  await page.getByText('Aggiorna', { exact: true }).click();
  const progress = page.getByRole('progressbar', { name: 'Aggiornamento disponibile' });
  await expect(progress).toBeVisible();
  // The bar must first appear and then go away by itself; if it stayed, it could cover the tab
  // pressed next.
  await expect(progress).toBeHidden();
  await page.getByTestId('Profilo-btn-MTB').click();
  await expect(page.getByTestId('profile-email')).toBeInViewport();
});
