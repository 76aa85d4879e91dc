/*
 * Draws one round cell of a page row, filled with the primary colour when active. Pagination uses
 * it both for page numbers and for the "..." that marks a gap.
 */
import { View } from 'react-native';
import { moderateScale, sheet, Theme } from '@/components/theme';
import { pageButtonSize } from './ArrowBtn';
import { Pressable } from './Pressable';
import { Text } from './Text';

interface Props {
  value: number | string;
  active?: boolean;
  onPress?: () => void;
}

/**
 * Without onPress the button is disabled, which is how "..." stays a plain mark.
 */
export function NumberBtn({ value, active = false, onPress }: Props) {
  return (
    <View style={styles.cell}>
      <Pressable
        accessibilityLabel={String(value)}
        aria-selected={active}
        disabled={!onPress}
        onPress={onPress}
        style={[styles.circle, active && styles.active]}
      >
        <Text sm translate={false} color={active ? Theme.light : Theme.grey()}>
          {value}
        </Text>
      </Pressable>
    </View>
  );
}

/**
 * The cell may shrink down to the width of the circle but no further, so neighbouring circles
 * never overlap.
 */
const styles = sheet({
  // The margins give way first, so that a full row still fits a narrow phone.
  cell: {
    width: pageButtonSize + 2 * moderateScale(16),
    minWidth: pageButtonSize,
    flexShrink: 1,
    alignItems: 'center',
  },
  circle: {
    minWidth: pageButtonSize,
    height: pageButtonSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pageButtonSize,
    backgroundColor: Theme.light,
  },
  active: { backgroundColor: Theme.primary() },
});
