/*
 * Works through the settings menu of an auction room: team names and credits, call order,
 * invitation, roster settings, pause and a new auction. A second phone often stands in the same
 * room to show what the others receive, or to change something while a dialog is open. Requests
 * are made to fail, to arrive late or to lose their answer, and the dialogs must keep what was
 * typed and close only for their own result.
 */
import type { Page } from '@playwright/test';
import { enterRoomAs, friends } from './support/auctions';
import type { Control } from './support/control';
import { post } from './support/evening';
import { signIn } from './support/signIn';
import { expect, test } from './support/test';

/**
 * The menu is opened afresh each time. Where a dialog has just been closed and the menu is showing
 * again, the tests press the entry directly instead.
 */
async function choose(page: Page, entry: string) {
  await page.getByTestId('settings-btn-asta-AV').click();
  await page.getByTestId(`auction-menu-${entry}`).click();
}
const refusal = (page: Page) => page.getByText(/Operazione non riuscita/);

/** The first request never arrives; what the dialog holds goes out with the second, whose answer is lost. */
async function saveTwice(page: Page, sandbox: Control, dialog: string) {
  const save = page.getByTestId(`${dialog}-action-btn`);
  // Each failure is planned just before its own click, so the first save meets the lost request
  // and the second the lost answer.
  await sandbox.planReply('/main/fantaleague/update', { breakOff: 'request' });
  await save.click();
  await expect(refusal(page)).toBeVisible();
  await sandbox.planReply('/main/fantaleague/update', { breakOff: 'reply' });
  await save.click();
  // The update was carried out although its answer was lost, so the dialog has to close with no
  // message of failure left.
  await expect(save).toBeHidden();
  await expect(refusal(page)).toBeHidden();
}

test('typed names and budgets outlast what others do, and a save that fails', async ({
  page,
  newPhone,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/fantaleague\/update/);
  const member = await newPhone();
  await Promise.all([enterRoomAs(page), enterRoomAs(member, friends[1])]);
  // These entries stay unsaved while the member saves his own, which sets up the merge checked
  // below.
  await choose(page, 'names');
  await page.getByTestId('team-name-6').fill('Scirocco 1987');
  await page.getByTestId('team-credits-6-add').click();

  await choose(member, 'names');
  // The member's dialog does not offer him the first team's name; he edits the second.
  await expect(member.getByTestId('team-name-1')).toBeHidden();
  await member.getByTestId('team-name-2').fill('Lampare FC');
  await member.getByTestId('team-names-action-btn').click();
  // The member's save has to reach the open dialog without wiping the name typed for the sixth
  // team.
  await expect(page.getByTestId('team-name-2')).toHaveValue('Lampare FC');
  await expect(page.getByTestId('team-name-6')).toHaveValue('Scirocco 1987');

  await saveTwice(page, sandbox, 'team-names');
  const board = member.getByRole('button', { name: 'Scirocco 1987' });
  // One press on the add button is a step of 10, from 500 to 510; the member's own team stays at
  // 500.
  await expect(board).toContainText('510');
  await expect(member.getByRole('button', { name: 'Lampare FC' })).toContainText('500');
});

test('what changes while a friend is on his way in holds in his room', async ({
  page,
  newPhone,
  sandbox,
}) => {
  const member = await newPhone();
  const auction = member.getByRole('button', { name: 'Asta degli amici' });
  const team = (name: string) => member.getByRole('button', { name });
  await enterRoomAs(page);
  await member.goto('/');
  await signIn(member, friends[1]);
  await member.getByTestId('home-auction_tab').click();
  await auction.click();
  // He has pressed the auction but still has a strategy to name, and the administrator renames a
  // team during exactly that time.
  await member.getByTestId('no-strategy-action-btn').click();
  await choose(page, 'names');
  await page.getByTestId('team-name-6').fill('Scirocco 1987');
  await page.getByTestId('team-names-action-btn').click();
  // Waits until the rename is saved, so that it is over before the friend enters.
  await expect(page.getByTestId('team-names-action-btn')).toBeHidden();
  await member.getByTestId('new-strategy-name').fill('Per stasera');
  await member.getByTestId('confirm-new-strategy').click();
  await expect(team('Scirocco 1987')).toBeVisible();

  // Until his room listens no notice reaches him.
  await member.goBack();
  // Delays the live connection, which opens a gap between the room's first read and the moment it
  // starts to listen.
  await sandbox.delayRealtime(1000);
  // Registered before the click so that the first read is not missed. Its body is then changed and
  // sent back, which places the update after that read.
  const isRead = member.waitForResponse('**/fantaleague/fetch');
  await auction.click();
  const { fantaleague_id, fantateams } = await (await isRead).json();
  const { id_token } = await post(sandbox, '/gateway/prod/auth/email/login', friends[0] ?? {});
  // The list counts from 0, so index 5 is the sixth team, the one that was edited through
  // team-name-6.
  fantateams[5].team_name = 'Libeccio';
  await post(sandbox, '/main/fantaleague/update', { fantaleague_id, fantateams }, id_token);
  await expect(team('Libeccio')).toBeVisible();
});

