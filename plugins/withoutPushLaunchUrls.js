const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** The app routes a notification's link itself. Left alone, the push SDK would open it too. */
module.exports = function withoutPushLaunchUrls(config) {
  return withAndroidManifest(config, (mod) => {
    const { addMetaDataItemToMainApplication, getMainApplicationOrThrow } = AndroidConfig.Manifest;
    const application = getMainApplicationOrThrow(mod.modResults);
    addMetaDataItemToMainApplication(application, 'com.onesignal.suppressLaunchURLs', 'true');
    return mod;
  });
};
