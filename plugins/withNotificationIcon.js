const { copyFileSync, mkdirSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

/** The push SDK finds the icon by its name, and shows a bell without it. */
module.exports = function withNotificationIcon(config) {
  return withDangerousMod(config, [
    'android',
    (mod) => {
      const { projectRoot, platformProjectRoot } = mod.modRequest;
      const drawables = join(platformProjectRoot, 'app/src/main/res/drawable');
      mkdirSync(drawables, { recursive: true });
      copyFileSync(
        join(projectRoot, 'assets/launcher/notification.xml'),
        join(drawables, 'ic_stat_onesignal_default.xml'),
      );
      return mod;
    },
  ]);
};