test('an answer that comes late closes its own dialog only', async ({ page, sandbox }) => {
  await enterRoomAs(page);
  await choose(page, 'names');
  await page.getByTestId('team-name-6').fill('Scirocco 1987');
  await sandbox.planReply('/main/fantaleague/update', { waitMs: 2000 });
  const answer = page.waitForResponse('**/fantaleague/update');
  await page.getByTestId('team-names-action-btn').click();
  // The names dialog is closed while its save is still on the way, and the settings dialog takes
  // its place.
  await page.getByTestId('team-names-x-close-btn').click();
  await page.getByTestId('auction-menu-settings').click();
  await page.getByTestId('roster-D').fill('9');
  await answer;
  // Typed after the late answer has arrived; it would fail if that answer had closed the settings
  // dialog.
  await page.getByTestId('roster-C').fill('7');
  await page.getByTestId('auction-settings-x-close-btn').click();
  await page.getByTestId('unsaved-action-btn').click();
  await page.getByTestId('auction-menu-settings').click();
  // The 9 was typed before the late answer, and it must be there again when the dialog is
  // reopened.
  await expect(page.getByTestId('roster-D')).toHaveValue('9');
});

test('an invitation without a link can be asked for again, and is copied once it has one', async ({
  page,
  context,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/smart-link/);
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  // Planned before the room is entered, so it meets the first request for a link whenever that is
  // sent.
  await sandbox.planReply('/serverless/production/smart-link/create', { breakOff: 'request' });
  await enterRoomAs(page);
  await choose(page, 'invite');
  const copy = page.getByTestId('copy-invitation');
  await expect(copy).toBeDisabled();
  await page.getByTestId('load-retry').click();
  // The click waits until the button is enabled, which happens once the retry has brought a link.
  await copy.click();
  await expect(page.getByText('Link copiato')).toBeVisible();
  // Reads the clipboard inside the page, which is why permission to read was granted as well as to
  // write.
  const link = await page.evaluate(() => navigator.clipboard.readText());
  expect(link).toBe(await page.getByTestId('invitation-link-text').textContent());
  expect(link).toMatch(/\/app\/[0-9a-f-]+$/);
});

test('the teams call in the order that the administrator has dragged them into', async ({
  page,
  newPhone,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/fantaleague\/update/);
  const member = await newPhone();
  await Promise.all([enterRoomAs(page), enterRoomAs(member, friends[1])]);
  const rows = page.getByTestId(/^draggable-item-/);
  await choose(page, 'order');
  // The keyboard moves the row one place up, from second to first.
  await rows.filter({ hasText: 'Real Ornella' }).press('ArrowUp');
  await expect(rows.first()).toContainText('Real Ornella');

  // What was moved is still there when the dialog is opened again.
  await page.getByTestId('call-order-x-close-btn').click();
  await page.getByTestId('auction-menu-order').click();
  await expect(rows.first()).toContainText('Real Ornella');

  await saveTwice(page, sandbox, 'call-order');
  // The pattern matches both teams, so the first hit shows which of them stands ahead on the
  // member's board.
  const heads = member.getByRole('button', { name: /Real Ornella|Brivido Caldo/ });
  await expect(heads.first()).toContainText('Real Ornella');
});

test('an entry acts when the menu has gone, unless the person has left the room', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/fantaleague\/update/);
  await enterRoomAs(page);
  await sandbox.planReply('/main/fantaleague/update', { breakOff: 'request' });
  await choose(page, 'pause');
  await expect(refusal(page)).toBeVisible();

  await page.getByTestId('settings-btn-asta-AV').click();
  // Both calls run in one go inside the page, so the person is already leaving when the entry
  // would act. Two separate test steps would leave time in between.
  await page.getByTestId('auction-menu-new').evaluate((entry: HTMLElement) => {
    entry.click();
    history.back();
  });
  // The room must really have been left before the title's absence means anything.
  await expect(page.getByRole('button', { name: 'Asta degli amici' })).toBeVisible();
  const title = page.getByTestId('create-from-scratch');
  await expect(title).toBeHidden();

  await page.getByRole('button', { name: 'Asta degli amici' }).click();
  // The same entry chosen without leaving has to open the title, which shows that the earlier
  // absence came from leaving.
  await choose(page, 'new');
  await expect(title).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Asta degli amici' })).toBeVisible();
});

test('in a low window the board scrolls with all that stands above it', async ({ page }) => {
  await enterRoomAs(page);
  const menu = page.getByTestId('settings-btn-asta-AV');
  const team = page.getByRole('button', { name: 'Brivido Caldo' });
  await page.setViewportSize({ width: 390, height: 480 });
  // The wheel acts on whatever lies under the pointer, so the pointer is placed on the board
  // first.
  await team.hover();
  await page.mouse.wheel(0, 120);
  await expect(menu).not.toBeInViewport();
  await expect(team).toBeInViewport();
});
