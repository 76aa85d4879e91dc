/**
 * Gives Android's picture cropping activity a theme of its own. One step writes the theme into the
 * app's styles, the other declares the activity in the manifest with that theme, and both take its
 * name from the same constant.
 */
const { AndroidConfig, withAndroidManifest, withAndroidStyles, withPlugins } = require('expo/config-plugins');

const theme = { name: 'PictureCropper', parent: 'Theme.AppCompat.Light.NoActionBar' };

/**
 * The tools:replace entry lets this theme win when Gradle merges the manifest with one that
 * declares another for the same activity.
 */
const page = {
  'android:name': 'com.yalantis.ucrop.UCropActivity',
  'android:theme': `@style/${theme.name}`,
  'tools:replace': 'android:theme',
};

// The cropper keeps no room for the status bar, under which its cross and its tick would take no touches.
function addTheme(config) {
  for (const [name, value] of [
    ['android:fitsSystemWindows', 'true'],
    ['android:windowBackground', '@android:color/black'],
  ]) {
    config.modResults = AndroidConfig.Styles.assignStylesValue(config.modResults, {
      add: true,
      parent: theme,
      name,
      value,
    });
  }
  return config;
}

function useTheme(config) {
  const manifest = AndroidConfig.Manifest.ensureToolsAvailable(config.modResults);
  const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest);
  // An earlier entry for the activity is dropped first, so a repeated run leaves one.
  const others = (application.activity ?? []).filter(({ $ }) => $['android:name'] !== page['android:name']);
  application.activity = [...others, { $: page }];
  return config;
}

module.exports = config =>
  withPlugins(config, [
    [withAndroidStyles, addTheme],
    [withAndroidManifest, useTheme],
  ]);
