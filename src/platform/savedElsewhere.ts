import type { AsyncStorageKey } from './storedKeys';

/** Tells what another tab of the browser keeps under the name from now on. A phone has one. */
export function onSavedElsewhere(_key: AsyncStorageKey, _listener: (text: string) => void): void {}
