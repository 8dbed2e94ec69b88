const listeners = new Set<() => void>();

/** Calls back when links may have left something to do, which can be long after they were tapped. The result stops it. */
export function onPendingActions(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Leads whoever is signed in to what links have left for him. */
export function lookForPendingActions() {
  for (const listener of listeners) listener();
}
