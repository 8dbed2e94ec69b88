/*
 * Tests how people get into the app and out of it: registration, Google, Apple, a password reset,
 * and what happens when a reply fails, is slow or is lost. Each test drives the page like a person
 * and uses the sandbox to plan replies, count calls or read the realtime data. The helpers at the
 * top check who is signed in, read the strategy stored in the browser, and call the services with
 * the page's own bearer.
 */
import type { Page } from '@playwright/test';
import { settings } from '../sandbox/settings';
import { register, sendCredentials, signIn, signOut } from './support/signIn';
import { expect, test } from './support/test';

const { demo } = settings;
const newcomer = { email: 'nuova@brivolo.example', password: 'nuova-password' };

async function expectSignedInAs(page: Page, email: string) {
  await page.getByTestId('Profilo-btn-MTB').click();
  await expect(page.getByTestId('profile-email')).toHaveText(email);
}

/** What the app keeps on this device of the strategy that is open. */
const openStrategy = (page: Page) =>
  page.evaluate(() => {
    // The stored root is JSON whose parts are JSON strings themselves, hence the second parse.
    // Without a stored strategy the result is null, which the tests use as the sign of a cleared
    // device.
    const { strategy } = JSON.parse(localStorage.getItem('root') ?? '{}');
    return JSON.parse(strategy ?? '{}').strategy?.strategy_name ?? null;
  });

/** As the person who is signed in on the page, with the bearer that his own requests carry. */
async function askAs(page: Page, path: string) {
  // The wait begins before the reload, or the request that carries the bearer could be over before
  // anybody looked. Every call of this helper therefore reloads the page.
  const sent = page.waitForRequest((request) => !!request.headers().authorization);
  await page.reload();
  const { authorization = '' } = (await sent).headers();
  const reply = await page.request.post(path, { headers: { authorization } });
  return reply.json();
}

const waysIn = [
  {
    name: 'a registration',
    email: newcomer.email,
    signIn: (page: Page) => register(page, newcomer),
  },
  {
    name: 'Google',
    email: 'mister.google@brivolo.example',
    signIn: async (page: Page) => {
      // The popup is awaited from before the click, since it could open before a later wait began.
      const consent = page.waitForEvent('popup');
      await page.getByTestId('signin-google-btn').click();
      await (await consent).getByText('Continua').click();
    },
  },
  {
    name: 'Apple',
    email: 'mela@brivolo.example',
    signIn: async (page: Page) => {
      await page.getByTestId('login-screen-btn').click();
      const consent = page.waitForEvent('popup');
      await page.getByText('Continua Con Apple').click();
      await (await consent).getByLabel('Email').fill('mela@brivolo.example');
      await (await consent).getByText('Continua').click();
    },
  },
];

// One test for each way in: what a newcomer finds must not depend on how he came.
for (const way of waysIn) {
  test(`${way.name} opens the app with a strategy and a league to try, and survives a reload`, async ({
    page,
    sandbox,
  }) => {
    await page.goto('/');
    await way.signIn(page);
    await expectSignedInAs(page, way.email);
    await expect.poll(() => openStrategy(page)).toBe('Strategia Demo');

    const strategies = await askAs(page, '/main/v2/strategy');
    expect(strategies).toMatchObject([{ strategy_name: 'Strategia Demo', season: 's_25_26' }]);
    const [league, ...others] = await askAs(page, '/main/fantaleagues');
    expect(league).toMatchObject({ fantaleague_name: 'Lega Demo', num_teams: 8 });
    expect(others).toEqual([]);
    const { fantaleague_id, db } = league;
    // The league's record says which realtime instance holds its purchases: a db of 2 would lead
    // to brivolo-asta-2.
    const sold = () =>
      sandbox.readRealtime(`purchases/${fantaleague_id}`, { instance: `brivolo-asta-${db}` });
    // Purchases may arrive after the league itself, so the count is polled. No data yet counts as
    // 0.
    await expect.poll(async () => Object.keys((await sold()) ?? {}).length).toBe(8);

    // The page has been reloaded twice by now, once in each askAs.
    await expectSignedInAs(page, way.email);
  });
}

test('a first sign-in that nobody could finish is finished when the services are back', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 503/);
  // Six sign-ins in a row are refused. Once the message is there, the test asks for no new try and
  // goes straight to the profile, so the app has to repeat the sign-in by itself.
  await sandbox.planReply('/main/sign-in', { status: 503, times: 6 });
  await page.goto('/');
  await register(page, newcomer);
  await expect(page.getByText('Non riusciamo a raggiungere Brivolo')).toBeVisible();
  await expectSignedInAs(page, newcomer.email);
  await expect.poll(() => openStrategy(page)).toBe('Strategia Demo');
});

