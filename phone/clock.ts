interface Timer {
  at: number;
  /** Between two calls, for one that repeats. */
  every?: number;
  call: () => void;
}

type Callback = (...given: unknown[]) => void;

/** The time of the phone's timers, in ms. It jumps from one to the next instead of passing. */
export function createClock() {
  const timers = new Map<number, Timer>();
  let now = 0;
  let lastId = 0;

  function add(call: () => void, wait: unknown, repeats = false): number {
    // With no wait at all, a loop that waits for time to pass would never end.
    const ms = Math.max(Number(wait) || 0, 1);
    lastId += 1;
    timers.set(lastId, { at: now + ms, every: repeats ? ms : undefined, call });
    return lastId;
  }

  const clear = (id: number) => void timers.delete(id);

  return {
    now: () => now,
    later: (call: () => void, ms = 0) => add(call, ms),

    /** Calls the timer whose turn it is, unless that would be after `end`. */
    callNext(end: number): boolean {
      const [id, timer] = [...timers].reduce<[number, Timer] | []>(
        (first, entry) => (first[1] && first[1].at <= entry[1].at ? first : entry),
        [],
      );
      if (id === undefined || timer === undefined || timer.at > end) {
        now = Math.max(now, end);
        return false;
      }
      now = Math.max(now, timer.at);
      if (timer.every === undefined) timers.delete(id);
      else timer.at = now + timer.every;
      timer.call();
      return true;
    },

    globals: {
      setTimeout: (call: Callback, ms?: number, ...given: unknown[]) => add(() => call(...given), ms),
      setInterval: (call: Callback, ms?: number, ...given: unknown[]) => add(() => call(...given), ms, true),
      requestAnimationFrame: (call: Callback) => add(() => call(now), 16),
      clearTimeout: clear,
      clearInterval: clear,
      cancelAnimationFrame: clear,
    },
  };
}

export type Clock = ReturnType<typeof createClock>;
