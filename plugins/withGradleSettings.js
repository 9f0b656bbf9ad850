const { AndroidConfig, withAppBuildGradle, withGradleProperties } = require('expo/config-plugins');

const PROPERTIES = {
  // x86 is an emulator's, and `expo run:android` names the type of the device that it builds for.
  reactNativeArchitectures: 'armeabi-v7a,arm64-v8a',
  'android.enableMinifyInReleaseBuilds': 'true',
  // Minifying takes more memory than Expo's template gives.
  'org.gradle.jvmargs': '-Xmx4096m -XX:MaxMetaspaceSize=1024m',
  'onesignal.disableLocation': 'true',
  // The package asks for "18.+", which could change from one build to the next.
  facebookSdkVersion: '18.1.3',
};

const RELEASE = "apply from: '../../plugins/release.gradle'";

/** What Gradle builds and leaves out, and how it signs a release. */
module.exports = function withGradleSettings(config) {
  config = withGradleProperties(config, (mod) => {
    for (const [name, value] of Object.entries(PROPERTIES)) {
      AndroidConfig.BuildProperties.updateAndroidBuildProperty(mod.modResults, name, value);
    }
    return mod;
  });
  return withAppBuildGradle(config, (mod) => {
    // A prebuild without --clean hands over what the last one wrote.
    if (!mod.modResults.contents.includes(RELEASE)) mod.modResults.contents += `\n${RELEASE}\n`;
    return mod;
  });
};
