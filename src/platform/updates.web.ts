import { playedByAddress } from './deviceEvents.web';
import type { FoundUpdate } from './updates';

/**
 * A page always runs the newest code, so its address asks for an update: `?update=optional`, `mandatory`, or `broken`
 * for one whose download breaks off half-way.
 */
const PARAMETER = 'update';
const offered = playedByAddress(PARAMETER);

const STEPS = 8;
const STEP_MS = 250;

export async function findUpdate(): Promise<FoundUpdate | undefined> {
  return offered ? { mandatory: offered === 'mandatory' } : undefined;
}

export async function downloadUpdate(onProgress: (share: number) => void): Promise<void> {
  for (let step = 1; step <= STEPS; step++) {
    await new Promise((resolve) => setTimeout(resolve, STEP_MS));
    if (offered === 'broken' && step > STEPS / 2) throw new Error('The download broke off');
    onProgress(step / STEPS);
  }
}

export async function restartApp(): Promise<void> {
  const address = new URL(window.location.href);
  address.searchParams.delete(PARAMETER);
  window.location.replace(address);
}
