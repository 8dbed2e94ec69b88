/** Phones run worklets from their source text; the browser needs none of it. */
const plainWorklets = ['react-native-worklets/plugin', { omitNativeOnlyData: true }];

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { web: { worklets: false, reanimated: false } }]],
    plugins: isWeb ? [plainWorklets] : [],
  };
};
