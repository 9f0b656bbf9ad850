const { copyFileSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod, withMainApplication } = require('expo/config-plugins');

const PACKAGES = 'PackageList(this).packages.apply {';
const REPLACE = `
          removeAll { it is com.reactnativecommunity.webview.RNCWebViewPackage }
          add(WebPagesPackage())`;

function replacePackage(contents) {
  if (!contents.includes(PACKAGES)) {
    throw new Error(
      `withWebPages: MainApplication.kt has no "${PACKAGES}". ` +
        "Adapt the plugin: without it every web page gets the phone's camera.",
    );
  }
  // A prebuild without --clean hands over what the last one wrote.
  return contents.includes(REPLACE) ? contents : contents.replace(PACKAGES, `$&${REPLACE}`);
}

/** Puts `WebPagesPackage.java` in the place of the web view's own package. */
module.exports = function withWebPages(config) {
  config = withMainApplication(config, (mod) => {
    mod.modResults.contents = replacePackage(mod.modResults.contents);
    return mod;
  });
  return withDangerousMod(config, [
    'android',
    (mod) => {
      const { projectRoot, platformProjectRoot } = mod.modRequest;
      const folder = join(platformProjectRoot, 'app/src/main/java/pl/kelvaro/mobile');
      const name = 'WebPagesPackage.java';
      copyFileSync(join(projectRoot, 'plugins', name), join(folder, name));
      return mod;
    },
  ]);
};
