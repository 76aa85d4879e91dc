import { Platform } from 'react-native';

export const platformName: 'android' | 'ios' = Platform.OS === 'ios' ? 'ios' : 'android';
export const isIos = platformName === 'ios';
export const isAndroid = !isIos;
