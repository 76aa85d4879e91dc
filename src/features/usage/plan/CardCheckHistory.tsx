import { memo } from 'react';
import { Icon, Image, METRICS, moderateScale, sheet, Text } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';

/** Has no outer margin. */
export const CardCheckHistory = memo(function CardCheckHistory({ onPress }: { onPress?: () => unknown }) {
  return (
    <Card name="CheckHistory" onPress={() => onPress?.()} contentStyle={styles.content}>
      <Image source="img-sit-girl" resizeMode="contain" contentPosition="bottom" style={styles.picture} />
      <Text bold text="dashboard.checkTrx" style={styles.label} />
      <Icon name="kv-arrow-right" size={moderateScale(24)} />
    </Card>
  );
});

const { xs } = METRICS.gutter;

const styles = sheet({
  content: { flexDirection: 'row', alignItems: 'center', gap: xs, paddingRight: xs },
  picture: { alignSelf: 'flex-end', width: moderateScale(120), height: moderateScale(90) },
  label: { flex: 1, lineHeight: moderateScale(20) },
});
