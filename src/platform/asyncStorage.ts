/*
 * The library's own store under a narrower type: single items take only an `AsyncStorageKey`.
 * Nothing differs at run time.
 */
import storage from '@react-native-async-storage/async-storage';
import type { AsyncStorageKey } from './storedKeys';

interface AsyncTextStore extends Omit<typeof storage, 'getItem' | 'setItem' | 'removeItem'> {
  getItem(key: AsyncStorageKey): Promise<string | null>;
  setItem(key: AsyncStorageKey, value: string): Promise<void>;
  removeItem(key: AsyncStorageKey): Promise<void>;
}

export const asyncStorage: AsyncTextStore = storage;
