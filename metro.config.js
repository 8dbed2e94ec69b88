const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));

/** Their values are written into the compiled files, which the cache would otherwise give out unchanged. */
config.cacheVersion = JSON.stringify(settings.sort());

if (process.env.PHONE_IN_NODE) {
  // The phone that runs in Node has no second thread for gestures and motion: their package's form for browsers does without.
  config.resolver.resolveRequest = (context, name, platform) => {
    const isWorklets = context.originModulePath.includes('/react-native-worklets/') && name.startsWith('.');
    return isWorklets
      ? context.resolveRequest({ ...context, preferNativePlatform: false }, name, 'web')
      : context.resolveRequest(context, name, platform);
  };
}

module.exports = config;
