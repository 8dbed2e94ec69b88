/*
 * Takes leagues through import, synchronisation, renaming, deletion and creation from scratch, and
 * opens repair auctions filled with a league's squads. Pages are mostly reached by a pushed
 * notification, and failures are planned on the sandbox just before the click that meets them. Two
 * kinds of failure recur: a refusal, after which nothing may have changed, and a lost reply, where
 * the service has done the work and the app must find that out without doing it twice.
 */
import type { Page } from '@playwright/test';
import type { Control } from './support/control';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

const failure = 'Operazione non riuscita. Controlla la connessione e riprova';
const lostReply = { breakOff: 'reply' } as const;
/** A refused request of the main services is tried twice more. */
const refusal = { status: 403, times: 3 };

const RESYNC = '/serverless/production/season/re-sync';

const next = (page: Page) => page.getByTestId('confirm-btn-SL');
const selectedLeague = (page: Page) => page.getByTestId('league-select');

/**
 * Signing in comes first, because the push needs an open app to receive it.
 */
async function openPage(page: Page, sandbox: Control, where: string) {
  await openSignedIn(page);
  await sandbox.push({ type: 'navigate', where, text: 'Apri' });
}

async function findLeague(page: Page, name: string) {
  await page.getByTestId('insert-lega-SL').fill(name);
  await next(page).click();
}

async function openSetting(page: Page, setting: string) {
  await page.getByTestId('open-settings-SL').click();
  await page.getByTestId(setting).click();
}

test('a league is imported once, although the reply was lost, and then synchronised and renamed', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  // The first pattern belongs to the replies that are broken off, the second to the planned
  // refusals.
  expectedErrors.push(/ERR_EMPTY_RESPONSE/, /status of 403/);
  await openPage(page, sandbox, 'Leghe');
  await expect(selectedLeague(page)).toContainText('Lega del Lunedì');
  await sandbox.push({ type: 'navigate', where: 'Crea Lega', text: 'Apri' });

  // A league with hidden squads is refused on the same page, so the next search simply overwrites
  // the name in the field.
  await findLeague(page, 'Lega a porte chiuse');
  await expect(page.getByRole('alert')).toContainText('rose invisibili');
  // As phone keyboards leave it.
  await findLeague(page, 'Lega dei cugini ');
  await page.getByTestId('competition-SL').click();
  await page.getByText('Coppa Panettone').click();
  await page.getByTestId('team-SL').click();
  await page.getByText('Dinamo Tombola').click();
  // The service imports the league but its answer is lost. The app must still arrive at the
  // synchronised squad.
  await sandbox.planReply('/serverless/production/season/import-league', lostReply);
  await next(page).click();
  await expect(page.getByText('La tua rosa è sincronizzata')).toBeVisible();
  await expect(page.getByText('Dinamo Tombola')).toBeVisible();

  await page.goBack();
  await expect(selectedLeague(page)).toContainText('Lega dei cugini');
  await selectedLeague(page).click();
  // A list of texts fixes number and order too: a second import of the same league would show here
  // as a third radio.
  await expect(page.getByRole('radio')).toContainText(['Lega dei cugini', 'Lega del Lunedì']);
  await page.getByRole('radio', { name: 'Lega dei cugini' }).click();

  const sync = page.getByTestId('sync-league');
  async function synchronise() {
    await sync.click();
    await page.getByTestId('sync-confirm-action-btn').click();
  }
  await sandbox.planReply(RESYNC, lostReply);
  await synchronise();
  // Exactly one call shows that the lost reply did not make the app synchronise again.
  await expect.poll(async () => (await sandbox.countCalls())[RESYNC]).toBe(1);
  await expect(sync).toBeEnabled();
  // count() does not wait, so it is read only once the enabled button shows that the
  // synchronisation has ended.
  expect(await page.getByText(failure).count()).toBe(0);
  // Written after the spread, this 4 replaces the 3 of the constant and covers the first try and
  // both repetitions. Nothing later in the test synchronises again, so a refusal left over does
  // not matter.
  await sandbox.planReply(RESYNC, { ...refusal, times: 4 });
  await synchronise();
  await expect(page.getByText(failure)).toBeVisible();
  await expect(sync).toBeEnabled();

  await openSetting(page, 'update-league-name');
  await page.getByTestId('league-name-input').fill('Cugini');
  await page.getByTestId('league-name-action-btn').click();
  await expect(selectedLeague(page)).toContainText('Cugini');
  // Opened anew, the field must start from the new name and not from the one the league was
  // imported with.
  await openSetting(page, 'update-league-name');
  await expect(page.getByTestId('league-name-input')).toHaveValue('Cugini');
});

