/*
 * Drives the auction room through the browser against a sandbox that stands for the services: its
 * tabs and menu, and how a member gets into the room or ends up outside it. A failure is planned
 * in the sandbox, or routed in the browser, before the tap whose request it should hit, and the
 * errors it will cause are named in expectedErrors first. Where people affect each other, each has
 * a page of his own, and what one does must show on another's without a tap there.
 */
import { randomUUID } from 'node:crypto';
import type { Page } from '@playwright/test';
import { createStrategy, enterRoom, enterRoomAs, friends } from './support/auctions';
import { post } from './support/evening';
import { signIn } from './support/signIn';
import { expect, test } from './support/test';

const roomTab = (page: Page, tab: string) => page.getByTestId(`room-tab-${tab}`);
const menuEntry = (page: Page, entry: string) => page.getByTestId(`auction-menu-${entry}`);

/**
 * Returns only once the menu is in view, so callers can tap an entry straight away.
 */
async function openMenu(page: Page) {
  await page.getByTestId('settings-btn-asta-AV').click();
  await expect(page.getByTestId('auction-menu')).toBeInViewport();
}

test('the tabs open, change and close over the board', async ({ page }) => {
  await enterRoomAs(page);
  const chat = page.getByPlaceholder('Scrivi un messaggio');

  await roomTab(page, 'chat').click();
  await expect(chat).toBeInViewport();
  // As over a phone's keyboard: the picture above the text makes room for it.
  await page.setViewportSize({ width: 320, height: 380 });
  await expect(page.getByText('Nessun messaggio')).toBeInViewport({ ratio: 1 });
  // A text without a box gives NaN, and no comparison with NaN is true, so a missing text fails
  // the check below instead of passing it.
  const bottomOf = async (text: string) => {
    const box = await page.getByText(text).boundingBox();
    return box ? box.y + box.height : Number.NaN;
  };
  // The text must end above the field for typing. A missing field counts as 0, which a text on the
  // screen cannot lie above: 200 < 0 is false.
  expect(await bottomOf('Nessun messaggio')).toBeLessThan((await chat.boundingBox())?.y ?? 0);
  await page.setViewportSize({ width: 390, height: 844 });

  await roomTab(page, 'soundboard').click();
  await expect(chat).toBeHidden();
  await expect(page.getByPlaceholder('Cerca audio')).toBeInViewport();
  // So is all that lies under the open sheet.
  const outOfReach = page.locator('[inert]').getByTestId('settings-btn-asta-AV');
  // The locator finds the button only inside something inert. A count of 1 therefore says that the
  // open sheet puts the board out of reach, and the 0 at the end that closing it gives the board
  // back.
  await expect(outOfReach).toHaveCount(1);
  // A second tap on the tab that is open closes its sheet. Further down, Escape does the same for
  // the chat.
  await roomTab(page, 'soundboard').click();
  await expect(page.getByPlaceholder('Cerca audio')).toBeHidden();

  await roomTab(page, 'chat').click();
  await expect(chat).toBeInViewport();
  await page.keyboard.press('Escape');
  await expect(chat).toBeHidden();
  await expect(outOfReach).toHaveCount(0);
});

test('a pause reaches the other phones', async ({ page, newPhone }) => {
  const member = await newPhone();
  // The two pages need different accounts, and neither entry depends on the other, so both run at
  // once.
  await Promise.all([enterRoomAs(page), enterRoomAs(member, friends[1])]);
  await openMenu(page);
  await menuEntry(page, 'pause').click();
  await expect(page.getByTestId('auction-menu')).toBeHidden();
  await expect(member.getByText("L'asta è in pausa")).toBeVisible();
  // The menu has closed by itself after the pause, so it is opened again to read the same entry,
  // which now offers to resume.
  await openMenu(page);
  await expect(menuEntry(page, 'pause')).toContainText('Riprendi asta');
});

test('whoever leaves an auction is out of it when the league has let him go', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/fantaleague/);
  const dialog = page.getByRole('dialog', { name: /Rimuovi asta|Esci dall/i });
  const confirm = dialog.getByRole('button', { name: 'Conferma' });
  await enterRoomAs(page);
  await openMenu(page);
  await menuEntry(page, 'leave').click();
  // Here the request itself is lost, so the person is still a member. The dialog has to say so and
  // stay open, because the next tap on the same button is the second attempt, which goes through.
  await sandbox.planReply('/main/fantaleague/unjoin', { breakOff: 'request' });
  await confirm.click();
  await expect(dialog.getByText(/Operazione non riuscita/)).toBeVisible();
  await confirm.click();
  await expect(page.getByRole('button', { name: 'Asta degli amici' })).toBeHidden();

  // Done, although the phone never hears of it.
  await enterRoom(page, 'Lega del Lunedì');
  await openMenu(page);
  await menuEntry(page, 'leave').click();
  await sandbox.planReply('/main/fantaleague/unjoin', { breakOff: 'reply' });
  await confirm.click();
  // Waiting for another auction proves that the list is on show. Without it the two checks below
  // could pass on a page that has not drawn anything yet.
  await expect(page.getByRole('button', { name: 'Lega Ultimo Minuto' })).toBeVisible();
  await expect(page.getByText('Questa asta non c’è più, oppure non ne fai parte')).toBeHidden();
  await expect(page.getByRole('button', { name: 'Lega del Lunedì' })).toBeHidden();
});

