const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

// Android gives a recreated activity (the customer has changed the font size), and one that is
// reopened from the recent apps, the link that started the app long ago.
const FORGET = `\
    val isReopened = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isReopened) intent.data = null`;

// A new link for an app whose process has ended comes this way, before React Native listens: the
// app reads it from the activity when it has started.
const KEEP_NEWEST = `\
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }`;

/** A link opens once. */
module.exports = function withoutOldLinks(config) {
  return withMainActivity(config, (mod) => {
    const insert = (tag, anchor, offset, newSrc) => {
      const src = mod.modResults.contents;
      const change = { src, tag, anchor, offset, newSrc, comment: '    //' };
      mod.modResults.contents = CodeGenerator.mergeContents(change).contents;
    };
    insert('forget-old-link', /super\.onCreate\(/, 0, FORGET);
    insert('keep-newest-link', /^class MainActivity/, 1, KEEP_NEWEST);
    return mod;
  });
};
