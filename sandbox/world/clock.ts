/** The time in every service. It runs on from wherever a test has set it. */
export function createClock() {
  let aheadMs = 0;
  return {
    now: () => Date.now() + aheadMs,
    /** Without a time the clock shows the real one again. */
    set(time?: number) {
      aheadMs = time === undefined ? 0 : time - Date.now();
    },
  };
}

export type Clock = ReturnType<typeof createClock>;
