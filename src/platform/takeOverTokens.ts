import { crashReporter } from './crashReporter';
import type { TextStore } from './storage';
import type { SecretKey, StorageKey } from './storedKeys';

const KEY = 'auth_tokens';

/** Earlier versions kept the sign-in where anybody could read it. An update is no reason to sign in again. */
export function takeOverTokens(storage: TextStore<StorageKey>, secrets: TextStore<SecretKey>) {
  try {
    const record = storage.getString(KEY);
    if (record === undefined) return;
    if (!secrets.getString(KEY)) secrets.set(KEY, record);
    storage.remove(KEY);
  } catch (error) {
    crashReporter.report('The sign-in of an earlier version could not be taken over', error);
  }
}
