/*
 * Draws an underlined form field with a floating label, optional glyphs at both ends and lines of
 * notes below, as a text input or as pressable plain text. The value belongs to the caller; the
 * field remembers only whether it has the focus and whether it ever had it. At each render those
 * two, together with the validation props, decide the colours and the notes. Typing goes out
 * through onChangeText along with the field's type.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import {
  TextInput,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
} from 'react-native';
import { Color, FONTS, METRICS, moderateScale, sheet, Theme, ThemeFormLabel } from '@/components/theme';
import { transformText } from '@/languages/languageHelper';
import type { TextKey } from '@/languages/types';
import { useLanguage } from '@/store/hooks';
import { fieldNotes } from './fieldNotes';
import { noFocusRing, placeholderText, underlineColor, type Placeholder, type LineFieldProps } from './fieldParts';
import { FloatingLabel } from './FloatingLabel';
import { Icon, wordOfGlyph, type Glyph } from './Icon';
import { Pressable } from './Pressable';
import { useSpokenName } from './spokenName';
import { RuntimeText, Text } from './Text';

type OwnProps<Field> = LineFieldProps<Field> & {
  startColorLabel?: string;
  colorLabel?: string;
  /**
   * Passed on as the label's floatedOffset; when left out, the label's own default of 32 applies.
   */
  floatingSize?: number;
  isSuperScript?: boolean;
  labelSuperScript?: string;
  /**
   * Called at every render, so it must be quick and change nothing. Null, undefined or a result
   * without error means there are no errors to show.
   */
  validate?: () => { error?: readonly string[] } | null | undefined;
  forceValidation?: boolean;
  simpleNotes?: TextKey | '';
  simpleNotesColor?: string;
  leftIcon?: Glyph | '';
  rightIcon?: Glyph | '';
  iconRightStyle?: StyleProp<TextStyle>;
  /** Plain text that takes a press, for a value that is chosen on another page. */
  isStatic?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  refCode?: Ref<TextInput>;
  name?: string;
};

/**
 * TextInput props that are defined anew here are dropped first; otherwise a prop would have to
 * satisfy both types at once.
 */
export type FormInputTextProps<Field extends string = string> = OwnProps<Field> &
  Placeholder &
  Omit<TextInputProps, keyof OwnProps<Field> | 'placeholder' | 'style'>;

