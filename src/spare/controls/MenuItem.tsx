/*
 * Draws a pressable row made of a round white disc and an optional label beside it. The row fades
 * to 0.6 opacity while it is held.
 */
import { View } from 'react-native';
import { Color, Icon, METRICS, Pressable, sheet, Text, type Glyph } from '@/components';

export type MenuItemProps = { icon?: Glyph | ''; label?: string; onPress?: () => void };

/**
 * An empty or absent icon still leaves the disc in place, whereas an empty label removes the whole
 * pill.
 */
export function MenuItem({ icon, label, onPress }: MenuItemProps) {
  return (
    <Pressable onPress={onPress} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
      <View style={styles.circle}>{!!icon && <Icon name={icon} />}</View>
      {!!label && (
        <View style={styles.pill}>
          <Text translate={false}>{label}</Text>
        </View>
      )}
    </Pressable>
  );
}

/**
 * The pill's margin of -8 pulls its square left side over the disc's edge, so no gap shows between
 * them.
 */
const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 8 },
  pressed: { opacity: 0.6 },
  circle: {
    ...METRICS.shadow,
    width: 40,
    height: 40,
    borderRadius: 100,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.white,
  },
  pill: {
    ...METRICS.shadow,
    marginLeft: -8,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderTopRightRadius: 100,
    borderBottomRightRadius: 100,
    backgroundColor: Color.white,
  },
});
