import type { Page } from '@playwright/test';
import { enterRoomAs, friends } from './support/auctions';
import { openEvening } from './support/evening';
import { signIn, signOut } from './support/signIn';
import { expect, test } from './support/test';

const auction = (page: Page) => page.getByRole('button', { name: 'Asta lampo' });
const room = (page: Page) => page.getByTestId('room-tab-strategy');
const gone = (page: Page) => page.getByText('Questa asta non c’è più, oppure non ne fai parte');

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
  await auction(outside.phone).click();
  await expect(gone(outside.phone)).toBeVisible();
  await expect(room(outside.phone)).toBeHidden();

  await offline.phone.context().setOffline(true);
  await expel(page, offline.team_name);
  await offline.phone.context().setOffline(false);
  await expect(gone(offline.phone)).toBeVisible();
  await expect(room(offline.phone)).toBeHidden();
  await expect(auction(offline.phone)).toBeHidden();

  // Another page lies over his room, and stays.
  await sandbox.push({ type: 'navigate', where: 'Contattaci' });
  const pageOnTop = covered.phone.getByText('Domande Frequenti');
  await expect(pageOnTop).toBeInViewport();
  await page.goBack();
  await expel(page, covered.team_name);
  await expect(gone(covered.phone)).toBeVisible();
  await expect(room(covered.phone)).toHaveCount(0);
  await expect(pageOnTop).toBeInViewport();
  await covered.phone.goBack();
  await expect(covered.phone.getByTestId('new-auction')).toBeInViewport();
  await expect(auction(covered.phone)).toBeHidden();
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