test('what goes wrong is said in its place, and what was typed stays', async ({
  page,
  context,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 4(01|09)/, /ERR_INTERNET_DISCONNECTED/);
  const message = page.getByTestId('signin-error');
  await page.goto('/');
  // The demo person's address is taken already, so even a new password cannot register it.
  await register(page, { ...demo, password: 'un’altra password' });
  await expect(message).toContainText('Email già in uso');

  await page.getByTestId('signin-switch-btn').click();
  // Going from registration to sign-in takes the old message away.
  await expect(message).toBeHidden();
  await sendCredentials(page, { ...demo, password: 'sbagliata' });
  await expect(message).toContainText('Email e/o password non corrette');

  await context.setOffline(true);
  await sendCredentials(page);
  await expect(message).toContainText('Controlla la connessione');
  await expect(page.getByTestId('signin-email-input')).toHaveValue(demo.email);

  await context.setOffline(false);
  // Nothing is typed again: the fields must still hold what was entered while offline.
  await page.getByTestId('signin-submit-btn').click();
  await expectSignedInAs(page, demo.email);
});

test('who signs in after somebody else finds his own things and none of the other’s', async ({ page }) => {
  await page.goto('/');
  await signIn(page);
  await expect.poll(() => openStrategy(page)).toBe('Lega degli amici');
  await signOut(page);
  // Signing out has to clear the stored strategy, or the next person on this device would find it.
  await expect.poll(() => openStrategy(page)).toBe(null);

  await register(page, newcomer);
  await expectSignedInAs(page, newcomer.email);
  await expect.poll(() => openStrategy(page)).toBe('Strategia Demo');
  await signOut(page);

  await signIn(page);
  await expectSignedInAs(page, demo.email);
  // The device's copy was cleared and another person's strategy came in between, so this one has
  // to come back from the services.
  await expect.poll(() => openStrategy(page)).toBe('Lega degli amici');
});

test('the keyboard sends a registration once, however often its key is pressed', async ({
  page,
  sandbox,
}) => {
  const path = '/gateway/prod/auth/email/register';
  // The reply is held for a second, which leaves time to press the key again while the first
  // registration is under way.
  await sandbox.planReply(path, { waitMs: 1000 });
  await page.goto('/');
  await page.getByTestId('register-screen-btn').click();
  await page.getByTestId('signin-email-input').fill(newcomer.email);
  await page.getByTestId('signin-password-input').fill(newcomer.password);
  const lastField = page.getByTestId('signin-repeat-input');
  await lastField.fill(newcomer.password);
  await lastField.press('Enter');
  // The hidden button shows that the first press has been taken; only then does the second one
  // test anything.
  await expect(page.getByTestId('signin-submit-btn')).toBeHidden();
  await lastField.press('Enter');
  await expectSignedInAs(page, newcomer.email);
  // Counted after the sign-in has gone through, so that a second registration would have had time
  // to show up.
  expect((await sandbox.countCalls())[path]).toBe(1);
});

test('a registration whose reply was lost opens the app', async ({ page, sandbox, expectedErrors }) => {
  expectedErrors.push(/ERR_EMPTY_RESPONSE/);
  // The connection breaks at the reply, so the app cannot tell from it whether the account was
  // made. It has to get the person in all the same.
  await sandbox.planReply('/gateway/prod/auth/email/register', { breakOff: 'reply' });
  await page.goto('/');
  await register(page, newcomer);
  await expectSignedInAs(page, newcomer.email);
});

test('the rules that one accepts open beside the app, from the keyboard too', async ({ page, context }) => {
  await page.goto('/');
  for (const name of ['Privacy Policy', 'Condizioni di Servizio']) {
    const opened = context.waitForEvent('page');
    await page.getByRole('link', { name }).press('Enter');
    await (await opened).close();
  }
  await expect(page.getByTestId('login-screen-btn')).toBeVisible();
  // Both pages of rules opened beside the app and were closed; had one replaced the app, the
  // button above would be gone.
  expect(context.pages()).toHaveLength(1);
});

test('a password reset is asked for, from the keyboard too, and a refusal is said', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 500/);
  await page.goto('/');
  await page.getByTestId('login-screen-btn').press('Enter');
  await page.getByTestId('forgot-password-btn').press('Enter');
  // The empty form is sent on purpose: the message must come without a call, as the count at the
  // end shows.
  await page.getByTestId('reset-submit-btn').click();
  await expect(page.getByTestId('signin-error').last()).toHaveText('Email is required');

  const path = '/gateway/prod/auth/email/forgot-password';
  await sandbox.planReply(path, { status: 500, body: { message: 'Posta ferma' } });
  await page.getByTestId('reset-email-input').fill(demo.email);
  await page.getByTestId('reset-submit-btn').click();
  await expect(page.getByTestId('signin-error').last()).toHaveText('Posta ferma');
  // The planned refusal held for one call only, so the same address goes through the second time.
  await page.getByTestId('reset-submit-btn').click();
  await expect(page.getByText('Il codice è in viaggio')).toBeInViewport({ ratio: 1 });
  await expect(page.getByTestId('signin-error')).toBeHidden();
  // Three presses but two calls: the one with the empty field never reached the service.
  expect((await sandbox.countCalls())[path]).toBe(2);
});
