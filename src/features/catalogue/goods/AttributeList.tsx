import { View } from 'react-native';
import { Color, METRICS, moderateScale, Pressable, sheet, Text } from '@/components';
import type { ProductId } from '@/store/catalogueRecords';
import type { NonTelcoAttribute } from '@/store/nonTelcoRecords';

type Props = {
  data?: readonly NonTelcoAttribute[];
  smallButton?: boolean;
  /** The id of the chosen value. */
  selectedVariant?: ProductId;
  /** Gets an empty record when the choice is cleared. */
  setSelectedVariant?: (attribute: NonTelcoAttribute | { id?: undefined }) => unknown;
};

const looks = {
  idle: { ground: Color.white, edge: Color.grey50, ink: Color.grey75 },
  selected: { ground: Color.white, edge: Color.skyBlue100, ink: Color.skyBlue100 },
  disabled: { ground: Color.grey25, edge: Color.grey25, ink: Color.transparentGrey65 },
};

export function AttributeList({ data = [], smallButton, selectedVariant = '', setSelectedVariant }: Props) {
  return (
    <View style={styles.list}>
      {data.map(attribute => {
        const isSelected = attribute.id === selectedVariant;
        // A chosen value can always be cleared, so that another one may be had.
        const isOff = !isSelected && Number(attribute.stock ?? 0) === 0;
        const { ground, edge, ink } = looks[isOff ? 'disabled' : isSelected ? 'selected' : 'idle'];
        return (
          <Pressable
            key={attribute.id}
            role="checkbox"
            aria-checked={isSelected}
            disabled={isOff}
            hitSlop={METRICS.gutter.xxxs}
            onPress={() => setSelectedVariant?.(isSelected ? {} : attribute)}
            style={[styles.chip, smallButton && styles.small, { backgroundColor: ground, borderColor: edge }]}
          >
            <Text translate={false} bold center caption={smallButton} lg={smallButton} color={ink}>
              {attribute.value}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = sheet({
  list: { flexDirection: 'row', flexWrap: 'wrap', gap: METRICS.gutter.xs },
  chip: {
    minWidth: moderateScale(48),
    paddingVertical: moderateScale(6),
    paddingHorizontal: moderateScale(10),
    borderWidth: 1.5,
    borderRadius: moderateScale(24),
  },
  small: { paddingVertical: moderateScale(4), paddingHorizontal: moderateScale(8) },
});
