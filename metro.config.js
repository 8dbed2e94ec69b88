const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));

/** Their values are written into the compiled files, which the cache would otherwise give out unchanged. */
config.cacheVersion = JSON.stringify(settings.sort());

module.exports = config;
