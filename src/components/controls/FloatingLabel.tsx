/*
 * Draws a field label that rises, shrinks and changes colour when isFloated turns true, and goes
 * back when it turns false. One progress value drives all three changes, so they stay in step.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { Color, FONTS, moderateScale, sheet, ThemeFormLabel } from '@/components/theme';
import { transformText } from '@/languages/languageHelper';
import type { TextKey } from '@/languages/types';
import { useLanguage } from '@/store/hooks';
import { Text } from './Text';
import { useTransition } from './useTransition';

type Props = {
  label: TextKey;
  /** Follows the label untranslated, such as the "*" of a required field. */
  suffix?: string;
  isFloated: boolean;
  /** On the design canvas. */
  floatedOffset?: number;
  colors?: [resting: string, floated: string];
  style?: StyleProp<TextStyle>;
};

export function FloatingLabel({
  label,
  suffix,
  isFloated,
  floatedOffset = 32,
  colors = [ThemeFormLabel.default, ThemeFormLabel.active],
  style,
}: Props) {
  // The label is translated here, so the Text that shows it has its own translation turned off.
  const language = useLanguage();
  const progress = useTransition(isFloated, { duration: 200 });
  // Takes a pair in the order resting, floated, and blends between them as the progress goes from
  // 0 to 1.
  const between = (outputRange: number[] | string[]) => progress.interpolate({ inputRange: [0, 1], outputRange });
  const moving = {
    bottom: between([moderateScale(5), moderateScale(floatedOffset)]),
    fontSize: between([FONTS.size.M, FONTS.size.XXS]),
    color: between(colors),
  };

  return (
    <Text animated translate={false} numberOfLines={1} style={[styles.label, moving, style]}>
      {transformText(label, language)}
      <Text translate={false} color={Color.grey75}>
        {suffix}
      </Text>
    </Text>
  );
}

/**
 * Without pointerEvents none, the label would catch presses meant for the field beneath it.
 */
const styles = sheet({
  label: { position: 'absolute', left: 0, pointerEvents: 'none' },
});
