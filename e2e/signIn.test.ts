/*
 * Tests signing in and out, and the renewal of a sign-in that has run out. The sandbox expires the
 * tokens and can delay or refuse their renewal, while the tests count the calls to the refresh
 * path to see that several tabs or requests share one. Tabs of one context share their storage, so
 * a sign-out or another person's sign-in in one tab has to reach the others. The last tests start
 * the app, or leave it, while services fail.
 */
import type { Page } from '@playwright/test';
import { settings } from '../sandbox/settings';
import type { generalApi } from '../src/api/main/generalApi';
import type { tokenService } from '../src/api/tokenService';
import type { setCredentials } from '../src/store/slices/auth';
import type { store } from '../src/store/store';
import { addAppCode } from './support/appCode';
import { enterRoomAs, friends } from './support/auctions';
import { openSignedIn, sendCredentials, signIn, signOut } from './support/signIn';
import { expect, test } from './support/test';

/**
 * Only types are imported from the app. The values come from `addAppCode`, which puts them on the
 * page's `window.app`, so they can be used inside `page.evaluate` but not in the test itself.
 */
interface AppCode {
  store: typeof store;
  generalApi: typeof generalApi;
  tokenService: typeof tokenService;
  setCredentials: typeof setCredentials;
}
declare const window: typeof globalThis & { app: AppCode };

const { demo } = settings;
/** A page that still loads could begin a renewal that its reload cuts off. */
const leave = (page: Page) => page.goto('about:blank');
const tab = (page: Page, name: string) => page.getByTestId(`${name}-btn-MTB`);

test('a person signs in, is still there after a reload, and leaves', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText("Il Tool per l'Asta Perfetta")).toBeVisible();
  await signIn(page);
  await tab(page, 'Profilo').click();
  await expect(page.getByTestId('profile-email')).toHaveText(demo.email);

  await page.reload();
  await tab(page, 'Profilo').click();
  await expect(page.getByTestId('profile-email')).toHaveText(demo.email);
  await signOut(page);

  await page.reload();
  await expect(page.getByTestId('login-screen-btn')).toBeVisible();
});

test('a refusal is shown in place, and what was typed stays', async ({ page, expectedErrors }) => {
  expectedErrors.push(/status of 401/);
  await page.goto('/');
  await signIn(page, { ...demo, password: 'sbagliata' });
  await expect(page.getByTestId('signin-error')).toContainText('Email e/o password non corrette');
  // The email stays in the form after the refusal, so the person does not have to type it again.
  await expect(page.getByTestId('signin-email-input')).toHaveValue(demo.email);
  await sendCredentials(page);
  await expect(tab(page, 'Home')).toBeVisible();
});

test('an expired sign-in is renewed once, without the person noticing', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 401/);
  await openSignedIn(page);
  await tab(page, 'Profilo').click();
  await expect(page.getByTestId('profile-email')).toBeVisible();

  await leave(page);
  // The tokens expire while no app is running, so the next start is the first to meet the refusal,
  // and one renewal has to be enough for all its requests.
  await sandbox.expireTokens();
  await page.goto('/');
  await tab(page, 'Profilo').click();
  await expect(page.getByTestId('profile-email')).toHaveText(demo.email);
  expect((await sandbox.countCalls())['/gateway/prod/auth/token/refresh']).toBe(1);
});

test('an update keeps the sign-in, and whoever signs in again finds what only this device has of him', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 40[01]/, /Token refresh failed/);
  await openSignedIn(page);
  await page.evaluate(() => {
    // In the source the backslash is doubled; the key has one. The record moves to another key,
    // where the next start has to find it, and that start also has to clear the key.
    const record = localStorage.getItem('secrets\\auth_tokens') ?? '';
    localStorage.removeItem('secrets\\auth_tokens');
    localStorage.setItem('mmkv.default\\auth_tokens', record);
  });
  await page.reload();
  await expect(tab(page, 'Home')).toBeVisible();
  expect(await page.evaluate(() => localStorage.getItem('mmkv.default\\auth_tokens'))).toBeNull();

  // While no app runs that would write its own state over it.
  await page.route('**/nowhere', (route) => route.fulfill({ contentType: 'text/html', body: '' }));
  // An empty page from the same origin can reach the app's `localStorage`, which a blank page
  // cannot.
  await page.goto('/nowhere');
  await page.evaluate(() => {
    // The `persisted` field is itself a string of JSON inside the JSON of `root`. It is therefore
    // parsed in two steps and turned back into text in two steps, and the other fields are carried
    // over.
    const root = JSON.parse(localStorage.getItem('root') ?? '{}');
    const persisted = { ...JSON.parse(root.persisted), creditsPreference: { 'di-un-creator': 750 } };
    localStorage.setItem('root', JSON.stringify({ ...root, persisted: JSON.stringify(persisted) }));
  });
  const kept = () => page.evaluate(() => localStorage.getItem('root')?.includes('di-un-creator'));
  await sandbox.expireTokens();
  // The refused renewal ends the old sign-in, so the next start needs a new one. The entry made
  // above has to survive both.
  await sandbox.planReply('/gateway/prod/auth/token/refresh', { status: 400 });
  await page.goto('/');
  await signIn(page);
  await expect(tab(page, 'Home')).toBeVisible();
  expect(await kept()).toBe(true);
});

