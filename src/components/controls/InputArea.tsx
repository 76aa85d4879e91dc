import { useState, type Ref } from 'react';
import {
  StyleSheet,
  TextInput,
  View,
  type KeyboardTypeOptions,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Color, FONTS, METRICS, moderateScale, sheet, Theme } from '@/components/theme';
import { transformText } from '@/languages/languageHelper';
import type { TextKey } from '@/languages/types';
import { useLanguage } from '@/store/hooks';
import { FieldNote, noFocusRing, placeholderText, type Placeholder } from './fieldParts';
import { useSpokenName } from './spokenName';
import { Text } from './Text';

export type InputAreaProps<Field extends string = string> = Placeholder & {
  value?: string;
  /** Handed back with each change, so that one handler can serve a whole form. */
  type?: Field;
  onChangeText?: (text: string, type: Field) => void;
  label?: TextKey | '';
  showLabel?: boolean;
  maxLength?: number;
  multiline?: boolean;
  numberOfLines?: number;
  keyboardType?: KeyboardTypeOptions;
  borderColor?: string;
  validate?: () => { error?: readonly string[] } | null | undefined;
  forceValidation?: boolean;
  isShowTextCount?: boolean;
  refCode?: Ref<TextInput>;
  name?: string;
  onFocus?: () => void;
  onBlur?: () => void;
  style?: StyleProp<TextStyle>;
  styleLabel?: StyleProp<TextStyle>;
  styleContainer?: StyleProp<ViewStyle>;
};

const DEFAULT_PLACEHOLDER = 'Masukkan Alamatmu di sini...';
const COUNTER_LIMIT = 40;

function stateColor(isFocused: boolean, hasError: boolean) {
  if (!isFocused) return Theme.grey();
  return hasError ? Theme.red : Theme.primary();
}

/** To a phone `numberOfLines` is only the most, and an empty box would be one line high. */
const roomFor = (lines: number) => ({ minHeight: lines * FONTS.size.XS * 1.2 + 2 * METRICS.gutter.s });

export function InputArea<Field extends string = string>(props: InputAreaProps<Field>) {
  const { value = '', type = '', label, showLabel = true, name, refCode, isShowTextCount } = props;
  const { multiline = true, numberOfLines = 2 } = props;
  const language = useLanguage();
  const hint = placeholderText(props, language) ?? DEFAULT_PLACEHOLDER;
  const spokenName = useSpokenName(name) || (label ? transformText(label, language) : hint);
  const [isFocused, setFocused] = useState(false);
  const [isTouched, setTouched] = useState(false);

  const errors = props.validate?.()?.error ?? [];
  const shownErrors = props.forceValidation || isTouched ? errors : [];
  const borderColor = props.borderColor || stateColor(isFocused, errors.length > 0);
  const room = multiline && StyleSheet.flatten(props.style)?.height === undefined && roomFor(numberOfLines);

  return (
    <View style={props.styleContainer}>
      {showLabel && (
        <Text caption md style={[styles.label, props.styleLabel]}>
          {label}
        </Text>
      )}
      <View>
        <TextInput
          ref={refCode}
          testID={name || undefined}
          accessibilityLabel={spokenName}
          aria-invalid={shownErrors.length > 0}
          value={value}
          placeholder={hint}
          placeholderTextColor={Color.grey75}
          maxLength={props.maxLength ?? 3000}
          multiline={multiline}
          numberOfLines={numberOfLines}
          keyboardType={props.keyboardType}
          style={[styles.box, room, isShowTextCount && styles.counted, { borderColor }, props.style]}
          onChangeText={text => props.onChangeText?.(text, type as Field)}
          onFocus={() => {
            setFocused(true);
            setTouched(true);
            props.onFocus?.();
          }}
          onBlur={() => {
            setFocused(false);
            props.onBlur?.();
          }}
        />
        {isShowTextCount && (
          <Text translate={false} sm color={Color.grey75} style={styles.counter}>
            {`${value.length}/${COUNTER_LIMIT}`}
          </Text>
        )}
      </View>
      {shownErrors.map(error => (
        <FieldNote key={error} isError>
          {error}
        </FieldNote>
      ))}
    </View>
  );
}

const styles = sheet({
  label: { marginBottom: moderateScale(4) },
  box: {
    ...noFocusRing,
    padding: METRICS.gutter.s,
    borderWidth: moderateScale(1),
    borderRadius: moderateScale(5),
    color: Theme.dark,
    fontSize: FONTS.size.XS,
    fontFamily: FONTS.type.regular,
    textAlignVertical: 'top',
  },
  // Keeps the typed text from running under the counter.
  counted: { paddingRight: moderateScale(60) },
  counter: { position: 'absolute', right: moderateScale(16), bottom: moderateScale(16), pointerEvents: 'none' },
});
