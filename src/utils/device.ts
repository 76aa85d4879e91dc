import { Dimensions, PixelRatio } from 'react-native';
import { isIos } from '@/libraries/platform';
import { getScreenSize } from '@/libraries/screenSize';

export { disableLog } from '@/libraries/log';

// Height by width, in points. No iPad or TV has one of these sizes.
const NOTCHED_WINDOWS = ['812x375', '375x812', '896x414', '414x896', '844x390', '926x428', '852x393', '932x430'];

export function checkIphoneX() {
  const { height, width } = Dimensions.get('window');
  return isIos && NOTCHED_WINDOWS.includes(`${height}x${width}`);
}

/** By the screen's pixels; what the device says of itself is `isTablet` of `libraries/formFactor`. */
export function isTablet() {
  const { height, width } = getScreenSize();
  const ratio = PixelRatio.get();
  const longSide = Math.max(height, width) * ratio;
  return ratio < 2 ? longSide >= 1000 : ratio === 2 && longSide >= 1920;
}
