import { useSyncExternalStore } from 'react';

const texts = new Map<string, string>();
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** What somebody is writing in a league's chat. It stays when the chat is left for another tab of the room. */
export function useUnsentText(writer: string, fantaleague_id: string) {
  const key = `${writer} ${fantaleague_id}`;
  const read = () => texts.get(key) ?? '';
  function change(next: (text: string) => string) {
    texts.set(key, next(read()));
    for (const listener of listeners) listener();
  }
  return [useSyncExternalStore(subscribe, read), change] as const;
}
