/*
 * Converts design sizes to the device's, relative to a canvas 375 wide, using the window as it was
 * at load.
 */
import { Dimensions, PixelRatio } from 'react-native';
import { isTablet } from '@/libraries/formFactor';

const CANVAS_WIDTH = 375;
const CANVAS_HEIGHT = isTablet ? 812 : 667;

export const { width, height } = Dimensions.get('window');

const pixelRatio = PixelRatio.get();
const toPixelGrid = (length: number) => Math.round(length * pixelRatio) / pixelRatio;

export const horizontalScale = (size: number) => (width / CANVAS_WIDTH) * size;
export const verticalScale = (size: number) => (height / CANVAS_HEIGHT) * size;
export const scale = (size: number) => toPixelGrid(horizontalScale(size));
/**
 * Goes half way by default: on a window 360 wide with a pixel ratio of 3, 47 scales to 45 and
 * gives 46.
 */
export const moderateScale = (size: number, factor = 0.5) => toPixelGrid(size + (scale(size) - size) * factor);

/** Without a height it is a square. */
export const scaledSize = (across: number, down = across) => ({
  width: moderateScale(across),
  height: moderateScale(down),
});
