const { withAndroidManifest } = require('expo/config-plugins');

// A file that a web page offers is saved among the phone's downloads. From Android 10 on that takes
// no permission, and nothing else in the app reads or writes there.
const LAST_TO_NEED_IT = '28';
const STORAGE = /^android\.permission\.(READ|WRITE)_EXTERNAL_STORAGE$/;

/** Asks for the phone's shared storage only where Android demands it. */
module.exports = function withoutNeedlessStorage(config) {
  return withAndroidManifest(config, (mod) => {
    for (const { $: permission } of mod.modResults.manifest['uses-permission'] ?? []) {
      if (!STORAGE.test(permission['android:name'])) continue;
      permission['android:maxSdkVersion'] = LAST_TO_NEED_IT;
      permission['tools:replace'] = 'android:maxSdkVersion';
    }
    return mod;
  });
};
