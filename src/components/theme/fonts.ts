/*
 * Names the font families and scales the text sizes to the window once, at load; `useAppFonts`
 * registers its files under these names, so the two must agree.
 */
import { moderateScale } from './scaling';

export const FONTS = {
  type: {
    bold: 'Gilroy-Bold',
    thin: 'Gilroy-Thin',
    medium: 'Gilroy-Medium',
    italic: 'Gilroy-RegularItalic',
    regular: 'Gilroy-Regular',
    boldItalic: 'Gilroy-BlackItalic',
  },
  size: {
    XXXXS: moderateScale(10),
    XXXS: moderateScale(11),
    XXS: moderateScale(12),
    XS: moderateScale(13),
    S: moderateScale(14),
    M: moderateScale(16),
    L: moderateScale(18),
    XL: moderateScale(20),
    XXL: moderateScale(24),
    XXXL: moderateScale(28),
  },
};
