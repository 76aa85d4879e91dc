import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import {
  Pressable as NativePressable,
  TextInput,
  View,
  type ImageStyle,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
} from 'react-native';
import { Color, FONTS, moderateScale, sheet, Theme } from '@/components/theme';
import { transformText } from '@/languages/languageHelper';
import type { Language, TextKey } from '@/languages/types';
import { useTouchArea } from '@/libraries/touchArea';
import { useLanguage } from '@/store/hooks';
import { readAmount, type AmountReading } from './amountNotation';
import {
  FieldNote,
  noFocusRing,
  placeholderText,
  underlineColor,
  type Placeholder,
  type LineFieldProps,
} from './fieldParts';
import { FloatingLabel } from './FloatingLabel';
import { GlyphOrPicture, type IconSource } from './GlyphOrPicture';
import { wordOfGlyph } from './Icon';
import { Pressable } from './Pressable';
import { useSpokenName } from './spokenName';
import type { Translatable } from './Text';

export type InputHandle = { focus(): void; blur(): void; clear(): void };

type OwnProps<Field> = LineFieldProps<Field> & {
  ref?: Ref<InputHandle>;
  language?: Language;
  onSubmitEditing?: () => void;
  leftIcon?: IconSource;
  isLeftContentImage?: boolean;
  leftIconSize?: number;
  rightIcon?: IconSource;
  isRightContentIcon?: boolean;
  rightIconSize?: number;
  iconRightStyle?: StyleProp<ImageStyle & TextStyle>;
  rightIconLabelID?: string;
  inputID?: string;
  /** For a field whose label stands apart. */
  spoken?: TextKey;
  numeric?: boolean;
  onValueChange?: (amount: AmountReading) => void;
};

export type InputProps<Field extends string = string> = OwnProps<Field> &
  Placeholder &
  Translatable<'notes', 'notesTranslate'> &
  Omit<TextInputProps, keyof OwnProps<Field> | 'placeholder' | 'style'>;

const RUPIAH = { prefix: 'Rp' };
const DEFAULT_ICON_SIZE = moderateScale(18);

export function Input<Field extends string = string>(props: InputProps<Field>) {
  const {
    ref,
    value,
    type,
    onChangeText,
    onValueChange,
    onFocus,
    onBlur,
    onSubmitEditing,
    label,
    labelStyle,
    language,
    params,
    translatePlaceholder,
    notes,
    notesTranslate,
    bold,
    fontColor,
    inputStyle,
    containerStyle,
    borderColor,
    noBorder,
    validation,
    leftIcon,
    isLeftContentImage,
    leftIconSize = DEFAULT_ICON_SIZE,
    rightIcon,
    isRightContentIcon,
    rightIconSize,
    iconRightStyle,
    onPressIcon,
    rightIconLabelID,
    inputID,
    spoken,
    isPassword,
    numeric,
    ...inputProps
  } = props;

  const storeLanguage = useLanguage();
  const hint = placeholderText(props, language ?? storeLanguage);
  const name = useSpokenName(inputID, spoken) || (label ? transformText(label, storeLanguage) : hint);
  const input = useRef<TextInput>(null);
  const touchArea = useTouchArea({});
  const [isFocused, setFocused] = useState(false);
  const isFloated = isFocused || !!value;

  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
    clear: () => input.current?.clear(),
  }));

  const leave = () => {
    setFocused(false);
    onBlur?.();
  };

  const change = (text: string) => {
    if (numeric) onValueChange?.(readAmount(text, RUPIAH));
    const field = type && !numeric ? [type] : [];
    onChangeText?.(text, ...(field as [Field]));
  };

  const underline = {
    borderBottomWidth: noBorder ? 0 : 1,
    borderBottomColor: underlineColor(borderColor, isFocused, validation),
  };
  const leftSide = moderateScale(leftIconSize);

  return (
    <View style={containerStyle}>
      <View style={[styles.row, underline, !!label && styles.labelled]}>
        {!!leftIcon && (
          <View style={[styles.iconBox, styles.leftIcon]}>
            <GlyphOrPicture
              source={leftIcon}
              as={isLeftContentImage ? 'picture' : 'glyph'}
              size={leftIconSize}
              pictureStyle={{ width: leftSide, height: leftSide }}
            />
          </View>
        )}
        <NativePressable
          {...touchArea}
          accessible={false}
          tabIndex={-1}
          onPress={() => input.current?.focus()}
          style={styles.content}
        >
          {!!label && <FloatingLabel label={label} isFloated={isFloated} style={labelStyle} />}
          <TextInput
            placeholderTextColor={Color.grey75}
            testID={inputID || undefined}
            accessibilityLabel={name}
            aria-invalid={validation === false}
            autoCorrect={false}
            autoCapitalize="none"
            {...inputProps}
            {...(numeric && { keyboardType: 'numeric', allowFontScaling: false })}
            ref={input}
            value={numeric ? readAmount(value, RUPIAH).formattedValue : value}
            // A resting label stands where the placeholder would.
            placeholder={label && !isFloated ? undefined : hint}
            secureTextEntry={isPassword}
            submitBehavior="blurAndSubmit"
            blurOnSubmit
            style={[styles.entry, bold && styles.bold, { color: fontColor ?? Theme.dark }, inputStyle]}
            onChangeText={change}
            onFocus={() => {
              setFocused(true);
              onFocus?.();
            }}
            onBlur={leave}
            onSubmitEditing={() => {
              leave();
              onSubmitEditing?.();
            }}
          />
        </NativePressable>
        {!!rightIcon && (
          <Pressable
            name={rightIconLabelID}
            spoken={typeof rightIcon === 'string' ? wordOfGlyph(rightIcon) : undefined}
            onPress={onPressIcon}
            disabled={!onPressIcon}
            style={styles.iconBox}
          >
            <GlyphOrPicture
              source={rightIcon}
              as={isRightContentIcon ? 'contentIcon' : 'glyph'}
              size={rightIconSize}
              glyphStyle={iconRightStyle}
              pictureStyle={[styles.rightPicture, iconRightStyle]}
            />
          </Pressable>
        )}
      </View>
      <FieldNote isError={validation === false} translate={notesTranslate}>
        {notes}
      </FieldNote>
    </View>
  );
}

const ICON_BOX = moderateScale(FONTS.size.XXL);

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center' },
  labelled: { paddingTop: moderateScale(16) },
  content: { ...noFocusRing, flex: 1, cursor: 'auto' },
  entry: {
    ...noFocusRing,
    minHeight: moderateScale(32),
    padding: 0,
    fontSize: FONTS.size.M,
    fontFamily: FONTS.type.regular,
  },
  bold: { fontFamily: FONTS.type.bold },
  iconBox: { minWidth: ICON_BOX, minHeight: ICON_BOX, alignItems: 'center', justifyContent: 'center' },
  leftIcon: { marginRight: moderateScale(4) },
  rightPicture: { width: ICON_BOX, height: ICON_BOX },
});
