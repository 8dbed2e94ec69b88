import { expect, type Page } from '@playwright/test';
import { settings } from '../../sandbox/settings';

/** As a person does on the sign-in page. Whether it succeeds is for the test to see. */
export async function signIn(page: Page, { email, password } = settings.demo) {
  await page.getByTestId('signin-email-input').fill(email);
  await page.getByTestId('signin-password-input').fill(password);
  await page.getByTestId('signin-submit-btn').click();
}

/** The app as somebody finds it who has just signed in. */
export async function openSignedIn(page: Page) {
  await page.goto('/');
  await signIn(page);
  await expect(page.getByTestId('Home-btn-MTB')).toBeVisible();
}
