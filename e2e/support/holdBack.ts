import type { Page } from '@playwright/test';

/** Keeps what the page asks of such an address waiting, until the function that this returns is called. */
export async function holdBack(page: Page, address: string): Promise<() => void> {
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(address, async (route) => {
    await isReleased;
    await route.continue();
  });
  return release;
}
