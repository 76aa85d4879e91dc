/*
 * Defines the palette and the theme built from it. `Color` holds the raw values; `Theme` groups
 * them, partly as plain strings and partly as functions that take a shade and return a colour. A
 * shade that is not listed gives the base colour of its group rather than undefined, so a mistyped
 * one shows up only on screen. The button and form tables pick from the same palette.
 */
import { ownEntry } from '@/utils/values';

/**
 * `transparent` is white and `darkTransparent` black, both at zero opacity, which matters when a
 * gradient fades to one of them. Some entries hold equal values, such as `forestGreen100` and
 * `forestGreen75`, but each is written out, so changing one leaves the other as it was.
 */
export const Color = {
  red: 'rgba(175, 24, 60, 1)',
  lightRed: 'rgba(224, 32, 32, 1)',
  lightRed100: 'rgba(241, 0, 13, 1)',
  transparent: 'rgba(255, 255, 255, 0)',
  transparent10: 'rgba(255, 255, 255, 0.1)',
  transparent25: 'rgba(255, 255, 255, 0.25)',
  transparent50: 'rgba(255, 255, 255, 0.5)',
  transparent70: 'rgba(255, 255, 255, 0.7)',
  transparent75: 'rgba(255, 255, 255, 0.75)',
  darkTransparent: 'rgba(0, 0, 0, 0)',
  darkTransparent25: 'rgba(0, 0, 0, 0.25)',
  darkTransparent50: 'rgba(0, 0, 0, 0.5)',
  darkTransparent75: 'rgba(0, 0, 0, 0.75)',
  skyBlue125: 'rgba(3, 151, 201, 1)',
  skyBlue100: 'rgba(0, 188, 241, 1)',
  skyBlue75: 'rgba(52, 206, 249, 1)',
  skyBlue50: 'rgba(107, 222, 255, 1)',
  skyBlue25: 'rgba(218, 247, 255, 1)',
  skyBlue10: 'rgba(224, 238, 251, 1)',
  skyBlue50Transparent: 'rgba(107, 222, 255, 0.25)',
  freshOrange125: 'rgba(218, 96, 20, 1)',
  freshOrange100: 'rgba(244, 129, 32, 1)',
  freshOrange75: 'rgba(251, 151, 67, 1)',
  freshOrange50: 'rgba(255, 169, 96, 1)',
  limeGreen125: 'rgba(87, 139, 45, 1)',
  limeGreen100: 'rgba(119, 179, 65, 1)',
  limeGreen75: 'rgba(137, 195, 83, 1)',
  limeGreen50: 'rgba(151, 208, 100, 1)',
  limeGreen25: 'rgba(231, 244, 231, 1)',
  forestGreen125: 'rgba(31, 115, 46, 1)',
  forestGreen100: 'rgba(40, 144, 59, 1)',
  forestGreen75: 'rgba(40, 144, 59, 1)',
  forestGreen50: 'rgba(83, 195, 104, 1)',
  forestGreen25: 'rgba(83, 195, 104, 1)',
  sunnyYellow125: 'rgba(223, 161, 0, 1)',
  sunnyYellow100: 'rgba(255, 188, 0, 1)',
  sunnyYellow75: 'rgba(254, 201, 53, 1)',
  sunnyYellow50: 'rgba(248, 207, 90, 1)',
  sunnyYellow25: 'rgba(255, 242, 219, 1)',
  grey100: 'rgba(31, 45, 61, 1)',
  grey75: 'rgba(106, 116, 129, 1)',
  grey50: 'rgba(184, 193, 203, 1)',
  grey25: 'rgba(221, 226, 232, 1)',
  grey20: 'rgba(216, 216, 216, 1)',
  grey17: 'rgba(221, 226, 231, 1)',
  grey15: 'rgba(240, 242, 249, 1)',
  white: 'rgba(255, 255, 255, 1)',
  black: 'rgba(12, 18, 25, 1)',
  black50: 'rgba(12, 18, 25, 0.75)',
  blueFaceBook: 'rgba(71, 89, 147, 1)',
  darkishGreen: 'rgba(40, 144, 59, 1)',
  darkishGreen100: 'rgba(16, 157, 88, 1)',
  blueGrey: 'rgba(239, 241, 248, 1)',
  transparentGrey: 'rgba(31, 45, 61, 0.5)',
  transparentGrey5: 'rgba(106, 116, 129, 0.05)',
  transparentGrey10: 'rgba(106, 116, 129, 0.1)',
  transparentGrey20: 'rgba(106, 116, 129, 0.2)',
  transparentGrey80: 'rgba(31, 45, 61, 0.8)',
  transparentGrey70: 'rgba(31, 45, 61, 0.7)',
  transparentGrey75: 'rgba(106, 116, 129, 0.75)',
  transparentGrey65: 'rgba(106, 116, 129, 0.65)',
  purple: 'rgba(152, 123, 198, 1)',
  disabledColor: 'rgba(112, 121, 132, 1)',
  transparentSkyBlue100: 'rgba(0, 188, 241, 0.35)',
  disableSkyBlue100: 'rgba(128, 222, 248, 1)',
  disableSkyBlue50: 'rgba(191, 238, 252, 1)',
};

type Shade = string | number;

/**
 * Returns a function, so the table is built once and a call only looks up its shade. Without a
 * shade the result is `base`.
 */
const shades = (base: string, listed: Record<Shade, string>) => (shade?: Shade) => ownEntry(listed, shade) ?? base;

/**
 * 100 is absent from the table because it is the base. 25 is not listed either, so
 * `Theme.primary('25')` gives `skyBlue100` although `Color` has a `skyBlue25`.
 */
const family = (name: 'skyBlue' | 'freshOrange' | 'limeGreen' | 'forestGreen' | 'sunnyYellow') =>
  shades(Color[`${name}100`], { 125: Color[`${name}125`], 75: Color[`${name}75`], 50: Color[`${name}50`] });

/**
 * `red`, `dark` and `light` are strings, while the shaded groups must be called, even for their
 * base. The bases differ: `grey()` is shade 50 and `darkTransparent()` has an opacity of 0.25.
 */
export const Theme = {
  red: Color.red,
  dark: Color.black,
  light: Color.white,
  primary: family('skyBlue'),
  secondary: {
    orange: family('freshOrange'),
    limeGreen: family('limeGreen'),
    forestGreen: family('forestGreen'),
    yellow: family('sunnyYellow'),
  },
  grey: shades(Color.grey50, { 100: Color.grey100, 75: Color.grey75, 25: Color.grey25, 15: Color.grey15 }),
  transparent: shades(Color.transparent, { 25: Color.transparent25, 10: Color.transparent10 }),
  darkTransparent: shades(Color.darkTransparent25, { 75: Color.darkTransparent75 }),
};

export const ThemeButton = {
  dark: Color.black,
  inactive: Color.grey50,
  secondary: Color.white,
  primary: Color.skyBlue100,
  transparent: Color.transparent,
  inactiveTransparent: Color.grey50,
};

/**
 * `dark` and `transparent` have no entry here, unlike in `ThemeButton`, so code that uses one key
 * for both tables needs another text colour for them.
 */
export const ThemeButtonText = {
  primary: Color.white,
  secondary: Color.black,
  inactive: Color.grey50,
  inactiveTransparent: Color.grey50,
};

export const ThemeFormLabel = { active: Color.black, default: Color.grey75 };
