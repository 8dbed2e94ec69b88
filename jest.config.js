// In UTC a time that is read in the wrong zone would go unnoticed.
process.env.TZ = 'Europe/Rome';

/** The app's code runs as on a phone; the sandbox and the scripts run in plain Node. */
module.exports = {
  // A machine that stalls must not fail a test; whatever never ends still does.
  testTimeout: 30_000,
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo/ios',
      resolver: 'react-native-worklets/jest/resolver.js',
      testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
      setupFiles: ['<rootDir>/jest.setup.js'],
      moduleNameMapper: { '^(d3-[a-z-]+)$': '<rootDir>/node_modules/$1/dist/$1.js' },
      transformIgnorePatterns: [
        'node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@expo-google-fonts/.*|react-navigation|@react-navigation/.*|@sentry/react-native|@gorhom/.*|react-redux|@reduxjs/toolkit|immer|firebase|@firebase))',
      ],
    },
    {
      displayName: 'sandbox',
      transformIgnorePatterns: ['node_modules/(?!expo/virtual)'],
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{sandbox,scripts}/**/*.test.ts'],
      moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
    },
  ],
};
