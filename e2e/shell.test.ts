/*
 * Tests the frame around the pages: the tabs, pages opened by a push, the browser's way back, the
 * invitation link and what a start loads. Windows such as the player picker lie over a page, and a
 * step back has to close them before it leaves that page. The way back is tested twice, with the
 * browser's `navigation` object and without it. The remaining tests reload the app with a failing
 * service, with a script held back, or to count its requests.
 */
import type { Page } from '@playwright/test';
import { holdBack } from './support/holdBack';
import { openSignedIn, signIn } from './support/signIn';
import { expect, test } from './support/test';

const tab = (page: Page, name: string) => page.getByTestId(`${name}-btn-MTB`);
const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

test('each tab opens its page, and somebody without a team finds the way into the game', async ({ page }) => {
  await openSignedIn(page);
  await tab(page, 'Aste').click();
  // A ratio of 1 asks for the whole title inside the viewport. Being visible would not be enough,
  // as an element outside the viewport counts as visible too.
  await expect(title(page, 'Le Tue Aste')).toBeInViewport({ ratio: 1 });
  await tab(page, 'Creators').click();
  await expect(title(page, 'I Nostri Creators')).toBeInViewport({ ratio: 1 });
  await tab(page, 'Profilo').click();
  await expect(page.getByTestId('profile-email')).toBeInViewport({ ratio: 1 });
  await tab(page, 'Home').click();
  await expect(page.getByText('Cerca Giocatore')).toBeInViewport({ ratio: 1 });

  await tab(page, 'BRV').click();
  await expect(title(page, 'Benvenuto Coach!')).toBeInViewport({ ratio: 1 });
  await page.getByRole('button', { name: 'Home' }).click();
  await expect(page.getByText('Cerca Giocatore')).toBeInViewport({ ratio: 1 });
});

test('a page opened by its name says what it is and leads back, as the browser does', async ({
  page,
  sandbox,
}) => {
  await openSignedIn(page);
  await tab(page, 'Creators').click();
  // The page opens over the Creators tab, and both the page's own button and the browser's way
  // back have to return there.
  await sandbox.push({ type: 'navigate', where: 'Abbinamento Portieri' });
  await expect(title(page, 'Abbinamento Portieri')).toBeInViewport({ ratio: 1 });
  await page.getByRole('button', { name: 'Indietro' }).click();
  await expect(title(page, 'I Nostri Creators')).toBeInViewport({ ratio: 1 });

  await sandbox.push({ type: 'navigate', where: 'Serie A' });
  await expect(title(page, 'Classifica')).toBeInViewport({ ratio: 1 });
  await page.goBack();
  await expect(title(page, 'I Nostri Creators')).toBeInViewport({ ratio: 1 });
});

