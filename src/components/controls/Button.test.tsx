/*
 * Checks the button's delayed press with fake timers: a burst of taps counts once, and a tap still
 * waiting is dropped when the button is disabled or removed.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithStore } from '@test/renderWithStore';
import { Button, type ButtonLook } from './Button';

const button = (look: ButtonLook) => <Button name="pay" title="coachmark.labels.next" {...look} />;
const tap = () => fireEvent.press(screen.getByTestId('pay'));
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The second tap comes at 100 ms, after the redraw. At 249 ms nothing has run, and at 250 ms the
// newest action runs once while the stale one never does.
test('a burst of taps runs the newest action once, even across a redraw', () => {
  const [stale, newest] = [jest.fn(), jest.fn()];
  renderWithStore(button({ onPress: stale }));
  tap();
  wait(100);
  screen.rerender(button({ onPress: newest }));
  tap();
  wait(149);
  expect(newest).not.toHaveBeenCalled();
  wait(1);
  expect([stale.mock.calls.length, newest.mock.calls.length]).toEqual([0, 1]);
});

// The wait of 500 ms is well past the 250 ms at which the test above sees its action run, so a tap
// still pending would show.
test.each([
  ['disabled', (onPress: () => void) => screen.rerender(button({ onPress, disabled: true }))],
  ['gone', () => screen.unmount()],
])('a tap does nothing when the button is %s before the delay ends', (_, change) => {
  const onPress = jest.fn();
  renderWithStore(button({ onPress }));
  tap();
  change(onPress);
  wait(500);
  expect(onPress).not.toHaveBeenCalled();
});
