const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/**
 * Two packages each name a file of their own under this property, which ends the build. It is for
 * Android's own way of measuring advertisements, which the app leaves alone. This can go once only one
 * of them does so.
 */
module.exports = function withoutAdServices(config) {
  return withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    application.property = [
      { $: { 'android:name': 'android.adservices.AD_SERVICES_CONFIG', 'tools:node': 'remove' } },
    ];
    return mod;
  });
};
