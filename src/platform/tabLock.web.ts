/** A tab that the system has put to sleep may hold its turn for ever. In ms. */
const LONGEST_WAIT = 30_000;

/** Old browsers, and all of them on a page without TLS, lack the lock: then the job just runs. */
export async function inOneTab<Result>(thing: string, job: () => Promise<Result>): Promise<Result> {
  if (!navigator.locks) return job();
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), LONGEST_WAIT);
  let hasBegun = false;
  const begin = () => {
    clearTimeout(timer);
    hasBegun = true;
    return job();
  };
  try {
    return await navigator.locks.request(thing, { signal: patience.signal }, begin);
  } catch (error) {
    if (hasBegun) throw error;
    return begin();
  }
}
