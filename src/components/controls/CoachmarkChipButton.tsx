/*
 * Draws a pill-shaped button with a one-line title, filled when active and outlined when not. The
 * title is shown with translation off, so the caller passes the final words.
 */
import { Color, moderateScale, sheet } from '@/components/theme';
import { Pressable } from './Pressable';
import { Text } from './Text';

type Props = { title: string; onPress?: () => void; isActive?: boolean };

/**
 * Later styles win: active replaces the white ground with the border's own colour, while pressed
 * changes opacity alone and so shows in both states.
 */
export function CoachmarkChipButton({ title, onPress, isActive }: Props) {
  return (
    <Pressable
      onPress={onPress}
      style={({ pressed }) => [styles.chip, isActive && styles.active, pressed && styles.pressed]}
    >
      <Text
        translate={false}
        bold
        numberOfLines={1}
        color={isActive ? Color.white : Color.skyBlue100}
        style={styles.title}
      >
        {title}
      </Text>
    </Pressable>
  );
}

const styles = sheet({
  chip: {
    flexShrink: 1,
    minWidth: moderateScale(80),
    minHeight: moderateScale(27),
    paddingHorizontal: moderateScale(8),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(32),
    borderWidth: 1,
    borderColor: Color.skyBlue100,
    backgroundColor: Color.white,
  },
  active: { backgroundColor: Color.skyBlue100 },
  pressed: { opacity: 0.6 },
  title: { lineHeight: moderateScale(19) },
});
