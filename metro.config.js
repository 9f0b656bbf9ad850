const { getSentryExpoConfig } = require('@sentry/react-native/metro');
const { withUniwindConfig } = require('uniwind/metro');
const withRequiredOrigin = require('./scripts/withRequiredOrigin');

const config = getSentryExpoConfig(__dirname);

config.resolver.assetExts.push('woff2');
// Settings are written into the code while it is compiled, so each set needs its own cache.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(([a], [b]) => a.localeCompare(b)),
);

module.exports = withUniwindConfig(withRequiredOrigin(config), {
  cssEntryFile: './src/global.css',
  extraThemes: ['fantasy'],
  dtsFile: './src/uniwind-types.d.ts',
});
