const fs = require('node:fs');
const path = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

const SOURCE = 'android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java';

// The method's last line is the first brace as far in as its own first line.
const answer = /^( *)(public void onPermissionRequest\(final PermissionRequest request\) \{)\n[^]*?^\1\}$/m;

/** On Android a page in a web view may use whatever the app was once allowed, and the package has no setting for it. */
function refusePages(source) {
  if (!answer.test(source)) {
    throw new Error('The web view no longer answers pages that ask for the camera where we refuse them.');
  }
  return source.replace(answer, '$1$2\n$1    request.deny();\n$1}');
}

function changeSource(config) {
  const paths = [config.modRequest.projectRoot];
  const file = path.join(path.dirname(require.resolve('react-native-webview/package.json', { paths })), SOURCE);
  const source = fs.readFileSync(file, 'utf8');
  const refusing = refusePages(source);
  if (refusing !== source) fs.writeFileSync(file, refusing);
  return config;
}

module.exports = config => withDangerousMod(config, ['android', changeSource]);
module.exports.refusePages = refusePages;
