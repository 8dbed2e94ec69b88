import type { ExpoConfig } from 'expo/config';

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
  ios: { bundleIdentifier: 'app.brivolo', supportsTablet: true },
  android: { package: 'app.brivolo' },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/logo/light/brivolo_logo.png' },
  plugins: [
    'expo-secure-store',
    'expo-localization',
    'expo-font',
    'expo-web-browser',
    './plugins/withRegisteredName',
  ],
  experiments: { reactCompiler: true },
};

export default config;