test('whoever is put out of the league watches on where strangers may, and leaves where not', async ({
  page,
  newPhone,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/fantaleague\/(fetch|kick)/);
  // The wait starts before anyone enters, or the first request would be missed. It is awaited only
  // after the first expulsion, so its own time limit is switched off with 0.
  const asked = page.waitForRequest('**/main/fantaleague/fetch', { timeout: 0 });
  const [watcher, leaver] = [await newPhone(), await newPhone()];
  await Promise.all([enterRoomAs(page), enterRoomAs(watcher, friends[1]), enterRoomAs(leaver, friends[2])]);

  // The reply to the kick is lost each time, yet the button must go away: the expulsion has to
  // count as done although this phone gets no answer.
  const expel = async (team: string) => {
    await page.getByRole('button', { name: team }).click();
    await page.getByText('Espelli da lega').click();
    await sandbox.planReply('/main/fantaleague/kick', { breakOff: 'reply' });
    await page.getByTestId('expel-action-btn').click();
    await expect(page.getByTestId('expel-action-btn')).toBeHidden();
  };
  // The league has not been set live by this test yet, so the first one expelled loses the room
  // and the auction in his list.
  await expel('Atletico Tullio');
  await expect(leaver.getByText('Questa asta non c’è più, oppure non ne fai parte')).toBeVisible();
  await expect(leaver.getByRole('button', { name: 'Asta degli amici' })).toBeHidden();

  // The page's own request supplies the authorization and the league's id, so the call below
  // speaks for the person who runs this page.
  const { authorization = '' } = (await asked).headers();
  const { fantaleague_id } = (await asked).postDataJSON();
  // This goes from the test straight to the sandbox, past the page. It must come before the second
  // expulsion, since being live is what lets the expelled watcher stay.
  await fetch(`${sandbox.address}/main/fantaleague/set-live`, {
    method: 'POST',
    headers: { authorization, 'content-type': 'application/json' },
    body: JSON.stringify({ fantaleague_id, is_live: true }),
  });
  await expel('Real Ornella');
  await expect(watcher.getByText('Non fai più parte di questa asta: puoi solo guardarla')).toBeVisible();
  // What a member acts with is gone, the chat and the menu, while the tab for looking on remains.
  await expect(roomTab(watcher, 'chat')).toBeHidden();
  await expect(roomTab(watcher, 'top')).toBeInViewport();
  await expect(watcher.getByTestId('settings-btn-asta-AV')).toBeHidden();
});

test('a room opens in spite of refused requests, for whoever has made a strategy', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 504/, /ERR_FAILED/);
  // The players are refused for as long as the test runs, and the room must open all the same.
  // Only the league, whose requests are aborted below, holds it back.
  await sandbox.planReply('/main/players', { status: 504, times: 99 });
  const league = '**/main/fantaleague/fetch';
  await page.route(league, (route) => route.abort());
  await page.goto('/');
  await signIn(page, friends[1]);
  await page.getByTestId('home-auction_tab').click();
  await page.getByRole('button', { name: 'Asta degli amici' }).click();
  const retry = page.getByTestId('load-retry');
  await expect(retry).toBeVisible();
  // The abort has to be lifted before the tap, or the retry would fail like the first load.
  await page.unroute(league);
  await retry.click();

  // This person has no strategy yet, so the room asks for one first and shows its tabs only after
  // it is made.
  await expect(page.getByRole('dialog', { name: 'Non hai nessuna Strategia' })).toBeVisible();
  await createStrategy(page);
  await expect(roomTab(page, 'strategy')).toBeInViewport();
});

test('an auction of European players does not open with those of Serie A', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 504/);
  // Signing in without the page gives a token with which the auction can be created directly in
  // the sandbox, before the page opens.
  const { id_token } = await post(sandbox, '/gateway/prod/auth/email/login', friends[0] ?? {});
  const league = {
    fantaleague_id: randomUUID(),
    invitation_id: randomUUID(),
    fantaleague_name: 'Notti europee',
    players_list: 'euroleghe',
    num_credits: 500,
    fanta_teams: ['Brivido Caldo', 'Real Ornella', 'Atletico Tullio', 'Fulviense'].map((team_name) => ({
      fantateam_id: randomUUID(),
      team_name,
    })),
  };
  await post(sandbox, '/main/fantaleague/create', league, id_token);
  // In the test above, refused Serie A players do not keep the room shut. For this auction the
  // European list is needed, so its refusal must lead to the retry button and not to a room with
  // other players.
  await sandbox.planReply('/main/euroleghe_players', { status: 504, times: 99 });
  await page.goto('/');
  await signIn(page);
  await page.getByTestId('home-auction_tab').click();
  await page.getByRole('button', { name: league.fantaleague_name }).click();
  const retry = page.getByTestId('load-retry');
  await expect(retry).toBeVisible();
  // The plan would refuse up to 99 requests, so it is dropped before the retry.
  await sandbox.forgetPlans();
  await retry.click();
  await expect(roomTab(page, 'strategy')).toBeInViewport();
});
