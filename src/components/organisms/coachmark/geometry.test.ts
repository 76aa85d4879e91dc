/*
 * Checks when an element counts as in view, on which side its tooltip hangs and where the arrow's
 * tip lands.
 */
import { arrowTip, isInView, roomierSide } from './geometry';

const stage = { width: 400, height: 800 };
const rect = { top: 100, left: 20, width: 360, height: 100 };

// The bottom edge may reach 1.5 stage heights: 700 + 500 = 1200 passes, 1201 does not.
test.each([
  ['running off the bottom', { top: 700, height: 500 }, true],
  ['running far off the bottom', { top: 700, height: 501 }, false],
  ['wholly below the window', { top: 820 }, false],
  ['scrolled off the top', { top: -10 }, false],
  ['on the next tab', { left: 420 }, false],
  ['on the tab before', { left: -380 }, false],
  ['that draws nothing', { height: 0 }, false],
])('an element %s (%j) is in view: %s', (_, changes, expected) => {
  expect(isInView({ ...rect, ...changes }, stage)).toBe(expected);
});

test('the tooltip goes above its element only where there is more room', () => {
  // At top 350 there are 350 units on either side, and a tie puts the tooltip below.
  expect([350, 351].map(top => roomierSide({ ...rect, top }, stage))).toEqual(['top', 'bottom']);
});

test.each([
  ['left', { left: 60, width: 120 }, 106],
  ['center', { left: 20, width: 360 }, 201],
  ['center', { left: 300, width: 60 }, 316],
  ['right', { left: 360, width: 40 }, 352],
] as const)('an arrow to the %s of %j stays at the highlight and on the card', (direction, frame, tip) => {
  // In the last row the highlight would allow 384, but the card's corner clearance stops the tip
  // at 352.
  expect(arrowTip({ ...rect, ...frame }, stage, 24, direction)).toBe(tip);
});
