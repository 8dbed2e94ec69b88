import { useEffect, useSyncExternalStore } from 'react';

let unsaved = 0;
const listeners = new Set<() => void>();

function add(change: 1 | -1) {
  unsaved += change;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** For a form, as long as somebody has made something there that is saved nowhere yet. */
export function useUnsavedForm(isChanged: boolean) {
  useEffect(() => {
    if (!isChanged) return;
    add(1);
    return () => add(-1);
  }, [isChanged]);
}

/** For whatever would end the app or cover it for good. */
export const useHasUnsavedForm = () => useSyncExternalStore(subscribe, () => unsaved > 0);
