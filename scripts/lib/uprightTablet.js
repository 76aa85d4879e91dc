const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

// Android 16 turns an upright app with a wide screen all the same, unless it says this. It no longer asks an app that
// targets API level 37.
const property = {
  'android:name': 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY',
  'android:value': 'true',
};

module.exports = config =>
  withAndroidManifest(config, config => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(config.modResults);
    const others = (application.property ?? []).filter(({ $ }) => $['android:name'] !== property['android:name']);
    application.property = [...others, { $: property }];
    return config;
  });
