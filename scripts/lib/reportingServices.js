/**
 * Sets up the native projects for the reporting services that the chosen environment has settings
 * for. It works in two ways: the config plugin adds the files, repositories and Gradle lines that
 * a configured service needs, while unlinkedPackages names the packages of the others, to be left
 * out of linking. Both go by the environment's values, so changing a setting changes the native
 * build.
 */
const {
  AndroidConfig,
  withAndroidManifest,
  withAppBuildGradle,
  withPlugins,
  withProjectBuildGradle,
} = require('expo/config-plugins');
const { loadEnvironment } = require('./environment');

const FIREBASE = ['app', 'analytics', 'messaging', 'remote-config'].map(name => `@react-native-firebase/${name}`);

/**
 * A service counts as set when its value is not empty. Dynatrace needs both of its values; one
 * alone leaves its package unlinked.
 */
const nativeParts = values => [
  { packages: FIREBASE, isSet: values.FIREBASE_ANDROID_FILE },
  { packages: ['react-native-adjust'], isSet: values.ADJUST_APP_TOKEN },
  { packages: ['react-native-appsflyer'], isSet: values.APPSFLYER_KEY },
  { packages: ['react-native-insider'], isSet: values.INSIDER_PARTNER_NAME },
  {
    packages: ['@dynatrace/react-native-plugin'],
    isSet: values.DYNATRACE_BEACON_URL && values.DYNATRACE_APPLICATION_ID,
  },
];

/** A service without its settings is left out of the native build, which it could keep from compiling or starting. */
function unlinkedPackages(values) {
  const unset = nativeParts(values).flatMap(({ packages, isSet }) => (isSet ? [] : packages));
  // Null for a platform turns off autolinking there. Without an ADJUST_APP_TOKEN the result holds
  // 'react-native-adjust' with null for Android and iOS.
  return Object.fromEntries(unset.map(name => [name, { platforms: { android: null, ios: null } }]));
}

// The Insider and Dynatrace packages still call jcenter(), which Gradle 9 no longer has.
const JCENTER_STAND_IN = `subprojects { module ->
  [module.repositories, module.buildscript.repositories].each { list -> list.ext.jcenter = { list.mavenCentral() } }
}`;

/**
 * Puts the lines in front of the place that matches and keeps the matched text through $&. Lines
 * already in the file are not added again, so the step can be repeated on the same project.
 */
const adding = (lines, place) => config => {
  const { contents } = config.modResults;
  if (!contents.includes(lines)) config.modResults.contents = contents.replace(place, `\n${lines}\n$&`);
  return config;
};

/**
 * Without the m flag, $ matches at the end of the whole file and not at the end of a line.
 */
const atEnd = lines => adding(lines, /$/);

// The root project's plugins already evaluate the modules.
const beforePlugins = lines => adding(lines, /\napply plugin:/);

/**
 * The partner name alone is not enough, because Gradle also has to know the repository that holds
 * the SDK. The repository goes into the root project's build file, the name into the app's.
 */
function withInsider(config, { INSIDER_PARTNER_NAME: partner, INSIDER_MAVEN_URL: repository }) {
  if (!repository) throw new Error('INSIDER_PARTNER_NAME needs INSIDER_MAVEN_URL, where its Android SDK is kept.');
  return withPlugins(config, [
    [withProjectBuildGradle, beforePlugins(`allprojects { repositories { maven { url = '${repository}' } } }`)],
    [withAppBuildGradle, atEnd(`android.defaultConfig.manifestPlaceholders.partner = '${partner}'`)],
  ]);
}

// AppsFlyer's SDK declares backup rules too, and Gradle stops at two sets unless it is told whose hold.
function keepingOwnBackupRules(config) {
  const manifest = AndroidConfig.Manifest.ensureToolsAvailable(config.modResults);
  const { $: application } = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest);
  // Attributes that are already replaced are kept: "android:label, android:allowBackup" ends as
  // android:label followed by the three backup attributes, with allowBackup listed once.
  const replaced = application['tools:replace']?.split(/\s*,\s*/) ?? [];
  const backup = ['android:allowBackup', 'android:dataExtractionRules', 'android:fullBackupContent'];
  application['tools:replace'] = [...new Set([...replaced, ...backup])].join(',');
  return config;
}

/**
 * The caller comes here when either file is set, so half a configuration stops with an error and
 * is not passed over.
 */
function withFirebase(config, { FIREBASE_ANDROID_FILE: android, FIREBASE_IOS_FILE: ios }) {
  if (!android || !ios) throw new Error('Set both FIREBASE_ANDROID_FILE and FIREBASE_IOS_FILE, or neither.');
  const withFiles = {
    ...config,
    android: { ...config.android, googleServicesFile: android },
    ios: { ...config.ios, googleServicesFile: ios },
  };
  // Firebase's Swift packages want dynamic frameworks, which the other services' static pods rule out.
  return withPlugins(withFiles, [
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
  ]);
}

function withReportingServices(config) {
  const { values } = loadEnvironment();
  const namesJcenter = values.INSIDER_PARTNER_NAME || values.DYNATRACE_APPLICATION_ID;
  return withPlugins(config, [
    ...(values.FIREBASE_ANDROID_FILE || values.FIREBASE_IOS_FILE ? [[withFirebase, values]] : []),
    ...(values.APPSFLYER_KEY ? ['react-native-appsflyer', [withAndroidManifest, keepingOwnBackupRules]] : []),
    ...(values.INSIDER_PARTNER_NAME ? [[withInsider, values]] : []),
    ...(namesJcenter ? [[withProjectBuildGradle, beforePlugins(JCENTER_STAND_IN)]] : []),
  ]);
}

module.exports = withReportingServices;
// The plugin itself is the module's export, so the helper hangs on it as a property.
module.exports.unlinkedPackages = unlinkedPackages;
