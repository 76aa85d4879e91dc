import { Dimensions, PixelRatio } from 'react-native';

export { checkIphoneX } from '@/libraries/formFactor';
export { disableLog } from '@/libraries/log';

/** By the screen's pixels; what the device says of itself is `isTablet` of `libraries/formFactor`. */
export function isTablet() {
  const { height, width } = Dimensions.get('screen');
  const ratio = PixelRatio.get();
  const longSide = Math.max(height, width) * ratio;
  return ratio < 2 ? longSide >= 1000 : ratio === 2 && longSide >= 1920;
}
