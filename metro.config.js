const { join } = require('node:path');
const { getSentryExpoConfig } = require('@sentry/react-native/metro');
const { withUniwindConfig } = require('uniwind/metro');
const withRequiredOrigin = require('./scripts/withRequiredOrigin');

const config = getSentryExpoConfig(__dirname, { includeWebReplay: false });

config.resolver.assetExts.push('woff2');
// Settings are written into the code while it is compiled, so each set needs its own cache.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(([a], [b]) => a.localeCompare(b)),
);

// A module runs when one of its names is first used, not when a file imports it. So an index file
// costs only what is taken from it, and a screen nothing until it is opened.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

/** What a package's index names and the app never uses: the importing file, and its import. */
const LEFT_OUT = [
  [/node_modules\/zod\//, /\/locales\/index\.c?js$/],
  [/node_modules\/@sentry\/browser\/.*\/index\.js$/, /^\.\/feedback|^@sentry-internal\/feedback$/],
];

const resolveOthers = config.resolver.resolveRequest;
config.resolver.resolveRequest = (context, name, platform) => {
  const importer = context.originModulePath.replaceAll('\\', '/');
  if (LEFT_OUT.some(([file, unused]) => file.test(importer) && unused.test(name))) {
    return { type: 'empty' };
  }
  if (process.env.BARE_APP && name === '@/root/App') {
    return { type: 'sourceFile', filePath: join(__dirname, 'bench/bare/App.tsx') };
  }
  return resolveOthers(context, name, platform);
};

module.exports = withUniwindConfig(withRequiredOrigin(config), {
  cssEntryFile: './src/global.css',
  extraThemes: ['fantasy'],
  dtsFile: './src/uniwind-types.d.ts',
});
