import { readFileSync } from 'node:fs';
import path from 'node:path';
import type { ExpoConfig } from 'expo/config';

/** What an app for the real services does without, or takes as it stands. */
const optional = new Set(
  `SANDBOX_URL DEVICE_EVENTS_URL CRASH_REPORTER_DSN REALTIME_STORAGE_BUCKET REALTIME_SENDER_ID REALTIME_MEASUREMENT_ID
  GOOGLE_SIGN_IN_PAGE APPLE_SIGN_IN_PAGE GOOGLE_CLIENT_ID_WEB GOOGLE_CLIENT_ID_IOS APPLE_CLIENT
  GOOGLE_ADD_ACCOUNT_URL VIDEO_PLAYER_URL OAUTH_REDIRECT OAUTH_ACCOUNT_SCOPE`
    .split(/\s+/)
    .map((name) => `EXPO_PUBLIC_${name}`),
);

/** A setting that is missing would go out with the sandbox's value, and nobody would notice before the auction. */
function needSettings() {
  const source = readFileSync(path.join(__dirname, 'src/settings.ts'), 'utf8');
  const names = new Set(source.match(/EXPO_PUBLIC_\w+/g));
  const missing = [...names, 'GOOGLE_SERVICES_FILE', 'APP_VERSION', 'BUILD_NUMBER'].filter(
    (name) => !optional.has(name) && !process.env[name],
  );
  // Apple refuses an app in which people sign in with Google's client and not with its own.
  const { EXPO_PUBLIC_GOOGLE_CLIENT_ID_IOS: google, EXPO_PUBLIC_APPLE_CLIENT: apple } = process.env;
  if (google && apple !== 'true') missing.push('EXPO_PUBLIC_APPLE_CLIENT=true');
  if (missing.length > 0)
    throw new Error(`This build for real services lacks these settings:\n${missing.join('\n')}`);
}

/** Only the sandbox's own page finds its services without an address: any other app would stop at its start. */
function needServices() {
  const {
    NODE_ENV,
    EXPO_PUBLIC_SANDBOX_URL: sandbox,
    EXPO_PUBLIC_DEVICE_EVENTS_URL: isItsPage,
    __EXPO_ENV_LOADED: isSettingsFileRead,
  } = process.env;
  if (NODE_ENV === 'production' && isSettingsFileRead && !sandbox && !isItsPage)
    throw new Error(
      'This release lacks the address of its services: EXPO_PUBLIC_MAIN_API_URL, or EXPO_PUBLIC_SANDBOX_URL to try it out. The README tells where settings stand.',
    );
}

/** A function, which Expo calls again once it has read the settings' file. */
export default function config(): ExpoConfig {
  if (process.env.EXPO_PUBLIC_MAIN_API_URL) needSettings();
  else needServices();

  /** Google opens the iOS app again by its client's id, read backwards. */
  const googleClient = process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_IOS ?? '';
  const googleScheme = googleClient.split('.').reverse().join('.') || 'com.googleusercontent.apps.none';

  /** Whoever answers at the update server's address can replace the app's code: only signed code is taken. */
  const { UPDATE_SERVER_URL: updateServer = '', UPDATE_CERTIFICATE: certificate = '' } = process.env;
  const canUpdate = updateServer.startsWith('https://') && certificate !== '';
  if (!canUpdate && (updateServer || certificate))
    throw new Error(
      'Updates need both UPDATE_SERVER_URL, which begins with https://, and UPDATE_CERTIFICATE.',
    );

  /** What people see, and Apple takes no second release under. An update without a store reaches the same version only. */
  const version = process.env.APP_VERSION || '1.0.0';
  if (!/^\d+\.\d+\.\d+$/.test(version))
    throw new Error(`APP_VERSION is no version such as 1.2.0: ${version}`);

  /** Both stores refuse a second upload under the same number. */
  const buildNumber = process.env.BUILD_NUMBER || '1';
  if (!/^[1-9]\d*$/.test(buildNumber))
    throw new Error(`BUILD_NUMBER is no whole number above 0: ${buildNumber}`);

  /** With them, builds upload their source maps, given SENTRY_AUTH_TOKEN: crash reports then name our own lines. */
  const { SENTRY_ORG: organization, SENTRY_PROJECT: project, SENTRY_URL: url } = process.env;
  const crashReporter: [string, object][] =
    organization && project ? [['@sentry/react-native/expo', { organization, project, url }]] : [];

  return {
    name: 'Brivolo',
    slug: 'brivolo',
    icon: './src/assets/logo/app_icon.png',
    version,
    scheme: 'brivolo',
    orientation: 'portrait',
    userInterfaceStyle: 'dark',
    backgroundColor: '#15095F',
    platforms: ['ios', 'android', 'web'],
    ios: {
      bundleIdentifier: 'com.brivolo.app',
      buildNumber,
      supportsTablet: true,
      usesAppleSignIn: true,
      // Only what the system itself encrypts: nothing to declare with each upload.
      config: { usesNonExemptEncryption: false },
      // What the store lists as the app's languages.
      infoPlist: { CFBundleLocalizations: ['it', 'en'] },
    },
    android: {
      package: 'com.brivolo.app',
      versionCode: Number(buildNumber),
      adaptiveIcon: { foregroundImage: './src/assets/logo/android_icon.png', backgroundColor: '#7C66FF' },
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
      ['expo-notifications', { icon: './src/assets/logo/notification_icon.png', color: '#7C66FF' }],
      [
        'expo-splash-screen',
        { image: './src/assets/logo/light/brivolo_logo.png', imageWidth: 90, backgroundColor: '#15095F' },
      ],
      [
        'expo-audio',
        {
          // The package could record, so Apple wants a reason; the app never asks.
          microphonePermission: 'Brivolo non registra mai.',
          recordAudioAndroid: false,
          enableBackgroundPlayback: false,
        },
      ],
      ...crashReporter,
      './plugins/withRegisteredName',
    ],
    experiments: { reactCompiler: true },
  };
}
