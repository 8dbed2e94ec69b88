import type { WriteOutcome } from './Line';

const MOST_ATTEMPTS = 30;
const ATTEMPT_DISTANCE_MS = 1000;

/** Sends again what has lost its answer: only for writes that do no harm when they are made twice. */
export async function untilAnswered(send: () => Promise<WriteOutcome>): Promise<WriteOutcome> {
  let outcome = await send();
  for (let attempt = 1; outcome === 'open' && attempt < MOST_ATTEMPTS; attempt += 1) {
    await new Promise((resolve) => setTimeout(resolve, ATTEMPT_DISTANCE_MS));
    outcome = await send();
  }
  return outcome;
}
