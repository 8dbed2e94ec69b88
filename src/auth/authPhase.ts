import { useSyncExternalStore } from 'react';

/**
 * Where the app stands between start and use. The two "ready" phases show the splash; "ready" still
 * looks for a stored sign-in or has found one.
 */
export type AuthPhase = 'ready' | 'ready_loggedOut' | 'loggedIn' | 'loggedOut';

let phase: AuthPhase = 'ready';
const listeners = new Set<() => void>();

export function getAuthPhase(): AuthPhase {
  return phase;
}

/** Moves the whole app to another phase: sign-in pages and sign-out call it from wherever they are. */
export function updateAuthState(next: AuthPhase) {
  phase = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export function useAuthPhase(): AuthPhase {
  return useSyncExternalStore(subscribe, getAuthPhase);
}
