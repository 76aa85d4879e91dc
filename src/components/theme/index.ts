export { Color, Theme, ThemeButton, ThemeButtonText, ThemeFormLabel } from './colors';
export { FONTS } from './fonts';
export { imageScreenWidth, METRICS } from './metrics';
export { height, horizontalScale, moderateScale, scale, scaledSize, verticalScale, width } from './scaling';
export { sheet, type Style } from './sheet';
