/** Longer than any wait between attempts, shorter than any time limit. In ms. */
const NO_MERE_WAIT = 10_000;

/** Until the mocks are restored the waits between attempts cost no time, no limit runs out, and no timer stays. */
export function skipWaits() {
  jest.spyOn(global, 'setTimeout').mockImplementation((run, ms = 0) => {
    if (ms < NO_MERE_WAIT) setImmediate(run);
    return 0 as never;
  });
}
