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

/** Date and time as a clock on the wall here shows it. */
export function localTime(time: number): string {
  const shifted = time - new Date(time).getTimezoneOffset() * 60_000;
  return new Date(shifted).toISOString().slice(0, 19);
}
