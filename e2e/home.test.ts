/*
 * Checks the home as the starting point of the app: where its buttons lead, how one gets back, and
 * what it shows when some of its data is empty, outdated or refused. The three helpers find
 * buttons, headings and the way back. Where a test plans replies or routes, it does so before the
 * step that sends the request, so the order of these lines is part of the test.
 */
import type { Page } from '@playwright/test';
import { openSignedIn } from './support/signIn';
import { expect, test } from './support/test';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
/**
 * Pages left open underneath may keep their own back button in the document, so the last one
 * belongs to the page on top.
 */
const back = (page: Page) => page.getByTestId(/^navigationID-/).last();

test('every way on from the home opens its page, which leads back', async ({ page }) => {
  await openSignedIn(page);
  // Pairs each way with the sign that its page has opened: a text stands for a heading, anything
  // else is a locator. Locators search only when they are used, so those of pages not yet open can
  // be listed here.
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
    // Each round has to end on the home, because the next button is looked for there.
    await expect(button(page, 'Serie A')).toBeInViewport();
  }

  await page.getByTestId('home-strategies').click();
  await expect(page.getByRole('button', { name: 'Lega degli amici' })).toBeInViewport();
  await back(page).click();

  // The link has to work from the keyboard as well, with both keys that activate a button.
  for (const key of ['Enter', 'Space']) {
    await page.getByTestId('home-read-all-news').press(key);
    await expect(heading(page, 'AGGIORNAMENTI').last()).toBeInViewport();
    await back(page).click();
  }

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
  // The reload makes the app fetch the creator's strategies again, and this time the list is
  // empty.
  await page.reload();
  await button(page, 'Zia Palmira').click();
  await expect(page.getByText('Strategie non disponibili')).toBeVisible();

  await sandbox.planReply('/main/experts', { body: [], times: 5 });
  await page.reload();
  // The news show that the home has loaded. Without this wait the next check could pass simply
  // because nothing had been drawn yet.
  await expect(page.getByTestId('home-news')).toBeVisible();
  await expect(page.getByText('dei migliori creators')).toHaveCount(0);
});

test('a creator’s strategy that is gone is called so, and the home offers it no more', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 404/);
  await openSignedIn(page);
  await expect(button(page, 'Zia Palmira')).toBeVisible();
  // The saved record is JSON within JSON, hence the two parses. The id is that of the person's own
  // strategy, which the route below must let through.
  const { strategy_id } = await page.evaluate(
    () => JSON.parse(JSON.parse(localStorage.root).strategy).strategy,
  );
  // Planned after the home has loaded, so the button still offers a strategy that has disappeared
  // in the meantime.
  await sandbox.planReply('/main/strategy/public', { body: [], times: 5 });
  await page.route('**/main/v2/player-strategy', (route) =>
    route.request().postData()?.includes(strategy_id)
      ? route.continue()
      : route.fulfill({ status: 404, json: { error: 'Questa strategia non esiste' } }),
  );
  await button(page, 'Zia Palmira').click();
  await expect(page.getByText('La strategia “Difesa di famiglia” non è più disponibile')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Lega degli amici' })).toBeInViewport();
  // Trying again could not bring the strategy back, so no retry is offered.
  await expect(page.getByTestId('load-retry')).toHaveCount(0);

  await back(page).click();
  // The home has learnt of the loss: the same button now says that there is nothing, instead of
  // opening the missing strategy.
  await button(page, 'Zia Palmira').click();
  await expect(page.getByText('Strategie non disponibili')).toBeVisible();
});

test('the news appear although nobody can say whom the person follows', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 503/);
  // The refusal is planned often enough to cover repeated attempts, so the news must appear
  // without this answer.
  await sandbox.planReply('/serverless/production/news/player/interests', { status: 503, times: 50 });
  await openSignedIn(page);
  await expect(page.getByTestId('home-news')).toBeVisible();
});
