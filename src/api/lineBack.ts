import { store } from '@/store/store';

/** In ms; twice as long after each further wait, up to the longest: phones do not tell when the network is back. */
const FIRST_PAUSE = 5000;
const LONGEST_PAUSE = 20_000;

const sleepers = new Map<() => void, ReturnType<typeof setTimeout>>();

/** Ends every wait now. */
export function tryLine(): void {
  for (const wake of [...sleepers.keys()]) wake();
}

/** Whoever waits never hears of the line again. */
export function forgetLine(): void {
  for (const timer of sleepers.values()) clearTimeout(timer);
  sleepers.clear();
}

/**
 * For what could not be sent or read: resolves when there may be a line again, which is after a while, as soon as the
 * browser says so, and when the person comes back to the app or has signed in again.
 */
export function lineBack(waits: number): Promise<void> {
  return new Promise((resolve) => {
    function wake() {
      clearTimeout(sleepers.get(wake));
      sleepers.delete(wake);
      resolve();
    }
    sleepers.set(wake, setTimeout(wake, Math.min(FIRST_PAUSE * 2 ** waits, LONGEST_PAUSE)));
  });
}

/** Does something that needs a line, again and again until it succeeds. */
export async function untilDone(job: () => Promise<unknown>): Promise<void> {
  for (let waits = 0; ; waits++) {
    try {
      await job();
      return;
    } catch (error) {
      console.log('Left for when there is a line:', error);
    }
    await lineBack(waits);
  }
}

function readSigns() {
  const { api, auth } = store.getState();
  return [api.config.online, api.config.focused, !auth.isExpired];
}

let signs = readSigns();
store.subscribe(() => {
  const before = signs;
  signs = readSigns();
  if (signs.some((isGood, place) => isGood && !before[place])) tryLine();
});
