/*
 * Checks what `Input` reports to its parent and when `InputArea` shows its errors. Events are
 * fired at the native field, found by the ID that each component passes on to it.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Theme } from '@/components/theme';
import { renderWithStore } from '@test/renderWithStore';
import { Input } from './Input';
import { InputArea } from './InputArea';

const field = () => screen.getByTestId('field');

// `type` is handed back as a second argument only if it was given, and a numeric input leaves it
// out even then.
test.each([
  [{}, ['a']],
  [{ type: 'name' }, ['a', 'name']],
  [{ type: 'name', numeric: true }, ['a']],
])('an input with %j reports a change as %j', (props, reported) => {
  const onChangeText = jest.fn();
  renderWithStore(<Input inputID="field" onChangeText={onChangeText} {...props} />);
  fireEvent.changeText(field(), 'a');
  expect(onChangeText.mock.calls).toEqual([reported]);
});

test('an input reports the blur before the submit', () => {
  const events: string[] = [];
  renderWithStore(
    <Input inputID="field" onBlur={() => events.push('blur')} onSubmitEditing={() => events.push('submit')} />,
  );
  // Only the submit is fired here, so the blur that is heard first comes from the input itself.
  fireEvent(field(), 'submitEditing');
  expect(events).toEqual(['blur', 'submit']);
});

test('an area keeps its messages back until the first focus, and is red only while focused', () => {
  // This validation fails at all times, so focus alone accounts for what changes below.
  renderWithStore(<InputArea name="field" validate={() => ({ error: ['gift.form.errorMaxNote'] })} />);
  expect(screen.queryByText(/40 karakter/)).toBeNull();

  fireEvent(field(), 'focus');
  expect(field()).toHaveStyle({ borderColor: Theme.red });
  fireEvent(field(), 'blur');
  expect(field()).toHaveStyle({ borderColor: Theme.grey() });
  // The border is grey again after the blur, but the message stays.
  expect(screen.getByText(/40 karakter/)).toBeTruthy();
});
