/*
 * Gathers the layout measures that depend on the device: window and screen size, gutters, shadows
 * and the room for the status bar. The sizes are read once, when the module loads, so they do not
 * follow a later change of the window.
 */
import { elevation } from '@/libraries/elevation';
import { isTablet } from '@/libraries/formFactor';
import { isIos } from '@/libraries/platform';
import { checkIphoneX } from '@/utils/device';
import { getScreenSize } from '@/libraries/screenSize';
import { height, moderateScale, scaledSize, width } from './scaling';
import type { Style } from './sheet';

type Shadow = Pick<Style, 'elevation' | 'shadowColor' | 'shadowOffset' | 'shadowOpacity' | 'shadowRadius'>;

const iosShadows: Record<number, [down: number, opacity: number, radius: number]> = {
  1: [1, 0.18, 1],
  2: [1, 0.2, 1.41],
  3: [1, 0.22, 2.22],
  4: [2, 0.23, 2.62],
  5: [2, 0.25, 3.84],
  6: [3, 0.27, 4.65],
  7: [3, 0.29, 4.65],
  8: [4, 0.3, 4.65],
  9: [4, 0.32, 5.46],
  10: [5, 0.34, 6.27],
};

/**
 * iOS draws a shadow from its offset, opacity and radius, Android from a single elevation. A level
 * outside the table, such as 11, falls back to level 1 on iOS but is passed on unchanged
 * elsewhere.
 */
function dynamicShadow(level = 1): Shadow {
  if (!isIos) return elevation(level);
  const [down, shadowOpacity, shadowRadius] = iosShadows[level] ?? iosShadows[1];
  return { shadowColor: '#000', shadowOffset: { width: 0, height: down }, shadowOpacity, shadowRadius };
}

const shadow: Shadow = isIos
  ? { shadowColor: '#a6b0bd', shadowOffset: { width: 2, height: 4 }, shadowOpacity: 0.3, shadowRadius: 5 }
  : elevation(5);

const screen = getScreenSize();

export const METRICS = {
  window: { width, height },
  /** Pictures and gaps shrink there, so that the words keep their room. */
  isLow: height < 640,
  screen: { width: screen.width, height: screen.height },
  gutter: {
    xxxs: moderateScale(4),
    xxs: moderateScale(6),
    xs: moderateScale(8),
    s: moderateScale(16),
    m: moderateScale(24),
    l: moderateScale(32),
    xl: moderateScale(40),
    xxl: moderateScale(48),
  },
  gutterV2: { xs: 8, s: 16, m: 24, l: 34, xl: 40, xxl: 48 },
  paddingStatusBar: () => (isIos ? moderateScale(checkIphoneX() ? 47 : 23) : 0),
  shadow,
  dynamicShadow,
};

export function imageScreenWidth() {
  if (isTablet) return scaledSize(screen.width * 0.37, screen.height * 0.2);
  // A window of 375 by 667 gets 200 by 180 before scaling; one 390 wide gets 270 by 235.
  return width <= 375 && height <= 1334 ? scaledSize(200, 180) : scaledSize(270, 235);
}
