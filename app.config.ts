import type { ExpoConfig } from 'expo/config';

/** Google opens the iOS app again by its client's id, read backwards. */
const googleClient = process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_IOS ?? '';
const googleScheme = googleClient.split('.').reverse().join('.') || 'com.googleusercontent.apps.none';

const config: ExpoConfig = {
  name: 'Brivolo',
  slug: 'brivolo',
  icon: './src/assets/logo/app_icon.png',
  version: '1.0.0',
  scheme: 'brivolo',
  orientation: 'portrait',
  userInterfaceStyle: 'dark',
  backgroundColor: '#15095F',
  platforms: ['ios', 'android', 'web'],
  ios: { bundleIdentifier: 'com.brivolo.app', supportsTablet: true, usesAppleSignIn: true },
  android: { package: 'com.brivolo.app', googleServicesFile: process.env.GOOGLE_SERVICES_FILE },
  runtimeVersion: { policy: 'appVersion' },
  updates: {
    url: process.env.UPDATE_SERVER_URL,
    enabled: Boolean(process.env.UPDATE_SERVER_URL),
    checkAutomatically: 'NEVER',
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/logo/light/brivolo_logo.png' },
  plugins: [
    'expo-secure-store',
    'expo-localization',
    'expo-font',
    'expo-web-browser',
    'expo-apple-authentication',
    ['@react-native-google-signin/google-signin', { iosUrlScheme: googleScheme }],
    ['expo-notifications', { mode: 'production' }],
    './plugins/withRegisteredName',
  ],
  experiments: { reactCompiler: true },
};

export default config;
