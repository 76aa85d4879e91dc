import { View } from 'react-native';
import { METRICS, moderateScale, sheet, Skeleton } from '@/components';

export function VoucherSkeleton() {
  return (
    <View testID="VoucherSkeleton" style={styles.row}>
      <Skeleton width={moderateScale(80)} height={moderateScale(80)} radius={10} />
      <View style={styles.bars}>
        <Skeleton width="90%" height={moderateScale(18)} radius={10} />
        <Skeleton width="60%" height={moderateScale(14)} radius={10} />
      </View>
    </View>
  );
}

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12) },
  bars: { flex: 1, gap: METRICS.gutter.xs },
});
