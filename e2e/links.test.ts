import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

const referralsOf = async (sandbox: { readAnalytics(): Promise<{ events: object[] }> }) =>
  (await sandbox.readAnalytics()).events
    .map((event) => event as { event: string; props: { referral?: string } })
    .filter(({ event }) => event === 'app_aperta_tramite_referral')
    .map(({ props }) => props.referral);

test('a referral link counts when it starts the app', async ({ page, sandbox }) => {
  await page.goto(`/?link=${encodeURIComponent('brivolo://refer?ref=LINO')}`);
  await expect.poll(() => referralsOf(sandbox)).toEqual(['LINO']);
});

test('a referral link counts when it reaches the open app', async ({ page, sandbox }) => {
  await page.goto('/');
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
  await page.request.post('/serverless/production/smart-link/create', {
    data: { id: '5e-b0', data: { league_id: 42 } },
  });
  await openSignedIn(page);
  await sandbox.planReply('/serverless/production/smart-link/get-data', { waitMs: 2000 });
  await sandbox.openLink('brivolo://smart-link?id=5e-b0');
  await expect(page.getByText('Invito non valido')).toBeInViewport();
});
