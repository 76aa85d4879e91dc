import { View } from 'react-native';
import { METRICS, sheet, Skeleton } from '@/components';

export const WaitingQuestions = () => (
  <View style={styles.rows}>
    {[0, 1, 2, 3, 4].map(row => (
      <Skeleton key={row} width="100%" height={20} />
    ))}
  </View>
);

const styles = sheet({ rows: { gap: METRICS.gutter.l, paddingVertical: METRICS.gutter.s } });
