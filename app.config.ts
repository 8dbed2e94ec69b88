import type { ExpoConfig } from 'expo/config';

/** Google opens the iOS app again by its client's id, read backwards. */
const googleClient = process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_IOS ?? '';
const googleScheme = googleClient.split('.').reverse().join('.') || 'com.googleusercontent.apps.none';

/** Whoever answers at the update server's address can replace the app's code: only signed code is taken. */
const { UPDATE_SERVER_URL: updateServer = '', UPDATE_CERTIFICATE: certificate = '' } = process.env;
const canUpdate = updateServer.startsWith('https://') && certificate !== '';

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
  android: {
    package: 'com.brivolo.app',
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
    // Packages ask for these, for what the app never does.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
    ],
  },
  runtimeVersion: { policy: 'appVersion' },
  updates: {
    enabled: canUpdate,
    checkAutomatically: 'NEVER',
    ...(canUpdate && {
      url: updateServer,
      codeSigningCertificate: certificate,
      codeSigningMetadata: { keyid: process.env.UPDATE_KEY_ID ?? 'main', alg: 'rsa-v1_5-sha256' },
    }),
  },
  web: {
    bundler: 'metro',
    output: 'single',
    themeColor: '#15095F',
    favicon: './src/assets/logo/light/brivolo_logo.png',
  },
  plugins: [
    ['expo-secure-store', { faceIDPermission: false }],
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
