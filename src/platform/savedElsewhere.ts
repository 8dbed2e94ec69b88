import type { AsyncStorageKey, StorageKey } from './storedKeys';

/** Tells what another tab of the browser keeps under the name from now on. A phone has one. */
export function onSavedElsewhere(_key: AsyncStorageKey, _listener: (text: string) => void): void {}

/** The same for the synchronous store, also when the text goes. Returns what ends the listening. */
export const onStoredElsewhere = (_key: StorageKey, _listener: () => void) => () => {};
