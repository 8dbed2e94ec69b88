import type { AsyncStorageKey } from './storedKeys';

export function onSavedElsewhere(name: AsyncStorageKey, listener: (text: string) => void): void {
  window.addEventListener('storage', ({ key, newValue }) => {
    if (key === name && newValue !== null) listener(newValue);
  });
}
