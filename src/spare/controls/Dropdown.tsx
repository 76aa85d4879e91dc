/*
 * Wraps a TextInput whose underline colour follows a local focus flag, while the text itself stays
 * with the caller. The caller's props are spread first, so the settings written after them win.
 * Only adStyle, last in the style list, can override the field's look.
 */
import { useState } from 'react';
import { TextInput, View, type StyleProp, type TextInputProps, type TextStyle } from 'react-native';
import { Color, FONTS, METRICS, sheet } from '@/components';
import { noFocusRing, underlineColor } from '@/components/controls/fieldParts';

export type DropdownProps = Pick<
  TextInputProps,
  'onChangeText' | 'placeholder' | 'keyboardType' | 'maxLength' | 'editable'
> & { value?: string | number; adStyle?: StyleProp<TextStyle> };

/** A plain underlined field; despite its name it opens no list. */
export function Dropdown({ value = '', maxLength, adStyle, ...rest }: DropdownProps) {
  const [isFocused, setFocused] = useState(false);
  // A maxLength of 0 becomes undefined, so it means no limit; a value of 0 is kept and shows as
  // '0'.
  return (
    <View style={styles.column}>
      <TextInput
        {...rest}
        value={String(value)}
        maxLength={maxLength || undefined}
        placeholderTextColor={Color.grey75}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[styles.field, { borderBottomColor: underlineColor(undefined, isFocused) }, adStyle]}
      />
    </View>
  );
}

const styles = sheet({
  column: { flexGrow: 1 },
  field: {
    ...noFocusRing,
    width: '100%',
    height: 40,
    paddingHorizontal: METRICS.gutter.xs,
    borderBottomWidth: 1,
    color: Color.black,
    fontFamily: FONTS.type.regular,
  },
});
