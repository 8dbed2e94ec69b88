/** In ms; twice as long after each further failure, up to the longest: the network may be back at any time. */
const FIRST_PAUSE = 5000;
const LONGEST_PAUSE = 20_000;

/** Jobs that failed for want of a network, and are tried until they succeed. One for each thing, the latest. */
export function createRetries() {
  const timers = new Map<string, ReturnType<typeof setTimeout>>();

  function retryLater(thing: string, job: () => Promise<unknown>, pause = FIRST_PAUSE) {
    clearTimeout(timers.get(thing));
    const timer = setTimeout(async () => {
      const isDone = await job().then(
        () => true,
        () => false,
      );
      if (timers.get(thing) !== timer) return;
      if (isDone) timers.delete(thing);
      else retryLater(thing, job, Math.min(2 * pause, LONGEST_PAUSE));
    }, pause);
    timers.set(thing, timer);
  }

  return {
    retryLater,
    forgetAll() {
      for (const timer of timers.values()) clearTimeout(timer);
      timers.clear();
    },
  };
}
