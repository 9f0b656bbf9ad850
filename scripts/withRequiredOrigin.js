/**
 * Makes Metro refuse a release bundle for the phone that names no operator: it would talk to
 * localhost. The check stands here because only the bundler knows both platform and mode.
 */
module.exports = function withRequiredOrigin(config) {
  const { getTransformOptions } = config.transformer;
  config.transformer.getTransformOptions = (entries, options, ...rest) => {
    if (!options.dev && options.platform !== 'web' && !process.env.EXPO_PUBLIC_OPERATOR_ORIGIN) {
      throw new Error(
        'A release build needs EXPO_PUBLIC_OPERATOR_ORIGIN, such as https://operator.example',
      );
    }
    return getTransformOptions(entries, options, ...rest);
  };
  return config;
};
