import type { StyleProp, TextStyle } from 'react-native';
import { FONTS, moderateScale, sheet, ThemeFormLabel } from '@/components/theme';
import type { TextKey } from '@/languages/types';
import { Text } from './Text';
import { useTransition } from './useTransition';

type Props = {
  label: TextKey;
  isFloated: boolean;
  /** On the design canvas. */
  floatedOffset?: number;
  colors?: [resting: string, floated: string];
  style?: StyleProp<TextStyle>;
};

export function FloatingLabel({
  label,
  isFloated,
  floatedOffset = 32,
  colors = [ThemeFormLabel.default, ThemeFormLabel.active],
  style,
}: Props) {
  const progress = useTransition(isFloated, { duration: 200 });
  const between = (outputRange: number[] | string[]) => progress.interpolate({ inputRange: [0, 1], outputRange });
  const moving = {
    bottom: between([moderateScale(5), moderateScale(floatedOffset)]),
    fontSize: between([FONTS.size.M, FONTS.size.XXS]),
    color: between(colors),
  };

  return (
    <Text animated numberOfLines={1} style={[styles.label, moving, style]}>
      {label}
    </Text>
  );
}

const styles = sheet({
  label: { position: 'absolute', left: 0, pointerEvents: 'none' },
});
