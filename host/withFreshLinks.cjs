// Android can end an app in the background. When the customer returns, it creates the activity with the intent that
// first opened it, so the app would follow an old link again, even if the customer has just pressed another one.
const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

const keepNewLink = `
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;
const forgetOldLink = `
    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent = Intent()
`;

module.exports = (config) =>
  withMainActivity(config, (android) => {
    const { modResults: activity } = android;
    const add = (tag, anchor, offset, newSrc) => {
      const place = { src: activity.contents, tag, anchor, offset, comment: '//' };
      activity.contents = CodeGenerator.mergeContents({ ...place, newSrc }).contents;
    };
    add('intent', /^import android/, 0, 'import android.content.Intent');
    add('new-link', /override fun onCreate/, 0, keepNewLink);
    add('old-link', /override fun onCreate/, 1, forgetOldLink);
    return android;
  });