test('whose sign-in runs out while he fills in a form signs in over it, and goes on', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 40[01]/, /Token refresh failed/, /No refresh token/);
  await openSignedIn(page);
  await sandbox.push({ type: 'navigate', where: 'Leghe', text: 'Apri' });
  await page.getByTestId('open-settings-SL').click();
  await page.getByTestId('update-league-name').click();
  const name = page.getByTestId('league-name-input');
  // This text is typed but not sent yet. Everything that follows happens over the form, which has
  // to keep it.
  await name.fill('Cugini');

  await sandbox.expireTokens();
  // The sign-in cannot be renewed any more, and the click on the confirm button is what brings
  // this to light.
  await sandbox.planReply('/gateway/prod/auth/token/refresh', { status: 400 });
  const confirm = page.getByTestId('league-name-action-btn');
  await confirm.click();
  await expect(page.getByTestId('sign-in-again-email')).toHaveValue(demo.email);
  const password = page.getByTestId('sign-in-again-password');
  await password.fill('sbagliata');
  await password.press('Enter');
  await expect(page.getByTestId('signin-error')).toBeVisible();
  // The way to the password reset and back must not lose the request to sign in again, nor the
  // form beneath it.
  await page.getByTestId('forgot-password-btn').click();
  await expect(page.getByTestId('reset-email-input')).toBeInViewport();
  await page.getByTestId('navigationID-Indietro').click();
  await password.fill(demo.password);
  await page.getByTestId('sign-in-again-submit').click();
  await expect(password).toBeHidden();

  await expect(name).toHaveValue('Cugini');
  // The name is sent by a second click, made with the new sign-in.
  await confirm.click();
  await expect(page.getByTestId('league-select')).toContainText('Cugini');
});

test('two tabs renew a sign-in once, and one that renews it does not undo the other’s sign-out', async ({
  page,
  context,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 401/, /Token refresh failed: Error: Signed out/);
  const path = '/gateway/prod/auth/token/refresh';
  const renewals = async () => (await sandbox.countCalls())[path] ?? 0;
  await openSignedIn(page);
  const other = await context.newPage();
  await other.goto('/');
  await expect(tab(other, 'Home')).toBeVisible();

  // Neither tab may run while the tokens expire, so that both meet the expired sign-in as they
  // start.
  await Promise.all([leave(page), leave(other)]);
  await sandbox.expireTokens();
  // The delay keeps the renewal open while the other tab starts. Without it, the second tab might
  // simply find new tokens and never need a renewal at the same time.
  await sandbox.planReply(path, { waitMs: 1500 });
  await Promise.all([page.goto('/'), other.goto('/')]);
  for (const each of [page, other]) {
    await each.bringToFront();
    await tab(each, 'Profilo').click();
    await expect(each.getByTestId('profile-email')).toHaveText(demo.email);
  }
  expect(await renewals()).toBe(1);

  await leave(other);
  await sandbox.expireTokens();
  // The function handed to the promise runs at once, so `signedOut` already holds its `resolve`
  // before the route below can need it.
  let signedOut = () => {};
  const signingOut = new Promise<void>((resolve) => {
    signedOut = resolve;
  });
  // The server renews the sign-in right away, but its answer is held until the first tab has
  // signed out. That makes the answer arrive too late on purpose.
  await other.route(`**${path}`, async (route) => {
    const response = await route.fetch();
    await signingOut;
    await route.fulfill({ response });
  });
  await other.goto('/');
  // Two renewals counted means that the server has dealt with the second one. The sign-out then
  // falls between that renewal and its answer.
  await expect.poll(renewals).toBe(2);
  await page.bringToFront();
  await signOut(page);
  signedOut();
  await expect(other.getByTestId('login-screen-btn')).toBeVisible();
  // The reload shows that the late answer has not put a sign-in back into the storage that the
  // tabs share.
  await page.reload();
  await expect(page.getByTestId('login-screen-btn')).toBeVisible();
});

