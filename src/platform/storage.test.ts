import * as SecureStore from 'expo-secure-store';
import { deleteMMKV } from 'react-native-mmkv';

jest.mock('expo-secure-store', () => ({ getItem: jest.fn(), setItem: jest.fn() }));
jest.mock('react-native-mmkv', () => {
  const mmkv = jest.requireActual('react-native-mmkv');
  const stores = new Map();
  return {
    ...mmkv,
    // What a store holds outlives the app.
    createMMKV({ id } = { id: 'default' }) {
      if (!stores.has(id)) stores.set(id, mmkv.createMMKV({ id }));
      return stores.get(id);
    },
    deleteMMKV: jest.fn(),
  };
});

/** What a start of the app finds on the device. */
function startApp() {
  let stores = {} as typeof import('./storage');
  jest.isolateModules(() => {
    stores = require('./storage');
  });
  return stores;
}

const locked = () => {
  throw new Error('Locked');
};

test.each([
  ['holds the key', () => 'key', 0],
  ['has lost the key, which a restored backup lacks', () => null, 1],
  ['cannot be read', locked, 0],
])('a start whose keychain %s keeps secrets, and deletes only what is lost', (_case, getItem, deletions) => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.mocked(SecureStore.getItem).mockImplementation(getItem);
  jest.mocked(SecureStore.setItem).mockClear();
  jest.mocked(deleteMMKV).mockClear();
  const { secretStorage } = startApp();
  secretStorage.set('auth_tokens', 'secret');
  expect(secretStorage.getString('auth_tokens')).toBe('secret');
  secretStorage.remove('auth_tokens');
  expect(secretStorage.getString('auth_tokens')).toBeUndefined();
  expect(deleteMMKV).toHaveBeenCalledTimes(deletions);
  expect(SecureStore.setItem).toHaveBeenCalledTimes(deletions);
});

test('the sign-in of an earlier version, kept in the open, survives the update and is hidden from then on', () => {
  jest.spyOn(console, 'log').mockImplementation();
  startApp().storage.set('auth_tokens', 'earlier');
  jest.mocked(SecureStore.getItem).mockImplementation(locked);
  expect(startApp().storage.getString('auth_tokens')).toBe('earlier');

  jest.mocked(SecureStore.getItem).mockReturnValue('key');
  const { storage, secretStorage } = startApp();
  expect(secretStorage.getString('auth_tokens')).toBe('earlier');
  expect(storage.getString('auth_tokens')).toBeUndefined();

  secretStorage.set('auth_tokens', 'later');
  storage.set('auth_tokens', 'earlier');
  expect(startApp().secretStorage.getString('auth_tokens')).toBe('later');
  expect(storage.getString('auth_tokens')).toBeUndefined();
});
