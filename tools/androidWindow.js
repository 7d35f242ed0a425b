const { withMainActivity } = require('expo/config-plugins');

const { replace } = require('./androidTemplate');

/**
 * A window may come back: after a new text size, after Android has ended the process, or from the recent apps. Then the
 * link or message that once opened it has been followed already. The journeys run this line, too.
 */
const forgetFollowed = `if (savedInstanceState != null || (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) intent = Intent()`;

/** Into a process that was ended, a new link or message comes before there is anybody to tell: it is asked for later. */
const keepNewest = `
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/** How the app's window deals with what opened it. */
module.exports = (app) =>
  withMainActivity(app, (config) => {
    config.modResults.contents = [
      [/(?=import android\.os\.Build\n)/, 'import android.content.Intent\n'],
      [/(?=super\.onCreate\()/, `${forgetFollowed}\n    `],
      [/(super\.onCreate\(.*\n {2}}\n)/, `$1${keepNewest}`],
    ].reduce((text, [part, by]) => replace(text, part, by), config.modResults.contents);
    return config;
  });
module.exports.forgetFollowed = forgetFollowed;
