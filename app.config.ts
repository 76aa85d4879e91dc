import 'tsx/cjs';
import type { ExpoConfig } from 'expo/config';
import { loadEnvironment } from './scripts/lib/environment';
import { release } from './src/config/release';

const { values } = loadEnvironment();

// The phones say whether an app is installed only for schemes declared here.
const otherAppSchemes = [
  'geo',
  'maps',
  ...Object.entries(values)
    .filter(([name]) => name.includes('_APP_URL'))
    .map(([, link]) => String(link).split(':')[0]),
].filter((scheme, index, all) => scheme && all.indexOf(scheme) === index);

// The phones hand a web link to the app only when its host vouches for the app, which a local backend cannot.
function webLinks(): { host: string; pathPrefix: string }[] {
  if (!values.URL_WEBSITE.startsWith('https://')) return [];
  const site = new URL(values.URL_WEBSITE).hostname;
  return [
    { host: site, pathPrefix: '/deeplink' },
    { host: site, pathPrefix: '/program/ampliro' },
    { host: values.DYNAMIC_LINK_HOST, pathPrefix: '/' },
  ].filter(({ host }) => host);
}

const linkDomains = [...new Set(webLinks().map(({ host }) => `applinks:${host}`))];

const reasons = {
  id: {
    calendar: 'Kelvo menambahkan jadwal Flash Sale ke kalender kamu.',
    camera: 'Kelvo memakai kamera untuk memindai KTP, kode kartu SIM, dan kode QR, serta mengambil foto kamu.',
    contacts: 'Kelvo membuka kontak supaya kamu bisa memilih penerima.',
    savePhotos: 'Kelvo menyimpan gambar yang kamu bagikan ke galeri.',
    photos: 'Kelvo membuka galeri supaya kamu bisa memilih foto.',
    location: 'Kelvo memakai lokasi kamu untuk alamat pengiriman, titik ambil, aktivasi, dan promo terdekat.',
  },
  en: {
    calendar: 'Kelvo adds the Flash Sale to your calendar.',
    camera: 'Kelvo uses the camera to scan your ID card, SIM card codes and QR codes, and to take your photo.',
    contacts: 'Kelvo opens your contacts so that you can choose a recipient.',
    savePhotos: 'Kelvo saves the pictures that you share to your photos.',
    photos: 'Kelvo opens your photos so that you can choose one.',
    location: 'Kelvo uses your location for delivery addresses, pickup points, activation and offers nearby.',
  },
};

const iosReasons = (language: keyof typeof reasons) => {
  const { calendar, camera, contacts, savePhotos, photos, location } = reasons[language];
  return {
    NSCalendarsUsageDescription: calendar,
    NSCalendarsFullAccessUsageDescription: calendar,
    NSCameraUsageDescription: camera,
    NSContactsUsageDescription: contacts,
    NSPhotoLibraryAddUsageDescription: savePhotos,
    NSPhotoLibraryUsageDescription: photos,
    NSLocationWhenInUseUsageDescription: location,
  };
};

// What packages declare for abilities of theirs that the app leaves alone.
const unusedPermissions = [
  'android.permission.SYSTEM_ALERT_WINDOW',
  'android.permission.WRITE_CONTACTS',
  'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
  'android.permission.USE_BIOMETRIC',
  'android.permission.USE_FINGERPRINT',
  // The number on the icon, which each maker's home screen guards by its own.
  'android.permission.READ_APP_BADGE',
  'com.anddoes.launcher.permission.UPDATE_COUNT',
  'com.htc.launcher.permission.READ_SETTINGS',
  'com.htc.launcher.permission.UPDATE_SHORTCUT',
  'com.huawei.android.launcher.permission.CHANGE_BADGE',
  'com.huawei.android.launcher.permission.READ_SETTINGS',
  'com.huawei.android.launcher.permission.WRITE_SETTINGS',
  'com.majeur.launcher.permission.UPDATE_BADGE',
  'com.oppo.launcher.permission.READ_SETTINGS',
  'com.oppo.launcher.permission.WRITE_SETTINGS',
  'com.sec.android.provider.badge.permission.READ',
  'com.sec.android.provider.badge.permission.WRITE',
  'com.sonyericsson.home.permission.BROADCAST_BADGE',
  'com.sonymobile.home.permission.PROVIDER_INSERT_BADGE',
  'me.everything.badger.permission.BADGE_COUNT_READ',
  'me.everything.badger.permission.BADGE_COUNT_WRITE',
];

