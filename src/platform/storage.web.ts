import { createMMKV } from 'react-native-mmkv';
import type { TextStore } from './storage';
import type { SecretKey, StorageKey } from './storedKeys';
import { takeOverTokens } from './takeOverTokens';

/** A browser has one store for a page's own use; it keeps secrets as safely as the browser's profile. */
export const storage: TextStore<StorageKey> = createMMKV();
export const secretStorage: TextStore<SecretKey> = createMMKV({ id: 'secrets' });
takeOverTokens(storage, secretStorage);
