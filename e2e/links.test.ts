/*
 * Opens the app through its own links, before and after it has started, and checks what becomes of
 * referrals and invitations. Referrals are judged by the recorded analytics events, invitations by
 * the message on screen. Sandbox replies are planned before a link is opened, because the lookup
 * starts with the link.
 */
import type { Locator } from '@playwright/test';
import { openSignedIn, signIn } from './support/signIn';
import { expect, test } from './support/test';

/**
 * Gives the codes in the order recorded, so comparing with a list of one also rules out a referral
 * counted twice.
 */
const referralsOf = async (sandbox: { readAnalytics(): Promise<{ events: object[] }> }) =>
  (await sandbox.readAnalytics()).events
    .map((event) => event as { event: string; props: { referral?: string } })
    .filter(({ event }) => event === 'app_aperta_tramite_referral')
    .map(({ props }) => props.referral);

async function boxOf(element: Locator) {
  // An element that is not visible has no box; failing here names the cause before the numbers are
  // needed.
  const box = await element.boundingBox();
  if (!box) throw new Error('It is not drawn');
  return box;
}

test('a referral link counts when it starts the app', async ({ page, sandbox }) => {
  // Encoded, because the inner link has a question mark and an equals sign of its own.
  await page.goto(`/?link=${encodeURIComponent('brivolo://refer?ref=LINO')}`);
  await expect.poll(() => referralsOf(sandbox)).toEqual(['LINO']);
});

test('a referral link counts when it reaches the open app', async ({ page, sandbox }) => {
  await page.goto('/');
  // Repeated until one app is there to receive the link. Attempts that reach none record nothing,
  // so PRIMO still appears once.
  await expect.poll(async () => (await sandbox.openLink('brivolo://refer?ref=PRIMO')).apps).toBe(1);
  await expect.poll(() => referralsOf(sandbox)).toEqual(['PRIMO']);
});

test('an invitation leads to its page, however long its lookup takes', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  // Nobody has announced this league.
  expectedErrors.push(/404/);
  // The link itself can be looked up, but it points to a league that does not exist, which ends in
  // the invalid invitation.
  await page.request.post('/serverless/production/smart-link/create', {
    data: { id: '5e-b0', data: { league_id: 42 } },
  });
  await openSignedIn(page);
  await sandbox.planReply('/serverless/production/smart-link/get-data', { waitMs: 2000 });
  await sandbox.openLink('brivolo://smart-link?id=5e-b0');
  await expect(page.getByText('Invito non valido')).toBeInViewport();
});

test('whoever taps an invitation that cannot be looked up reads so, signed in or not', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 500/);
  const failure = page.getByText('Operazione non riuscita');
  const tapLink = async () => {
    await sandbox.planReply('/serverless/production/smart-link/get-data', { status: 500 });
    await sandbox.openLink('brivolo://smart-link?id=5e-b0');
  };
  await page.goto('/');
  await expect(page.getByTestId('login-screen-btn')).toBeVisible();
  await tapLink();
  await expect(failure).toBeInViewport();
  // The first message must be gone before the second tap, or it would pass for the second one.
  await expect(failure).toBeHidden();

  await signIn(page);
  const tabBar = page.getByTestId('Home-btn-MTB');
  await expect(tabBar).toBeVisible();
  await tapLink();
  await expect(failure).toBeInViewport();
  const [{ y, height }, { y: top }] = await Promise.all([boxOf(failure), boxOf(tabBar)]);
  // The message's lower edge must lie above the bar: a top of 600 and a height of 50 give 650,
  // which passes for a bar at 700.
  expect(y + height).toBeLessThan(top);
});
