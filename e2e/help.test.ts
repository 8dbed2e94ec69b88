/*
 * Tests what helps a person to find his way: the opening slides, the questions with their answers,
 * and the tutorial videos. The slides need a browser without saved state and therefore stand in a
 * group of their own, while the other tests start signed in. Pages outside the app are replaced or
 * only checked by their address.
 */
import type { Page } from '@playwright/test';
import { settings } from '../src/settings';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

const forward = (page: Page) => page.getByTestId('onboarding-forward-button');

/**
 * Both checks are needed: the first looks at the position alone, and an element can lie within the
 * viewport and still be invisible.
 */
async function expectSlide(page: Page, index: number) {
  const slide = page.getByTestId(`slide-image-${index}`);
  await expect(slide).toBeInViewport({ ratio: 1 });
  await expect(slide).toBeVisible();
}

/**
 * Sends a real touch gesture through the browser's debugging protocol, which works in Chromium
 * only. The finger goes from x 330 to 330 - 250 = 80.
 */
async function swipeLeft(page: Page) {
  const browser = await page.context().newCDPSession(page);
  await browser.send('Input.synthesizeScrollGesture', { x: 330, y: 400, xDistance: -250 });
}

test.describe('on a new phone', () => {
  // Empties cookies and storage, so that no earlier visit counts as having read the slides.
  test.use({ storageState: { cookies: [], origins: [] } });

  test('six slides open the app until somebody has read them to the end', async ({ page }) => {
    await page.goto('/');
    await expectSlide(page, 0);
    await forward(page).click();
    await expectSlide(page, 1);

    // Leaving halfway is not remembered: after the reload the slides begin at 0 again, although 1
    // had been reached.
    await page.reload();
    await expectSlide(page, 0);
    // Five swipes lead from slide 0 to slide 5. The label is checked before each swipe, so it
    // reads Continua on slides 0 to 4 and changes on the last.
    for (const index of [1, 2, 3, 4, 5]) {
      await expect(forward(page)).toHaveText('Continua');
      await swipeLeft(page);
      await expectSlide(page, index);
    }
    await expect(forward(page)).toHaveText('Inizia');
    await forward(page).click();
    await expect(page.getByTestId('login-screen-btn')).toBeVisible();

    // Once the last button has been pressed, a reload goes straight to the login.
    await page.reload();
    await expect(page.getByTestId('login-screen-btn')).toBeVisible();
    await expect(forward(page)).toHaveCount(0);
  });
});

test('a question unfolds its answer, and Instagram opens outside', async ({ page, context, sandbox }) => {
  await context.route('https://www.instagram.com/**', (route) => route.fulfill({ body: 'Brivolo' }));
  await openSignedIn(page);
  await page.getByTestId('Profilo-btn-MTB').click();
  await page.getByTestId('contact-PS').click();

  const answer = page.getByText('L’amministratore sceglie il ruolo');
  // A closed answer is absent from the page, not merely hidden.
  await expect(answer).toHaveCount(0);
  await page.getByText('Come funziona la chiamata random?').click();
  await expect(answer).toBeInViewport({ ratio: 1 });

  // The wait begins before the click, since the new page may open at once.
  const profile = context.waitForEvent('page');
  await page.getByText('Brivolo su Instagram').click();
  await (await profile).waitForURL('https://www.instagram.com/**');
  await expect
    .poll(async () => (await sandbox.readAnalytics()).events)
    .toContainEqual(expect.objectContaining({ event: 'instagram_cliccato' }));
});

test('a tutorial opens its own video', async ({ page }) => {
  await openSignedIn(page);
  await page.getByTestId('home-tutorials_label').click();
  // The third and the eighth tile read alike.
  await page.getByTestId('video-7-TP').click();
  await expect(page.locator('iframe')).toHaveAttribute(
    'src',
    new RegExp(`/${settings.tutorialVideoIds[7]}\\?`),
  );
  await expect(page.frameLocator('iframe').locator('.play')).toBeInViewport();
  await page.getByText('Tutorial', { exact: true }).click();
  // Closing has to remove the frame, otherwise the video could play on unseen.
  await expect(page.locator('iframe')).toHaveCount(0);
});
