/*
 * Checks what people see on their own phones after the organiser expels them from an auction. The
 * organiser acts on the first page while the others sit in different situations: outside the room,
 * offline, below another page, in the middle of a form, or with an expired sign-in. Each expulsion
 * is finished on the organiser's page before the other phone is looked at. One further test
 * follows a notification for the room, for somebody with a last auction and for somebody without.
 */
import type { Page } from '@playwright/test';
import { enterRoomAs, friends } from './support/auctions';
import { openEvening } from './support/evening';
import { plannedPlayers } from './support/planner';
import { signIn, signOut } from './support/signIn';
import { expect, test } from './support/test';

const auction = (page: Page) => page.getByRole('button', { name: 'Asta lampo' });
const room = (page: Page) => page.getByTestId('room-tab-strategy');
const gone = (page: Page) => page.getByText('Questa asta non c’è più, oppure non ne fai parte');

/**
 * Has to run while the organiser's page shows the team buttons of the room. It returns once the
 * confirming button is hidden, so callers do not look at the other phone while the dialog is still
 * open.
 */
async function expel(organiser: Page, team: string) {
  await organiser.getByRole('button', { name: team }).click();
  await organiser.getByText('Espelli da lega').click();
  await organiser.getByTestId('expel-action-btn').click();
  await expect(organiser.getByTestId('expel-action-btn')).toBeHidden();
}

// Four phones start at once.
test.slow();

test('whoever was expelled finds no room any more, wherever he was meanwhile', async ({
  page,
  newPhone,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/fantaleague\/fetch/, /ERR_INTERNET_DISCONNECTED/);
  const phones = [page, await newPhone(), await newPhone(), await newPhone()] as const;
  const [, outside, offline, covered] = await openEvening(sandbox, phones, {});

  // He left the room a moment ago.
  await outside.phone.goBack();
  await expect(room(outside.phone)).toBeHidden();
  await expel(page, outside.team_name);
  // The list still offers the auction here, so the refusal has to come from trying to enter.
  await auction(outside.phone).click();
  await expect(gone(outside.phone)).toBeVisible();
  await expect(room(outside.phone)).toBeHidden();

  const sheet = offline.phone.getByTestId('player-sheet');
  await room(offline.phone).click();
  // Counting starts at zero, so this is the second button of the first planned player; it opens
  // the sheet that must later vanish together with the room.
  await plannedPlayers(offline.phone).first().getByRole('button').nth(1).click();
  await expect(sheet).toBeVisible();
  // The connection is cut before the expulsion, so the phone can only find out after it is back
  // online.
  await offline.phone.context().setOffline(true);
  await expel(page, offline.team_name);
  await offline.phone.context().setOffline(false);
  await expect(gone(offline.phone)).toBeVisible();
  await expect(room(offline.phone)).toBeHidden();
  await expect(sheet).toBeHidden();
  await expect(auction(offline.phone)).toBeHidden();

  // Another page lies over his room, and stays.
  await sandbox.push({ type: 'navigate', where: 'Contattaci' });
  const pageOnTop = covered.phone.getByText('Domande Frequenti');
  await expect(pageOnTop).toBeInViewport();
  // The notification moved the organiser's page as well, and expel needs the room in front.
  await page.goBack();
  await expel(page, covered.team_name);
  await expect(gone(covered.phone)).toBeVisible();
  // A hidden room would not be enough, since the page on top covers it anyway; it has to be gone
  // from the document.
  await expect(room(covered.phone)).toHaveCount(0);
  await expect(pageOnTop).toBeInViewport();
  // Behind the covering page the list must now appear, where the room used to be.
  await covered.phone.goBack();
  await expect(covered.phone.getByTestId('new-auction')).toBeInViewport();
  await expect(auction(covered.phone)).toBeHidden();
});

