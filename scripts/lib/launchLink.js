const { withMainActivity } = require('expo/config-plugins');

const start = /^( *)override fun onCreate\(savedInstanceState: Bundle\?\) \{$/m;

// The system brings back an app that it has ended with the link of its first start, and hands it a new one before
// React Native listens.
const takingLinks = `$1override fun onNewIntent(intent: android.content.Intent) {
$1  setIntent(intent)
$1  super.onNewIntent(intent)
$1}

$&
$1  val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
$1  if (savedInstanceState != null || isFromHistory) intent.data = null`;

/** An app that the phone has ended starts with the link that opens it now, never with one from before. */
function takeNewLinks(source) {
  if (source.includes('setIntent(intent)')) return source;
  if (!start.test(source)) throw new Error('The main activity no longer starts where we take the old link away.');
  return source.replace(start, takingLinks);
}

module.exports = config =>
  withMainActivity(config, config => {
    config.modResults.contents = takeNewLinks(config.modResults.contents);
    return config;
  });
module.exports.takeNewLinks = takeNewLinks;
