import { getRandomBytes } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { createMMKV, deleteMMKV } from 'react-native-mmkv';
import { crashReporter } from './crashReporter';
import type { SecretKey, StorageKey } from './storedKeys';
import { takeOverTokens } from './takeOverTokens';

/** A synchronous store of texts. */
export interface TextStore<Key extends string> {
  getString(key: Key): string | undefined;
  set(key: Key, value: string): void;
  remove(key: Key): boolean;
  getAllKeys(): string[];
}

const SECRETS = 'secrets';
const SECRET_KEY_NAME = 'brivolo.secrets';

/** A notification may start the app while the phone is locked. */
const keychain = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

/** The key of the encrypted store, made once per installation and kept by the system's keychain. */
function secretsKey(): string {
  const known = SecureStore.getItem(SECRET_KEY_NAME, keychain);
  if (known) return known;
  const fresh = Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('');
  SecureStore.setItem(SECRET_KEY_NAME, fresh, keychain);
  // A backup brings back the store but not its key: what is there can never be read again.
  deleteMMKV(SECRETS);
  return fresh;
}

/** Lasts until the app ends. */
function memoryStore(): TextStore<SecretKey> {
  const texts = new Map<SecretKey, string>();
  return {
    getString: (key) => texts.get(key),
    set: (key, value) => texts.set(key, value),
    remove: (key) => texts.delete(key),
    getAllKeys: () => [...texts.keys()],
  };
}

/** A keychain that cannot be read now may be readable at the next start: what it protects stays as it is. */
function openSecrets(): TextStore<SecretKey> {
  try {
    const secrets = createMMKV({ id: SECRETS, encryptionKey: secretsKey(), encryptionType: 'AES-256' });
    takeOverTokens(storage, secrets);
    return secrets;
  } catch (error) {
    crashReporter.report('The keychain could not be used', error);
    return memoryStore();
  }
}

export const storage: TextStore<StorageKey> = createMMKV();

/** For whatever would let a stranger sign in. */
export const secretStorage = openSecrets();
