/*
 * Draws one pill-shaped chip that names a section and shows whether it is the active one. The chip
 * holds no state: the parent decides isActive and can read its position through onLayout.
 */
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';
import { Color, moderateScale, Pressable, sheet, Text } from '@/components';

type Props = {
  name: string;
  title: string;
  isActive: boolean;
  onPress: () => unknown;
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * The title is printed untranslated, so it must arrive in the user's language. The caller's style
 * comes last and overrides the active look.
 */
export function SectionChip({ name, title, isActive, onPress, onLayout, style }: Props) {
  return (
    <Pressable
      name={name}
      aria-selected={isActive}
      onPress={() => void onPress()}
      onLayout={onLayout}
      style={[styles.chip, isActive && styles.active, style]}
    >
      <Text
        caption
        lg
        bold={isActive}
        translate={false}
        numberOfLines={1}
        color={isActive ? Color.white : Color.grey75}
      >
        {title}
      </Text>
    </Pressable>
  );
}

/**
 * The radius of 16 is half the height of 32, which rounds the ends fully.
 */
const styles = sheet({
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    height: moderateScale(32),
    paddingHorizontal: moderateScale(12),
    borderWidth: 1,
    borderRadius: moderateScale(16),
    borderColor: Color.grey25,
    backgroundColor: Color.white,
  },
  active: { borderColor: Color.skyBlue125, backgroundColor: Color.skyBlue125 },
});
