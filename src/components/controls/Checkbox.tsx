/*
 * Draws a checkbox as a coloured box with two crossed gradients that make its edges look sunken,
 * and a check glyph on top when it is checked. It keeps no state of its own: the checked and
 * disabled props decide the fill, the glyph and what is told to screen readers.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Color, FONTS, moderateScale, sheet, Theme } from '@/components/theme';
import { Icon } from './Icon';
import { useSpokenByRow } from './spokenName';

interface Props {
  isChecked?: boolean;
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

const clear = Color.transparent;
/**
 * With no stops given, the five colours sit at 0, 25, 50, 75 and 100 percent, so the tint stays in
 * the outer quarters and the fill shows through the middle.
 */
const sunkenEdges = [Color.transparentGrey20, clear, clear, clear, Color.transparentGrey20] as const;

/**
 * Disabled is asked first, so a disabled box never takes the theme's primary colour, even when
 * checked.
 */
function fillOf(isChecked: boolean, isDisabled: boolean) {
  if (isDisabled) return isChecked ? Color.disableSkyBlue100 : Color.grey25;
  return isChecked ? Theme.primary() : clear;
}

/** A mark only: the row around it takes the press. */
export function Checkbox({ isChecked = false, isDisabled = false, style }: Props) {
  const isQuiet = useSpokenByRow(isChecked);
  return (
    <View
      role="checkbox"
      aria-hidden={isQuiet}
      aria-checked={isChecked}
      aria-disabled={isDisabled}
      style={[styles.box, { backgroundColor: fillOf(isChecked, isDisabled) }, style]}
    >
      <LinearGradient colors={sunkenEdges} style={StyleSheet.absoluteFill} />
      <LinearGradient
        colors={sunkenEdges}
        start={{ x: 0, y: 1 }}
        end={{ x: 1, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
      {isChecked && <Icon name="kv-check" size={FONTS.size.S} color={isDisabled ? Color.skyBlue100 : Theme.light} />}
    </View>
  );
}

const styles = sheet({
  box: {
    width: moderateScale(24),
    height: moderateScale(24),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: moderateScale(8),
  },
});
