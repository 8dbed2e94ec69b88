require('react-native-gesture-handler/jestSetup');
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@gorhom/bottom-sheet', () => ({
  __esModule: true,
  ...require('@gorhom/bottom-sheet/mock'),
  useBottomSheetScrollableCreator: () => undefined,
}));
jest.mock('expo-crypto', () => {
  const { webcrypto } = require('node:crypto');
  return {
    getRandomValues: (array) => webcrypto.getRandomValues(array),
    getRandomBytes: (size) => webcrypto.getRandomValues(new Uint8Array(size)),
  };
});
// Its native half cannot load here; the synchronous store then keeps its texts in memory.
jest.mock('react-native-nitro-modules', () => ({}));
jest.mock('@react-native-google-signin/google-signin', () => ({ GoogleSignin: {} }));
jest.mock('react-native-webview', () => ({}));
// Each test file starts the texts anew, and no service answers them.
jest.mock('./src/i18n/start', () => ({ reportLanguage() {}, readPublishedTexts() {} }));
// A machine that stalls must not fail a test: what never comes still does. The rest of the library would cost time.
require('@testing-library/react-native/build/config').configure({ asyncUtilTimeout: 10_000 });
