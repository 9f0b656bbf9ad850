const resolve = require('@react-native/jest-preset/jest/resolver');

const BENEATH_CLASS_NAMES = /node_modules\/(uniwind|react-native|@react-native|jest-expo)(\/|$)/;

/** As the styling library does in Metro: "react-native" gives the components that know classes. */
module.exports = (name, options) => {
  const { basedir } = options;
  const getsClassNames = !BENEATH_CLASS_NAMES.test(basedir) || /Animated\/components/.test(basedir);
  return resolve(name === 'react-native' && getsClassNames ? 'uniwind/components' : name, {
    ...options,
    packageFilter,
  });
};

/** Metro takes a package's source where it offers it; only there are its worklets recognised. */
function packageFilter(manifest) {
  const source = manifest['react-native'];
  return typeof source === 'string' ? { ...manifest, main: source } : manifest;
}
