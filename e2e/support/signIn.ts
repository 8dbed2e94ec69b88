import { expect, type Page } from '@playwright/test';
import { settings } from '../../sandbox/settings';

/** Invitations that come up by themselves some time after the start, once on each phone. */
const seenInvitations = { notificationModalShow: 1, brv_banner: 1 };

/** What the phone of somebody holds who has seen the first pages, and nothing comes up before him any more. */
export const seenFirstPages = (address: string) => ({
  cookies: [],
  origins: [
    {
      origin: address,
      localStorage: [
        { name: 'alreadyAccess', value: 'true' },
        { name: 'root', value: JSON.stringify({ persisted: JSON.stringify(seenInvitations) }) },
      ],
    },
  ],
});

/** On the page with e-mail and password. Whether it succeeds is for the test to see. */
export async function sendCredentials(page: Page, { email, password } = settings.demo) {
  await page.getByTestId('signin-email-input').fill(email);
  await page.getByTestId('signin-password-input').fill(password);
  await page.getByTestId('signin-submit-btn').click();
}

/** As a person does who has an account. */
export async function signIn(page: Page, credentials = settings.demo) {
  await page.getByTestId('login-screen-btn').click();
  await sendCredentials(page, credentials);
}

/** As a person does who has none yet. */
export async function register(page: Page, credentials: typeof settings.demo) {
  await page.getByTestId('register-screen-btn').click();
  await page.getByTestId('signin-repeat-input').fill(credentials.password);
  await sendCredentials(page, credentials);
}

/** The app as somebody finds it who has just signed in. */
export async function openSignedIn(page: Page) {
  await page.goto('/');
  await signIn(page);
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
}

export async function signOut(page: Page) {
  await page.getByTestId('Profilo-btn-MTB').click();
  await page.getByTestId('profile-settings-logout').click();
  await page.getByTestId('logout-dialog-action-btn').click();
  await expect(page.getByTestId('login-screen-btn')).toBeVisible();
}
