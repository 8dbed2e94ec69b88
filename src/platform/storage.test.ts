import * as SecureStore from 'expo-secure-store';
import { deleteMMKV } from 'react-native-mmkv';

jest.mock('expo-secure-store', () => ({ getItem: jest.fn(), setItem: jest.fn() }));
jest.mock('react-native-mmkv', () => ({
  ...jest.requireActual('react-native-mmkv'),
  deleteMMKV: jest.fn(),
}));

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
  jest.isolateModules(() => {
    const { secretStorage } = require('./storage') as typeof import('./storage');
    secretStorage.set('auth_tokens', 'secret');
    expect(secretStorage.getString('auth_tokens')).toBe('secret');
    secretStorage.remove('auth_tokens');
    expect(secretStorage.getString('auth_tokens')).toBeUndefined();
  });
  expect(deleteMMKV).toHaveBeenCalledTimes(deletions);
  expect(SecureStore.setItem).toHaveBeenCalledTimes(deletions);
});
