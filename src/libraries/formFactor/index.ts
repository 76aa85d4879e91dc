import { DeviceType, deviceType } from 'expo-device';
import { Dimensions } from 'react-native';
import { isIos } from '../platform';

const NOTCHED_WINDOWS = ['375x812', '812x375', '414x896', '896x414', '390x844', '428x926', '393x852', '430x932'];

export const isTablet = deviceType === DeviceType.TABLET;

export function checkIphoneX() {
  const { width, height } = Dimensions.get('window');
  return isIos && !isTablet && NOTCHED_WINDOWS.includes(`${width}x${height}`);
}
