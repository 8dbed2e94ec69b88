type LoadBundle = (address: string) => Promise<void>;

/** Where the bundler's runtime looks for what fetches a page's script. */
const runtime = globalThis as { __loadBundleAsync?: LoadBundle };

/**
 * What several pages share stands in a script of its own, which the document names after the app's: the first page is
 * drawn without it. Every other page's script waits for it. If it cannot be had, it is fetched again with the next page.
 */
export function waitForSharedScript() {
  const load = runtime.__loadBundleAsync;
  const own = document.currentScript;
  const shared = document.querySelector<HTMLScriptElement>('script[src*="/__common-"]');
  const isAfter = own && shared && own.compareDocumentPosition(shared) & Node.DOCUMENT_POSITION_FOLLOWING;
  if (!load || !isAfter) return;

  const arrival = new Promise<void>((resolve, reject) => {
    shared.addEventListener('load', () => resolve());
    shared.addEventListener('error', reject);
  });
  // Nobody need open another page.
  arrival.catch(() => {});
  let isThere = arrival;
  runtime.__loadBundleAsync = async (address) => {
    await isThere.catch(() => {
      isThere = load(shared.src);
      return isThere;
    });
    return load(address);
  };
}
