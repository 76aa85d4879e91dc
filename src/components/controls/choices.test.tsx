/*
 * Checks the controls with which a user picks or reads a value: stars, marks inside a row, the
 * keypad and the progress bar. Most of the tests render a control, act on it or render it again,
 * and compare what it reports or what a screen reader would be told.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { NumericKeypad } from '@/spare/controls/NumericKeypad';
import { renderWithStore } from '@test/renderWithStore';
import { Checkbox } from './Checkbox';
import { Pressable } from './Pressable';
import { ProgressBar } from './ProgressBar';
import { RadioButton } from './RadioButton';
import { RatingStar } from './RatingStar';

test('the stars report a given rating and each press, and stay when the rating falls to 0', () => {
  const heard: number[] = [];
  const stars = (rateValue: number) => <RatingStar rateValue={rateValue} onRateChange={rating => heard.push(rating)} />;

  renderWithStore(stars(2.4));
  fireEvent.press(screen.getByLabelText('1/5'));
  screen.rerender(stars(2.4));
  screen.rerender(stars(7));
  screen.rerender(stars(0));

  // 2.4 is reported as 3, the press as 1, and 7 is capped to 5. Rendering 2.4 again reports
  // nothing, and neither does the fall to 0, which leaves the fifth star checked.
  expect(heard).toEqual([3, 1, 5]);
  expect(screen.getByLabelText('5/5')).toBeChecked();
});

test.each([
  ['check box', (isOn: boolean) => <Checkbox isChecked={isOn} />],
  ['radio button', (isOn: boolean) => <RadioButton isSelected={isOn} />],
])('a row speaks the state of the %s in it', (_, mark) => {
  const spoken = () => screen.getByTestId('row').props.accessibilityState.checked;
  renderWithStore(<Pressable name="row">{mark(false)}</Pressable>);
  expect(spoken()).toBe(false);
  screen.rerender(<Pressable name="row">{mark(true)}</Pressable>);
  expect(spoken()).toBe(true);
  // With the mark gone the row must forget its state, or it would go on being spoken as checked.
  screen.rerender(<Pressable name="row" />);
  expect(spoken()).toBeUndefined();
});

// Deleting from an empty value still reports an empty text. OK submits first and reports the value
// after that.
test.each([
  ['12', '3', ['123']],
  ['12', '<', ['1']],
  ['', '<', ['']],
  ['12', 'OK', ['submitted', '12']],
])('the keypad with "%s" and the key %s', (value, key, expected) => {
  const heard: string[] = [];
  renderWithStore(
    <NumericKeypad value={value} onChangeText={entry => heard.push(entry)} onSubmit={() => heard.push('submitted')} />,
  );
  fireEvent.press(screen.getByText(key));
  expect(heard).toEqual(expected);
});

// Two thirds is rounded down to 66. In floating point 29 / 100 * 100 falls just short of 29, so
// plain rounding down would give 28. A total of 0 and a negative progress both give 0.
test.each([
  [2, 3, 66],
  [29, 100, 29],
  [5, 0, 0],
  [-1, 10, 0],
])('%i of %i fills %i percent of the bar', (progress, total, now) => {
  renderWithStore(<ProgressBar progress={progress} total={total} />);
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now });
});
