/*
 * Checks the theme on simulated devices. Its modules read the platform and the window while
 * loading, so `themeOn` loads a new copy for each device.
 */
import type * as ThemeModule from './index';

type Device = { width: number; height: number; ratio?: number; isIos?: boolean; isTablet?: boolean };

function themeOn({ width, height, ratio = 3, isIos = false, isTablet = false }: Device) {
  // The order matters: clear the module cache, set the mocks and the window, and only then load
  // the theme. `doMock` is needed because, unlike `jest.mock`, it is not hoisted and can use the
  // arguments.
  jest.resetModules();
  jest.doMock('@/libraries/platform', () => ({ isIos }));
  jest.doMock('@/libraries/formFactor', () => ({ isTablet }));
  const size = { width, height, scale: ratio, fontScale: 1 };
  jest.requireActual('react-native').Dimensions.set({ window: size, screen: size });
  return jest.requireActual<typeof ThemeModule>('./index');
}

// For 16 on a window 768 wide, 768 / 375 * 16 is 32.768, which rounds to 33 at ratio 2; half way
// from 16 to 33 is 24.5.
test.each([
  [{ width: 375, height: 667 }, 16, 16, 16],
  [{ width: 360, height: 640 }, 16, 46 / 3, 47 / 3],
  [{ width: 360, height: 640 }, 47, 45, 46],
  [{ width: 768, height: 1024, ratio: 2 }, 16, 33, 24.5],
])('on %j the size %d lands on the pixel grid', (device, size, scaled, moderate) => {
  const { scale, moderateScale } = themeOn(device);
  expect([scale(size), moderateScale(size)]).toEqual([scaled, moderate]);
});

test.each([
  [{ width: 375, height: 812 }, 0],
  [{ width: 375, height: 812, isIos: true }, 47],
  [{ width: 375, height: 667, isIos: true }, 23],
])('on %j the status bar takes %d', (device, padding) => {
  expect(themeOn(device).METRICS.paddingStatusBar()).toBe(padding);
});

test('a shadow level outside the table is the lowest on iOS and stands on Android', () => {
  const ios = themeOn({ width: 375, height: 667, isIos: true }).METRICS;
  expect(ios.dynamicShadow(11)).toEqual(ios.dynamicShadow(1));
  expect(themeOn({ width: 375, height: 667 }).METRICS.dynamicShadow(11)).toEqual({ elevation: 11 });
});

test('a shade may be a number, and one that is not listed gives the base colour', () => {
  const { Color, Theme } = themeOn({ width: 375, height: 667 });
  expect([Theme.primary(75), Theme.primary('25'), Theme.grey()]).toEqual([
    Color.skyBlue75,
    Color.skyBlue100,
    Color.grey50,
  ]);
});
