import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Color, METRICS, sheet, Theme } from '@/components/theme';
import { transformRuntimeKey } from '@/languages/languageHelper';
import type { Language, TextKey, TextParams } from '@/languages/types';
import { RuntimeText } from './Text';

/** What the one-line fields have in common. */
export type LineFieldProps<Field> = {
  /** Handed back with each change, so that one handler can serve a whole form. */
  type?: Field;
  onChangeText?: (text: string, type: Field) => void;
  label?: TextKey | '';
  labelStyle?: StyleProp<TextStyle>;
  onFocus?: () => void;
  onBlur?: () => void;
  isPassword?: boolean;
  bold?: boolean;
  fontColor?: string;
  inputStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  borderColor?: string;
  noBorder?: boolean;
  /** False marks the field invalid. */
  validation?: boolean;
  onPressIcon?: () => void;
};

export type Placeholder = { params?: TextParams } & (
  { translatePlaceholder?: false; placeholder?: string } | { translatePlaceholder: boolean; placeholder?: TextKey }
);

export const placeholderText = ({ placeholder, translatePlaceholder, params }: Placeholder, language: Language) =>
  translatePlaceholder && placeholder ? transformRuntimeKey(placeholder, language, params) : placeholder;

/** A field shows its focus in its own border, so the browser's ring is not wanted. */
export const noFocusRing = { outlineStyle: 'solid', outlineWidth: 0 } as const;

export function underlineColor(borderColor: string | undefined, isFocused: boolean, validation?: boolean) {
  if (isFocused) return borderColor || Theme.primary();
  return validation === false ? Theme.red : borderColor || Theme.grey();
}

type NoteProps = { children?: string | null; isError: boolean; translate?: boolean };

export function FieldNote({ children, isError, translate }: NoteProps) {
  return (
    <RuntimeText
      caption
      sm
      translate={translate}
      role={isError ? 'alert' : undefined}
      color={isError ? Theme.red : Color.grey75}
      style={styles.note}
    >
      {children}
    </RuntimeText>
  );
}

const styles = sheet({
  note: { marginTop: METRICS.gutter.xs },
});
