import { getRandomBytes } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { createMMKV } from 'react-native-mmkv';

/** A synchronous store of texts. */
export interface TextStore {
  getString(key: string): string | undefined;
  set(key: string, value: string): void;
  remove(key: string): boolean;
}

const SECRET_KEY_NAME = 'brivolo.secrets';

/** The key of the encrypted store, made once per installation and kept by the system's keychain. */
function secretsKey(): string {
  const known = SecureStore.getItem(SECRET_KEY_NAME);
  if (known) return known;
  const fresh = Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('');
  SecureStore.setItem(SECRET_KEY_NAME, fresh);
  return fresh;
}

export const storage: TextStore = createMMKV();

/** For whatever would let a stranger sign in. */
export const secretStorage: TextStore = createMMKV({
  id: 'secrets',
  encryptionKey: secretsKey(),
  encryptionType: 'AES-256',
});
