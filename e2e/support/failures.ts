import type { Page } from '@playwright/test';

/** Tells whether the page, until it is loaded again, has said since that something failed, be it for a moment. */
export async function watchFailures(page: Page) {
  const seen = await page.evaluateHandle(() => {
    const failures = { count: 0 };
    new MutationObserver(() => {
      if (document.body.textContent?.includes('Operazione non riuscita')) failures.count += 1;
    }).observe(document.body, { subtree: true, childList: true, characterData: true });
    return failures;
  });
  return async () => (await seen.evaluate(({ count }) => count)) > 0;
}
