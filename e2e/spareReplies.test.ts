import type { Page } from '@playwright/test';
import { screens } from '@/app/navigation/screens';
import { settings } from '../sandbox/settings';
import { createStrategy } from './support/auctions';
import { openSignedIn, register, signIn } from './support/signIn';
import { expect, test } from './support/test';

const newcomer = { email: 'nuova@brivolo.example', password: 'nuova-password' };
const manager = { ...settings.demo, email: 'ornella.bravetti@brivolo.example' };

/** The page's text once nothing loads any more and nothing else appears; some pages never stand still. */
const textAtRest = (page: Page) =>
  page.evaluate(async () => {
    const quiet = 150;
    const longest = 3000;
    const start = performance.now();
    let lastChange = start;
    const observer = new MutationObserver(() => {
      lastChange = performance.now();
    });
    observer.observe(document.body, { subtree: true, childList: true, characterData: true });
    const isMoving = () =>
      performance.now() - lastChange < quiet ||
      document.querySelector('[role=progressbar]:not([aria-valuenow])') !== null;
    while (isMoving() && performance.now() - start < longest) await new Promise(requestAnimationFrame);
    observer.disconnect();
    return document.body.textContent;
  });

for (const { who, auction, enter } of [
  { who: 'a newcomer', auction: 'Lega Demo', enter: (page: Page) => register(page, newcomer) },
  { who: 'somebody with auctions', auction: 'Asta degli amici', enter: (page: Page) => signIn(page) },
  { who: 'a manager', auction: 'Asta degli amici', enter: (page: Page) => signIn(page, manager) },
]) {
  test(`every page opens for ${who} although the services send no more than they must`, async ({
    page,
    sandbox,
  }) => {
    await sandbox.sendSparely();
    await page.goto('/');
    await enter(page);
    // The room opens by its name only after it was entered once.
    await page.getByTestId('home-auction_tab').click();
    await page.getByRole('button', { name: auction }).click();
    if (who === 'a manager') await createStrategy(page);
    await expect(page.getByTestId('room-tab-strategy')).toBeInViewport();

    for (const where of [...Object.keys(screens), 'Home', 'Game']) {
      await sandbox.push({ type: 'navigate', where: 'HomeSkeleton' });
      await sandbox.push({ type: 'navigate', where });
      expect.soft(await textAtRest(page), where).not.toMatch(/andato storto|Non riusciamo|undefined|NaN/);
    }
  });
}

test('between two seasons no page blames the connection', async ({ page, sandbox }) => {
  const none = { day: null, nextMatches: [] };
  await sandbox.planReply('/main/calendario/next-matches', { body: none, times: 1000 });
  await openSignedIn(page);
  for (const [where, text] of [
    ['Serie A', 'Classifica'],
    ['Consigli', 'Le Tue Richieste'],
    ['Probabili', 'Non sono ancora presenti le probabili formazioni.'],
  ] as const) {
    await sandbox.push({ type: 'navigate', where });
    await expect(page.getByText(text).first()).toBeInViewport();
  }
});

test('where no service lists the deployability indexes, those of the forecasters are offered', async ({
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/deployability\/creators/);
  const path = '/main/deployability/creators';
  await sandbox.planReply(path, { status: 404, times: 1000 });
  await openSignedIn(page);
  await sandbox.push({ type: 'navigate', where: 'Leghe' });
  await expect(page.getByTestId('index-chip-1-CF')).toBeInViewport();
  let asked: number | undefined;
  const isQuiet = async () => {
    const before = asked;
    asked = (await sandbox.countCalls())[path];
    return asked === before;
  };
  await expect.poll(isQuiet, { intervals: [1000] }).toBe(true);
});
