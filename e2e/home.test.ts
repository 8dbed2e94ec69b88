import type { Page } from '@playwright/test';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const back = (page: Page) => page.getByTestId(/^navigationID-/).last();

test('every way on from the home opens its page, which leads back', async ({ page }) => {
  await openSignedIn(page);
  const ways = [
    [page.getByTestId('home-optimiser'), 'Formazione Consigliata'],
    [button(page, 'Guida Asta'), 'Atalanta'],
    [button(page, 'Consigli'), 'Chiedi un Consiglio'],
    [button(page, 'Dati'), page.getByRole('button', { name: /^FMV/ })],
    [button(page, 'Probabili'), 'Probabili Formazioni'],
    [button(page, 'Abbinamenti'), 'Abbinamento Portieri'],
    [button(page, 'Simula Asta'), 'Simulazione Asta + Budget'],
    [button(page, 'Scambi'), page.getByTestId('trade-rating')],
    [button(page, 'Serie A'), 'Classifica'],
    [button(page, 'Tutorials'), 'Tutorial Brivolo'],
    [page.getByText('Leggi Tutte'), 'AGGIORNAMENTI'],
    [page.getByTestId('home-news'), 'AGGIORNAMENTI'],
  ] as const;
  for (const [way, sign] of ways) {
    await way.click();
    await expect(typeof sign === 'string' ? heading(page, sign).last() : sign).toBeInViewport();
    await back(page).click();
    await expect(button(page, 'Serie A')).toBeInViewport();
  }

  await page.getByTestId('home-strategies').click();
  await expect(page.getByRole('button', { name: 'Lega degli amici' })).toBeInViewport();
  await back(page).click();

  await button(page, 'Aste').click();
  await expect(heading(page, 'Le Tue Aste')).toBeInViewport();
});

test('a creator opens what he has published, or says that there is nothing yet', async ({
  page,
  sandbox,
}) => {
  await openSignedIn(page);
  await button(page, 'Zia Palmira').click();
  await expect(page.getByRole('button', { name: 'Difesa di famiglia' })).toBeInViewport();

  await sandbox.planReply('/main/strategy/public', { body: [], times: 5 });
  await page.reload();
  await button(page, 'Zia Palmira').click();
  await expect(page.getByText('Strategie non disponibili')).toBeVisible();

  await sandbox.planReply('/main/experts', { body: [], times: 5 });
  await page.reload();
  await expect(page.getByTestId('home-news')).toBeVisible();
  await expect(page.getByText('dei migliori creators')).toHaveCount(0);
});

test('the news appear although nobody can say whom the person follows', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 503/);
  await sandbox.planReply('/serverless/production/news/player/interests', { status: 503, times: 50 });
  await openSignedIn(page);
  await expect(page.getByTestId('home-news')).toBeVisible();
});
