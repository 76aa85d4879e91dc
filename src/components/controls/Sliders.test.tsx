/*
 * Drives the slider through its responder props and checks what it reports. Loading flags and
 * chosen values go into one list, so the tests also fix their order.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithStore } from '@test/renderWithStore';
import { Sliders } from './Sliders';

const pointer = () => screen.getByRole('adjustable');
const touch = (phase: string, pageX = 0) =>
  act(() => void pointer().props[`onResponder${phase}`]({ nativeEvent: { pageX } }));

/** The screen in these tests never accepts a new value. */
function drawSlider(rangeValue = [1, 3, 7, 14, 30]) {
  // Booleans come from setLoadingSlider, numbers from onChangeValue.
  const reports: (number | boolean)[] = [];
  const report = (what: number | boolean) => void reports.push(what);
  renderWithStore(
    <Sliders
      label="label.slider.data"
      rangeValue={rangeValue}
      currentValue="3"
      onChangeValue={report}
      setLoadingSlider={report}
    />,
  );
  // No real layout runs in a test. A width of 300 less the pointer's 48 leaves 252 to travel, so
  // five values stand 63 apart.
  fireEvent(
    screen.UNSAFE_root.find(node => !!node.props.onLayout),
    'layout',
    { nativeEvent: { layout: { width: 300 } } },
  );
  return reports;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// At 150 the offset is 108, and 108 * 4 / 252 rounds to index 2, the value 7. Touches beyond
// either end give the first or last value. A release without a move reports the current 3, and a
// terminated drag reports no value.
test.each([
  [[60, 150], 'Release', [true, false, 7]],
  [[10], 'Release', [true, false, 1]],
  [[900], 'Release', [true, false, 30]],
  [[], 'Release', [3]],
  [[150], 'Terminate', [true, false]],
])('moves to %j and a %s report %j', (moves, end, expected) => {
  const reports = drawSlider();
  touch('Grant');
  moves.forEach(pageX => touch('Move', pageX));
  touch(end);
  expect(reports).toEqual(expected);
});

test('a value that the screen does not take springs back', () => {
  drawSlider();
  touch('Move', 900);
  expect(pointer()).toHaveTextContent('30');
  touch('Release');
  expect(pointer()).toHaveTextContent('3');
});

test('a range of one value always gives that value', () => {
  const reports = drawSlider([3]);
  touch('Move', 200);
  touch('Release');
  expect(reports).toEqual([true, false, 3]);
});
