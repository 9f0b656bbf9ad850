const { CodeGenerator, withMainApplication } = require('expo/config-plugins');

const BE_DARK =
  '    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_YES)';

/**
 * React Native colours the system bars before Expo applies `userInterfaceStyle`: on a phone with a
 * light theme, the bar below the dark app would be white. This can go once Expo applies it first.
 */
module.exports = function withDarkSystemBars(config) {
  return withMainApplication(config, (mod) => {
    const { contents } = CodeGenerator.mergeContents({
      src: mod.modResults.contents,
      tag: 'dark-system-bars',
      anchor: /super\.onCreate\(\)/,
      offset: 1,
      newSrc: BE_DARK,
      comment: '    //',
    });
    mod.modResults.contents = contents;
    return mod;
  });
};
