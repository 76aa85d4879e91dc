import 'tsx/cjs';
import type { ExpoConfig } from 'expo/config';
import { loadEnvironment } from './scripts/lib/environment';
import { release } from './src/config/release';

const { values } = loadEnvironment();

const config: ExpoConfig = {
  name: release.name,
  slug: 'kelvo',
  scheme: release.scheme,
  version: release.version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  android: { package: values.ANDROID_PACKAGE, versionCode: Number(release.versionCode.android), allowBackup: false },
  ios: { bundleIdentifier: values.IOS_BUNDLE_ID, buildNumber: release.versionCode.ios },
  web: { output: 'single', lang: 'id' },
  experiments: { reactCompiler: true },
  plugins: ['expo-secure-store', 'expo-font', 'expo-image', 'expo-localization', 'expo-web-browser'],
};

export default config;
