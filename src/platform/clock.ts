import { AppState } from 'react-native';

/** How far the device's clock runs ahead of the services', in ms. */
let lead = 0;
const listeners = new Set<() => void>();

/** The services' time in ms: a device's own clock may be hours off. */
export const serverNow = () => Date.now() - lead;

export function setClockLead(ms: number): void {
  if (ms === lead) return;
  lead = ms;
  tellListeners();
}

/**
 * Calls back whenever time may have leapt: timers stand still while a device sleeps, and its clock may turn out to be
 * wrong. Returns what ends that.
 */
export function onTimeLeap(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function tellListeners(): void {
  for (const listener of [...listeners]) listener();
}

AppState.addEventListener('change', (state) => {
  if (state === 'active') tellListeners();
});