export function FormInputText<Field extends string = string>(props: FormInputTextProps<Field>) {
  const {
    value,
    type,
    onChangeText,
    label,
    labelStyle,
    startColorLabel = ThemeFormLabel.default,
    colorLabel = ThemeFormLabel.active,
    floatingSize,
    isSuperScript = false,
    labelSuperScript = '',
    translatePlaceholder,
    params,
    isPassword = false,
    bold = false,
    fontColor = Theme.dark,
    inputStyle,
    containerStyle,
    borderColor,
    noBorder = false,
    validation,
    validate,
    forceValidation,
    simpleNotes,
    simpleNotesColor,
    leftIcon,
    rightIcon,
    iconRightStyle,
    onPressIcon,
    isStatic = false,
    onPress,
    refCode,
    name,
    onFocus,
    onBlur,
    onSubmitEditing,
    ...inputProps
  } = props;
  const language = useLanguage();
  const hint = placeholderText(props, language);
  // Being joined by ||, an empty result falls through as well: first the spoken name, then the
  // translated label, then the placeholder.
  const spokenName = useSpokenName(name) || (label ? transformText(label, language) : hint);
  const input = useRef<TextInput>(null);
  const [isFocused, setFocused] = useState(false);
  const [isTouched, setTouched] = useState(false);
  // The field needs the input for its own focus call, so the caller's ref gets the same instance.
  // A static field draws no TextInput, and the ref then holds null in spite of the cast.
  useImperativeHandle(refCode, () => input.current as TextInput);

  // Runs on a blur and also after a submit. It leaves isTouched alone, which stays true once set.
  const leave = () => {
    setFocused(false);
    onBlur?.();
  };

  // An empty string counts as no value, so the label sinks back when an emptied field loses the
  // focus.
  const isFloated = isFocused || !!value;
  // Compared with false itself, because an undefined validation means no verdict, not an invalid
  // entry.
  const showsInvalid = validation === false && !isFocused;
  const underline = underlineColor(borderColor, isFocused, validation);
  // Static text keeps fontColor even when the value is invalid; its underline still receives the
  // verdict.
  const entry = [styles.entry, bold && styles.bold, { color: showsInvalid && !isStatic ? Color.red : fontColor }];
  const notes = fieldNotes({
    errors: validate?.()?.error,
    forceValidation,
    isFocused,
    isTouched,
    validation,
    simpleNotes,
    simpleNotesColor,
  });

  // An empty label becomes false, which draws nothing.
  const floatingLabel = !!label && (
    <FloatingLabel
      label={label}
      suffix={isSuperScript ? labelSuperScript : undefined}
      isFloated={isFloated}
      floatedOffset={floatingSize}
      colors={[startColorLabel, colorLabel]}
      style={labelStyle}
    />
  );

  // Order matters in the props of the TextInput: those before the inputProps spread are defaults a
  // caller can replace, such as accessibilityLabel, while ref, value and the handlers after it
  // always win. With editable false the wrapper takes no press itself, yet box-none still lets
  // touches reach the input inside.
  return (
    <View style={containerStyle}>
      <View style={[styles.row, { borderBottomWidth: noBorder ? 0 : 1, borderBottomColor: underline }]}>
        {!!leftIcon && <Icon name={leftIcon} style={[styles.glyph, styles.leftGlyph]} />}
        {isStatic ? (
          <Pressable name={name} onPress={onPress} style={styles.content}>
            {floatingLabel}
            <Text translate={false} numberOfLines={1} style={[entry, inputStyle]}>
              {value}
            </Text>
          </Pressable>
        ) : (
          // The input is one line high; this gives it a finger's room.
          <Pressable
            accessible={false}
            tabIndex={-1}
            role="none"
            onPress={inputProps.editable === false ? undefined : () => input.current?.focus()}
            pointerEvents={inputProps.editable === false ? 'box-none' : 'auto'}
            style={styles.content}
          >
            {floatingLabel}
            <TextInput
              testID={name}
              accessibilityLabel={spokenName}
              aria-invalid={validation === false}
              allowFontScaling={false}
              placeholderTextColor={Color.grey75}
              {...inputProps}
              ref={input}
              style={[styles.input, entry, inputStyle]}
              value={value}
              // A resting label stands where the placeholder would.
              placeholder={label && !isFloated ? undefined : hint}
              secureTextEntry={isPassword}
              textAlignVertical="top"
              submitBehavior="blurAndSubmit"
              onChangeText={text => onChangeText?.(text, type as Field)}
              onFocus={() => {
                setFocused(true);
                // Set on entering, not on leaving, so after a blur the notes can tell a visited
                // field from an untouched one.
                setTouched(true);
                onFocus?.();
              }}
              onBlur={leave}
              onSubmitEditing={event => {
                // The caller hears the submit before onBlur, and its handler still runs while the
                // field counts as focused.
                onSubmitEditing?.(event);
                leave();
              }}
            />
          </Pressable>
        )}
        {!!rightIcon && (
          <Pressable spoken={wordOfGlyph(rightIcon)} onPress={() => onPressIcon?.()} style={styles.rightButton}>
            <Icon name={rightIcon} style={[styles.glyph, iconRightStyle]} />
          </Pressable>
        )}
      </View>
      {notes.lines.map((line, index) => (
        <RuntimeText key={index} caption sm color={notes.color} aria-live="polite" style={styles.note}>
          {line}
        </RuntimeText>
      ))}
    </View>
  );
}

/**
 * One number serves as width, height and line height, which centres the glyph in a square.
 */
const glyphBox = moderateScale(25);

/**
 * Zero padding removes the inset Android gives a TextInput, so typed and static entries start at
 * the same place.
 */
const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center' },
  content: { ...noFocusRing, flex: 1, minHeight: moderateScale(32), justifyContent: 'center' },
  input: { ...noFocusRing, padding: 0 },
  entry: { fontSize: FONTS.size.M, fontFamily: FONTS.type.regular },
  bold: { fontFamily: FONTS.type.bold },
  glyph: { width: glyphBox, height: glyphBox, lineHeight: glyphBox, textAlign: 'center' },
  leftGlyph: { marginRight: moderateScale(4) },
  rightButton: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: moderateScale(4) },
  note: { marginTop: METRICS.gutter.xs },
});
