import type { AsyncStorageKey, StorageKey } from './storedKeys';

/** What the synchronous store calls itself before each of its names. */
const SYNCHRONOUS = 'mmkv.default';

export function onSavedElsewhere(name: AsyncStorageKey, listener: (text: string) => void): void {
  window.addEventListener('storage', ({ key, newValue }) => {
    if (key === name && newValue !== null) listener(newValue);
  });
}

export function onStoredElsewhere(name: StorageKey, listener: () => void): () => void {
  const hear = ({ key }: StorageEvent) => {
    // No key: everything is gone.
    if (key === null || key === `${SYNCHRONOUS}\\${name}`) listener();
  };
  window.addEventListener('storage', hear);
  return () => window.removeEventListener('storage', hear);
}
