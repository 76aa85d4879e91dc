import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Color, Icon, moderateScale, sheet, Text, type GlyphName } from '@/components';
import type { TextKey } from '@/languages/types';

// These look like buttons and take no touch: the card around them does, so no tap can count twice.

type SelectMarkProps = {
  isSelected?: boolean;
  isDisabled?: boolean;
  size?: number;
  /** While not selected. */
  glyph?: GlyphName;
  style?: StyleProp<ViewStyle>;
};

const looks = {
  idle: { ground: Color.white, edge: Color.disableSkyBlue100, ink: Color.skyBlue100 },
  selected: { ground: Color.skyBlue100, edge: Color.skyBlue100, ink: Color.white },
  disabled: { ground: Color.grey25, edge: Color.grey25, ink: Color.grey75 },
};

export function SelectMark({ isSelected, isDisabled, size = 40, glyph = 'kv-plus', style }: SelectMarkProps) {
  const { ground, edge, ink } = looks[isDisabled ? 'disabled' : isSelected ? 'selected' : 'idle'];
  const across = moderateScale(size);
  const disc = { width: across, height: across, borderRadius: across / 2, backgroundColor: ground, borderColor: edge };
  return (
    <View style={[styles.disc, disc, style]}>
      <Icon name={isSelected ? 'kv-check' : glyph} size={Math.round(across * 0.6)} color={ink} />
    </View>
  );
}

export function PillMark({ title, style }: { title: TextKey; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.pill, style]}>
      <Text bold center color={Color.white} text={title} />
    </View>
  );
}

const styles = sheet({
  disc: { alignItems: 'center', justifyContent: 'center', borderWidth: 1.5 },
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: moderateScale(80),
    height: moderateScale(40),
    paddingHorizontal: moderateScale(12),
    borderRadius: moderateScale(20),
    backgroundColor: Color.skyBlue100,
  },
});