test('a league stays when its deletion is refused; after the last one comes one from scratch', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 403/, /ERR_EMPTY_RESPONSE/);
  await openPage(page, sandbox, 'Leghe');
  await openSetting(page, 'delete-league');
  await sandbox.planReply('/main/season/delete', refusal);
  // The dialog stays open after the refusal, so the same button is pressed again without going
  // back through the settings.
  const confirm = page.getByTestId('league-deletion-action-btn');
  await confirm.click();
  await expect(page.getByText(failure)).toBeVisible();
  await expect(selectedLeague(page)).toContainText('Lega del Lunedì');
  // This time the league is really deleted. With none left, the page has to offer the link to a
  // new one although no answer came.
  await sandbox.planReply('/main/season/delete', lostReply);
  await confirm.click();

  await page.getByTestId('new-league-link').click();
  // Pressed with both names still empty, to see that the form holds the person back.
  await next(page).click();
  await expect(page.getByRole('alert')).toHaveText('Inserisci un nome per la tua squadra e per la lega');
  await page.getByTestId('type-name-CL').fill('Lega del Bar');
  await page.getByTestId('type-team-CL').fill('Spritz');
  await next(page).click();
  const players = page.getByRole('checkbox');
  // The selection goes 1, 2, 1 with these three clicks. The one made after changing to Verona
  // brings it to 2, so a choice must survive the change of club.
  await players.nth(0).click();
  await players.nth(1).click();
  await players.nth(0).click();
  await page.getByRole('radio', { name: 'Verona' }).click();
  await players.nth(2).click();
  await expect(next(page)).toHaveText('Continua(2 Selezionati)');
  // Waiting starts before the click, since a request that leaves at once would otherwise be
  // missed.
  const creation = page.waitForRequest('**/season/create');
  await next(page).click();
  expect((await creation).postDataJSON()).toMatchObject({ fantateam_name: 'Spritz', type: 'classic' });
  expect((await creation).postDataJSON().players).toHaveLength(2);
  await expect(next(page)).toBeHidden();
  await page.getByTestId('navigationID-Leghe').click();
  await expect(selectedLeague(page)).toContainText('Lega del Bar');
});

test('a repair auction opens with the squads of the league, although the reply was lost', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_EMPTY_RESPONSE/);
  await openPage(page, sandbox, 'Crea Nuova Asta');
  await page.getByTestId('create-repair-auction').click();
  await findLeague(page, 'Lega dei cugini');
  // The auction exists once the service has handled this call, so the app must find it and carry
  // on to its squads without the answer.
  await sandbox.planReply('/main/fantaleague/create', lostReply);
  await next(page).click();
  await expect(page.getByText('Le rose sono sincronizzate')).toBeVisible();
  await next(page).click();
  await expect(page.getByTestId('room-tab-strategy')).toBeInViewport();
  // Matches names such as "Somebody, 12": text without a comma, then a comma, a space and a whole
  // number.
  const bought = page.getByRole('button', { name: /^[^,]+, \d+$/ });
  // Eight squads of 25 make 200 buttons; a squad that is missing or entered twice changes the
  // number.
  await expect(bought).toHaveCount(8 * 25);
});

test('a repair auction gets its squads in the end, although the app has ended before its room had them', async ({
  page,
  sandbox,
}) => {
  await openPage(page, sandbox, 'Crea Nuova Asta');
  await page.getByTestId('create-repair-auction').click();
  await findLeague(page, 'Lega dei cugini');
  // Created by the services, whose reply nobody hears any more.
  const created = new Promise<void>((resolve) => {
    // The handler passes the call on but never fulfils it: the service creates the auction while
    // the app keeps waiting.
    page.route('**/fantaleague/create', async (route) => {
      await route.fetch();
      resolve();
    });
  });
  await next(page).click();
  // Leaving the page sooner could cut the request off before the auction exists.
  await created;
  // Loading the app afresh throws away whatever it still meant to do for the new room, so the
  // squads must come from what it does on its next start or on opening the room.
  await page.goto('/');
  await page.unroute('**/fantaleague/create');

  await page.getByTestId('home-auction_tab').click();
  await page.getByRole('button', { name: 'Lega dei cugini' }).click();
  const bought = page.getByRole('button', { name: /^[^,]+, \d+$/ });
  await expect(bought).toHaveCount(8 * 25);
});
