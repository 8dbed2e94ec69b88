/** A tab that the system has put to sleep may hold its turn for ever. In ms. */
const LONGEST_WAIT = 30_000;
/** Whoever waits longer has waited for another tab. In ms. */
const AT_ONCE = 10;
/** Browsers show a tab what another one has stored only a moment after that one's turn has ended. In ms. */
const STORAGE_DELAY = 200;

/** Old browsers, and all of them on a page without TLS, lack the lock: then the job just runs. */
export async function inOneTab<Result>(thing: string, job: () => Promise<Result>): Promise<Result> {
  if (!navigator.locks) return job();
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), LONGEST_WAIT);
  const asked = Date.now();
  let hasBegun = false;
  const begin = async () => {
    clearTimeout(timer);
    hasBegun = true;
    if (Date.now() - asked > AT_ONCE) await new Promise((resolve) => setTimeout(resolve, STORAGE_DELAY));
    return job();
  };
  try {
    return await navigator.locks.request(thing, { signal: patience.signal }, begin);
  } catch (error) {
    if (hasBegun) throw error;
    return begin();
  }
}
