/*
 * Draws one area of a search result, or a skeleton of the same row while there is nothing to show.
 * Other lists use the loading form alone as their placeholder.
 */
import { View } from 'react-native';
import { Color, Icon, METRICS, moderateScale, Pressable, sheet, Skeleton, Text } from '@/components';
import type { ZipCodeArea } from '../address/records';

interface Props {
  data?: ZipCodeArea | null;
  isLoading?: boolean;
  onPress?: (area: ZipCodeArea) => unknown;
}

export function SearchItemList({ data, isLoading, onPress }: Props) {
  // Loading wins over data, and missing data counts as loading.
  if (!data || isLoading) {
    return (
      <View style={styles.row}>
        <Skeleton width={150} height={16} radius={30} />
      </View>
    );
  }
  // Reads from the widest part to the narrowest and ends with the code, as in "Bandung, Coblong,
  // Dago, 40135".
  return (
    <Pressable testID={`ZipCode${data.kodepos}`} hitSlop={0} onPress={() => onPress?.(data)} style={styles.row}>
      <Text translate={false}>{[data.kota, data.kecamatan, data.kelurahan, data.kodepos].join(', ')}</Text>
      <Icon name="kv-arrow-right" />
    </Pressable>
  );
}

/**
 * The minimum height gives the skeleton and a one-line result the same size, so rows don't jump.
 */
const styles = sheet({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: METRICS.gutter.s,
    minHeight: moderateScale(56),
    paddingVertical: moderateScale(12),
    borderBottomWidth: 1,
    borderBottomColor: Color.grey25,
  },
});
