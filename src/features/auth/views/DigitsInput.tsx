import { useEffect } from 'react';
import { Keyboard, TextInput, type TextInputProps } from 'react-native';
import { Color, sheet } from '@/components';

type Props = TextInputProps & { onFocusChange: (isFocused: boolean) => void };

/** An unseen input over a field that draws the digits itself. It takes the touches, so that pasting works. */
export function DigitsInput({ onFocusChange, ...props }: Props) {
  useEffect(() => {
    Keyboard.dismiss();
    // Android's back key hides the keyboard and leaves the focus where it is.
    const hiding = Keyboard.addListener('keyboardDidHide', () => Keyboard.dismiss());
    return () => hiding.remove();
  }, []);

  return (
    <TextInput
      inputMode="numeric"
      caretHidden
      autoCorrect={false}
      selectionColor={Color.transparent}
      onFocus={() => onFocusChange(true)}
      onBlur={() => onFocusChange(false)}
      style={styles.input}
      {...props}
    />
  );
}

const styles = sheet({
  input: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: '100%',
    // iOS gives no touches to a view that is fainter still.
    opacity: 0.02,
    // So small that every tap lands behind the last digit.
    fontSize: 1,
    color: Color.transparent,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
