/*
 * Tests FormInputText by what it shows and reports: the lines under the field, the colour of the
 * entry and the order of its callbacks. drawField renders the field, plays events on it and hands
 * it back for the checks.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithStore } from '@test/renderWithStore';
import { Color } from '@/components/theme';
import { transformText } from '@/languages/languageHelper';
import { FormInputText, type FormInputTextProps } from './FormInputText';

const keys = { error: 'form.notes.isRequired', note: 'connection.lost' } as const;
const failing = { validate: () => ({ error: [keys.error] }) };
const noted = { simpleNotes: keys.note };

function drawField(props: FormInputTextProps, events: string[] = []) {
  renderWithStore(<FormInputText testID="field" {...props} />);
  events.forEach(event => fireEvent(screen.getByTestId('field'), event));
  return screen.getByTestId('field');
}

// A row holds a name, the props, the events to fire in order and the lines expected afterwards.
test.each<[string, FormInputTextProps, string[], string[]]>([
  ['untouched', failing, [], []],
  ['untouched, with a note', { ...failing, ...noted }, [], ['note']],
  ['forced', { ...failing, ...noted, forceValidation: true }, [], ['error']],
  ['forced, without errors', { ...noted, forceValidation: true }, [], []],
  ['focused', { ...failing, ...noted }, ['focus'], ['error']],
  ['focused, without errors', noted, ['focus'], ['note']],
  ['left', failing, ['focus', 'blur'], ['error']],
  ['left, with a note', { ...failing, ...noted }, ['focus', 'blur'], ['note']],
])('the lines under a field that is %s', (_, props, events, lines) => {
  drawField(props, events);
  // The query gives null for a missing text instead of throwing, so absent lines are simply
  // filtered out. It looks for the 'id' texts, so the store has to start in that language.
  const shown = Object.entries(keys).filter(([, key]) => screen.queryByText(transformText(key, 'id')));
  expect(shown.map(([name]) => name)).toEqual(lines);
});

test('an invalid entry is red only while it is not being typed', () => {
  const field = drawField({ validation: false, fontColor: 'navy' });
  expect(field).toHaveStyle({ color: Color.red });
  fireEvent(field, 'focus');
  expect(field).toHaveStyle({ color: 'navy' });
});

test('a change names its field, and a submit comes before the leaving', () => {
  const heard: unknown[] = [];
  const field = drawField({
    type: 'email',
    onChangeText: (...change) => heard.push(change),
    onSubmitEditing: () => heard.push('submit'),
    onBlur: () => heard.push('blur'),
  });
  fireEvent.changeText(field, 'raka@');
  fireEvent(field, 'submitEditing');
  // No blur event is fired, so the last entry proves that the submit handler itself reports the
  // leaving.
  expect(heard).toEqual([['raka@', 'email'], 'submit', 'blur']);
});
