import type { Browser } from '@playwright/test';
import { median } from '../../bench/median';
import { openSignedIn, seenFirstPages } from '../../e2e/support/signIn';
import config from '../../playwright.config';

const rounds = 9;

/** In ms: how long a member waits for the auction room after the tap on its league. */
export async function roomTime(browser: Browser, address: string): Promise<number> {
  const phone = { ...config.use, baseURL: address, storageState: seenFirstPages(address) };
  const context = await browser.newContext(phone);
  const page = await context.newPage();
  const openings: number[] = [];
  await openSignedIn(page);
  for (let round = 0; round < rounds; round += 1) {
    await page.getByTestId('home-auction_tab').click();
    const league = page.getByRole('button', { name: 'Asta degli amici' });
    await league.waitFor();
    const start = performance.now();
    // A finger does not wait either until the pages have come to rest.
    await league.dispatchEvent('click');
    await page.getByTestId('settings-btn-asta-AV').waitFor();
    openings.push(performance.now() - start);
    await page.reload();
    await page.getByTestId('Home-btn-MTB').waitFor();
  }
  await context.close();
  return median(openings);
}
