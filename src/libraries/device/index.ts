import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';
import { isAndroid } from '../platform';

/** Android's API level; 0 on iOS. */
export const getApiLevel = () => (Platform.OS === 'android' ? Platform.Version : 0);

export const getUniqueId = async () => (isAndroid ? getAndroidId() : ((await getIosIdForVendorAsync()) ?? ''));

/** The language code of the first preferred locale, such as "id". */
export function getDeviceLanguage(): string | undefined {
  const code = getLocales()[0]?.languageCode ?? undefined;
  // Older Android versions still use the withdrawn code for Indonesian.
  return code === 'in' ? 'id' : code;
}