test('the browser’s way back closes what lies over the page, and leaves the app only from its home', async ({
  page,
}) => {
  await openSignedIn(page);
  const search = page.getByText('Cerca Giocatore');
  const picker = page.getByPlaceholder('Cerca giocatore');
  await search.click();
  await expect(picker).toBeInViewport();
  // The step back is held up by the app, so no navigation takes place and the call runs into its
  // timeout of one second. That rejection is the expected result; the picker closes all the same.
  await expect(page.goBack({ timeout: 1000 }), 'the page stays').rejects.toThrow();
  await expect(picker).toBeHidden();

  await tab(page, 'Profilo').click();
  await page.getByTestId('notifications-PS').click();
  const dialog = page.getByRole('dialog', { name: 'Preferenze Notifiche' });
  await expect(dialog).toBeVisible();
  await expect(page.goBack({ timeout: 1000 }), 'the page stays').rejects.toThrow();
  await expect(dialog).toBeHidden();
  await expect(page.getByTestId('profile-email')).toBeInViewport({ ratio: 1 });

  // Nothing lies over the page any more, so this step does navigate: first to the home, then to
  // the blank page with which the browser tab began.
  await page.goBack();
  await expect(search).toBeInViewport({ ratio: 1 });
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('where the browser cannot hold up the way back, it closes one window after the other all the same', async ({
  page,
  sandbox,
}) => {
  // The script runs before the app's own code at each load, including the reload near the end of
  // this test.
  await page.addInitScript(() => Reflect.deleteProperty(window, 'navigation'));
  await openSignedIn(page);
  // `Reflect.deleteProperty` answers false instead of throwing when it cannot delete, so the
  // result is checked here.
  expect(await page.evaluate(() => 'navigation' in window)).toBe(false);
  const search = page.getByText('Cerca Giocatore');
  const picker = page.getByPlaceholder('Cerca giocatore');
  const sheet = page.getByTestId('player-sheet');
  // The player sheet lies over the picker, so there are two windows to close, the upper one first.
  const openTwoWindows = async () => {
    await search.click();
    await expect(picker).toBeInViewport();
    await page.getByTestId(/^row-/).first().click();
    await expect(sheet).toBeInViewport();
  };
  await openTwoWindows();
  await page.goBack();
  await expect(sheet).toHaveCount(0);
  await expect(picker).toBeInViewport();
  await page.goBack();
  await expect(picker).toHaveCount(0);
  await expect(search).toBeInViewport({ ratio: 1 });

  const table = title(page, 'Classifica');
  await openTwoWindows();
  await sandbox.push({ type: 'navigate', where: 'Serie A' });
  await expect(table).toBeInViewport({ ratio: 1 });
  // One step has to be enough to reach the home, with nothing left over from the two windows in
  // between. The step forward then finds the table again.
  await page.goBack();
  await expect(search).toBeInViewport({ ratio: 1 });
  await page.goForward();
  await expect(table).toBeInViewport({ ratio: 1 });
  await page.getByRole('button', { name: 'Indietro' }).click();

  await tab(page, 'Profilo').click();
  const dialog = page.getByRole('dialog', { name: 'Preferenze Notifiche' });
  const openDialog = async () => {
    await page.getByTestId('notifications-PS').click();
    await expect(dialog).toBeVisible();
  };
  await openDialog();
  // Closed by its own button, the dialog must not use up the next step back, which has to lead
  // straight to the home.
  await page.getByTestId('notifications-x-close-btn').click();
  await expect(dialog).toBeHidden();
  await page.goBack();
  await expect(search).toBeInViewport({ ratio: 1 });

  await tab(page, 'Profilo').click();
  await openDialog();
  await page.goBack();
  await expect(dialog).toBeHidden();
  // The step back closed the dialog and nothing else, so the profile is still open and the home
  // has to be chosen by its tab.
  await tab(page, 'Home').click();
  await expect(search).toBeInViewport({ ratio: 1 });
  const openPicker = async () => {
    await search.click();
    await expect(picker).toBeInViewport();
  };
  await openPicker();
  // Some browsers pass over the home's entry, which was made without a touch.
  await page.evaluate(() => History.prototype.go.call(history, -2));
  // The jump of two entries goes past that of the home. Even so, the picker has to close and the
  // app has to stay open.
  await expect(picker).toHaveCount(0);
  await expect(search).toBeInViewport({ ratio: 1 });
  await openPicker();
  // The picker does not come back after the reload, and the entry that it had must not cost an
  // extra step: one step back leaves the app.
  await page.reload();
  await expect(search).toBeInViewport({ ratio: 1 });
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('the home opens although a service fails that it could use', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 503/);
  await openSignedIn(page);
  // Planned a hundred times, so that repeated requests cannot get through. The reload is the start
  // that is tested.
  await sandbox.planReply('/main/experts', { status: 503, times: 100 });
  await page.reload();
  await expect(tab(page, 'Home')).toBeVisible();
});

test.describe('on a new phone', () => {
  // Without cookies and stored items the app starts as on its first day, with the introduction and
  // no sign-in.
  test.use({ storageState: { cookies: [], origins: [] } });

  test('an invitation that started the app waits until its guest has signed in', async ({
    page,
    expectedErrors,
  }) => {
    expectedErrors.push(/fetchByInvitation/);
    const invitation = '3d0c9a52-7b1e-4f7a-9a54-5f0f6f1f2b11';
    // The link carries the id "5e-af", under which the server keeps the id of the invitation
    // itself.
    await page.request.post('/serverless/production/smart-link/create', {
      data: { id: '5e-af', data: { id: invitation } },
    });
    await page.goto(`/?link=${encodeURIComponent('brivolo://smart-link?id=5e-af')}`);
    const forward = page.getByTestId('onboarding-forward-button');
    // Each of the six slides has to be fully in view before the next click. The click on slide 5
    // leads on to the sign-in.
    for (const slide of [0, 1, 2, 3, 4, 5]) {
      await expect(page.getByTestId(`slide-image-${slide}`)).toBeInViewport({ ratio: 1 });
      await forward.click();
    }
    await signIn(page);
    // Nobody has made it, which the page can only tell once it has asked for it.
    await expect(page.getByText('Invito non valido')).toBeInViewport({ ratio: 1 });
    // The id of the invitation has outlasted the introduction and the sign-in.
    expect(await page.evaluate(() => localStorage.getItem('redirect'))).toBe(invitation);
  });
});

test('the home is there before the code that only other pages share', async ({ page }) => {
  await openSignedIn(page);
  // The hold has to be in place before the reload. Waiting for "commit" matters too, since the
  // load event could wait for the script that is held back.
  const send = await holdBack(page, '**/__common-*.js');
  await page.reload({ waitUntil: 'commit' });
  await expect(page.getByText('Cerca Giocatore')).toBeInViewport({ ratio: 1 });
  // The click comes before the shared code is let through, and it must not be lost: the picker
  // opens once the code is there.
  await page.getByText('Cerca Giocatore').click();
  send();
  await expect(page.getByPlaceholder('Cerca giocatore')).toBeInViewport();
});

test('a start asks for plan and leagues once', async ({ page, sandbox }) => {
  const lists = ['v2/strategy', 'v2/player-strategy', 'seasons', 'fantaleagues'].map(
    (path) => `/main/${path}`,
  );
  // This request is taken as the sign that a start has sent its requests. The counts are read only
  // after it has been seen.
  const lastOfStart = '/main/deployability/creators';
  const isRead = async (times: number) =>
    expect.poll(async () => (await sandbox.countCalls())[lastOfStart]).toBe(times);
  await openSignedIn(page);
  await isRead(1);
  const before = await sandbox.countCalls();
  await page.reload();
  await isRead(2);
  const after = await sandbox.countCalls();
  // The difference between the counts leaves out the first start: a path called once before and
  // twice after gives 1. Each number is paired with its path, so that a failure names the request.
  expect(lists.map((path) => [path, (after[path] ?? 0) - (before[path] ?? 0)])).toEqual(
    lists.map((path) => [path, 1]),
  );
});