function scriptUpdates(): ExpoConfig['updates'] {
  const { URL_SCRIPT_UPDATES: url, SCRIPT_UPDATES_CERTIFICATE_FILE: codeSigningCertificate } = values;
  if (!url) return { enabled: false };
  if (!codeSigningCertificate) throw new Error('URL_SCRIPT_UPDATES needs SCRIPT_UPDATES_CERTIFICATE_FILE.');
  return {
    url,
    codeSigningCertificate,
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
    checkAutomatically: 'ON_ERROR_RECOVERY',
  };
}

const launcher = './src/assets/launcher';
const brandColor = '#00BCF1';

const config: ExpoConfig = {
  name: release.name,
  slug: 'kelvo',
  scheme: release.scheme,
  version: release.version,
  runtimeVersion: { policy: 'nativeVersion' },
  updates: scriptUpdates(),
  icon: `${launcher}/icon.png`,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  android: {
    package: values.ANDROID_PACKAGE,
    versionCode: Number(release.versionCode.android),
    allowBackup: false,
    adaptiveIcon: {
      foregroundImage: `${launcher}/adaptive-icon.png`,
      monochromeImage: `${launcher}/monochrome-icon.png`,
      backgroundColor: brandColor,
    },
    intentFilters: webLinks().map(place => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: { scheme: 'https', ...place },
    })),
    permissions: ['READ_CONTACTS', 'READ_PHONE_STATE', 'VIBRATE'],
    blockedPermissions: unusedPermissions,
  },
  ios: {
    bundleIdentifier: values.IOS_BUNDLE_ID,
    buildNumber: release.versionCode.ios,
    associatedDomains: linkDomains.length > 0 ? linkDomains : undefined,
    infoPlist: {
      LSApplicationQueriesSchemes: otherAppSchemes,
      // Plain http to the developer's computer. Android allows it in its debug builds by itself.
      NSAppTransportSecurity: { NSAllowsArbitraryLoads: false, NSAllowsLocalNetworking: values.KEY !== 'prod' },
      ...iosReasons('id'),
      CFBundleAllowMixedLocalizations: true,
    },
  },
  locales: { id: { ios: iosReasons('id') }, en: { ios: iosReasons('en') } },
  web: { output: 'single', lang: 'id', favicon: `${launcher}/favicon.png` },
  experiments: { reactCompiler: true },
  plugins: [
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-font',
    'expo-image',
    'expo-localization',
    'expo-web-browser',
    './scripts/lib/reportingServices',
    './scripts/lib/pictureCropper',
    './scripts/lib/launchLink',
    './scripts/lib/webViewCamera',
    './scripts/lib/uprightTablet',
    ['expo-audio', { microphonePermission: false, recordAudioAndroid: false, enableBackgroundPlayback: true }],
    ['expo-splash-screen', { image: `${launcher}/launch.png`, imageWidth: 200, backgroundColor: brandColor }],
    [
      'expo-notifications',
      { icon: `${launcher}/notification-icon.png`, color: brandColor, enableBackgroundRemoteNotifications: true },
    ],
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
    ['expo-calendar', { remindersPermission: false }],
    ['expo-camera', { microphonePermission: false, recordAudioAndroid: false }],
    // Old Androids ask before a picture is saved; newer ones let an app add its own. None may read the others.
    ['expo-media-library', { granularPermissions: [] }],
    'expo-contacts',
    // With no key at all the map's library stops the app; with a wrong one it only draws no streets.
    [
      'react-native-maps',
      {
        androidGoogleMapsApiKey: values.MAPS_KEY_ANDROID || 'unset',
        iosGoogleMapsApiKey: values.MAPS_KEY_IOS || 'unset',
      },
    ],
    [
      'expo-location',
      {
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        motionUsagePermission: false,
      },
    ],
    [
      'expo-build-properties',
      {
        android: { manifestQueries: { intent: otherAppSchemes.map(scheme => ({ action: 'VIEW', data: { scheme } })) } },
      },
    ],
  ],
};

export default config;