test('a tab leaves when another one signs the person out, or somebody else in, and not for a renewal', async ({
  page,
  context,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 40[01]/, /Token refresh failed/, /No refresh token/);
  // The first tab waits in an auction room, so that it would be noticed if it were thrown out.
  await enterRoomAs(page);
  const other = await context.newPage();
  await other.goto('/');
  await expect(tab(other, 'Home')).toBeVisible();
  await leave(other);
  await sandbox.expireTokens();
  await other.goto('/');
  await tab(other, 'Profilo').click();
  await expect(other.getByTestId('profile-email')).toHaveText(demo.email);
  expect((await sandbox.countCalls())['/gateway/prod/auth/token/refresh']).toBe(1);
  // The other tab has stored new tokens by now. A change of tokens for the same person must leave
  // this tab where it is.
  await expect(page.getByTestId('room-tab-strategy')).toBeInViewport();

  await signOut(other);
  // Nothing is done in this tab: the sign-out in the other one has to be enough.
  await expect(page.getByTestId('login-screen-btn')).toBeVisible();

  await signIn(page);
  await expect(tab(page, 'Home')).toBeVisible();
  await sandbox.expireTokens();
  // The refusal makes the other tab ask for a sign-in, which a second person then uses. The first
  // tab must leave and not go on with that person's sign-in.
  await sandbox.planReply('/gateway/prod/auth/token/refresh', { status: 400 });
  await other.reload();
  await signIn(other, friends[1]);
  await expect(page.getByTestId('login-screen-btn')).toBeVisible();
  await expect(tab(other, 'Home')).toBeVisible();
});

test('five requests that are refused at once cause one renewal, and all succeed', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 401/);
  await openSignedIn(page);
  // The text is a small module whose four exports become the members of `window.app`.
  await addAppCode(
    page,
    `export { store } from '@/store/store';
     export { generalApi } from '@/api/main/generalApi';
     export { tokenService } from '@/api/tokenService';
     export { setCredentials } from '@/store/slices/auth';`,
  );
  await sandbox.expireTokens();
  const statuses = await page.evaluate(async () => {
    const { store, generalApi, tokenService, setCredentials } = window.app;
    // The store is given the token that is held at this moment, so that the five requests set out
    // from the same one.
    store.dispatch(setCredentials({ token: tokenService.getIdToken() ?? '' }));
    const { getFriendshipLink } = generalApi.endpoints;
    // Each request has its own argument, since RTK Query would join calls with equal arguments
    // into one.
    const requests = [1, 2, 3, 4, 5].map((request) =>
      store.dispatch(getFriendshipLink.initiate({ request })),
    );
    // These promises resolve for a failed request as well, so success has to be read from the
    // status.
    return (await Promise.all(requests)).map(({ status }) => status);
  });
  expect(statuses).toEqual(Array(5).fill('fulfilled'));
  expect((await sandbox.countCalls())['/gateway/prod/auth/token/refresh']).toBe(1);
});

test('a start without the services says so and goes on when they are back', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 503/);
  await openSignedIn(page);

  // Limited to three, so that the start fails for long enough to show the message and the retry
  // can still get an answer.
  await sandbox.planReply('/main/sign-in', { status: 503, times: 3 });
  await page.reload();
  await expect(page.getByText('Non riusciamo a raggiungere Brivolo')).toBeVisible();
  await page.getByTestId('load-retry').click();
  await expect(tab(page, 'Home')).toBeVisible();
});

test('a sign-in that the services cannot finish says so, and a retry finishes it', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 503/);
  // Planned before the person signs in: the credentials are accepted, and it is the step after
  // them that fails. The retry then goes on without asking for them again.
  await sandbox.planReply('/main/sign-in', { status: 503, times: 6 });
  await page.goto('/');
  await signIn(page);
  await expect(page.getByText('Non riusciamo a raggiungere Brivolo')).toBeVisible();
  await page.getByTestId('load-retry').click();
  await tab(page, 'Profilo').click();
  await expect(page.getByTestId('profile-email')).toHaveText(demo.email);
});

test('whom the services refuse at the start can sign out', async ({ page, sandbox, expectedErrors }) => {
  expectedErrors.push(/status of 403/);
  await openSignedIn(page);
  // With a hundred refusals planned another try would not help, so the button to sign out has to
  // work from the start screen.
  await sandbox.planReply('/main/sign-in', { status: 403, times: 100 });
  await page.reload();
  await expect(page.getByText('Fai logout e accedi di nuovo')).toBeVisible();
  await page.getByTestId('splash-logout').click();
  await expect(page.getByTestId('login-screen-btn')).toBeVisible();
});

test('signing out works with every service down', async ({ page, context, expectedErrors }) => {
  expectedErrors.push(/ERR_INTERNET_DISCONNECTED/);
  await openSignedIn(page);
  // No request can get out from here on, so the sign-out must not wait for an answer from the
  // server.
  await context.setOffline(true);
  await signOut(page);
  // The reload needs the network to fetch the app. It then shows that the sign-out made offline
  // has lasted.
  await context.setOffline(false);
  await page.reload();
  await expect(page.getByTestId('login-screen-btn')).toBeVisible();
});