test('whoever was expelled is out of the room, whatever he had begun there', async ({
  page,
  sandbox,
  newPhone,
  expectedErrors,
}) => {
  expectedErrors.push(/fantaleague\/fetch/);
  const phones = [page, await newPhone(), await newPhone(), await newPhone()] as const;
  const [, typing, asked, covered] = await openEvening(sandbox, phones, {});
  const question = (phone: Page) => phone.getByText('Sei sicuro di voler chiudere senza salvare?');
  const otherPage = covered.phone.getByText('Domande Frequenti');

  // All three begin to rename a team and leave it unsaved. One stays in the form, one goes on to
  // the closing question, and one gets another page on top further down.
  for (const { phone } of [typing, asked, covered]) {
    await phone.getByTestId('settings-btn-asta-AV').click();
    await phone.getByTestId('auction-menu-names').click();
    await phone.getByTestId(/^team-name-/).fill('Lampare FC');
  }
  await asked.phone.getByTestId('team-names-x-close-btn').click();
  await expect(question(asked.phone)).toBeVisible();

  // Form, question and room must all disappear without an answer from the user, leaving the list
  // of auctions.
  for (const { phone, team_name } of [typing, asked]) {
    await expel(page, team_name);
    await expect(gone(phone)).toBeVisible();
    await expect(phone.getByRole('dialog')).toHaveCount(0);
    await expect(room(phone)).toHaveCount(0);
    await expect(phone.getByTestId('new-auction')).toBeInViewport();
  }

  await sandbox.push({ type: 'navigate', where: 'Contattaci' });
  await expect(otherPage).toBeInViewport();
  await page.goBack();
  await expel(page, covered.team_name);
  await expect(gone(covered.phone)).toBeVisible();
  await expect(room(covered.phone)).toHaveCount(0);
  await expect(otherPage).toBeInViewport();
  await covered.phone.goBack();
  await expect(covered.phone.getByTestId('new-auction')).toBeInViewport();
  // The unsaved name would normally raise this question on the way back; without the room there is
  // nothing left to save.
  await expect(question(covered.phone)).toBeHidden();
});

test('a notification for the room opens the last auction, and the list for whoever has had none', async ({
  page,
  sandbox,
}) => {
  const notification = { type: 'navigate', where: 'Asta' };
  await enterRoomAs(page);
  await page.goBack();
  await sandbox.push(notification);
  await expect(room(page)).toBeInViewport();
  await page.goBack();
  // The same phone changes hands here, so the last auction of the first person must not be opened
  // for the second.
  await page.getByTestId('Home-btn-MTB').click();
  await signOut(page);
  await signIn(page, friends[1]);
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
  await sandbox.push(notification);
  await page.getByRole('button', { name: 'Ok Iniziamo' }).click();
  await expect(page.getByTestId('goToNewAsta')).toBeInViewport();
  await page.goBack();
  await expect(page.getByTestId('Home-btn-MTB')).toBeInViewport();
});

test('whose sign-in has run out in the room takes no part before a new one, which finds out who was expelled', async ({
  page,
  sandbox,
  newPhone,
  expectedErrors,
}) => {
  // The character class covers the statuses 400, 401, 403 and 404.
  expectedErrors.push(/status of 40[0134]/, /Token refresh failed/, /No refresh token/);
  const [, { phone, team_name }] = await openEvening(sandbox, [page, await newPhone()] as const, {});
  await expect(phone.getByTestId('asta-call')).toBeVisible();
  // Only this phone's refresh is refused, and before the tokens expire. It therefore cannot renew
  // its sign-in unnoticed, while the organiser's page still can and is able to expel.
  await phone.route('**/auth/token/refresh', (route) => route.fulfill({ status: 400 }));
  await sandbox.expireTokens();
  await expel(page, team_name);

  const signInButton = phone.getByTestId('room-sign-in');
  await expect(signInButton).toBeVisible();
  await expect(phone.getByTestId('asta-call')).toBeHidden();
  await signInButton.click();
  // The second phone belongs to the second of the friends, so the password has to be that
  // person's.
  await phone.getByTestId('sign-in-again-password').fill(friends[1]?.password ?? '');
  await phone.getByTestId('sign-in-again-submit').click();
  // The expulsion happened while the phone had no valid sign-in, so the message is due only after
  // the new one.
  await expect(gone(phone)).toBeVisible();
  await expect(room(phone)).toBeHidden();
});
