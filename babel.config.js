module.exports = (api) => {
  if (api.caller((caller) => caller?.platform) !== 'web') return { presets: ['babel-preset-expo'] };
  return {
    presets: [['babel-preset-expo', { worklets: false, reanimated: false }]],
    // The preset would add each worklet once more as text, which only the phone's UI thread reads.
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
  };
};
